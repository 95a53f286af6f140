import { Headline } from "@app/components/common/Headline";
import { Footer } from "@app/components/footer/Footer";
import type { TitleBarButtons } from "@app/components/page/TitleBar";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { useAppContext } from "@core/react/AppContext";
import type { SeoRecord } from "@core/seo/types";
import clsx from "clsx";
import type { ComponentProps, ReactNode } from "react";
import "./AccountPage.css";

export const ACCOUNT_TITLE = "account.accountOverview.title";

export interface AccountPageProps {
  /** Message code of the page's title and headline. */
  title?: string;
  /** Message codes of the page view's levels; without them no view is reported. */
  levels?: [string, string?];
  bodyScope: string;
  /** What the page's head holds beside title and scope. */
  metaData?: SeoRecord;
  className?: string;
  dataTrackingScope?: string;
  loading?: boolean;
  buttons?: TitleBarButtons;
  /** Where the headline differs from the brand's usual one. */
  headline?: ComponentProps<typeof Headline>;
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the account's screens: title bar, headline, one narrow column and the footer. */
export function AccountPage({
  title,
  levels,
  bodyScope,
  metaData,
  className,
  dataTrackingScope,
  loading,
  buttons,
  headline,
  footer = <Footer />,
  children,
}: AccountPageProps) {
  const { config, locale } = useAppContext();
  const textOf = (code?: string) => code && locale.getMessage(code);
  usePageView(Boolean(levels), {
    title: textOf(title),
    level0: textOf(levels?.[0]),
    level1: textOf(levels?.[1]),
  });

  return (
    <TitleBarContainer
      loading={loading}
      buttons={buttons}
      metaData={{ title: textOf(title), ...metaData, bodyScope }}
    >
      <div className={clsx("account-page", className)} data-tracking-scope={dataTrackingScope}>
        {(title || headline) && (
          <Headline
            code={title}
            type={config.isSndr ? "h1" : "h2"}
            borderBottom={config.isVok}
            {...headline}
          />
        )}
        {children}
        {footer}
      </div>
    </TitleBarContainer>
  );
}

/** For the screens at "/account" itself, which the desktop shop has too. */
export function AccountFooter() {
  const { config } = useAppContext();
  return <Footer desktopUrl={`${config.get("desktopBaseUrl")}/account`} />;
}
