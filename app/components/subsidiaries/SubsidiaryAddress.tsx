/*
 * Shows a store's name, address, contacts and opening hours. The labels stay when a value or the
 * whole store is missing, and only the values are left blank. The opening hours come as markup, so
 * they pass through replaceImgTags and Markup instead of being drawn as text.
 */
import Message from "@app/components/common/Message";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import { streetLine } from "@core/stores/addressTexts";
import type { StoreAddress, Subsidiary } from "@core/stores/Subsidiary";
import "./SubsidiaryAddress.css";

/** Where a store is, how it is reached and when it is open. */
export function SubsidiaryAddress({ subsidiary }: { subsidiary?: Subsidiary }) {
  const { config } = useAppContext();
  // The empty object lets the fields be read without a store or an address. They are then
  // undefined, for which React draws nothing.
  const address: Partial<StoreAddress> = subsidiary?.address ?? {};
  const { postalcode, town, phone1, fax, email } = address;
  // The name and the title of the opening hours change together: paragraphs with isVok, h4
  // headings otherwise.
  return (
    <div className="shopdetails__inner" data-tracking-scope="Subsidiary">
      {config.isVok ? (
        <p className="shopdetails__inner-title">{subsidiary?.name}</p>
      ) : (
        <h4>{subsidiary?.name}</h4>
      )}
      <p className="shopdetails__address">
        {streetLine(address)}
        <br />
        {postalcode}
        {"  "}
        {town}
        <br />
        <Message code="subsidiary.phone" /> <a href={`tel:${phone1 ?? ""}`}>{phone1}</a>
        <br />
        <Message code="subsidiary.fax" /> {fax}
        <br />
        <Message code="subsidiary.email" /> <a href={`mailto:${email ?? ""}`}>{email}</a>
      </p>
      <Message
        tagName={config.isVok ? "p" : "h4"}
        className="shopdetails__inner-title"
        code="subsidiary.openhours"
      />
      <Markup
        tagName="p"
        className="shopdetails__hours"
        html={replaceImgTags(config, subsidiary?.openingHours)}
      />
    </div>
  );
}
