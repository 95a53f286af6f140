import type { OrderDocument } from "@core/order/OnlineOfflineOrder";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { DocumentLink } from "./DocumentLink";
import "./Datasheets.css";

interface DatasheetsProps {
  dataSheets?: OrderDocument[];
  withIconBefore?: boolean;
  withIconAfter?: boolean;
  classes?: string;
}

/** Documents by their names. The links lie around the items, so a screen reader is told of links and of no list. */
export const Datasheets = ClassNamePrefix(function Datasheets({
  dataSheets = [],
  withIconBefore,
  withIconAfter,
  classes,
}: DatasheetsProps) {
  if (dataSheets.length === 0) return null;
  const icon = clsx((withIconBefore || withIconAfter) && "icon -download", withIconAfter && "-after");
  return (
    <ul className={clsx("datasheet-offlineorder-list", classes)} role="none">
      {dataSheets.map(
        ({ name, downloadAble, downloadInformation }, place) =>
          name && (
            <DocumentLink
              // biome-ignore lint/suspicious/noArrayIndexKey: two documents may have one name
              key={`${place} ${name}`}
              className="datasheet-item"
              href={downloadAble === "true" ? downloadInformation : undefined}
              data-tracking-scope="Datasheet"
              data-tracking-code={name}
            >
              <li className={clsx("datasheet-title", icon)} role="none">
                {name}
              </li>
            </DocumentLink>
          ),
      )}
    </ul>
  );
});
