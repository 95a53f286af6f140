/*
 * Explains an empty order list. A failure whose status has an explanation of its own comes first;
 * otherwise the control used last picks the panel. A search leads to tips, a filter or the tab of
 * open orders to a link to all orders, and anything else to the shop.
 */
import type { Failure } from "@core/requests/outcome";
import { Link } from "@shared/components/link/Link";
import ApiErrorMessage, {
  explainedStatusOf,
  Panel,
  ShopNowLink,
} from "@shared/components/orders/ApiErrorMessage";
import Message from "@shared/components/text/Message";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import type { Selection } from "../selection";
import "./NoResultPage.css";

interface NoResultProps extends Pick<Selection, "lastUsedAction" | "additionalFilter"> {
  /** Names the time span that is chosen. */
  timespanMessage?: string;
  failure?: Failure;
}

/**
 * Builds the message keys of this page: `code("no.orders.text")` gives
 * `shared.onlineofflineorder.no.orders.text`.
 */
const code = (name: string) => `shared.onlineofflineorder.${name}`;

/** Says why no order is listed, by the control that the customer used last, and offers a way on. */
export default ClassNamePrefix(function NoResultPage(properties: NoResultProps) {
  return (
    <div className="no-result" role="status">
      {renderNoResults(properties)}
    </div>
  );
});

function renderNoResults({ lastUsedAction, timespanMessage, additionalFilter = "", failure }: NoResultProps) {
  // Has to come before the switch, because after such a failure the empty list says nothing about
  // the search or the filter. A failure without an explained status goes on to the panels below.
  const status = explainedStatusOf(failure);
  if (status) return <ApiErrorMessage statusCode={status} />;

  switch (lastUsedAction) {
    case "search":
      return (
        <Panel
          className="-search"
          headlineText={code("termnotfound.headline")}
          messageText={code("ordersproductsnotfound.headline")}
        >
          <Tips title="searchtips" tips={["writtingcheck", "differentterm", "lessterms", "categorysearch"]} />
        </Panel>
      );
    case "filter": {
      // Three filters have a text of their own: `return` leads to `filter.no.return`. Another
      // filter, or none, leads to `filter.no.orders`, so an unknown name can't produce a key
      // without a message.
      const kind = ["return", "complaint", "reversal"].includes(additionalFilter)
        ? additionalFilter
        : "orders";
      // The tips need both a filter and a time span; with one of them the panel holds just the
      // link to all orders.
      return (
        <Panel className="-filter" headlineText={code("termnotfound.headline")}>
          <WayToAllOrders text={code(`filter.no.${kind}`)} parameter={timespanMessage} />
          {additionalFilter && timespanMessage && (
            <Tips title="filtertips" tips={["lessfilter", "differentfilter", "filtercombination"]} />
          )}
        </Panel>
      );
    }
    case "openTabs":
      return (
        <Panel className="-tabs -open" headlineText={code("no.open.orders.headline")}>
          <WayToAllOrders text={code("no.open.orders.text")} />
        </Panel>
      );
    // Also taken when no control has been used yet, so the texts here mention neither a search nor
    // a filter.
    default:
      return (
        <Panel
          className="-no-orders"
          headlineText={code("no.orders.headline")}
          messageText={code("no.orders.text")}
        >
          <ShopNowLink />
        </Panel>
      );
  }
}

/**
 * The text for open orders is given no `parameter`, hence the empty default. As a relative
 * address, `?orders=all` keeps the path and replaces the whole query, which drops the search term
 * and the filter as well.
 */
const WayToAllOrders = ClassNamePrefix(function WayToAllOrders({
  text,
  parameter = "",
}: {
  text: string;
  parameter?: string;
}) {
  return (
    <p>
      <Message code={text} messageParams={[parameter]} />{" "}
      <Link
        href="?orders=all"
        code={code("all.orders.link")}
        className="link"
        useRouterLink
        trackingScope="displayedOrders"
        trackingCode="all"
      />
    </p>
  );
});

/**
 * The tip names serve as React keys as well as parts of message keys, so they must differ within
 * one list.
 */
const Tips = ClassNamePrefix(function Tips({ title, tips }: { title: string; tips: string[] }) {
  return (
    <div className="tips">
      <Message code={code(`${title}.headline`)} tagName="h3" className="icon -info" />
      <ul>
        {tips.map((tip) => (
          <li key={tip}>
            <Message code={code(`${tip}.headline`)} />
          </li>
        ))}
      </ul>
    </div>
  );
});
