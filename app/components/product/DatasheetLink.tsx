/*
 * Renders a link to a product's data sheet, or nothing if no address can be built for it.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import { createDatasheetUrl } from "@app/utils/urlutils";
import type { Datasheet } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";

interface DatasheetLinkProps {
  datasheet?: Datasheet;
  /** The data sheet describes what the customer has put together. */
  configuredProduct?: boolean;
}

export function DatasheetLink({ datasheet = {}, configuredProduct = false }: DatasheetLinkProps) {
  const { config, locale } = useAppContext();
  // Thanks to the default, a missing data sheet arrives here as an empty record.
  const url = createDatasheetUrl(config, datasheet);
  if (!url) return null;
  // A configured product drops the sheet's own name, so the general download text is shown, as it
  // is for a sheet with no name.
  const name = configuredProduct ? "" : datasheet.dataSheetName;
  return (
    <LinkComponent
      href={url}
      className={clsx("datasheet__link", configuredProduct && "datasheet__link--configuration")}
      dataTrackingScope="DataSheet"
      dataTrackingCode={datasheet.dataSheetCode}
      systemBrowser
    >
      {name || locale.getMessage("product.configurable.datasheet.download")}
    </LinkComponent>
  );
}
