/*
 * Lets the customer pick how to be answered, as a group of radio buttons. The feature switches in
 * the store decide which types are offered, so a placeholder stands in until they have loaded. The
 * choice itself belongs to the parent, which gets it through onChange and returns it as
 * selectedOption.
 */
import type { ContactType } from "@core/contact/types";
import { useAppContext } from "@core/react/AppContext";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import Message from "@shared/components/text/Message";
import type { SharedState } from "@shared/reducers/reducers";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useSelector } from "react-redux";
import { offeredContactTypes } from "./contactTypes";
import "./ContactOptions.css";

interface ContactOptionsProps {
  /**
   * If this type is not among those offered, no radio button is checked.
   */
  selectedOption: ContactType;
  onChange: (contactType: ContactType) => void;
}

/**
 * As a Record over ContactType, this makes the compiler demand a label for each new type.
 */
const labels: Record<ContactType, string> = {
  SUBSIDIARY: "shared.contactcenter.radio.subsidiary",
  EMAIL: "shared.contactcenter.radio.mail",
  PHONE: "shared.contactcenter.radio.call",
};

export const ContactOptions = ClassNamePrefix(function ContactOptions({
  selectedOption,
  onChange,
}: ContactOptionsProps) {
  const { locale } = useAppContext();
  const { features, getAllFeaturesLoading } = useSelector((state: SharedState) => state.sharedConfiguration);
  // Offering types before the features are known could show a choice that vanishes a moment later.
  if (getAllFeaturesLoading) {
    return <LoadingIndicator loading type="placeholder" appearance="dots" size={{ height: "4.8rem" }} />;
  }

  return (
    <div
      className="contact-options"
      role="radiogroup"
      aria-label={locale.getMessage("shared.contactcenter.form.title")}
      data-tracking-scope="contactOptions"
    >
      {offeredContactTypes(features).map((type) => (
        <label key={type}>
          <input
            type="radio"
            name="contactOption"
            value={type}
            checked={type === selectedOption}
            onChange={() => onChange(type)}
            data-tracking-scope="contactOption"
            data-tracking-code={type.toLowerCase()}
          />
          <Message code={labels[type]} />
        </label>
      ))}
    </div>
  );
});
