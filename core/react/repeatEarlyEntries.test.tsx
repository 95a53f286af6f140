/*
 * Fills in a form drawn as server markup before its component is alive, then lets the component
 * take it over. The form's effect repeats the entries as events, so they reach the state, and
 * afterwards presses the noted button. The output prints the state as JSON, so one comparison
 * covers every field and what was sent.
 */
import { useClearableInput } from "@core/forms/useClearableInput";
import { takeOver } from "@core/testing/show";
import { cloneElement, useEffect, useState } from "react";
import { renderToString } from "react-dom/server";
import { expect, it, vi } from "vitest";
import { endEarlyPresses, repeatEarlyEntries } from "./repeatEarlyEntries";

/**
 * The list starts at the second option, so the served index is 1 and a choice of Germany, index 0,
 * counts as a change.
 */
function Form() {
  const [text, setText] = useState("");
  const [country, setCountry] = useState("at");
  const [isTicked, setTicked] = useState(false);
  const [password, setPassword] = useState("");
  const [sent, setSent] = useState<string[]>([]);
  // What an effect changes is drawn only after it.
  useEffect(repeatEarlyEntries, []);
  const secret = (
    <input type="password" value={password} onChange={({ target }) => setPassword(target.value)} />
  );
  return (
    <form>
      <input value={text} onChange={({ target }) => setText(target.value)} />
      <select value={country} onChange={({ target }) => setCountry(target.value)}>
        <option value="de">Germany</option>
        <option value="at">Austria</option>
      </select>
      <input type="checkbox" checked={isTicked} onChange={() => setTicked(!isTicked)} />
      {cloneElement(secret, useClearableInput(secret).binding)}
      <button type="button" onClick={() => setSent([...sent, text])}>
        Send
      </button>
      <output>{JSON.stringify([text, country, isTicked, password.length, sent])}</output>
    </form>
  );
}

it("keeps what was entered before the page came alive, and sends it", async () => {
  const page = document.createElement("div");
  page.innerHTML = renderToString(<Form />);
  document.body.append(page);
  const [text, box, secret] = document.querySelectorAll("input");
  const list = document.querySelector("select");
  if (!text || !box || !secret || !list) throw new Error("The server has drawn no form.");
  text.value = "mia";
  box.checked = true;
  secret.value = "long enough";
  list.value = "de";
  // Repeating the tick fires a click that is not trusted, so the listener keeps this note.
  globalThis.earlyPress = document.querySelector("button");
  endEarlyPresses();

  takeOver(page, <Form />);
  // "long enough" has 11 characters. A press before the text was taken in would have sent an empty
  // one.
  await vi.waitFor(() =>
    expect(document.querySelector("output")?.textContent).toBe('["mia","de",true,11,["mia"]]'),
  );
  expect([text.value, box.checked, list.value, secret.value]).toEqual(["mia", true, "de", "long enough"]);
});
