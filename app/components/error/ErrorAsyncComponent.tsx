import { useAppContext } from "@core/react/AppContext";
import type { DeviceStorage } from "@core/storage/types";
import { useEffect } from "react";
import { Error404 } from "./Error404";
import { ShopUnreachable } from "./ShopUnreachable";

/** Takes the place of a screen whose module can't be loaded, and reloads the page once to get it after all. */
export function ErrorAsyncComponent({ error }: { error?: unknown }) {
  const { storage } = useAppContext();

  useEffect(() => {
    if (error) console.error(error);
  }, [error]);

  useEffect(() => {
    const retry = () => retryAsyncResolve(storage);
    window.addEventListener("offline", retry);
    window.addEventListener("online", retry);
    retry();
    return () => {
      window.removeEventListener("offline", retry);
      window.removeEventListener("online", retry);
    };
  }, [storage]);

  return navigator.onLine ? <Error404 /> : <ShopUnreachable />;
}

const RETRY_COUNT = "retryAsyncResolveCount";

/** The mark in the session keeps a page that fails again from reloading for ever. */
function retryAsyncResolve(storage: DeviceStorage) {
  const hasRetried = Number(storage.session().get(RETRY_COUNT)) >= 1;
  if (navigator.onLine && !hasRetried && sessionOutlivesPage()) {
    storage.session().set(RETRY_COUNT, 1);
    window.location.reload();
  } else {
    storage.session().remove(RETRY_COUNT);
  }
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
