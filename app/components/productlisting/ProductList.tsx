import type { AppRequest } from "@app/actions/requests";
import { Headline } from "@app/components/common/Headline";
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { Footer } from "@app/components/footer/Footer";
import { nextPagingOffset } from "@app/utils/listingutils";
import { osUtils } from "@core/device/osUtils";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import { useServerMarkup } from "@core/react/useServerMarkup";
import { useLoad } from "@core/requests/useLoad";
import { type ReactNode, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { type ContextProp, type ItemProps, Virtuoso, type VirtuosoHandle } from "react-virtuoso";
import { ListingFailure } from "./ListingNotices";
import { ProductRow } from "./ProductRow";
import type { Listing } from "./useListing";

interface ProductListProps
  extends Pick<Listing, "listingData" | "requestProducts" | "savedListingState" | "saveListingState"> {
  /** Markup. */
  title?: string | false;
  tabNavigationContent?: ReactNode;
  searchAlternativesContent?: ReactNode;
  footerDesktopUrl?: string;
  productUrl?: string;
}

/** In pixels. */
const ROW_HEIGHT = 265;
/** They fill a phone's screen, so they are drawn before anything is measured. */
const FIRST_ROWS = 3;
/** The list keeps about as many around a phone's window. */
const NEAR_ROWS = 6;

/**
 * The tiles of a listing, two to a row, and the next page when their end comes near. Only the rows around the
 * window are drawn: a whole page at once would hold a slow phone up.
 */
export function ProductList(properties: ProductListProps) {
  const { listingData, requestProducts, savedListingState, footerDesktopUrl, productUrl } = properties;
  const rows = useMemo(() => listingData.productPages?.flat() ?? [], [listingData.productPages]);
  const nextOffset = nextPagingOffset(listingData);
  const list = useRef<VirtuosoHandle>(null);

  const isServerMarkup = useServerMarkup();
  const [initialItemCount] = useState(() => {
    // Search engines, and customers who wait for the scripts, get the whole page.
    if (isServerMarkup) return nextOffset === undefined ? rows.length + 1 : rows.length;
    return savedListingState ? undefined : Math.min(rows.length, FIRST_ROWS);
  });

  const savePlace = useLatest(() => list.current?.getState(properties.saveListingState));
  useLayoutEffect(() => () => savePlace.current(), [savePlace]);

  function itemAt(index: number) {
    const row = rows[index];
    if (row) return <ProductRow row={row} productUrl={productUrl} isFar={index >= NEAR_ROWS} />;
    return (
      <div className="productlist__end">
        {nextOffset === undefined ? (
          <Footer desktopUrl={footerDesktopUrl} />
        ) : (
          <NextPage key={nextOffset} request={() => requestProducts(nextOffset)} />
        )}
      </div>
    );
  }

  return (
    <Virtuoso
      ref={list}
      id="productlist"
      className="productlist"
      style={withFocusRing}
      components={components}
      context={properties}
      totalCount={rows.length + 1}
      itemContent={itemAt}
      itemSize={exactHeight}
      increaseViewportBy={environment().isNative && osUtils.is("ios") ? 2000 : 500}
      initialItemCount={initialItemCount ?? 0}
      restoreStateFrom={savedListingState}
      // Who turns back at once finds the new screen before this one has gone.
      onClickCapture={() => savePlace.current()}
    />
  );
}

const components = { Header, Item };

/** The keyboard scrolls the list's frame, which would hide that it has the focus. */
const withFocusRing = { outline: undefined };

/** The list would round it, and the tiles in view would twitch whenever a row above them comes or goes. */
const exactHeight = (row: HTMLElement) => row.getBoundingClientRect().height;

/**
 * The frame that scrolls a row near only keeps its room; its tiles are made after it. What is drawn before
 * the list knows any height is the first view, and does not wait.
 */
function Item({
  children,
  item,
  context,
  ...attributes
}: ItemProps<unknown> & ContextProp<ProductListProps>) {
  const height = attributes["data-known-size"];
  const [isDrawn, setDrawn] = useState(height === 0);
  useEffect(() => {
    // At once, or the list's next frame would take it along. Fast scrolling would begin a transition anew with every row.
    const timer = setTimeout(() => flushSync(() => setDrawn(true)));
    return () => clearTimeout(timer);
  }, []);
  return <div {...attributes}>{isDrawn ? children : <div style={{ height }} />}</div>;
}

/** Stays drawn while the list scrolls, with what the customer has typed into it. */
function Header({ context }: { context: ProductListProps }) {
  const { config } = useAppContext();
  const { tabNavigationContent, searchAlternativesContent, title } = context;
  return (
    <div className="productlist__header">
      {tabNavigationContent && <div className="tabnavigation">{tabNavigationContent}</div>}
      {searchAlternativesContent}
      {title && (
        <Headline
          type="h1"
          className="productlist__title"
          text={title}
          borderBottom={config.isVok}
          bold={!config.isSndr}
        />
      )}
    </div>
  );
}

function NextPage({ request }: { request: () => AppRequest }) {
  const [attempt, setAttempt] = useState(0);
  const { failure } = useLoad(request(), attempt);
  return (
    <div className="productlist__next" style={{ height: ROW_HEIGHT }}>
      <LoadingIndicator loading={!failure} type="image" width="100%" height={ROW_HEIGHT} />
      {failure && <ListingFailure onRetry={() => setAttempt(attempt + 1)} />}
    </div>
  );
}
