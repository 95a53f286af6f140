/*
 * Turns the end of an update check into a dialog, whose module is requested only when there is
 * something to show.
 */
import { useAppSelector } from "@app/store/hooks";
import { loadInBackground } from "@core/loadModule";
import { useNewRecord } from "@core/react/useNewRecord";
import { useOnDemand } from "@core/react/useOnDemand";
import { useState } from "react";

/** Offers a newer phone app as soon as a check has found one. */
export function CheckUpdateModal() {
  const { loading, newVersion } = useAppSelector(({ update }) => update);
  const [visible, setVisible] = useState(false);
  const dialog = useOnDemand(() => import("./UpdateDialog"), visible && newVersion, loadInBackground);

  useNewRecord(loading, () => {
    if (!loading && newVersion?.url) setVisible(true);
  });

  if (!dialog || !visible || !newVersion?.url) return null;
  // Closing resets only this component's flag; newVersion stays in the store, and only a further
  // check can set the flag again.
  return <dialog.UpdateDialog url={newVersion.url} onClose={() => setVisible(false)} />;
}
