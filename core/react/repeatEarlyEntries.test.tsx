import { takeOver, update } from "@core/testing/show";
import { useState } from "react";
import { renderToString } from "react-dom/server";
import { expect, it } from "vitest";
import { repeatEarlyEntries } from "./repeatEarlyEntries";

function Form() {
  const [text, setText] = useState("");
  const [country, setCountry] = useState("at");
  const [isTicked, setTicked] = useState(false);
  return (
    <form>
      <input value={text} onChange={({ target }) => setText(target.value)} />
      <select value={country} onChange={({ target }) => setCountry(target.value)}>
        <option value="de">Germany</option>
        <option value="at">Austria</option>
      </select>
      <input type="checkbox" checked={isTicked} onChange={() => setTicked(!isTicked)} />
      <output>{JSON.stringify([text, country, isTicked])}</output>
    </form>
  );
}

it("keeps what was entered before the page came alive", () => {
  const page = document.createElement("div");
  page.innerHTML = renderToString(<Form />);
  document.body.append(page);
  const [text, box] = document.querySelectorAll("input");
  const list = document.querySelector("select");
  if (!text || !box || !list) throw new Error("The server has drawn no form.");
  text.value = "mia";
  box.checked = true;
  list.value = "de";

  takeOver(page, <Form />);
  update(repeatEarlyEntries);
  expect(document.querySelector("output")?.textContent).toBe('["mia","de",true]');
  expect([text.value, box.checked, list.value]).toEqual(["mia", true, "de"]);
});
