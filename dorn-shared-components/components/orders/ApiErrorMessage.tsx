/*
 * Turns a failed request for orders into a panel with a headline, a text and a way on.
 * explainedStatusOf reduces a Failure to 401, 500 or undefined; a caller that gets a status
 * renders ApiErrorMessage with it, and one that gets undefined has to choose a Panel of its own.
 * Both ways share Panel as the frame and MainLink as the action button.
 */
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import type { Failure } from "@core/requests/outcome";
import { Button } from "@shared/components/link/Button";
import { Link } from "@shared/components/link/Link";
import { Headline } from "@shared/components/text/Headline";
import { Text } from "@shared/components/text/Text";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import type { ReactNode } from "react";
import "./ApiErrorMessage.css";

/** The failures that have a panel of their own. No answer at all is the shop's trouble too, not an empty list. */
export function explainedStatusOf(failure?: Failure): 401 | 500 | undefined {
  // Asked first, since a request without an answer would otherwise be judged by whatever status it
  // carries.
  if (failure?.unanswered) return 500;
  // The first error's own status outweighs that of the whole failure: 401 in errors[0] under a
  // failure of 400 gives 401. Later errors are not looked at.
  const status = failure?.errors[0]?.status ?? failure?.status;
  // A 404 gives undefined, and so does a call without any failure.
  return status === 401 || status === 500 ? status : undefined;
}

/** Says why no orders could be loaded, and offers the login or another try. */
export default ClassNamePrefix(function ApiErrorMessage({ statusCode }: { statusCode: 401 | 500 }) {
  // The status is part of both message codes, so a further status needs its two messages as well
  // as a place in explainedStatusOf.
  return (
    <Panel
      className="-no-orders"
      headlineText={`shared.onlineofflineorder.no.orders.headline.errorCode${statusCode}`}
      messageText={`shared.onlineofflineorder.no.orders.text.errorCode${statusCode}`}
    >
      {statusCode === 401 ? (
        <MainLink href="/account" code="shared.onlineofflineorder.login.button.text" />
      ) : (
        <div className="panel-buttons _flex-sm-up">
          <Button
            code="shared.onlineofflineorder.reload.button.text"
            className={clsx("button -default -outlined", environment().isMobile && "-full")}
            onClick={() => window.location.reload()}
          />
          <ShopNowLink />
        </div>
      )}
    </Panel>
  );
});

interface PanelProps {
  /** Message codes. */
  headlineText: string;
  /**
   * Left out or empty, no paragraph is rendered.
   */
  messageText?: string;
  children?: ReactNode;
}

/** What stands in the place of orders that are not there. */
export const Panel = ClassNamePrefix(function Panel({ headlineText, messageText, children }: PanelProps) {
  const { config } = useAppContext();
  return (
    <div className="order-panel">
      <Headline code={headlineText} tagName="h2" size={config.isPllr ? "headline3" : "headline2"} />
      {messageText && <Text code={messageText} tagName="p" />}
      {children}
    </div>
  );
});

export const ShopNowLink = () => <MainLink href="/" code="shared.onlineofflineorder.no.orders.button.text" />;

const MainLink = ClassNamePrefix(function MainLink({ href, code }: { href: string; code: string }) {
  return (
    <Link
      href={href}
      code={code}
      className={clsx("button -default -action", environment().isMobile && "-full")}
    />
  );
});
