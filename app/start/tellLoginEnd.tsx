import { openModalInTurn } from "@app/actions/openModalInTurn";
import { Message } from "@app/components/common/Message";
import type { ShopStore } from "@app/store/configureStore";
import { environment } from "@core/environment";

/** The web shop draws no dialog of the shared package, which tells the phone app's customers. */
export function tellLoginEnd(store: ShopStore): void {
  if (environment().isNative) return;
  // The texts may still be on their way.
  const title = <Message code="notification.hint.title" />;
  const content = <Message code="notification.logout.message" />;
  store.dispatch(openModalInTurn({ title, content }));
}
