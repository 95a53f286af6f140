/*
 * Shows headings, texts, prices, dates, icons and message boxes from fixed values, without state
 * or sample products. Where a component has several types or sizes, a list of them is mapped to
 * one element each, so a further variant is added by extending its list. The other specimens are
 * written out because their props differ.
 */
import { CartContact } from "@app/components/common/CartContact";
import { FormattedDate } from "@app/components/common/FormattedDate";
import { FormattedPrice } from "@app/components/common/FormattedPrice";
import { Headline } from "@app/components/common/Headline";
import { Icon } from "@app/components/common/Icon";
import { InnerHTML } from "@app/components/common/InnerHTML";
import { ErrorMessageList } from "@shared/components/error/ErrorMessageList";
import { ContentBoxWrapper } from "@shared/components/text/ContentBoxWrapper";
import { Headline as SharedHeadline } from "@shared/components/text/Headline";
import { Text } from "@shared/components/text/Text";
import { Specimen } from "../Specimen";

/**
 * The same words in all headings, so that the differences seen come from type and size alone.
 */
const heading = "Wohnen mit Farbe";
/**
 * `as const` keeps the literal types; as plain strings the entries would no longer be checked
 * against a fixed set of sizes. The entries are the keys too, so none may appear twice.
 */
const sizes = ["headline1", "headline2", "headline3", "headline4", "headline5"] as const;

export function Texts() {
  // Some samples depend on details. The second date is given in UTC: 23:30 on 14 March is already
  // 00:30 on 15 March in Vienna, so it reveals which time zone is used. The block with a script
  // looks for "#scripted p", so `uid` and the selector must be changed together. Browsers don't
  // run scripts that are set through `innerHTML`, so the added words appear only if the component
  // runs them itself.
  return (
    <div className="showcase__states">
      <Specimen name="the app's headings">
        <div>
          {(["h1", "h2", "h3", "h4"] as const).map((type) => (
            <Headline key={type} type={type} text={heading} />
          ))}
          <Headline type="h2" text={heading} bold borderBottom />
        </div>
      </Specimen>
      <Specimen name="the shared package's headings">
        {sizes.map((size) => (
          <SharedHeadline key={size} size={size} text={heading} tagName="div" />
        ))}
      </Specimen>
      <Specimen name="texts">
        {(["A", "B", "C"] as const).map((type) => (
          <Text key={type} type={type} tagName="p">
            Typ {type}: Petrol, Senf und warmes Holz.
          </Text>
        ))}
        <Text variant="label" tagName="p" code="shared.ratings.username" />
      </Specimen>
      <Specimen name="prices and dates">
        <p>
          <FormattedPrice value={1234.5} /> <FormattedPrice value={899} strikeThrough prependText="statt " />{" "}
          <FormattedPrice value={50} sign={-1} /> <FormattedPrice value={24.9} appendText="/m²" />
        </p>
        <p>
          <FormattedDate date="2026-02-26T12:00:00Z" /> –{" "}
          <FormattedDate date="2026-03-14T23:30:00Z" format="ddd, D. M. Y HH:mm" />
        </p>
      </Specimen>
      <Specimen name="icons">
        <div className="showcase__buttons">
          {["edit", "delete", "download", "help"].map((type) => (
            <Icon key={type} type={type} />
          ))}
        </div>
      </Specimen>
      <Specimen name="block with a script">
        {/* biome-ignore lint/plugin: the sample is our own */}
        <InnerHTML
          uid="scripted"
          html="<p>Ein Text, </p><script>document.querySelector('#scripted p').append('den ein Skript ergänzt.')</script>"
        />
      </Specimen>
      <Specimen name="contact">
        <CartContact />
      </Specimen>
      <Specimen name="box">
        <ContentBoxWrapper title="Kundenservice" className="">
          <p>Wir sind Montag bis Freitag für Sie da.</p>
        </ContentBoxWrapper>
      </Specimen>
      <Specimen name="errors">
        <ErrorMessageList
          errors={[
            { message: "Die Bestellung konnte nicht geladen werden." },
            { title: "Keine Verbindung", message: "Bitte versuchen Sie es später noch einmal." },
          ]}
        />
      </Specimen>
    </div>
  );
}
