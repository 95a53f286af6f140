import { useAppContext } from "@core/react/AppContext";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { replaceResourcePath } from "@shared/utils/replaceResourcePath";
import "./ContractInfo.css";

type Bar = [x: number, y: number, width: number, height: number];

/** What is printed on a contract: address, date, two fields and the small print. */
const bars: Bar[] = [
  [28, 42, 62, 4],
  [28, 62, 96, 4],
  [28, 72, 78, 4],
  [28, 82, 88, 4],
  [28, 92, 54, 4],
  [196, 62, 51, 4],
  [196, 72, 37, 4],
  [196, 82, 45, 4],
  [53, 229, 186, 23],
  [53, 258, 186, 23],
  [28, 182, 74, 4],
  [196, 166, 51, 4],
  [28, 290, 219, 4],
  [28, 300, 219, 4],
  [28, 310, 140, 4],
];

/** Two ovals that do not quite agree, as a felt pen draws them. */
const ring =
  "M84 120C32 121 0 143 0 171c0 30 40 50 88 49 48-1 82-23 82-52 0-30-38-49-86-48Z" +
  "M86 125c45-2 80 17 81 43 0 27-34 47-80 49-44 0-81-19-81-46 0-25 32-44 80-46Z";

/** A sales contract, with a ring around the place of the order number. */
export const ContractInfo = ClassNamePrefix(function ContractInfo() {
  const { config, locale } = useAppContext();
  return (
    <svg className="contract-img" width="281.5" height="377" viewBox="0 0 281.5 377">
      <title>{locale.getMessage("shared.contactcenter.where.is.orderCode.title")}</title>
      <rect className="sheet" x="10.5" y="0.5" width="270" height="376" />
      {bars.map(([x, y, width, height]) => (
        <rect key={`${x} ${y}`} className="print" {...{ x, y, width, height }} />
      ))}
      <image
        x="175"
        y="15"
        width="93"
        height="28"
        href={replaceResourcePath(config, `../resources/images/${config.get("rail")}/logo.png`)}
      >
        <title>{locale.getMessage("shared.orderstatus.contractinfo.img.alttext")}</title>
      </image>
      <text x="28" y="170">
        {locale.getMessage("shared.orderstatus.contractinfo.img.text")}
      </text>
      <path className="ring" fillRule="evenodd" d={ring} />
    </svg>
  );
});
