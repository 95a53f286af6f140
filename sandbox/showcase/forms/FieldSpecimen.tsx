import { type ReactNode, useEffect, useRef } from "react";
import { Specimen } from "../Specimen";
import { type Sample, type SampleState, statesOf } from "./fieldStates";

interface FieldStatesProps {
  title: string;
  sample: Sample;
  children: (state: SampleState) => ReactNode;
}

/** One kind of field in all its states. */
export function FieldStates({ title, sample, children }: FieldStatesProps) {
  return (
    <section>
      <h2>{title}</h2>
      <div className="showcase__states">
        {statesOf(sample).map((state) => (
          <FieldSpecimen key={state.state} state={state.state}>
            {children(state)}
          </FieldSpecimen>
        ))}
      </div>
    </section>
  );
}

interface FieldSpecimenProps {
  /** "focused" draws the field as if it had the focus. */
  state: string;
  children: ReactNode;
}

/** A field in a form of its own, so that choices of the same name don't belong together. */
export function FieldSpecimen({ state, children }: FieldSpecimenProps) {
  const form = useRef<HTMLFormElement>(null);
  useEffect(() => {
    if (state !== "focused") return;
    copyFocusRules();
    // Of a list's two controls only one shows at this width.
    const controls = form.current?.querySelectorAll("input, select, textarea, [role='combobox']") ?? [];
    const control = [...controls].find((element) => element.checkVisibility());
    control?.setAttribute("data-focused", "");
  }, [state]);

  return (
    <Specimen name={state}>
      <form ref={form} onSubmit={(event) => event.preventDefault()}>
        {children}
      </form>
    </Specimen>
  );
}

let hasFocusRules = false;

/** Only one element of a page has the focus: the style sheet's rules for it come to hold for an attribute, too. */
function copyFocusRules() {
  if (hasFocusRules) return;
  hasFocusRules = true;
  for (const sheet of document.styleSheets) {
    const rules = [...sheet.cssRules].filter(({ cssText }) => cssText.includes(":focus-visible"));
    for (const { cssText } of rules) {
      sheet.insertRule(cssText.replaceAll(":focus-visible", "[data-focused]"), sheet.cssRules.length);
    }
  }
}
