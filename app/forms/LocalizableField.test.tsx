/*
 * Draws fields inside small forms and compares what the page shows with what the form holds.
 * showField mounts a form with the one field "entry", keeps that field's newest state in the
 * shared variable `field`, and returns a finder for its elements. A test then types, clicks or
 * leaves an input and looks at both sides. The last two tests build forms of their own, because
 * they need several fields at once.
 */
import { showInShop } from "@app/testing/showInShop";
import type { FieldState } from "@core/forms/fieldState";
import type { Locale } from "@core/locale/locale";
import { fill, leave } from "@core/testing/fill";
import { update } from "@core/testing/show";
import { testConfig } from "@core/testing/testConfig";
import valdra from "@valdra/valdra";
import type { ComponentProps } from "react";
import { describe, expect, it, vi } from "vitest";
import { createForm } from "./createForm";
import { FieldGroup } from "./FieldGroup";
import { LocalizableField } from "./LocalizableField";

const messages = {
  "mobile.form.label.email": "E-mail",
  "mobile.form.label.street": "Street",
  "mobile.form.label.streetNumber": "No.",
  "mobile.required": "Please <b>fill in</b>",
  "mobile.formdata.general.titles.choices": [
    [null, "Please choose"],
    ["DR", "Dr."],
  ],
  "mobile.formdata.general.phoneCountryCodes.choices": [["AT", "+43"]],
} satisfies Locale["messages"];

type FieldProps = Omit<ComponentProps<typeof LocalizableField>, "field">;

/** The newest state of the shown field. */
let field: FieldState;

/** Draws a form of the one field. */
function showField(props: FieldProps, value: unknown = "") {
  const Form = createForm({
    fields: ["entry"],
    validationSchema: () => ({ entry: valdra.custom().required() }),
  })(({ fields }) => {
    field = fields.entry;
    return <LocalizableField {...props} field={fields.entry} />;
  });
  const { page } = showInShop(<Form formName="test" initialFormData={{ entry: value }} />, {
    messages,
    config: testConfig({ countryCode: "at" }),
  });
  const find = <Found extends Element = HTMLInputElement>(selector: string) =>
    page.querySelector<Found>(selector);
  return { page, find };
}

/**
 * React listens at the root it draws into, so the click has to bubble to reach a handler. A
 * missing element is passed over and left to the expectation that follows.
 */
const press = (element?: Element | null) =>
  update(() => element?.dispatchEvent(new MouseEvent("click", { bubbles: true, cancelable: true })));

it("binds label, input and error to each other", () => {
  const { find } = showField({ type: "email", label: "form.label.email", required: true });
  const input = find("input");
  expect(find("label")?.textContent).toBe("E-mail*");
  expect(find<HTMLLabelElement>("label")?.htmlFor).toBe(input?.id);
  expect(find(".form-errors")?.textContent).toBe("\u00a0");
  expect(find(".invalid")).toBeNull();

  leave(input);
  expect(find(".form-errors")?.textContent).toBe("[mobile.ERROR]");
  expect(find(".form-errors")?.id).toBe(input?.getAttribute("aria-describedby"));
  expect(
    find(".localizable-field.localizable-field--email.invalid .entry.field-container.invalid"),
  ).not.toBeNull();

  // The input is still empty here: a change of a text drops the error without a new check.
  update(() => field.onChange({ target: input }));
  expect(find(".invalid")).toBeNull();
});

it("offers the choices that the label names, or those that it is given", () => {
  const titles = showField({ type: "select", label: "form.label.titles" });
  expect(titles.find("select")?.className).toBe("default--selected");
  fill(titles.find<HTMLSelectElement>("select"), "DR");
  expect(field.value).toBe("DR");
  expect(titles.find("select")?.className).toBe("");

  expect(showField({ type: "select", label: "form.label.unknown" }).find("option")).toBeNull();

  const genders = showField(
    {
      type: "radio",
      options: [
        ["FEMALE", "Ms"],
        ["MALE", "Mr"],
      ],
    },
    "FEMALE",
  );
  expect(genders.find(":checked")?.value).toBe("FEMALE");
  press(genders.find("input[value=MALE]"));
  expect(field.value).toBe("MALE");
});

it("ticks a box beside its label and tells the screen", () => {
  const onClick = vi.fn();
  const { find } = showField({
    type: "checkbox",
    label: "form.label.email",
    labelPosition: "inline",
    onClick,
  });
  press(find("label input"));
  expect(field.value).toBe(true);
  expect(onClick).toHaveBeenCalledWith(find("label input"));
});

it("takes only what matches the pattern, and always an empty text", () => {
  const { find } = showField({ type: "tel", allowedPattern: /^\d{1,4}$/ }, "12");
  // The pattern refuses the letter, so the input is set back to the state's "12" before the form
  // reads the event. That is why state and input agree.
  fill(find("input"), "12a");
  expect([field.value, find("input")?.value]).toEqual(["12", "12"]);
  // The pattern does not match an empty text either, but it is applied to filled texts only;
  // otherwise the last digit could not be deleted.
  fill(find("input"), "");
  expect(field.value).toBe("");
});

it("shows the dialling code of the shop's country", () => {
  // A placeholder naming phoneCountryCodes is looked up by country: "at" in the config finds the
  // "AT" pair and gives "+43".
  const { find } = showField({ type: "tel", placeholder: "formdata.general.phoneCountryCodes.choices" });
  expect(find("input")?.placeholder).toBe("+43");
});

it("empties an input and then tells the screen", async () => {
  // The mock returns the field's value at the moment of the call, which proves the order: the
  // state is empty first, then the screen is told.
  const onClear = vi.fn(() => field.value);
  const { find } = showField({ type: "text", onClear }, "typed");
  expect(find(".field-container--clearable.clear")).not.toBeNull();
  press(find(".input--clear"));
  expect(find(".clear")).toBeNull();
  expect(document.activeElement).toBe(find("input"));
  // onClear runs from a timeout, so it has not been called yet when the click returns.
  await vi.waitFor(() => expect(onClear).toHaveReturnedWith(""));
});

it("offers to empty an input also after its form has filled or emptied it", () => {
  const { find } = showField({ type: "text" });
  update(() => field.onChange(null, "filled"));
  expect(find(".clear")).not.toBeNull();
  update(() => field.clear());
  expect(find(".clear")).toBeNull();
});

it("shows and masks a password, also by keyboard", () => {
  const { find } = showField({ type: "password" }, "secret");
  find("input")?.focus();
  // The default action of mousedown would move the focus out of the input; preventing it keeps the
  // focus there while the control is clicked.
  const mouseDown = new MouseEvent("mousedown", { bubbles: true, cancelable: true });
  find(".showpass")?.dispatchEvent(mouseDown);
  expect(mouseDown.defaultPrevented).toBe(true);
  press(find(".showpass"));
  fill(find("input"), "secret2");
  expect(find("input")?.type).toBe("text");
  update(() =>
    find(".hidepass")?.dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true })),
  );
  expect(find("input")?.type).toBe("password");
});

it("leaves the input on Enter", () => {
  // Returns what has the focus when the handler runs. The body means that the input was left
  // before the screen heard of the key.
  const onKeyUp = vi.fn(() => document.activeElement);
  const { find } = showField({ type: "text", onKeyUp });
  find("input")?.focus();
  update(() => find("input")?.dispatchEvent(new KeyboardEvent("keyup", { key: "Enter", bubbles: true })));
  expect(onKeyUp).toHaveReturnedWith(document.body);
});

describe("a date", () => {
  const partsOf = ({ find }: ReturnType<typeof showField>) =>
    [
      find<HTMLInputElement>(".day, .noday"),
      find<HTMLSelectElement>("select"),
      find<HTMLInputElement>("[maxlength='4']"),
    ] as const;

  // Months count from 0, as in Date, so "1" is February. The 31st of February 2020 rolls two days
  // past the 29th to 2 March, and the parts then show 2, 2, 2020. "85" is read as 1985. Without a
  // day there is no date: the value is empty, but the parts typed so far stay.
  it.each([
    ["31", "1", "2020", new Date(2020, 2, 2), ["2", "2", "2020"]],
    ["20", "4", "85", new Date(1985, 4, 20), ["20", "4", "1985"]],
    ["", "4", "1985", "", ["", "4", "1985"]],
  ])("of %s, %s, %s", (day, month, year, value, shown) => {
    const parts = partsOf(showField({ type: "date" }));
    fill(parts[0], day);
    fill(parts[1], month);
    fill(parts[2], year);
    leave(parts[2]);
    expect(field.value).toEqual(value);
    expect(parts.map((part) => part?.value)).toEqual(shown);
  });

  it("keeps its parts from impossible values and from nothing else", () => {
    const [day, month, year] = partsOf(showField({ type: "date" }, new Date(2000, 0, 5)));
    // 45 and 2101 are refused, so the parts keep what they showed. Month "0" is January.
    fill(day, "45");
    fill(year, "2101");
    expect([day?.value, month?.value, year?.value]).toEqual(["5", "0", "2000"]);
    // A 0 ends as an empty day once the input is left, and the form keeps its last complete date.
    fill(day, "0");
    leave(day);
    expect([day?.value, field.value]).toEqual(["", new Date(2000, 0, 5)]);
  });

  it("reaches the form before Enter sends it", () => {
    const parts = partsOf(showField({ type: "date" }));
    fill(parts[0], "20");
    fill(parts[1], "4");
    fill(parts[2], "1985");
    // The year is not left here, so the keydown itself must hand the date to the form; otherwise
    // Enter would send the form without it.
    update(() => parts[2]?.dispatchEvent(new KeyboardEvent("keydown", { key: "Enter", bubbles: true })));
    expect(field.value).toEqual(new Date(1985, 4, 20));
  });

  it("without a day is the first of its month", () => {
    const parts = partsOf(showField({ type: "date", options: { displayDay: false } }));
    fill(parts[1], "4");
    fill(parts[2], "1985");
    leave(parts[2]);
    expect(field.value).toEqual(new Date(1985, 4, 1));
  });
});

it("puts a group under one label and the first error", () => {
  const Form = createForm({
    fields: ["street", "streetNumber"],
    // Street borrows the e-mail rule so that "x" fails with another code than the empty number
    // does. The line then tells which of the two fields it speaks for.
    validationSchema: () => ({ street: valdra.string().email(), streetNumber: valdra.string().required() }),
  })(({ fields }) => (
    <FieldGroup>
      <LocalizableField type="text" label="form.label.street" required field={fields.street} />
      <LocalizableField type="text" label="form.label.streetNumber" field={fields.streetNumber} />
    </FieldGroup>
  ));
  const { page } = showInShop(<Form formName="test" initialFormData={{ street: "x" }} />, { messages });
  const [street, streetNumber] = page.querySelectorAll("input");
  const line = page.querySelector(".form-errors");
  expect(page.querySelector("label")?.textContent).toBe("Street* / No.");
  expect([street, streetNumber].map((input) => input?.getAttribute("aria-label"))).toEqual(["Street", "No."]);

  leave(streetNumber);
  expect(line?.textContent).toBe("[mobile.validationPresenceStreetNumber]");
  expect(streetNumber?.getAttribute("aria-describedby")).toBe(line?.id);
  // Street comes first among the children, so its error takes over the line. The number still
  // fails but loses its reference, as the line no longer speaks of it.
  leave(street);
  expect(line?.textContent).toBe("[mobile.validationFormatEmail]");
  expect(streetNumber?.hasAttribute("aria-describedby")).toBe(false);
});

it("draws only the field that is typed in", () => {
  const names = Array.from({ length: 30 }, (_, position) => `field${position}`);
  const Form = createForm({ fields: names })(({ fields }) =>
    Object.values(fields).map((each) => (
      <LocalizableField key={each.name} type="text" label={each.name} field={each} />
    )),
  );
  const { page, store } = showInShop(<Form formName="test" />);
  // Every drawing of a field looks its label up.
  const lookUp = vi.spyOn(store.getState().locale, "getMessage");
  fill(page.querySelector<HTMLInputElement>("[name=field7]"), "a");
  // Codes other than the labels are dropped, and a set is compared because one drawing may look
  // its label up more than once.
  const labels = lookUp.mock.calls.map(([code]) => code).filter((code) => names.includes(code));
  expect(new Set(labels)).toEqual(new Set(["field7"]));
});
