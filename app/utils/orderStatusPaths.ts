import type { Config } from "@core/configuration/configuration";

/** Below it the order status runs without the shop's frame, for other sites to embed. */
export const headerlessPathName = "orderHeaderlessStatus";

/** Routes match without regard to case, so their paths are read that way too. */
export const pathContains = (path: string, part: string) => path.toLowerCase().includes(part.toLowerCase());

/** Where the screens of the order status lie, for the variant that a path belongs to. */
export function orderStatusPaths(config: Config, pathname: string) {
  const localizedPath = config.route("orderstatus");
  const isEmbedded = pathContains(pathname, headerlessPathName);
  const inquiry = `/${isEmbedded ? headerlessPathName : localizedPath}`;
  return {
    isEmbedded,
    inquiry,
    overview: `${inquiry}/overview`,
    selection: `${inquiry}/appointment/selection`,
    booking: `${inquiry}/appointment/booking`,
    thankYou: `${inquiry}/appointment/thankyou`,
    desktopUrl: `${config.get("desktopBaseUrl")}/${localizedPath}`,
  };
}
