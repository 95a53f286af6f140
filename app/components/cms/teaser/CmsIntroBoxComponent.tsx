/*
 * Draws a heading and a text in a box whose colour variant depends on the config as well as on the
 * content.
 */
import { Headline } from "@app/components/common/Headline";
import type { CmsIntroBox } from "@core/cms/types";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import { memo } from "react";

/** A heading and a few words that lead into a page. */
export const CmsIntroBoxComponent = memo(function CmsIntroBoxComponent({
  component,
}: {
  component: CmsIntroBox;
}) {
  const { config } = useAppContext();
  const { title, content = "", style } = component;
  // An empty style also counts as grey. The variant becomes a class only where config.isVok is
  // set: "Blue" then gives cmsintroboxcomponent-blue, and elsewhere the box has just its base
  // class.
  const variant = (style || "grey").toLowerCase();
  return (
    <div className={clsx("cmsintroboxcomponent", config.isVok && `cmsintroboxcomponent-${variant}`)}>
      <Headline type="h2" text={title} />
      <Markup html={content} />
    </div>
  );
});
