/*
 * Draws a heading and, when the component has a list of children, a slider that shows two slides
 * and moves on by two. A child is drawn by renderCmsComponent with the shop's config, its index
 * and the history. The slide around it is there even when that call draws nothing, so the children
 * after it keep their index and place.
 */
import { CustomSlider } from "@app/components/common/CustomSlider";
import { Headline } from "@app/components/common/Headline";
import { useAppContext } from "@core/react/AppContext";
import type { CmsRendererProps } from "../componentTypes";
import { renderCmsComponent } from "../renderCmsComponent";

/** Vouchers under a heading, two at a time. */
export function CmsVoucherOverviewComponent({ component: { title, components }, history }: CmsRendererProps) {
  const { config } = useAppContext();
  return (
    <div className="vouchercarousel">
      <Headline type="h2" text={title} />
      {components && (
        <CustomSlider slidesToShow={2} slidesToScroll={2}>
          {components.map((child, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a voucher is its place in the row
            <div key={index} className="voucheritem--slidecontainer">
              {renderCmsComponent(
                config,
                child,
                { index, className: "voucheritem--slidecomponent" },
                history,
              )}
            </div>
          ))}
        </CustomSlider>
      )}
    </div>
  );
}
