import { heldAnswer, lost } from "@app/testing/basketShop";
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";
import { AccountPasswordReset } from "./AccountPasswordReset";

it.each([
  ["got no answer", lost],
  ["came after its use, which has ended it", () => json({ errors: [{ message: "Expired." }] }, 400)],
])("says that the password is new when the check of the link %s", async (_end, answer) => {
  const check = heldAnswer();
  const sent = answerRequests(({ url }) => (url.endsWith("/validateToken") ? check.hold() : json({})));
  const { page, store, history } = showInShop(<AccountPasswordReset />, {
    address: "/account/resetPassword?token=a&tokenId=b",
    messages: { "mobile.changepassword.success.title": "Password changed" },
  });
  globalThis.reduxStore = store;
  const input = (name: string) => page.querySelector<HTMLInputElement>(`[name=${name}]`);
  for (const name of ["password", "passwordConfirmation"]) fill(input(name), "a new secret");
  update(() => input("password")?.form?.requestSubmit());
  await expect.poll(() => sent.at(-1)?.url).toMatch(/reset$/);
  await check.give(answer);

  await expect.poll(() => history.location.pathname).toBe("/account");
  expect(store.getState().modal.title).toBe("Password changed");
});
