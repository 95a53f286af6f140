/*
 * Checks what createForm adds around a view: first values, changes, checks, submit and server
 * errors. The form "contact" is drawn through Host, which lets a test change its properties while
 * it stays mounted. The view stores its latest properties in `view`, and the ref stores the
 * instance in `form`; tests act through these two and read the results from them, from the store
 * or from mocks. openForm has to run first in a test, since it sets both.
 */
import { forgetCustomer } from "@app/actions/account/customer";
import { showInShop } from "@app/testing/showInShop";
import { trackError } from "@app/utils/trackingutils";
import type { FieldEvent, FieldValues } from "@core/forms/fieldState";
import type { FormInstance } from "@core/forms/formInstance";
import { update } from "@core/testing/show";
import type { ServerError } from "@core/transport/types";
import valdra from "@valdra/valdra";
import { useState } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import { createForm, type FormProps, type FormViewProps } from "./createForm";

vi.mock("@app/utils/trackingutils", async (importOriginal) => ({
  ...(await importOriginal<object>()),
  trackError: vi.fn(),
}));

type Name = "email" | "gender" | "terms" | "birthday" | "address.town";

/** What the form's view was given last. */
let view: FormViewProps<Name>;
let form: FormInstance;

const withForm = createForm<Name>({
  fields: ["email", "gender", "terms", "birthday", "address.town"],
  validationSchema: () => ({
    email: valdra.string().email().required(),
    gender: valdra.string().oneOf(["FEMALE", "MALE"]),
    birthday: valdra.custom().required(),
  }),
  formDataTransformations: {
    // Outside the form the e-mail is called "mail". The three transformations translate between
    // the names: for data coming in, on submit and in server errors.
    transformInitialFormData: (_config, { mail, ...data }) => (mail ? { ...data, email: mail } : data),
    // What this returns is both kept and handed on, so gender and birthday drop out here.
    transformOnSubmit: (_config, { email, terms }) => ({ mail: email, terms }),
    transformServerErrors: (_config, errors) =>
      errors.map((error) => (error.field === "mail" ? { ...error, field: "email" } : error)),
  },
});

const Form = withForm((props) => {
  view = props;
  return <div className={props.fields.email.error ? "email invalid" : "email"} />;
});

let setProps: (props: Partial<FormProps>) => void;

function Host({ first }: { first: Partial<FormProps> }) {
  // The properties live in state so that a change redraws the same form; mounting a new one would
  // lose what was typed.
  const [props, changeProps] = useState(first);
  setProps = changeProps;
  return <Form formName="contact" formRef={keepForm} {...props} />;
}

function keepForm(instance: FormInstance | null) {
  if (instance) form = instance;
}

/** Draws the form; `change` draws it with other properties. */
function openForm(first: Partial<FormProps> = {}, forms: Record<string, FieldValues> = {}) {
  const { store } = showInShop(<Host first={first} />, { state: { forms } });
  globalThis.reduxStore = store;
  // Merges into the first properties and not into those of the last change: what an earlier change
  // set is gone again unless it is repeated.
  return { store, change: (props: Partial<FormProps>) => update(() => setProps({ ...first, ...props })) };
}

const eventOf = (type: string, value = "on"): FieldEvent => ({
  target: Object.assign(document.createElement("input"), { type, value }),
  preventDefault: vi.fn(),
});

const serverError = (...errors: ServerError[]) => ({ type: "server" as const, errors });
const birthday = new Date(1980, 8, 28);

beforeEach(() => {
  vi.mocked(trackError).mockClear();
});

// The rows give the form's properties, what the store keeps under the form's name, and the
// expected values. Kept data uses the outer name "mail" as well, and a nested record lands in the
// field with the dotted name.
it.each([
  ["nothing", {}, {}, { email: "", "address.town": "" }],
  [
    "initial data",
    { initialFormData: { mail: "a@b", birthday: null } },
    {},
    { email: "a@b", birthday: null },
  ],
  ["a nested record", { initialFormData: { address: { town: "Wien" } } }, {}, { "address.town": "Wien" }],
  [
    "what the last submit kept",
    { initialFormData: { mail: "a@b" }, prefillFromReducer: true },
    { contact: { mail: "kept@b" } },
    { email: "kept@b" },
  ],
  [
    "initial data while nothing is kept",
    { initialFormData: { mail: "a@b" }, prefillFromReducer: true },
    {},
    { email: "a@b" },
  ],
])("starts from %s", (_source, props, kept, values) => {
  openForm(props, kept);
  expect(form.getFieldValues(view.fields)).toMatchObject(values);
});

it.each([
  ["starts anew when a customer has ended", undefined, "", ""],
  ["keeps what a customer has typed whose login ends halfway", "REQUEST_LOGIN", "typed@b", "Wien"],
  ["keeps it as well over the shared package's login", "SHARED_LOGIN", "typed@b", "Wien"],
] as const)("%s", (_what, login, email, town) => {
  const { store, change } = openForm({ initialFormData: { address: { town: "Wien" } } });
  update(() => view.fields.email.onChange(eventOf("email", "typed@b")));
  if (login) store.dispatch({ type: login, data: undefined });
  update(() => {
    store.dispatch(forgetCustomer());
    // Without a login on its way the initial data goes as well, so both fields end empty. After a
    // login action the form keeps its values through forgetCustomer.
    if (!login) change({ initialFormData: null });
  });
  expect(form.getFieldValues(view.fields)).toMatchObject({ email, "address.town": town });
});

// The rows hold the arguments of onChange, then value and error. A typed text waits for its check,
// whereas a radio button or an explicit value is checked at once: "a" alone gives no error, but
// with an explicit "" the value stays "a" and its format is reported.
it.each<[string, Name, [FieldEvent | null, unknown?], unknown, string | null]>([
  ["a text, unchecked as yet", "email", [eventOf("email", "a")], "a", null],
  ["the other state of a check box", "terms", [eventOf("checkbox")], true, null],
  ["a radio button, checked at once", "gender", [eventOf("radio", "X")], "X", "ERROR"],
  ["a date, checked at once", "birthday", [eventOf("tel", "1980"), birthday], birthday, null],
  [
    "the event's value for an empty explicit one",
    "email",
    [eventOf("email", "a"), ""],
    "a",
    "validationFormatEmail",
  ],
])("takes %s", (_what, name, change, value, error) => {
  openForm();
  update(() => view.fields[name].onChange(...change));
  expect(view.fields[name]).toMatchObject({ value, error, touched: true });
});

// Turning off the check on leaving spares a filled field only: "a@" passes, while an empty
// required field still fails.
it.each([
  ["a@", false, "validationFormatEmail"],
  ["a@", true, null],
  ["", true, "validationPresenceEmail"],
])("checks %j on leaving, spared while filled: %s", (email, disableOnBlurValidation, error) => {
  openForm({ initialFormData: { email }, disableOnBlurValidation });
  update(() => view.fields.email.onBlur());
  expect(view.fields.email.error).toBe(error);
});

it("marks and reports what fails on submit, shows it, and sends nothing", () => {
  const scrollIntoView = vi.spyOn(Element.prototype, "scrollIntoView").mockImplementation(() => {});
  const onSubmit = vi.fn();
  const { change } = openForm({ onSubmit, initialFormData: { gender: "MALE" } });
  const event = eventOf("submit");
  update(() => view.onSubmit(event, onSubmit));

  expect(event.preventDefault).toHaveBeenCalled();
  expect(onSubmit).not.toHaveBeenCalled();
  expect(view.fields.email).toMatchObject({ error: "validationPresenceEmail", touched: true });
  expect(view.fields.gender).toMatchObject({ error: null, touched: false });
  expect(vi.mocked(trackError).mock.calls.map(([, error]) => error)).toEqual([
    { message: "mobile.validationPresenceEmail", source: "contact - email" },
    { message: "mobile.ERROR", source: "contact - birthday" },
  ]);
  expect(scrollIntoView.mock.contexts).toMatchObject([{ className: "email invalid" }]);

  const onSubmitValidationFailed = vi.fn();
  // With a handler for failures the form hands them over and does not scroll, so the count of
  // scrolls stays at one.
  change({ onSubmitValidationFailed });
  update(() => form.submit());
  expect(onSubmitValidationFailed.mock.calls).toMatchObject([
    [[{ email: { touched: true } }, { birthday: {} }]],
  ]);
  expect(scrollIntoView).toHaveBeenCalledOnce();
});

it("keeps the values of a valid submit before it hands them on", () => {
  const { store, change } = openForm(
    {
      prefillFromReducer: true,
      // Compares at the moment of the call: the store must already hold the values that the
      // handler receives.
      onSubmit: (values) => expect(store.getState().forms.contact).toEqual(values),
    },
    { contact: { mail: "a@b", gender: "MALE", birthday } },
  );
  update(() => form.submit());
  // The kept gender and birthday are gone, since transformOnSubmit returns mail and terms alone.
  // The box that nobody ticked is kept as an empty text.
  expect(store.getState().forms.contact).toEqual({ mail: "a@b", terms: "" });

  const callback = vi.fn();
  update(() => form.onSubmit(null, callback, "addtocart"));
  expect(callback).toHaveBeenCalledWith({ mail: "a@b", terms: "" }, "addtocart");

  change({ disabled: true });
  update(() => form.onSubmit(null, callback));
  expect(callback).toHaveBeenCalledOnce();
});

it("puts each failure of what it has sent on the fields that the back end names, once", () => {
  const { store, change } = openForm({
    showNonFormErrors: true,
    initialFormData: { mail: "a@b", gender: "MALE", birthday },
    onSubmit: () => {},
  });
  // Nothing has been submitted yet, so this error cannot belong to this form and is ignored.
  change({ error: serverError({ field: "mail", message: "Of the form before this one" }) });
  expect(view.fields.email.error).toBeNull();

  update(() => form.submit());
  // "mail" is mapped to email, the line break becomes a space, and a message of nothing but markup
  // leaves its field without an error.
  const error = serverError(
    { field: "mail", message: "Already<br/>taken" },
    { field: "gender", message: "<br>" },
  );
  change({ error });
  expect(view.fields.email).toMatchObject({ error: { value: "Already taken" }, touched: true });
  expect(view.fields.gender.error).toBeNull();
  expect(trackError).toHaveBeenCalledWith(expect.anything(), {
    message: "Already taken",
    source: "contact - email",
  });

  update(() => view.fields.email.onChange(eventOf("email", "b@c")));
  // The same error object comes back while another property changes. It has been handled once, so
  // the corrected field stays without an error; a new object with equal content counts as a new
  // failure.
  change({ error, disabled: true });
  expect(view.fields.email.error).toBeNull();
  change({ error: serverError(...error.errors) });
  expect(view.fields.email.error).not.toBeNull();
  expect(store.getState().modal.open).toBe(false);

  // The form has no field "street", so with showNonFormErrors the message goes to a modal instead.
  change({ error: serverError({ field: "street", message: "Unknown street" }) });
  expect(store.getState().modal.content).toMatchObject({
    props: { html: "Unknown street" },
  });
});

it("fills in data that arrives later, but never over what the customer has typed", () => {
  const { change } = openForm({ initialFormData: { email: "a@b", gender: "MALE" } });
  update(() => view.fields.email.onChange(eventOf("email", "typed@b")));
  // Empty data empties nothing: gender keeps its value. The data after it fills the untouched town
  // but not the e-mail, which was typed in.
  change({ initialFormData: {} });
  change({ initialFormData: { email: "late@b", address: { town: "Graz" } } });
  expect(form.getFieldValues(view.fields)).toMatchObject({
    email: "typed@b",
    gender: "MALE",
    "address.town": "Graz",
  });

  // A reset takes back the touched mark, so data that arrives afterwards may fill the field again.
  update(() => form.resetFormFields());
  change({ initialFormData: { email: "late@b" } });
  expect(view.fields.email).toMatchObject({ value: "late@b", touched: false });
});

it("checks by a changed schema from then on", () => {
  openForm();
  view.changeValidationSchema({ gender: valdra.string().required() });
  // The new schema replaces the old one whole: email and birthday are empty but no longer
  // reported.
  expect(form.getValidationErrors()).toEqual([
    { gender: { error: "validationPresenceGender", touched: true } },
  ]);
});
