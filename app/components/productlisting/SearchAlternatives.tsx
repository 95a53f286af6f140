/*
 * Explains that a search was answered with other terms, and links to each of them. The messages
 * name the customer's term and the number of products found; the links below start a search of
 * their own.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import Message from "@app/components/common/Message";
import type { QueryAlternative } from "@core/product/received";
import { safeEncode } from "@core/urls/safeEncode";
import clsx from "clsx";

interface SearchAlternativesProps {
  term: string;
  productCount: number;
  alternatives: QueryAlternative[];
}

/** Tells that the products are those of other terms than the customer's. */
export function SearchAlternatives({ term, productCount, alternatives }: SearchAlternativesProps) {
  // Values serve as keys, so they must differ from each other. They are encoded for the address
  // but drawn as plain text: "<i>a & b" links to p?s=%3Ci%3Ea%20%26%20b and still reads as typed.
  return (
    <div className="search-alternatives">
      <Message
        tagName="p"
        className="correction"
        code="productlist.results.searchTermCorrection"
        messageParams={[term]}
      />
      <Message
        tagName="p"
        className="suggestion"
        code="productlist.results.searchTermAlternativesSuggestion"
        messageParams={[productCount]}
      />
      <Message tagName="p" className="values" code="productlist.results.searchTermAlternatives" />
      {alternatives.map(({ value, className }) => (
        <p key={value} className={clsx(className, "alternative-box")}>
          <LinkComponent href={`p?s=${safeEncode(value)}`}>
            <span className="alternative-item">{value}</span>
          </LinkComponent>
        </p>
      ))}
    </div>
  );
}
