/*
 * Picks the links among a component's children and puts each into a slider that shows three at a
 * time and moves on by three. The slider is given the viewport's width.
 */
import { CustomSlider } from "@app/components/common/CustomSlider";
import type { CmsLinkContainer } from "@core/cms/types";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { CmsPictogramComponent } from "./CmsPictogramComponent";

const PICTOGRAMS_IN_VIEW = 3;

/** Icons that lead to the brand's services, in a row that can be swiped. */
export function CmsPictogramContainer({ component }: { component: CmsLinkContainer }) {
  const width = useViewportWidth();
  // Filtering comes before the check for emptiness, so a container that holds only other types
  // renders nothing instead of an empty slider.
  const links = (component.components ?? []).filter(
    ({ className }) => className === "RESTCmsLinkComponentDTO",
  );
  if (links.length === 0) return null;
  return (
    <CustomSlider
      className="slick-slider--cms"
      slidesToShow={PICTOGRAMS_IN_VIEW}
      slidesToScroll={PICTOGRAMS_IN_VIEW}
      style={{ width }}
    >
      {links.map((link, position) => (
        <div key={link.uid ?? `${link.code}-${position}`} className="pictogram__container">
          <CmsPictogramComponent component={link} />
        </div>
      ))}
    </CustomSlider>
  );
}
