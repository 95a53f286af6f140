/*
 * Wraps a view in a form whose field values live in a `FormModel` and whose submitted values are
 * also put into the shared store under `formName`. `createForm` fixes fields and schema,
 * `withForm` takes the view, and `Form` mounts a fresh `OwnedForm` whenever the owner in the store
 * changes. After mounting, new properties reach the model through one effect, which also splits
 * server errors into marks on fields and a remainder for the shared error list. Callbacks read
 * `latest`, so one form instance can outlive many sets of properties.
 */
import { scrollToElement } from "@core/device/scrollToElement";
import { FormModel, type ValidationSchema } from "@core/forms/FormModel";
import { type FieldValues, type FormState, readValues } from "@core/forms/fieldState";
import { createFormInstance, type FailureEntry, type FormInstance } from "@core/forms/formInstance";
import { messageCodes } from "@core/forms/messageCodes";
import { mapServerErrors } from "@core/forms/serverErrors";
import { useFormModel } from "@core/forms/useFormModel";
import { useLatest } from "@core/react/useLatest";
import type { ServerError } from "@core/transport/types";
import { isEmpty } from "@core/values/isEmpty";
import { showErrors } from "@shared/actions/errors";
import { formOwner, setFormData } from "@shared/actions/forms";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import type { ServerErrors } from "@shared/utils/reducerFactories";
import { setupValidators } from "@shared/utils/validation";
import valdra from "@valdra/valdra";
import { type ComponentType, useEffect, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";

export interface FormDescription<Name extends string> {
  fields?: readonly Name[];
  validationSchema?: () => ValidationSchema | undefined;
  /** Fields that the view doesn't draw, and whose refusal it answers by itself. */
  hiddenFields?: readonly Name[];
}

export interface FormProps {
  /** Key of the kept values. */
  formName: string;
  onSubmit: (values: FieldValues) => void;
  onSubmitValidationFailed?: (entries: FailureEntry[]) => void;
  error?: ServerErrors | null;
  initialFormData?: FieldValues | null;
  prefillFromReducer?: boolean;
  /** Keep the values when the form is removed. */
  storeInReducer?: boolean;
  disabled?: boolean;
  formRef?: (form: FormInstance | null) => void;
}

/** What the form adds to the properties of its view. */
export interface FormViewProps<Name extends string = string>
  extends Omit<FormProps, "onSubmit">,
    FormState<Name> {
  onSubmit: FormInstance["onSubmit"];
  setFieldValue: FormInstance["setFieldValue"];
  changeValidationSchema: FormInstance["changeValidationSchema"];
}

/** Turns a view into a form of the shared package, whose errors without a field go to the shared error list. */
export function createForm<Name extends string>({
  fields: names = [],
  validationSchema,
  hiddenFields = [],
}: FormDescription<Name>) {
  // With `hiddenFields` left out this is false for every error, so `showMarked` holds none back.
  const isAnsweredByView = ({ field }: ServerError) => hiddenFields.some((name) => name === field);

  return function withForm<OwnProps extends object>(View: ComponentType<OwnProps & FormViewProps<Name>>) {
    function OwnedForm(props: OwnProps & FormProps) {
      const { formName, formRef, prefillFromReducer, initialFormData } = props;
      const dispatch = useDispatch<SharedDispatch>();
      const keptValues = useSelector(({ sharedForms }: SharedState) => sharedForms[formName]);
      const config = useSelector((state: SharedState) => state.config);
      const latest = useLatest(props);
      // Stays null without `prefillFromReducer`, so a later change of `initialFormData` doesn't
      // overwrite the fields. With it, the values kept under `formName` win, and `initialFormData`
      // steps in when there are none.
      const data = prefillFromReducer ? (keptValues ?? initialFormData) : null;

      const { model, fields } = useFormModel(() => {
        setupValidators(config);
        valdra.registerMessages(messageCodes);
        // `data` is null when nothing is prefilled, hence the second fallback to `initialFormData`
        // for the first values.
        return new FormModel<Name>(names, data ?? initialFormData, validationSchema?.() ?? {}, {
          takesExplicitValue: () => true,
          checksOnBlur: () => true,
        });
      });

      // The setter is left out because the instance is created once and kept. For the same reason
      // the callbacks below read `latest.current`: the properties of the first render would be out
      // of date by the time they run.
      const [form] = useState(() =>
        createFormInstance(model, {
          isDisabled: () => latest.current.disabled === true,
          onSubmitValidationFailed: (entries) =>
            (latest.current.onSubmitValidationFailed ?? scrollToInvalidField)(entries),
          onValidSubmit(values, callback, extra) {
            // The values are dispatched to the store before either handler is called. A `callback`
            // given with the submit takes the place of `onSubmit`; the two don't both run.
            dispatch(setFormData(latest.current.formName, values));
            if (callback) callback(values, extra);
            else latest.current.onSubmit(values);
          },
          scrollToInvalidField,
        }),
      );

      // Each record is applied once: applied again it would undo what was typed or corrected since.
      const applied = useRef({ props, data, error: props.error });
      // Has no dependency list and so runs after every render; the comparison with `applied` makes
      // it return early when only local state has changed. The ref starts with the first render's
      // values, so there is nothing to apply at mount.
      useEffect(() => {
        const before = applied.current;
        if (before.props === props && before.data === data) return;
        applied.current = { props, data, error: props.error };
        if (before.data !== data) model.applyData(data);
        // New properties without a server error clear the errors. A server error that is still the
        // same object is neither cleared nor shown a second time.
        if (props.error?.type !== "server") model.clearErrors();
        else if (before.error !== props.error) showServerErrors(props.error);
      });

      function showServerErrors({ errors }: ServerErrors) {
        const { marks, unmatched } = mapServerErrors(errors ?? [], model.hasField);
        if (unmatched.length > 0) dispatch(showErrors({ errors: unmatched }));

        /** The form may hold a field without drawing it, and an error may have no text. */
        function showMarked() {
          // Looks at the page itself: if an invalid field is drawn, scrolling to it is enough.
          // Otherwise the errors go to the shared list without their `field`, unless the view
          // answers them or unmatched errors were already sent there.
          if (invalidFields().length > 0) return scrollToInvalidField();
          const marked = errors
            ?.filter((error) => !isAnsweredByView(error))
            .map(({ field: _field, ...error }) => error);
          if (marked?.length && unmatched.length === 0) dispatch(showErrors({ errors: marked }));
        }
        if (isEmpty(marks)) return showMarked();
        // `showMarked` depends on what is drawn, so it is handed over ahead of `applyMarks`
        // instead of being called at once. Without marks there is no update to wait for, and it
        // runs directly above.
        model.afterUpdate(showMarked);
        model.applyMarks(marks);
      }

      useEffect(() => {
        formRef?.(form);
        return () => formRef?.(null);
      }, [formRef, form]);

      useEffect(() => {
        // Taken at mount to be compared on removal. When `Form` swaps the key because the owner
        // has changed, the cleanup of the old form finds a different owner and stores nothing.
        const owner = dispatch(formOwner);
        return () => {
          const { storeInReducer, formName: name } = latest.current;
          // The kept values are emptied when a customer ends, and must not find that customer's data put back.
          const isOwned = owner === dispatch(formOwner);
          if (storeInReducer && isOwned) dispatch(setFormData(name, readValues(model.getFields())));
        };
      }, [dispatch, latest, model]);

      return (
        <View
          {...props}
          fields={fields}
          onSubmit={form.onSubmit}
          setFieldValue={form.setFieldValue}
          changeValidationSchema={form.changeValidationSchema}
        />
      );
    }

    // Using the owner as `key` makes React discard the old form together with its model, so
    // nothing typed under one owner is carried into the form of the next.
    return function Form(props: OwnProps & FormProps) {
      const owner = useSelector(({ sharedAccount }: SharedState) => sharedAccount.formOwner);
      return <OwnedForm key={owner} {...props} />;
    };
  };
}

const invalidFields = () => [...document.querySelectorAll(".sc__form-field.sc__-invalid")];

/**
 * An element under `display: none` has no client rects, so of a hidden and a shown copy the shown
 * one is chosen. If none has any, the first match is used.
 */
function scrollToInvalidField() {
  const invalid = invalidFields();
  // A field may stand twice, for narrow and for wide screens.
  scrollToElement(invalid.find((field) => field.getClientRects().length > 0) ?? invalid[0]);
}
