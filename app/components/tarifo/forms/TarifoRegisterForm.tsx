import type { AddressLayout } from "@app/forms/address/addressLayout";
import { createForm, type FormViewProps } from "@app/forms/createForm";
import { getFormFieldsWithTaxNumbers, taxNumberFormDataTransformations } from "@app/utils/formutils";
import { useAppContext } from "@core/react/AppContext";
import { HolderForm, holderFields, optionalCountry, personRows } from "./HolderForm";

interface TarifoRegisterFormProps {
  /** Message code. */
  submitButtonText?: string;
  /** Who has an account is not asked for e-mail address and password. */
  isLoggedIn?: boolean;
  /** Off where tag scripts must not take the form for that of the card's own screens. */
  hasTrackingScopes?: boolean;
}

const trackingScopes = { form: "BonusCardRegisterForm", button: "submit" };

/** Those that are not shown are sent as they came. */
const formFields = [
  ...holderFields,
  "streetNumber",
  "phoneAlternative",
  "floor",
  "elevatorAvailable",
  "addressAddon",
  "password",
  "passwordConfirmation",
  "acceptedAgb",
  "company",
];

function TarifoRegisterFormView({
  submitButtonText = "form.button.registerTarifo",
  isLoggedIn = false,
  hasTrackingScopes = true,
  ...form
}: TarifoRegisterFormProps & FormViewProps) {
  const { isVok } = useAppContext().config;
  const layout: AddressLayout = [
    ...personRows,
    ["street", "streetNumber"],
    isVok && ["floor", "elevatorAvailable"],
    isVok && "addressAddon",
    ["postalcode", "town"],
    optionalCountry,
    "company",
    "phone",
    isVok && "phoneAlternative",
    !isLoggedIn && "userid",
    !isLoggedIn && "password",
    !isLoggedIn && "passwordConfirmation",
  ];
  return (
    <HolderForm
      {...form}
      layout={layout}
      termsLabel="form.label.acceptTermsTarifo"
      submitButtonText={submitButtonText}
      trackingScopes={hasTrackingScopes ? trackingScopes : undefined}
    />
  );
}

/** All that the programme wants to know of a new holder. */
export const TarifoRegisterForm = createForm({
  fields: (config) => getFormFieldsWithTaxNumbers(config, formFields),
  formDataTransformations: taxNumberFormDataTransformations,
})(TarifoRegisterFormView);
