/*
 * Draws an icon beside a heading, with the advice below them. Only a config with isPllr puts a
 * separator between the two parts. The component is memoised: it is drawn again when it gets
 * another component object or the context changes, so content has to be replaced, not changed in
 * place.
 */
import { Headline } from "@app/components/common/Headline";
import type { CmsAdvisorTip } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";
import { CmsIcon } from "../media/CmsIcon";

/** Advice of the brand's interior designers. */
export const CmsAdvisorTipComponent = memo(function CmsAdvisorTipComponent({
  component,
}: {
  component: CmsAdvisorTip;
}) {
  const { config } = useAppContext();
  const { headlineIcon, headline, content = "" } = component;
  return (
    <div className="cmsadvisortipcomponent">
      <div className="cmsadvisortipcomponent__title-wrapper">
        <CmsIcon image={headlineIcon} />
        <div className="cmsadvisortipcomponent__title-wrapper__text">
          <Headline type="h1" text={headline} />
        </div>
      </div>
      {config.isPllr && <div className="cmsadvisortipcomponent__separator" />}
      <Markup className="cmsadvisortipcomponent__content" html={content} />
    </div>
  );
});
