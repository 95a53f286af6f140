import { LoadFailure } from "@app/components/common/LoadFailure";
import { PageRenewal } from "@app/components/page/PageRenewal";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useAppContext } from "@core/react/AppContext";
import { useRouter } from "@core/router/RouterContext";
import { useContext } from "react";

/** Takes the place of a screen whose question nobody has answered: what it was to show may well exist. */
export function ShopUnreachable() {
  const { locale } = useAppContext();
  const { staticContext } = useRouter();
  if (staticContext) staticContext.status = 503;

  return (
    <TitleBarContainer
      metaData={{ title: locale.getMessage("error.title.attention"), bodyScope: "Error500" }}
    >
      <UnreachableNotice />
    </TitleBarContainer>
  );
}

/** The same where the rest of the page is there. */
export function UnreachableNotice() {
  return <LoadFailure className="shop-unreachable empty-state" onRetry={useContext(PageRenewal)} />;
}
