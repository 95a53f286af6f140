/*
 * Gives the page of a single suborder its frame, its header and its answer to a failed load.
 * numbersIn decodes the parameters of the route, the counterpart to the encoding in suborderPath.
 * SuborderPage wraps whatever the caller renders, for which SuborderHeader and SuborderMissing
 * stand ready. The choice between them is the caller's, as the frame is told just the number and
 * whether loading goes on.
 */
import { useAppContext } from "@core/react/AppContext";
import { Head } from "@core/react/Head";
import type { Failure } from "@core/requests/outcome";
import { useLoad } from "@core/requests/useLoad";
import type { RouteMatch } from "@core/router/matchPath";
import { safeDecode } from "@core/urls/safeDecode";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import { Contact } from "@shared/components/contact/Contact";
import { Headline } from "@shared/components/text/Headline";
import { Text } from "@shared/components/text/Text";
import { formatTimestamp } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { mapValues } from "es-toolkit";
import type { ReactNode } from "react";
import ApiErrorMessage, { explainedStatusOf, Panel, ShopNowLink } from "./ApiErrorMessage";
import { askWhetherRatingsAreOn } from "./ratingsFeature";
import "./orders.css";
import "./SuborderPage.css";

/** The numbers in the address of such a page; they may hold any sign. */
export const numbersIn = ({ params }: Pick<RouteMatch, "params">) => mapValues(params, safeDecode);

interface SuborderPageProps {
  /**
   * Goes into the tracking attributes of the body; the frame doesn't display it.
   */
  number: string;
  /**
   * The children are rendered while this is true as well, so they have to cope with data that has
   * not arrived.
   */
  loading: boolean;
  children: ReactNode;
}

/** The page of one suborder of either history. */
export const SuborderPage = ClassNamePrefix(function SuborderPage({
  number,
  loading,
  children,
}: SuborderPageProps) {
  const { config, locale } = useAppContext();
  // This page hands the question to useLoad as it renders, whereas a SuborderRow dispatches it
  // when it is unfolded.
  useLoad(askWhetherRatingsAreOn(config));
  return (
    <div className="order-page suborder-page" data-tracking-scope="Orders" aria-busy={loading}>
      <Head
        title={locale.getMessage("shared.orders.metaTitle")}
        robots="noindex, nofollow"
        bodyAttributes={{ "data-tracking-scope": "OrderDetails", "data-tracking-code": number }}
      />
      <LoadingIndicator loading={loading} type="fixed" />
      {children}
      <Contact />
    </div>
  );
});

/** Date and title of a suborder, above the facts that it is given. */
export const SuborderHeader = ClassNamePrefix(function SuborderHeader({
  created,
  children,
}: {
  created?: string;
  children: ReactNode;
}) {
  const context = useAppContext();
  return (
    <div className="suborder-header">
      <Text type="B" variant="label">
        {formatTimestamp(context, created)}
      </Text>
      <SuborderHeadline code="shared.orders.orderTitle" />
      <div className="order-facts _row">{children}</div>
    </div>
  );
});

/**
 * The brand changes the size but not the tag: it stays h3, so the outline of headings is the same
 * everywhere.
 */
export function SuborderHeadline({ code }: { code: string }) {
  const { config } = useAppContext();
  return <Headline code={code} tagName="h3" size={config.isSndr ? "headline2" : "headline3"} />;
}

/** Why the suborder that the address names can't be shown. */
export function SuborderMissing({ failure }: { failure?: Failure }) {
  // Gives 401 or 500 for the failures with a panel of their own, a request without an answer
  // counting as 500. For a 404, or when no failure is passed, it is undefined and the panel below
  // is shown, which offers the way to the shop instead of a reload.
  const status = explainedStatusOf(failure);
  if (status) return <ApiErrorMessage statusCode={status} />;
  return (
    <Panel
      headlineText="shared.onlineofflineorder.no.order.headline"
      messageText="shared.onlineofflineorder.no.order.text"
    >
      <ShopNowLink />
    </Panel>
  );
}
