import valdra, { type ValidationChain } from "@valdra/valdra";
import {
  type FieldEvent,
  type FieldMark,
  type FieldState,
  type Fields,
  type FieldValues,
  readValues,
  targetOf,
  valueFor,
} from "./fieldState";

/** Field name to validation chain; a field without chain is never checked. */
export type ValidationSchema = Record<string, ValidationChain>;

export interface FieldFailure {
  name: string;
  /** Message code of the first rule that failed. */
  message: string;
}

/** Where the app's forms and those of the shared package differ. */
export interface FormHabits {
  /** Whether the explicit value of a change replaces the event's value. */
  takesExplicitValue(value: unknown): boolean;
  checksOnBlur(value: unknown): boolean;
}

/**
 * The state of one form, apart from any screen. A field's record stays the same object until that field
 * changes, so that typing draws only the field typed in.
 */
export class FormModel<Name extends string = string> {
  schema: ValidationSchema;
  #fields: Fields<Name>;
  /** What each field was last given; a field that holds something else was filled by the customer. */
  #given: FieldValues = {};
  #names: readonly Name[];
  #habits: FormHabits;
  #listeners = new Set<() => void>();
  #followUps: (() => void)[] = [];

  constructor(
    names: readonly Name[],
    data: FieldValues | null | undefined,
    schema: ValidationSchema,
    habits: FormHabits,
  ) {
    this.#names = names;
    this.#habits = habits;
    this.schema = schema;
    this.#fields = Object.fromEntries(
      names.map((name) => [name, this.#createField(name, data)]),
    ) as Fields<Name>;
  }

  readonly getFields = (): Fields<Name> => this.#fields;

  readonly subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  };

  /** Runs once the changed form has been drawn. */
  afterUpdate(followUp: () => void) {
    this.#followUps.push(followUp);
  }

  readonly runFollowUps = () => {
    for (const followUp of this.#followUps.splice(0)) followUp();
  };

  readonly hasField = (name: string | undefined): name is Name =>
    name !== undefined && Object.hasOwn(this.#fields, name);

  setFieldState(name: Name, patch: Partial<FieldState>) {
    this.#update({ [name]: patch });
  }

  setFieldValue(name: Name, value: unknown) {
    this.setFieldState(name, { value, touched: true, error: null });
  }

  /** Fields that the data holds take its values, unless the customer has filled them. */
  applyData(data: FieldValues | null | undefined) {
    const taking = this.#names.filter(
      (name) => valueFor(data, name) !== undefined && this.#fields[name].value === this.#given[name],
    );
    this.#update(Object.fromEntries(taking.map((name) => [name, { value: this.#give(name, data) }])));
  }

  applyMarks(marks: Record<string, FieldMark>) {
    this.#update(marks);
  }

  clearErrors() {
    const marked = this.#names.filter((name) => this.#fields[name].error !== null);
    this.#update(Object.fromEntries(marked.map((name) => [name, { error: null }])));
  }

  reset() {
    this.#update(
      Object.fromEntries(
        this.#names.map((name) => [name, { value: this.#give(name, null), touched: false, error: null }]),
      ),
    );
  }

  validateField(name: string) {
    if (!this.hasField(name) || !this.schema[name]) return;
    this.setFieldState(name, { error: this.#failureOf(name), touched: true });
  }

  getFailures(): FieldFailure[] {
    return this.#names.flatMap((name) => {
      const message = this.#failureOf(name);
      return message === null ? [] : [{ name, message }];
    });
  }

  #failureOf(name: Name): string | null {
    const chain = this.schema[name];
    let message: string | null = null;
    if (!chain) return message;
    const options = { parentValue: readValues(this.#fields), fieldName: name, givenValues: this.#given };
    valdra.validate(this.#fields[name].value, chain, options, ([failure] = []) => {
      if (typeof failure === "object" && "msg" in failure) message = String(failure.msg);
    });
    return message;
  }

  #createField(name: Name, data: FieldValues | null | undefined): FieldState {
    return {
      name,
      value: this.#give(name, data),
      error: null,
      touched: false,
      clear: () => this.setFieldState(name, { value: "" }),
      onBlur: () => {
        if (this.#habits.checksOnBlur(this.#fields[name].value)) this.validateField(name);
      },
      onChange: (event, explicitValue) => this.#change(name, event, explicitValue),
    };
  }

  #give(name: Name, data: FieldValues | null | undefined): unknown {
    const value = valueFor(data, name);
    this.#given[name] = value === undefined ? "" : value;
    return this.#given[name];
  }

  #change(name: Name, event?: FieldEvent | null, explicitValue?: unknown) {
    const { type, value: targetValue } = targetOf(event);
    const hasExplicitValue = explicitValue !== undefined;
    const derivedValue = type === "checkbox" ? !this.#fields[name].value : targetValue;
    const takesExplicit = hasExplicitValue && this.#habits.takesExplicitValue(explicitValue);

    this.setFieldValue(name, takesExplicit ? explicitValue : derivedValue);
    if (type === "radio" || hasExplicitValue) this.validateField(name);
  }

  #update(patches: Record<string, Partial<FieldState>>) {
    const names = this.#names.filter((name) => patches[name]);
    if (names.length === 0) return;
    const changed = names.map((name) => [name, { ...this.#fields[name], ...patches[name] }]);
    this.#fields = { ...this.#fields, ...Object.fromEntries(changed) };
    for (const listener of this.#listeners) listener();
  }
}
