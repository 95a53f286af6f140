/*
 * Plays logins through the real form and store with answered requests in place of a server. The
 * form sits in a small host that can remove it, which lets a test close it while an answer is
 * still on its way. The tests follow one login from the check of the input through a refusal to
 * success, and read the page, the list of sent requests and the store.
 */
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { LoginForm } from "./LoginForm";

/** Like the dialog around it, which the customer can close at any time. */
function ClosableForm() {
  const [isOpen, setOpen] = useState(true);
  return (
    <>
      {isOpen && <LoginForm formName="loginForm" />}
      <button type="button" id="close" onClick={() => setOpen(false)} />
    </>
  );
}

/**
 * Relies on the order in the page: the address is the first input, the password the second, and
 * the form's button comes before the one that closes it.
 */
function showForm() {
  const { page, store } = showInShop(<ClosableForm />, {
    config: testConfig({ baseUrl: "https://shop.test" }),
  });
  const [email, password] = page.querySelectorAll("input");
  const submit = () => update(() => page.querySelector("button")?.click());
  return { page, store, email, password, submit };
}

// Both fields fail, "mia" for not being an address and the password for being empty, so two fields
// are marked and no request leaves.
it("asks for an address and a password before it sends anything", () => {
  const sent = answerRequests(() => json({}));
  const { page, email, submit } = showForm();
  fill(email, "mia");
  submit();
  expect(page.querySelectorAll(".sc__form-field.sc__-invalid")).toHaveLength(2);
  expect(sent).toEqual([]);
});

it("sends one login at a time and lists the errors that name no field", async () => {
  // The first error names no field and belongs in the list; the second names one and must stay out
  // of it.
  const errors = [{ message: "Unknown customer" }, { field: "email", message: "Of the field" }];
  const sent = answerRequests(({ method }) =>
    method === "POST"
      ? json({ success: false, errorDetails: { errors } })
      : json({ success: true, data: "csrf" }),
  );
  const { page, store, email, password, submit } = showForm();
  fill(email, "mia@example.org");
  fill(password, "secret");
  submit();
  // The second press comes before any answer and must not send another login.
  submit();
  expect(page.querySelector(".sc__loading-indicator.sc__-fill")).not.toBeNull();
  await vi.waitFor(() =>
    expect(page.querySelector("[role=alert]")?.textContent).toContain("Unknown customer"),
  );
  expect(page.textContent).not.toContain("Of the field");
  // Counts POST requests only, because the answers above also provide for a request of another
  // kind that fetches a token.
  expect(sent.filter(({ method }) => method === "POST")).toHaveLength(1);
  // The typed password must not show up in the form data of the store, even after a refusal.
  expect(JSON.stringify(store.getState().sharedForms)).not.toContain("secret");
});

// The form is closed between sending and answer, so the refusal can only be told through the
// shared errors. It has to appear there even though it names a field.
it("tells of a refusal also where the form has been closed meanwhile", async () => {
  const errors = [{ field: "password", message: "Wrong password" }];
  answerRequests(({ method }) =>
    json(method === "POST" ? { success: false, errorDetails: { errors } } : { success: true, data: "csrf" }),
  );
  const { page, store, email, password, submit } = showForm();
  fill(email, "mia@example.org");
  fill(password, "secret");
  submit();
  update(() => page.querySelector<HTMLElement>("#close")?.click());
  await vi.waitFor(() =>
    expect(store.getState().sharedErrors.errors).toMatchObject([{ message: "Wrong password" }]),
  );
});

// Null under the form's name shows that its data was removed as a whole. The wait is needed
// because this happens only after the answer.
it("keeps nothing of what was typed once the customer is logged in", async () => {
  answerRequests(() => json({ success: true, data: { access_token: "token" } }));
  const { store, email, password, submit } = showForm();
  fill(email, "mia@example.org");
  fill(password, "secret");
  submit();
  await vi.waitFor(() => expect(store.getState().sharedForms.loginForm).toBeNull());
});
