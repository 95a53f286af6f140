/*
 * Renders a slot's children in one pass, marks each as a product offer or not, and then splits the
 * results into two groups that keep their order. Without an array of components it draws nothing,
 * and without offers no slider.
 */
import { CustomSlider } from "@app/components/common/CustomSlider";
import { useAppContext } from "@core/react/AppContext";
import { partition } from "es-toolkit";
import type { CmsRendererProps } from "./componentTypes";
import { renderCmsComponent } from "./renderCmsComponent";

/** Components one below the other, and all product offers among them in one carousel at the end. */
export function CmsContentSlotComponent({ component: { components }, history }: CmsRendererProps) {
  const { config } = useAppContext();
  if (!Array.isArray(components)) return null;

  // The index is the place in the whole slot, taken before the split: in a row of offer, text,
  // offer the two offers keep 0 and 2.
  const children = components.map((component, index) => ({
    isOffer: component.className === "RESTCmsProductOfferDTO",
    element: renderCmsComponent(
      config,
      component,
      { index, className: "cmscontentslot__component" },
      history,
    ),
  }));
  const [offers, others] = partition(children, ({ isOffer }) => isOffer);

  return (
    <div className="cmscontentslot">
      {others.map(({ element }) => element)}
      {offers.length > 0 && (
        <div className="vouchercarousel">
          <CustomSlider>
            {offers.map(({ element }) => (
              <div key={element?.key} className="productoffer--slidecontainer">
                {element}
              </div>
            ))}
          </CustomSlider>
        </div>
      )}
    </div>
  );
}
