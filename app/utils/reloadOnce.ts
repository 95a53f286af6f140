import type { DeviceStorage } from "@core/storage/types";
import { changesEnded } from "@core/transport/send";
import { isShopThere } from "./isShopThere";

const RETRY_COUNT = "retryAsyncResolveCount";

/** What this page has decided at an address. All that is missing there shares it, or each would undo the other's mark. */
let decision: { address: string; reloads: boolean } | undefined;

/**
 * Reloads a page that lacks some of its files, which after a release gets it the new ones. The mark in the session
 * keeps a page that fails again from reloading for ever. Resolves with whether the page goes.
 */
export async function reloadOnce(storage: DeviceStorage): Promise<boolean> {
  // Without the shop a reload would leave the customer with nothing at all.
  if (navigator.onLine && !(await isShopThere())) return false;
  await changesEnded();
  return decide(storage);
}

function decide(storage: DeviceStorage): boolean {
  const { href: address } = window.location;
  if (navigator.onLine && decision?.address === address) return decision.reloads;

  const hasRetried = Number(storage.session().get(RETRY_COUNT)) >= 1;
  const reloads = navigator.onLine && !hasRetried && sessionOutlivesPage();
  decision = navigator.onLine ? { address, reloads } : undefined;
  if (reloads) {
    storage.session().set(RETRY_COUNT, 1);
    window.location.reload();
  } else {
    storage.session().remove(RETRY_COUNT);
  }
  return reloads;
}

/** For a page that has long got over its reload: the next release is a new matter. */
export function forgetReload(storage: DeviceStorage): void {
  decision = undefined;
  storage.session().remove(RETRY_COUNT);
}

/** Where the browser blocks its storage, values last only as long as the page. */
function sessionOutlivesPage(): boolean {
  try {
    window.sessionStorage.setItem(RETRY_COUNT, "");
    window.sessionStorage.removeItem(RETRY_COUNT);
    return true;
  } catch {
    return false;
  }
}
