import { showInShop } from "@app/testing/showInShop";
import { expect, it } from "vitest";
import { ErrorMessageList } from "./ErrorMessageList";

const messages = {
  "shared.error": "Sorry",
  "mobile.error.message.default": "Try again",
  "shared.upload": "Wrong <b>file</b>",
};

it.each([
  [
    "the text of its codes",
    { titleKey: "shared.upload", messageKey: "shared.upload", message: "x" },
    "Wrong file",
    "Wrong <b>file</b>",
  ],
  ["its own texts", { title: "photo.exe", message: "Too<br/>large" }, "photo.exe", "Too<br>large"],
  [
    "its message where its code has no text",
    { messageKey: "shared.none", message: "Too large" },
    "Sorry",
    "Too large",
  ],
  ["the default text where the back end says nothing", { code: "404", message: "" }, "Sorry", "Try again"],
  ["no script of the back end", { message: 'A<img src="x" onerror="alert(1)">' }, "Sorry", "A"],
])("shows %s", (_, error, title, message) => {
  const { page } = showInShop(<ErrorMessageList errors={[error]} />, { messages });
  expect(page.querySelector(".sc__title")?.textContent).toBe(title);
  expect(page.querySelector(".sc__message .sc___m-s1-t")?.innerHTML).toBe(message);
});

it("divides its entries, and shows nothing without any", () => {
  const { page } = showInShop(<ErrorMessageList errors={[{}, {}, {}]} />, { messages });
  expect(page.querySelectorAll(".sc__dialog-separator")).toHaveLength(2);
  expect(page.querySelectorAll(".sc__title > icon.sc__-error-indicator:first-child")).toHaveLength(3);
  expect(showInShop(<ErrorMessageList errors={[]} />).page.innerHTML).toBe("");
});
