import type { CmsComponent } from "@core/cms/types";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";

/** A text without a heading. */
export const CmsContentElementComponent = memo(function CmsContentElementComponent({
  component: { text },
}: {
  component: CmsComponent;
}) {
  const { config } = useAppContext();
  return (
    <div className="container cmstextview">
      <div
        className="contentbox--noborder cmstext__inner"
        dangerouslySetInnerHTML={{ __html: replaceImgTags(config, text) ?? "" }}
      />
    </div>
  );
});
