/*
 * Draws a heading whose level and look come from the content, in an element that carries the
 * anchor's id.
 */
import { Headline } from "@app/components/common/Headline";
import type { CmsHeadline } from "@core/cms/types";
import clsx from "clsx";
import { memo } from "react";

/**
 * The content's tag becomes a real element only if it is in this list: "h4" gives H4, while
 * "SCRIPT" or no tag falls back to H2.
 */
const levels = ["H1", "H2", "H3", "H4", "H5", "H6"] as const;

/** A heading of its own, which links within the page can lead to. */
export const CmsHeadlineComponent = memo(function CmsHeadlineComponent({
  component: { title, headingTag, fontColor, alignment, fontSize, anchorId = "" },
}: {
  component: CmsHeadline;
}) {
  // Empty values get the defaults too, and the joined classes are lowered in case as a whole.
  const variants = [fontColor || "black", alignment || "center", fontSize || "headline2"];
  return (
    <div className="cmsheadlinecomponent" id={anchorId}>
      <Headline
        type={levels.find((level) => level === headingTag?.toUpperCase()) ?? "H2"}
        text={title}
        className={clsx("heading", ...variants).toLowerCase()}
      />
    </div>
  );
});
