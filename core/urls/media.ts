/** An image or a media file as product, listing and content records name it. */
export interface Media {
  fileName?: string;
  filename?: string;
  hashCode?: string;
  hashcode?: string;
  publishedHashCode?: string;
  cdnFilename?: string;
  url?: string;
  /** Readable file name and extension, which follow a `cdnFilename`. */
  seoText?: string;
  fileExtension?: string;
  /** "HYBRIS": the file lies on the shop's own server. Absent: on the image service. */
  mediaProvider?: "HYBRIS" | "AMPLIENCE";
  altText?: string;
  quality?: number;
  /** The file's own size in pixels. */
  maxWidth?: number;
  maxHeight?: number;
  /** The kind of media; "RESTVideoDTO" for a video of the shop's media host. */
  className?: string;
}

export function seoTail({ cdnFilename, seoText, fileExtension }: Media): string {
  return cdnFilename && seoText && fileExtension ? `/${seoText}.${fileExtension}` : "";
}
