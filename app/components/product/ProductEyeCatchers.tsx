/*
 * Picks at most one promotional label for a product. labelsOf gives the candidates of the current
 * brand in order of precedence, and the component takes the first that applies, is among the
 * product's codes and is switched on in the settings. The order of the lists decides between
 * labels, not the order of the product's own codes.
 */
import Message from "@app/components/common/Message";
import { isCountry } from "@app/utils/commonutils";
import type { Config } from "@core/configuration/configuration";
import type { ProductBase } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import type { ReactNode } from "react";

type LabelledProduct = Pick<ProductBase, "eyecatcher" | "onlineOnly" | "price">;

/** The one label of a product: the first that it carries and that the country shows. */
export function ProductEyeCatchers({ product }: { product: LabelledProduct }) {
  const { config } = useAppContext();
  // With the codes new and sale, both switched on under isVok, sale wins because it stands earlier
  // in the list. A product without eyecatcher matches nothing.
  const label = labelsOf(config, product).find(
    ({ code, name, applies = true }) =>
      applies && product.eyecatcher?.includes(code) && config.get(`eyeCatchers.${name}`),
  );
  return label && <div className={`product__${label.name}`}>{label.content}</div>;
}

interface Label {
  /** Among the product's codes. */
  code: string;
  /** Of the setting that switches the label on, and of its class. */
  name: "liveshopping" | "offer" | "sale" | "new" | "saved" | "bestprice";
  /**
   * Left out, it counts as true.
   */
  applies?: boolean;
  /** Without it the style sheet draws the label. */
  content?: ReactNode;
}

function labelsOf(config: Config, product: LabelledProduct): Label[] {
  if (config.isVok) return dornvaleLabels(product);
  return config.isPllr || config.isSndr ? sisterLabels(config, product) : [];
}

const dornvaleLabels = ({ onlineOnly }: LabelledProduct): Label[] => [
  {
    code: "liveshopping",
    name: "liveshopping",
    applies: onlineOnly ?? false,
    content: <Message code="product.detail.labelLiveshoppingText" />,
  },
  { code: "special_offer", name: "offer", content: <Message code="product.detail.labelOfferText" /> },
  { code: "sale", name: "sale", content: <Message code="product.detail.labelSaleText" /> },
  { code: "new", name: "new", content: <Message code="product.detail.labelNewText" /> },
];

function sisterLabels(config: Config, { price }: LabelledProduct): Label[] {
  // False only for isSndr outside cz and sk. The label is then still chosen, but with false as its
  // content, so an empty element is left to the style sheet.
  const hasBestPriceText = !config.isSndr || isCountry(config, ["cz", "sk"]);
  return [
    {
      code: "sale",
      name: "saved",
      applies: Boolean(price?.savedPercent),
      content: <span>{`-${price?.savedPercent}%`}</span>,
    },
    {
      code: "bestprice",
      name: "bestprice",
      content: hasBestPriceText && <Message code="product.detail.labelBestPriceText" />,
    },
    { code: "new", name: "new", content: !config.isSndr && <Message code="product.detail.labelNewText" /> },
  ];
}
