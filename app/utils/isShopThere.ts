import { environment } from "@core/environment";

const LONGEST_WAIT = 5000;

/** Whether a reload would bring the page back. The phone app has its files with it. */
export async function isShopThere(): Promise<boolean> {
  if (environment().isNative) return true;
  const options = { method: "HEAD", cache: "no-store", signal: AbortSignal.timeout(LONGEST_WAIT) } as const;
  return fetch("/version.json", options).then(
    ({ ok }) => ok,
    () => false,
  );
}
