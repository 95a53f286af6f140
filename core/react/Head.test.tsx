/*
 * Draws one head, then a second beside it, and compares the document's tags and body attributes
 * after each change. The screen hands out its state setter, through which the test drives it.
 */
import { show, update } from "@core/testing/show";
import { useState } from "react";
import { expect, it } from "vitest";
import { Head } from "./Head";

/**
 * Sorted, so that the order of the tags does not matter; a title has no `content`, so its text
 * counts.
 */
const page = () => ({
  tags: [...document.head.querySelectorAll("title, meta")]
    .map((tag) => tag.getAttribute("content") ?? tag.textContent)
    .sort(),
  body: { ...document.body.dataset },
});

let change = (_state: { title: string; isCovered: boolean }) => {};

function Screen() {
  const [{ title, isCovered }, setState] = useState({ title: "Sofas", isCovered: false });
  change = setState;
  return (
    <>
      <Head title={title} robots="index" description="All sofas" bodyAttributes={{ "data-scope": "list" }} />
      {isCovered && (
        <Head title="Search" robots="noindex" bodyAttributes={{ "data-scope": "search", "data-code": "1" }} />
      )}
    </>
  );
}

it("lets the later head decide each entry that it gives, for as long as it is drawn", () => {
  show(<Screen />);
  expect(page()).toEqual({ tags: ["All sofas", "Sofas", "index"], body: { scope: "list" } });

  // The second head gives no description, so the first one's stays.
  const covered = { tags: ["All sofas", "Search", "noindex"], body: { scope: "search", code: "1" } };
  update(() => change({ title: "Sofas", isCovered: true }));
  expect(page()).toEqual(covered);
  // Drawing the first head again must not make it the later one.
  update(() => change({ title: "Beds", isCovered: true }));
  expect(page()).toEqual(covered);

  // The title that returns is the current "Beds", and `data-code` leaves the body.
  update(() => change({ title: "Beds", isCovered: false }));
  expect(page()).toEqual({ tags: ["All sofas", "Beds", "index"], body: { scope: "list" } });
});
