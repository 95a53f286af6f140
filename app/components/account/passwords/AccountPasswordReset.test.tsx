/*
 * Checks that a reset by link reports its success even when the check of that link ends late and
 * badly. The answer to the check is held back while the form is filled, sent and answered, and is
 * given only afterwards. The title of the modal and the final path show the result.
 */
import { heldAnswer, lost } from "@app/testing/basketShop";
import { showInShop } from "@app/testing/showInShop";
import { answerRequests, json } from "@core/testing/answerRequests";
import { fill } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { expect, it } from "vitest";
import { AccountPasswordReset } from "./AccountPasswordReset";

it.each([
  ["got no answer", lost, "/account"],
  [
    "came after its use, which has ended it",
    () => json({ errors: [{ message: "Expired." }] }, 400),
    "/account",
  ],
  ["came when the customer had gone on", lost, "/cart"],
])("says that the password is new when the check of the link %s", async (_end, answer, place) => {
  const check = heldAnswer();
  // Only the check of the link is held; the reset and whatever else is asked get an empty success
  // at once.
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
  await expect.poll(() => store.getState().account.resetPasswordLoading).toBe(false);
  // Leaving before the check ends must win: the message still comes, but the path stays at the
  // cart.
  if (place === "/cart") update(() => history.push(place));
  await check.give(answer);

  await expect.poll(() => store.getState().modal.title).toBe("Password changed");
  await expect.poll(() => history.location.pathname).toBe(place);
});
