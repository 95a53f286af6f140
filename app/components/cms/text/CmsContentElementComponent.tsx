/*
 * Draws the text field of a component in a container, with nothing around it to head it. The image
 * tags in the text are rewritten with the config before Markup gets it, so the order of the two
 * matters.
 */
import type { CmsComponent } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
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
      <Markup className="contentbox--noborder cmstext__inner" html={replaceImgTags(config, text)} />
    </div>
  );
});
