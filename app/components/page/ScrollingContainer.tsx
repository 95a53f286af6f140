/*
 * Frames a screen's content in an element of its own, with the head data and the loading indicator
 * as siblings before it; the props type also serves the plain frame and the one with a title bar.
 */
import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import type { SeoRecord } from "@core/seo/types";
import type { ReactNode } from "react";
import { PageHead } from "./PageHead";

export interface PlainPageProps {
  children?: ReactNode;
  loading?: boolean;
  metaData?: SeoRecord;
}

/** A screen without title bar, whose content scrolls. */
export function ScrollingContainer({ children, loading = false, metaData }: PlainPageProps) {
  return (
    <div className="scrollable-container">
      <PageHead metaData={metaData} />
      <LoadingIndicator loading={loading} />
      <div className="scroller">{children}</div>
    </div>
  );
}
