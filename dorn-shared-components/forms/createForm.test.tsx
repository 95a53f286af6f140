/*
 * Tests `createForm` through a small form with a phone and a password field. Its view draws
 * nothing and leaves its latest props in `view`, while `formRef` fills `form`, so the tests type
 * and submit by calling functions and read the results from props and store. Host passes its state
 * setter out as `setProps`, which lets a test change the form's properties or remove it. These
 * variables are shared, so each test has to call `openForm` before it uses them.
 */
import { configureStore } from "@app/store/configureStore";
import type { FieldValues } from "@core/forms/fieldState";
import type { FormInstance } from "@core/forms/formInstance";
import { show, update } from "@core/testing/show";
import valdra from "@valdra/valdra";
import { useState } from "react";
import { Provider } from "react-redux";
import { expect, it, vi } from "vitest";
import { createForm, type FormProps, type FormViewProps } from "./createForm";

/** What the form's view was given last. */
let view: FormViewProps<"phone" | "password">;
let form: FormInstance;
let setProps: (props: Partial<FormProps> | null) => void;

const Form = createForm({
  fields: ["phone", "password"],
  // The password has no rule, so a valid phone number is enough for a submit to pass.
  validationSchema: () => ({ phone: valdra.string().required() }),
})((props) => {
  view = props;
  return null;
});

function Host({ first }: { first: Partial<FormProps> }) {
  const [props, changeProps] = useState<Partial<FormProps> | null>(first);
  setProps = changeProps;
  return props && <Form formName="contact" onSubmit={() => {}} formRef={keepForm} {...props} />;
}

/**
 * A null is ignored, so `form` still holds the last instance after the form is gone.
 */
function keepForm(instance: FormInstance | null) {
  if (instance) form = instance;
}

/** Draws the form; `change` draws it with other properties, or with none removes it. */
function openForm(first: Partial<FormProps>, sharedForms: Record<string, FieldValues> = {}) {
  const store = configureStore({ sharedForms });
  show(
    <Provider store={store}>
      <Host first={first} />
    </Provider>,
  );
  return {
    store,
    // Properties are merged into the first ones, not the previous ones: what one call adds is gone
    // with the next unless it is given again. Without an argument the form is drawn anew from a
    // fresh object with the first values.
    change: (props: Partial<FormProps> | null = {}) =>
      update(() => setProps(props && { ...first, ...props })),
  };
}

const type = (phone: string) => update(() => view.fields.phone.onChange(null, phone));

it("takes an explicit value also when it is empty, and checks it", () => {
  openForm({ initialFormData: { phone: "0664" } });
  type("");
  expect(view.fields.phone).toMatchObject({ value: "", error: "validationePresencePhone1" });
});

// The first submit has no phone number and fails, so nothing is kept. The last value, 0699, is
// never submitted; removing the form is what stores it.
it("keeps the values of every valid submit, without the password, and of a removed form that asks for it", () => {
  const { store, change } = openForm({ storeInReducer: true });
  update(() => form.submit());
  expect(store.getState().sharedForms).toEqual({});

  type("0664");
  view.fields.password.onChange(null, "secret");
  update(() => form.submit());
  expect(store.getState().sharedForms).toEqual({ contact: { phone: "0664" } });

  type("0699");
  change(null);
  expect(store.getState().sharedForms).toEqual({ contact: { phone: "0699" } });
});

// The last two columns are the phone number at first and after late initial data. Kept values win
// over both, and without `prefillFromReducer` neither the kept nor the late value is used. In all
// three cases a typed value outlasts further initial data.
it.each([
  ["the kept values", true, { contact: { phone: "kept" } }, "kept", "kept"],
  ["late initial data where nothing is kept", true, {}, "first", "late"],
  ["no late data unless it is to be filled in", false, { contact: { phone: "kept" } }, "first", "first"],
])("shows %s", (_what, prefillFromReducer, kept, first, later) => {
  const { change } = openForm({ prefillFromReducer, initialFormData: { phone: "first" } }, kept);
  expect(view.fields.phone.value).toBe(first);
  change({ initialFormData: { phone: "late" } });
  expect(view.fields.phone.value).toBe(later);
  type("typed");
  change({ initialFormData: { phone: "latest" } });
  expect(view.fields.phone.value).toBe("typed");
});

it("forgets failed rules when the screen is drawn anew", () => {
  const { change } = openForm({});
  update(() => form.submit());
  expect(view.fields.phone.error).not.toBeNull();
  change();
  expect(view.fields.phone.error).toBeNull();
});

// Only phone is a field of this form: its message goes to the field, with the break turned into a
// space. The street error and the one without a field go to `sharedErrors`.
it("marks the fields that a failure names, once, and lists its other errors", () => {
  const scrolled = vi.spyOn(Element.prototype, "scrollIntoView").mockImplementation(() => {});
  const { store, change } = openForm({});
  const error = {
    type: "server" as const,
    errors: [
      { field: "phone", message: "Not<br>reachable" },
      { field: "street", message: "Unknown street" },
      { code: "E1", message: "Closed" },
    ],
  };
  change({ error });
  expect(view.fields.phone).toMatchObject({ error: { value: "Not reachable" }, touched: true });
  expect(store.getState().sharedErrors.errors).toMatchObject([
    { message: "Unknown street" },
    { message: "Closed" },
  ]);
  expect(scrolled).not.toHaveBeenCalled();

  type("0664");
  // The same error object comes again with another property changed. It must not mark the field a
  // second time, now that the customer has corrected it.
  change({ error, disabled: true });
  expect(view.fields.phone.error).toBeNull();
});
