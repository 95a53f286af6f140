import { setFormData } from "@app/actions/forms";
import { showError } from "@app/actions/showError";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { scrollToElement } from "@app/utils/domutils";
import type { StoredError } from "@app/utils/reducerFactories";
import { trackError } from "@app/utils/trackingutils";
import { setupValidators } from "@app/validation";
import type { Config } from "@core/configuration/configuration";
import { FormModel, type ValidationSchema } from "@core/forms/FormModel";
import type { FieldValues, FormState } from "@core/forms/fieldState";
import { createFormInstance, type FailureEntry, type FormInstance } from "@core/forms/formInstance";
import { mapServerErrors } from "@core/forms/serverErrors";
import { useFormModel } from "@core/forms/useFormModel";
import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import { useNewRecord } from "@core/react/useNewRecord";
import type { ServerError } from "@core/transport/types";
import { isEmpty } from "@core/values/isEmpty";
import { type ComponentType, useLayoutEffect, useRef, useState } from "react";

export interface FormDescription<Name extends string> {
  fields?: readonly Name[] | ((config: Config) => readonly Name[]);
  validationSchema?: (config: Config) => ValidationSchema | undefined;
  formDataTransformations?: {
    /** Stored data to field values; applied to kept values as well, so it must bear being applied twice. */
    transformInitialFormData?(config: Config, data: FieldValues): FieldValues;
    transformServerErrors?(config: Config, errors: ServerError[]): ServerError[];
    transformOnSubmit?(config: Config, values: FieldValues): FieldValues;
  };
}

export interface FormProps {
  /** Key of the kept values and first part of the tracking sources. */
  formName: string;
  onSubmit?: (values: FieldValues) => void;
  /** Takes the place of the scroll to the first invalid field. */
  onSubmitValidationFailed?: (entries: FailureEntry[]) => void;
  /** The failure of the form's request, as its error slice keeps it. */
  error?: StoredError | null;
  /** A later record fills the fields that the customer has not changed. */
  initialFormData?: FieldValues | null;
  prefillFromReducer?: boolean;
  disabled?: boolean;
  showNonFormErrors?: boolean;
  formRef?: (form: FormInstance | null) => void;
  disableOnBlurValidation?: boolean;
}

/** What the form adds to the properties of its view. */
export interface FormViewProps<Name extends string = string>
  extends Omit<FormProps, "onSubmit">,
    FormState<Name> {
  onSubmit: FormInstance["onSubmit"];
  currentValidationSchema: ValidationSchema;
  changeValidationSchema: FormInstance["changeValidationSchema"];
}

/** Turns a view into a form of the app: fields, rules, server errors and submit. */
export function createForm<Name extends string>(description: FormDescription<Name>) {
  const { fields: fieldNames = [], validationSchema, formDataTransformations: transform = {} } = description;

  function prepareData(config: Config, data: FieldValues | null | undefined) {
    if (!data || isEmpty(data)) return null;
    return transform.transformInitialFormData?.(config, { ...data }) ?? data;
  }

  return function withForm<OwnProps extends object>(View: ComponentType<OwnProps & FormViewProps<Name>>) {
    function OwnedForm(props: OwnProps & FormProps) {
      const { formName, initialFormData, error, formRef } = props;
      const { config } = useAppContext();
      const dispatch = useAppDispatch();
      const keptValues = useAppSelector(({ forms }) => forms[formName]);
      const latest = useLatest({ props, config });

      const { model, fields } = useFormModel(() => {
        setupValidators(config);
        const names = typeof fieldNames === "function" ? fieldNames(config) : fieldNames;
        const isKept = props.prefillFromReducer && !isEmpty(keptValues);
        const data = prepareData(config, isKept ? keptValues : initialFormData);
        return new FormModel<Name>(names, data, validationSchema?.(config) ?? {}, {
          takesExplicitValue: Boolean,
          checksOnBlur: (value) => !(latest.current.props.disableOnBlurValidation && value),
        });
      });

      /**
       * Who leaves a form and comes back has a new one, which the answer to the old one does not concern. A form
       * without `onSubmit` sends nothing by itself, and shows every error that it is given.
       */
      const hasSent = useRef(!props.onSubmit);

      const trackFieldError = (fieldName: string, message: string) =>
        trackError(latest.current.config, {
          message,
          source: `${latest.current.props.formName} - ${fieldName}`,
        });

      const [form] = useState(() =>
        createFormInstance(model, {
          isDisabled: () => latest.current.props.disabled === true,
          onFieldFailure: (name, message) =>
            trackFieldError(name, message.startsWith("shared.") ? message : `mobile.${message}`),
          onSubmitValidationFailed: (entries) =>
            (latest.current.props.onSubmitValidationFailed ?? scrollToInvalidField)(entries),
          onValidSubmit(entered, callback, extra) {
            const { onSubmit, prefillFromReducer } = latest.current.props;
            if (!callback && !onSubmit) return;
            hasSent.current = true;
            const values = transform.transformOnSubmit?.(latest.current.config, { ...entered }) ?? entered;
            if (prefillFromReducer) dispatch(setFormData(latest.current.props.formName, values));
            if (callback) callback(values, extra);
            else onSubmit?.(values);
          },
          scrollToInvalidField,
        }),
      );

      useNewRecord(initialFormData, (data) => model.applyData(prepareData(config, data)));

      useNewRecord(error, (failure) => {
        if (failure?.type !== "server" || !hasSent.current) return;
        const errors = failure.errors ?? [];
        const { marks } = mapServerErrors(
          transform.transformServerErrors?.(config, errors) ?? errors,
          model.hasField,
        );
        const showDialog = () => showError(null, errors[0]?.message);
        if (!isEmpty(marks)) {
          for (const [name, mark] of Object.entries(marks)) trackFieldError(name, mark.error.value);
          // The form may hold a field without drawing it.
          model.afterUpdate(() => (invalidField() ? scrollToInvalidField() : showDialog()));
          model.applyMarks(marks);
        } else if (props.showNonFormErrors || errors.some(({ field }) => field)) {
          // A failure that names a field has opened no dialog by itself.
          showDialog();
        }
      });

      useLayoutEffect(() => {
        formRef?.(form);
        return () => formRef?.(null);
      }, [formRef, form]);

      return (
        <View
          {...props}
          fields={fields}
          onSubmit={form.onSubmit}
          currentValidationSchema={model.schema}
          changeValidationSchema={form.changeValidationSchema}
        />
      );
    }

    return function Form(props: OwnProps & FormProps) {
      const owner = useAppSelector(({ sharedAccount }) => sharedAccount.formOwner);
      return <OwnedForm key={owner} {...props} />;
    };
  };
}

const invalidField = () => document.querySelector(".invalid");

function scrollToInvalidField() {
  scrollToElement(invalidField());
}
