import type { CmsCustomMedia } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { memo } from "react";
import { createProviderImage, createProviderImageFixedSize } from "../providerImage";
import { CmsYoutubeComponent } from "./CmsYoutubeComponent";

interface CmsCustomMediaProps {
  component: CmsCustomMedia;
  /** In pixels; without both a picture is as wide as its columns of the grid. */
  width?: number;
  height?: number;
}

/** A picture or a video, whichever the editors have chosen. */
export const CmsCustomMediaComponent = memo(function CmsCustomMediaComponent({
  component,
  width,
  height,
}: CmsCustomMediaProps) {
  const { config } = useAppContext();
  const { mediaDTO: image, columns } = component;
  if (image?.className === "RESTVideoDTO") return <CmsYoutubeComponent component={component} />;
  return (
    <div className="cmscustommediacomponent">
      {width || height
        ? createProviderImageFixedSize({ image, width, height, loadingIndicator: true })
        : createProviderImage(config, image, "", columns)}
    </div>
  );
});
