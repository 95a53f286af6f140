import { tellEndedSession } from "@app/actions/basket/tellEndedSession";
import { useAppDispatch } from "@app/store/hooks";
import { useNewRecord } from "@core/react/useNewRecord";

/** For a screen that shows a basket: whenever it has been loaded, a customer learns whether it is still theirs. */
export function useEndedSession(isLoading: boolean) {
  const dispatch = useAppDispatch();
  useNewRecord(isLoading, () => isLoading || dispatch(tellEndedSession()));
}
