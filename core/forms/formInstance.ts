/*
 * Joins a form's model, which holds values and rules, to its host, which decides what a submit
 * leads to. A submit gathers the failures first: with none, the host gets the values, otherwise
 * the fields are marked and the host hears of the failures once the marks are drawn.
 */
import type { FormModel, ValidationSchema } from "./FormModel";
import {
  type FieldEvent,
  type FieldMark,
  type FieldState,
  type Fields,
  type FieldValues,
  readValues,
} from "./fieldState";

/** A failing field: one member named after it. */
export type FailureEntry = Record<string, FieldMark>;
export type SubmitCallback = (values: FieldValues, extra?: unknown) => void;

/** What the hosts of a form can do with it. */
export interface FormInstance {
  submit(event?: FieldEvent | null): void;
  onSubmit(event?: FieldEvent | null, callback?: SubmitCallback, extra?: unknown): void;
  setFieldValue(name: string, value: unknown, callback?: () => void): void;
  setFieldState(name: string, patch: Partial<FieldState>, callback?: () => void): void;
  resetFormFields(): void;
  validateField(name: string): void;
  getValidationErrors(): FailureEntry[];
  getFieldValues(fields: Fields): FieldValues;
  scrollToInvalidField(): void;
  changeValidationSchema(schema: ValidationSchema): void;
}

export interface FormHost {
  isDisabled(): boolean;
  /** Told of every failing field, with the message code of its first failing rule. */
  onFieldFailure?(name: string, message: string): void;
  onSubmitValidationFailed(entries: FailureEntry[]): void;
  onValidSubmit(values: FieldValues, callback?: SubmitCallback, extra?: unknown): void;
  scrollToInvalidField(): void;
}

export function createFormInstance(model: FormModel, host: FormHost): FormInstance {
  const getValidationErrors = () =>
    model.getFailures().map(({ name, message }): FailureEntry => {
      // The host is told at every call, so asking for the errors outside a submit reports them as
      // well.
      host.onFieldFailure?.(name, message);
      return { [name]: { error: message, touched: true } };
    });

  const onSubmit: FormInstance["onSubmit"] = (event, callback, extra) => {
    // Comes before the check for a disabled form, as the browser would otherwise submit the page
    // itself.
    event?.preventDefault?.();
    if (host.isDisabled()) return;

    const entries = getValidationErrors();
    if (entries.length === 0) {
      host.onValidSubmit(readValues(model.getFields()), callback, extra);
      return;
    }
    // Queued before the marks are applied, because applying them notifies the listeners at once
    // and the drawing that follows runs the queue.
    model.afterUpdate(() => host.onSubmitValidationFailed(entries));
    // Merging [{ a: mark }, { b: mark }] into { a: mark, b: mark } makes one update, so listeners
    // are notified once.
    model.applyMarks(Object.assign({}, ...entries));
  };

  const setFieldState: FormInstance["setFieldState"] = (name, patch, callback) => {
    // For an unknown name the callback is dropped too; queued, it would run after some unrelated
    // drawing.
    if (!model.hasField(name)) return;
    if (callback) model.afterUpdate(callback);
    model.setFieldState(name, patch);
  };

  return {
    onSubmit,
    submit: (event) => onSubmit(event),
    setFieldState,
    setFieldValue: (name, value, callback) =>
      setFieldState(name, { value, touched: true, error: null }, callback),
    resetFormFields: () => model.reset(),
    validateField: (name) => model.validateField(name),
    getValidationErrors,
    getFieldValues: readValues,
    scrollToInvalidField: host.scrollToInvalidField,
    changeValidationSchema(schema) {
      // Errors already shown stay until their fields are checked again or changed.
      model.schema = schema;
    },
  };
}
