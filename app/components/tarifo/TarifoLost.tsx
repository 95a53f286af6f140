/*
 * Joins the hook and the component of LostCardReport on one page, under a title that also heads
 * the confirmation.
 */
import { useAppContext } from "@core/react/AppContext";
import { LostCardReport, useLostCardReport } from "./LostCardReport";
import { TarifoPage } from "./TarifoPage";

const TITLE = "tarifo.lost.title";
/**
 * Compared as whole names, so a new variant of an app needs its own entry. An app that is not
 * listed has to ask for phone number and e-mail address.
 */
const sisterApps = ["pellaro-native", "sandrik-native", "sandrik", "pellaro"];

export function TarifoLost() {
  const { config } = useAppContext();
  const { send: handleSubmit, isRunning } = useLostCardReport({
    title: TITLE,
    hasFixedContact: sisterApps.includes(config.get("appName") ?? ""),
    nextPath: "/tarifo",
  });

  return (
    <TarifoPage
      title={TITLE}
      levels={[TITLE, TITLE]}
      bodyScope="BonusCardLost"
      metaData={{ noFollow: false }}
      loading={isRunning}
    >
      <LostCardReport onSubmit={handleSubmit} />
    </TarifoPage>
  );
}
