import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { PageRenewal } from "@app/components/page/PageRenewal";
import { isShopThere } from "@app/utils/isShopThere";
import { reloadOnce } from "@app/utils/reloadOnce";
import { useAppContext } from "@core/react/AppContext";
import { useEffect, useState } from "react";
import { ShopUnreachable } from "./ShopUnreachable";

/** Takes the place of a screen whose module can't be loaded, and reloads the page once to get it after all. */
export function ErrorAsyncComponent({ error }: { error?: unknown }) {
  const { storage } = useAppContext();
  const [isReloading, setReloading] = useState(true);

  useEffect(() => {
    if (error) console.error(error);
  }, [error]);

  useEffect(() => {
    const retry = () => reloadOnce(storage).then(setReloading);
    window.addEventListener("offline", retry);
    window.addEventListener("online", retry);
    void retry();
    return () => {
      window.removeEventListener("offline", retry);
      window.removeEventListener("online", retry);
    };
  }, [storage]);

  /** Some browsers remember that a module was missing, so the whole page is fetched again; without the shop it stays. */
  async function reload() {
    setReloading(true);
    if (await isShopThere()) window.location.reload();
    else setReloading(false);
  }

  if (isReloading) return <LoadingIndicator loading />;
  return (
    <PageRenewal value={reload}>
      <ShopUnreachable />
    </PageRenewal>
  );
}
