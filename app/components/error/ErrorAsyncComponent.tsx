import { reloadOnce } from "@app/utils/reloadOnce";
import { useAppContext } from "@core/react/AppContext";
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
    const retry = () => reloadOnce(storage);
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
