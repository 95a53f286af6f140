/*
 * Draws one pictogram: a link around an icon, with its address worked out from the component and
 * the shop's configuration. The text box and its arrow appear only when the component has a name,
 * which is passed on as HTML; without one the icon alone is the link.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import { getRedirectUrl } from "@app/utils/cmsutils";
import type { CmsLinkComponent } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { CmsIcon } from "../media/CmsIcon";

export function CmsPictogramComponent({ component }: { component: CmsLinkComponent }) {
  const { config } = useAppContext();
  const { image, linkName } = component;
  return (
    <div className="pictogram__component">
      <LinkComponent className="pictogram__link" href={getRedirectUrl(config, component)}>
        <CmsIcon image={image} />
        {linkName && (
          <div className="pictogram__text--container">
            <Markup tagName="span" html={linkName} />
            <span className="pictogram__arrow--right" />
          </div>
        )}
      </LinkComponent>
    </div>
  );
}
