/*
 * Shows one suborder as a row with number, value, status and small pictures, and handles its
 * opening. The button and the tiles share onExpand: on a phone it goes to row.path, elsewhere it
 * switches the expanded state. That state is private to the row and starts folded; it decides
 * whether status and tiles or costs and children are rendered. The children are mounted while the
 * row is open, so anything they keep in their own state is gone after folding.
 */
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import type { Media } from "@core/urls/media";
import { safeEncode } from "@core/urls/safeEncode";
import { Image } from "@shared/components/image/Image";
import { Link } from "@shared/components/link/Link";
import { GridPreview } from "@shared/components/list/GridPreview";
import Message from "@shared/components/text/Message";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { redirectTo } from "@shared/utils/historyutils";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { compact } from "es-toolkit";
import { type ReactNode, useState } from "react";
import { useDispatch } from "react-redux";
import { Fact } from "./Label";
import { askWhetherRatingsAreOn } from "./ratingsFeature";
import "./SuborderRow.css";

export interface Preview {
  /** Without one its tile stays empty. */
  picture?: Media;
  isGrey?: boolean;
}

interface SuborderRowProps {
  number: string;
  /** Of the suborder's own page. */
  path: string;
  /**
   * Rendered as it stands, so it has to be formatted beforehand.
   */
  value?: string;
  /** Beside the control that unfolds the row. */
  link?: ReactNode;
  /** Shown while the row is folded. */
  status?: ReactNode;
  /**
   * Their order is the order of the tiles.
   */
  previews: Preview[];
  /** Shown while it is unfolded. */
  costs?: ReactNode;
  children: ReactNode;
  /**
   * Called on each change from folded to unfolded, not just the first, so a caller that loads data
   * here has to deal with repeats. Phones leave for the suborder's page without calling it.
   */
  onUnfold?: () => void;
}

/**
 * The base is used as it is; the numbers are encoded one by one before the slashes are put in.
 * Base /orders with number 12 gives /orders/12, and a parent 34 makes it /orders/12/34. compact
 * drops a missing or empty parent, which would otherwise leave a slash at the end.
 */
export const suborderPath = (base: string, number: string, parentOrderCode?: string) =>
  [base, ...compact([number, parentOrderCode]).map(safeEncode)].join("/");

/** A suborder of either history. Phones open its page; the desktop shop unfolds it in place. */
export const SuborderRow = ClassNamePrefix(function SuborderRow(row: SuborderRowProps) {
  const { config, history, locale } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  const [expanded, setExpanded] = useState(false);
  const { isMobile } = environment();

  function onExpand() {
    // Returns before the state is touched, so the row stays folded on a phone.
    if (isMobile) return redirectTo(history, row.path);
    // Folding requests nothing. On unfolding, the answer about the ratings is not waited for, so
    // the row opens at once.
    if (!expanded) {
      row.onUnfold?.();
      void dispatch(askWhetherRatingsAreOn(config));
    }
    setExpanded(!expanded);
  }

  // A preview without a picture leaves an undefined entry instead of being filtered out, so
  // GridPreview still gets one entry per preview and the others keep their places.
  const tiles = row.previews.map(
    (preview, place) =>
      // biome-ignore lint/suspicious/noArrayIndexKey: a tile is its place in the grid
      preview.picture && <Tile key={place} {...preview} onClick={onExpand} />,
  );
  // Folded gives -plus-after, or plain -plus where isVok is set; unfolded has -minus in place of
  // -plus.
  const sign = `${expanded ? "-minus" : "-plus"}${config.isVok ? "" : "-after"}`;

  // The button carries no aria-expanded on phones, because there it leads to another page and
  // unfolds nothing.
  return (
    <div className="suborder" data-tracking-scope="Suborder" data-tracking-code={row.number}>
      <div className="suborder-head">
        <Fact label="shared.orders.orderCodeTitle">{row.number}</Fact>
        <Link
          href={row.path}
          className="suborder-arrow icon _hidden-sm-up"
          useRouterLink
          ariaLabel={`${locale.getMessage("shared.more.details")}: ${row.number}`}
          trackingScope="Details"
          trackingCode="hyperlink"
        />
        <Fact label="shared.orders.value" className="-amount">
          {row.value}
          {expanded && row.costs}
        </Fact>
        <div className="suborder-controls _hidden-sm-down">
          {row.link}
          <button
            type="button"
            className={clsx("text-button icon", sign)}
            aria-expanded={isMobile ? undefined : expanded}
            data-tracking-scope="Details"
            data-tracking-code="showMore"
            onClick={onExpand}
          >
            <Message code={expanded ? "shared.less.details" : "shared.more.details"} />
          </button>
        </div>
      </div>
      {!expanded && row.status}
      {expanded ? row.children : <GridPreview className="products" tiles={tiles} />}
    </div>
  );
});

/**
 * A picture's alternative text can name the pressable tile. Where it is missing or empty, the
 * message for more details is passed to pressable as the label, so that the tile is not left
 * without a name.
 */
const Tile = ClassNamePrefix(function Tile({ picture, isGrey, onClick }: Preview & { onClick: () => void }) {
  const { locale } = useAppContext();
  return (
    <div
      className={clsx("image-link", isGrey && "image-filter-grey")}
      data-tracking-scope="Details"
      data-tracking-code="productImage"
      {...pressable(onClick, picture?.altText ? undefined : locale.getMessage("shared.more.details"))}
    >
      <Image defaultImageSource={picture} defaultImageWidth={175} loading="lazy" />
    </div>
  );
});
