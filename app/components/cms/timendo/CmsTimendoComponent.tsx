/*
 * Connects the shared appointment wizard to the page around it. Ids come from the content
 * component or else from the route, and go to the wizard at its entry only. On a content page the
 * wizard is returned bare; otherwise it gets a title bar and a footer.
 */
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { SharedTimendoWizard } from "@app/components/shared/SharedTimendoWizard";
import { loadGoogleMaps } from "@app/utils/maputils";
import type { CmsTimendo } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { useWhenShown } from "@core/react/useWhenShown";
import { useRouter } from "@core/router/RouterContext";
import { getRootClassNames } from "@shared/utils/classes";
import { useState } from "react";

interface CmsTimendoComponentProps {
  /** Only on a content page. */
  component?: CmsTimendo;
  init?: boolean;
}

/** The appointment wizard: inside the content page that an editor has put it on, or as a screen of its own. */
export default function CmsTimendoComponent({ component, init = true }: CmsTimendoComponentProps) {
  const { config, locale } = useAppContext();
  const { match, location } = useRouter();
  const [awaitsMaps, setAwaitsMaps] = useState(true);
  useWhenShown(() => {
    // Success and failure both end the waiting, so a maps service that can't be loaded does not
    // hold up the wizard for good.
    const settle = () => setAwaitsMaps(false);
    loadGoogleMaps(config).then(settle, settle);
  });

  const { areaId, storeId, appointmentId, masterAreaId, productCode } = match.params;
  const ids = {
    areaId: component?.areaId || areaId,
    storeId: component?.storeId || storeId,
    appointmentId,
    masterAreaId,
    productCode,
  };
  // Later steps have /appointment in their path and get no ids, even where the address still holds
  // them, as in /timendo/new/501/11/appointment/date.
  const isEntry = init && !location.pathname.includes("appointment");
  const wizard = (
    <div className={getRootClassNames()}>
      <SharedTimendoWizard init={isEntry} awaitsMaps={awaitsMaps} {...(isEntry && ids)} />
    </div>
  );
  if (component?.restType === "CmsTimendoComponent") return wizard;

  // After a booking or a cancellation the title bar offers no way back.
  const isOver = /confirmation|cancelled/.test(location.pathname);
  const title = locale.getMessage("shared.timendo.expertAdvice", "");
  return (
    <TitleBarContainer buttons={isOver ? {} : { back: {} }} metaData={{ title }}>
      <div className="cmspage contentbox">{wizard}</div>
      <Footer />
    </TitleBarContainer>
  );
}
