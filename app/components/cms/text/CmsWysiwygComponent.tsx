import { InnerHTML } from "@app/components/common/InnerHTML";
import type { CmsComponent } from "@core/cms/types";
import { replaceImgTags } from "@core/markup/replaceImgTags";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";

/** Rich text: the only type of content whose scripts run. */
export const CmsWysiwygComponent = memo(function CmsWysiwygComponent({
  component: { uid, name, content },
}: {
  component: CmsComponent;
}) {
  const { config } = useAppContext();
  if (!content) return null;
  return (
    <div className="cmswysiwygcomponent">
      {/* biome-ignore lint/plugin: running the editors' scripts is the job of rich text */}
      <InnerHTML html={replaceImgTags(config, content, { keepsScripts: true })} uid={uid || name} />
    </div>
  );
});
