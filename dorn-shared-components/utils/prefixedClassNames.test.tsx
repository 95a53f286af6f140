/*
 * Checks the prefixing of class names, first on plain lists and then on what wrapped components
 * draw. Most component cases compare static markup, which shows the classes of nested and
 * handed-over elements alike. The last one needs a live page, because it is about an element
 * surviving a redraw.
 */
import { show, update } from "@core/testing/show";
import { type ReactNode, useState } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { describe, expect, it } from "vitest";
import { ClassNamePrefix, prefixedClassNames } from "./prefixedClassNames";

// Only the exact start "sc__" counts as prefixed already: "sc_a" and "SC__b" still get the prefix.
it.each([
  [["button -full  _m-s2-y "], "sc__button sc__-full sc___m-s2-y"],
  [["sc__dialog-close-x sc_a SC__b"], "sc__dialog-close-x sc__sc_a sc__SC__b"],
  [["option", { "-selected": true, "-hidden": false }, ["a", null]], "sc__option sc__-selected sc__a"],
  [["  "], ""],
])("prefixes the classes %j", (classes, expected) => {
  expect(prefixedClassNames("sc", ...classes)).toBe(expected);
});

describe("ClassNamePrefix", () => {
  const markupOf = (draw: () => ReactNode, className?: string) => {
    const Drawn = ClassNamePrefix(draw);
    return renderToStaticMarkup(<Drawn className={className} />);
  };

  it("prefixes all that a component draws, handed-over elements included", () => {
    // Titled gets its heading as a property, so the heading must be prefixed before Titled draws
    // it. The caller's "own  -wide" goes to the root alone, unprefixed and with both spaces.
    const markup = markupOf(
      () => (
        <div className="price">
          from <b>{[<i key="a" className="old" />, "now"]}</b>
          <Titled title={<h2 className="headline -h2">Hint</h2>} />
        </div>
      ),
      "own  -wide",
    );
    expect(markup).toBe(
      '<div class="sc__price own  -wide">from <b><i class="sc__old"></i>now</b>' +
        '<section><h2 class="sc__headline sc__-h2">Hint</h2></section></div>',
    );
  });

  it("prefixes a panel's header class only where there is no class", () => {
    // An empty className counts as none, so headerClass gets both the prefix and the caller's
    // class. In the next case className is set, and "question" stays plain.
    expect(markupOf(() => <Panel className="" headerClass="question" />, "own")).toBe("|sc__question own");
    expect(markupOf(() => <Panel className="a" headerClass="question" />)).toBe("sc__a|question");
  });

  it.each([[null], ["text"], [<div key="plain">text</div>]])("leaves what has no class alone", (drawn) => {
    expect(markupOf(() => drawn, "own")).toBe(renderToStaticMarkup(drawn));
  });

  // The input and its neighbour have no keys. If the changed children were not handed over in
  // their old places, React could build a new input and the focus would be lost.
  it("keeps the focus in a field while its neighbour gets a class", () => {
    const page = show(<MarkedField />);
    const input = page.querySelector("input");
    update(() => input?.focus());
    expect(page.querySelector(".sc__marked")).not.toBeNull();
    expect(document.activeElement).toBe(input);
  });
});

const Titled = ({ title }: { title: ReactNode }) => <section>{title}</section>;

/**
 * Returns its properties as text, so that the markup shows exactly what it was given.
 */
const Panel = ({ className, headerClass }: { className?: string; headerClass?: string }) =>
  `${className}|${headerClass}`;

/**
 * Focus sets the state, and only the redraw gives the second child a class. The first draw thus
 * leaves the children untouched and the second one replaces their list.
 */
const MarkedField = ClassNamePrefix(function MarkedField() {
  const [isMarked, setMarked] = useState(false);
  return (
    <p>
      <input onFocus={() => setMarked(true)} />
      <i className={isMarked ? "marked" : undefined} />
    </p>
  );
});
