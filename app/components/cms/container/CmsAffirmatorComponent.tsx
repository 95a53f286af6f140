/*
 * Draws one link made of an icon followed by the link's name. The address is worked out from the
 * component and the shop's configuration, and the name is passed on as HTML.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import { getRedirectUrl } from "@app/utils/cmsutils";
import type { CmsLinkComponent } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { CmsIcon } from "../media/CmsIcon";

export function CmsAffirmatorComponent({ component }: { component: CmsLinkComponent }) {
  const { config } = useAppContext();
  return (
    <div className="affirmator_column">
      <LinkComponent href={getRedirectUrl(config, component)}>
        <CmsIcon image={component.image} />
        <Markup html={component.linkName} />
      </LinkComponent>
    </div>
  );
}
