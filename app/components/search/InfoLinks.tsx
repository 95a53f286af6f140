/*
 * Draws three links: to all categories, to the stores and to the start page. The path of the first
 * is looked up with config.route, as its name can differ between shops; the search test configures
 * "kategorien" for it.
 */
import { LinkList } from "@app/components/common/LinkList";
import { useAppContext } from "@core/react/AppContext";

/** Other ways into the shop, below whatever the search shows. */
export function InfoLinks() {
  const { config } = useAppContext();
  return (
    <LinkList
      links={[
        {
          href: `/${config.route("categories")}/`,
          code: "search.common.allProducts",
          cls: "list-categories",
          trackingScope: "allproducts",
        },
        {
          href: "/subsidiaries",
          code: "search.common.allSubsidiaries",
          cls: "list-subsidiaries",
          trackingScope: "allsubsidiaries",
        },
        { href: "/", code: "search.common.toStartpage", cls: "list-startpage", trackingScope: "startpage" },
      ]}
    />
  );
}
