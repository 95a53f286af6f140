import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { PageHead } from "./PageHead";
import type { PlainPageProps } from "./ScrollingContainer";

/** A screen without title bar that fits the window as it is. */
export function SimpleContainer({ children, loading = false, metaData }: PlainPageProps) {
  return (
    <div className="simple-container">
      <PageHead metaData={metaData} />
      <LoadingIndicator loading={loading} />
      {children}
    </div>
  );
}
