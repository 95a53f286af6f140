/*
 * Draws a slider from those children that have something to show. The children are filtered first,
 * then rendered and measured in columns, packed into slides by groupIntoSlides and handed to
 * CustomSlider with the timing from playSettings. Each rendered element stays together with its
 * child through the grouping, so a slide has both its content and the child that names it for
 * tracking.
 */
import { CustomSlider } from "@app/components/common/CustomSlider";
import { getColumns } from "@app/utils/cmsutils";
import type { CmsSliderChild, CmsSliderContainer } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import { isEmpty } from "@core/values/isEmpty";
import clsx from "clsx";
import type { CmsRendererProps } from "../componentTypes";
import { getCmsComponent } from "../getCmsComponent";
import { renderCmsComponent } from "../renderCmsComponent";
import { groupIntoSlides } from "./groupIntoSlides";
import { playSettings } from "./playSettings";

interface CmsSliderContainerProps extends CmsRendererProps {
  component: CmsSliderContainer;
}

/** Pictures and other components on slides that can be swiped, and that may also move by themselves. */
export function CmsSliderContainerComponent({ component, history }: CmsSliderContainerProps) {
  const { config } = useAppContext();
  const children = shownChildren(config, component);
  // Leaves out the wrapper too, so that no empty slider with tracking attributes stays on the
  // page.
  if (children.length === 0) return null;

  const isSuperBillboard = component.className === "RESTCmsSuperBillboardSliderContainerDTO";
  // The widths of the children and of the slide both come from getColumns and so share a unit: on
  // a slide of 2 columns, two children of width 1 sit together and one of width 2 sits alone. The
  // index counts the shown children, not those filtered out.
  const slides = groupIntoSlides(
    children.map((child, index) => ({
      child,
      width: getColumns(config, child.columns),
      element: renderCmsComponent(
        config,
        child,
        { index, className: clsx("slider-item", child.styleType?.toLowerCase()), isSuperBillboard },
        history,
      ),
    })),
    getColumns(config),
  );

  return (
    <div data-tracking-scope={component.restType} data-tracking-code={component.code}>
      <CustomSlider
        className={isSuperBillboard ? "slick-slider--cms-superbillboard" : "slick-slider--cms"}
        infinite
        {...playSettings(component)}
      >
        {slides.map(({ content, closedBy }) => (
          <div
            key={content[0]?.element?.key}
            className="slick-slider__slide__content"
            data-tracking-scope={closedBy.child.restType}
            data-tracking-code={closedBy.child.code}
          >
            {content.map(({ element }) => element)}
          </div>
        ))}
      </CustomSlider>
    </div>
  );
}

/** A slide shows a picture; videos of the platform take the swipes for themselves. */
function shownChildren(config: Config, { components = [] }: CmsSliderContainer): CmsSliderChild[] {
  // The picture may be in any one of three fields. The type must also have a renderer, or the
  // child would take up columns on a slide without drawing anything.
  return components.filter(
    (child) =>
      !child.media?.videoId &&
      [child.media, child.mediaDTO, child.image].some((picture) => !isEmpty(picture)) &&
      getCmsComponent(config, child),
  );
}
