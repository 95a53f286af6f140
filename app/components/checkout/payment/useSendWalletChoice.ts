import { getOptileExpress } from "@app/actions/checkout/expressSession";
import { useAppDispatch } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { showStepError } from "./showStepError";
import { useRoad } from "./useRoad";
import { useSendStepData } from "./useSendStepData";

/** The express wallet's way to the summary: the back end must have read what was chosen in the widget. */
export function useSendWalletChoice() {
  const { history } = useAppContext();
  const dispatch = useAppDispatch();
  const sendStepData = useSendStepData();
  const { take, isWanted } = useRoad(true);

  async function sendWalletChoice() {
    const posted = await sendStepData({ paymentMethod: "amazonpay" }, false);
    if (posted.state !== "done") return;
    const read = await dispatch(getOptileExpress());
    if (!isWanted()) return;
    showStepError(read);
    if (read.state === "done") history.push("/checkout/summary");
  }

  return () => take(sendWalletChoice);
}
