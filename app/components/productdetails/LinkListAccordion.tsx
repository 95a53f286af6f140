/*
 * Lists further information about a product, where an entry either folds open in place or links to
 * another screen. The list component owns both states, the code of the open section and the codes
 * of the sections shown in full, and passes them down, so the section body keeps none of its own.
 * A tap on a header or on the length button first scrolls and then changes that state, and the
 * next render gives the panel its new open flag or cut height. Entries are told apart by their
 * code in both states and as React keys, so codes have to be unique within a list.
 */
import { Button } from "@app/components/common/Button";
import { Headline } from "@app/components/common/Headline";
import { LinkComponent } from "@app/components/common/LinkComponent";
import Message from "@app/components/common/Message";
import { scrollToElement } from "@core/device/scrollToElement";
import { Markup } from "@core/markup/Markup";
import { replaceATags } from "@core/markup/replaceATags";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import type { AttributeGroup } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { FoldingPanel } from "@core/react/FoldingPanel";
import clsx from "clsx";
import { xor } from "es-toolkit";
import { useRef, useState } from "react";
import "./LinkListAccordion.css";

export interface AccordionEntry {
  /** Forms its classes and tracking names. */
  name: string;
  /** Message code of its title. */
  code: string;
  /** Classes of the title. */
  cls?: string;
  /** A section that opens in place; any other entry is a link. */
  type?: "nolink";
  /**
   * Read for link entries; a "nolink" section ignores it.
   */
  href?: string;
  /** Markup, both. */
  teaserText?: string;
  description?: string;
  attributes?: AttributeGroup[];
  /** The section is cut short until the customer asks for more. */
  showMore?: boolean;
}

/** In pixels. */
const CUT_HEIGHT = 150;

/** Sections of which one is open, and links to further screens. */
export function LinkListAccordion({ entries = [] }: { entries?: AccordionEntry[] }) {
  // The section with this code starts open. The comparison happens while rendering, so it also
  // works for entries that come later, and without such an entry all sections start closed.
  const [openedCode, setOpenedCode] = useState<string | null>("product.detail.descriptionitemtext");
  /** Codes of the sections that are shown in full, so that their button offers less. */
  const [listItemsLess, setListItemsLess] = useState<string[]>([]);
  // Keeps the search for the first section inside this list.
  const accordion = useRef<HTMLDivElement>(null);
  // What folds away above the customer would leave them somewhere further down the page.
  const scrollToFirstLinkListItem = () =>
    scrollToElement(accordion.current?.querySelector(".linklist__item--nolink"));

  // Called as a plain function. Used as a component, it would be a new type at each render of the
  // list, and React would mount the panels afresh every time.
  function renderAccordionContent(entry: AccordionEntry) {
    const { code, cls, teaserText, description, attributes, showMore } = entry;
    // A section without showMore counts as expanded and is not cut. With it, the section is cut
    // until its code is in the list.
    const isExpanded = !showMore || listItemsLess.includes(code);
    function toggle() {
      scrollToFirstLinkListItem();
      // Adds the code if it is missing and removes it if present: ["a"] with ["b"] gives ["a",
      // "b"], and that with ["b"] gives ["a"] again. The result is a new array, which React needs
      // to notice the change.
      setListItemsLess(xor(listItemsLess, [code]));
    }
    return (
      <FoldingPanel
        className="accordion__element"
        header={<Message code={code} className={cls} />}
        headerClass="linklist__item--nolink"
        headerAttributes={{ "data-tracking-scope": scopeOf(entry) }}
        bodyClass="accordion__content"
        open={code === openedCode}
        cutAt={isExpanded ? undefined : CUT_HEIGHT}
        onToggle={(open) => {
          scrollToFirstLinkListItem();
          // Storing one code closes the section that was open before. The list of full sections is
          // left alone, so a section reopens at the length it had.
          setOpenedCode(open ? code : null);
        }}
      >
        {(teaserText || description || attributes) && (
          <SectionContent entry={entry} isExpanded={isExpanded} onToggleLength={toggle} />
        )}
      </FoldingPanel>
    );
  }

  return (
    <div ref={accordion} className="linklist accordion">
      {entries.map((entry) => (
        <div key={entry.code} className={`accordionoptions accordionoptions__${entry.name}`}>
          {entry.type === "nolink" ? renderAccordionContent(entry) : <LinkRow entry={entry} />}
        </div>
      ))}
    </div>
  );
}

const scopeOf = ({ name }: AccordionEntry) => `accordionProduct${name}`;

/**
 * Takes the title, target and tracking name from the entry; teaser, description and attributes
 * have no effect here.
 */
function LinkRow({ entry }: { entry: AccordionEntry }) {
  return (
    <div className="accordion__element">
      <div className="linklist__item">
        <LinkComponent href={entry.href} dataTrackingScope={scopeOf(entry)}>
          <Message code={entry.code} className={entry.cls} />
        </LinkComponent>
      </div>
    </div>
  );
}

interface SectionContentProps {
  entry: AccordionEntry;
  /**
   * Also true for a section without showMore, so the button depends on showMore and not on this.
   */
  isExpanded: boolean;
  onToggleLength: () => void;
}

function SectionContent({ entry, isExpanded, onToggleLength }: SectionContentProps) {
  const { config } = useAppContext();
  const { attributes, showMore } = entry;
  const teaserText = replaceATags(config, entry.teaserText);
  const description = replaceImgTags(config, entry.description);
  // Names what a tap will do, the opposite of the present state. A cut section gives "more" and so
  // the text code product.detail.showmorebutton.text.
  const offer = isExpanded ? "less" : "more";
  return (
    <>
      <div
        className={clsx("accordion__content__inner", {
          "accordion__content__inner--padded": showMore,
          "accordion__content__inner--gradient": !isExpanded,
        })}
      >
        {teaserText && <Headline type="h2" className="accordion__teasertext" text={teaserText} />}
        {description && <Markup className="accordion__description" html={description} />}
        {attributes?.map((group) => (
          <Attributes key={group.code} {...group} />
        ))}
      </div>
      {showMore && (
        <div className="buttons">
          <Button
            useATag={false}
            className={`accordion__content__btn accordion__content__btn--${offer}`}
            text={`product.detail.show${offer}button.text`}
            dataTrackingCode={`${scopeOf(entry)}Expander`}
            onClick={onToggleLength}
          />
        </div>
      )}
    </>
  );
}

/**
 * An item with name and value reads "name: value", one without a value shows the bare name without
 * a colon, and one without a name just its value.
 */
function Attributes({ name: title, items }: AttributeGroup) {
  // The capital letter matters: JSX would take a lower-case name for a literal tag instead of this
  // variable.
  const Title = useAppContext().config.isVok ? "p" : "h4";
  return (
    <div className="attribute">
      <Title className="attribute__title">{title}</Title>
      <ul>
        {items?.map(({ code, name, value }) => (
          <li key={code} className="attribute__info">
            {name && <span>{value ? `${name}: ` : name}</span>}
            {value}
          </li>
        ))}
      </ul>
    </div>
  );
}
