import { checkType } from "@shared/utils/fileupload";
import { useEffect, useState } from "react";

export interface Preview {
  name: string;
  /** The file's MIME type, or "preview" with an image. */
  type: string;
  /** The whole picture, as a data URL. */
  image?: string;
}

/** One entry for every file, in their order and at all times: they are removed by position. */
export function usePreviews(files: File[]): { previews: Preview[]; loading: boolean } {
  const [images, setImages] = useState(new Map<File, string | undefined>());

  useEffect(() => {
    let isNewest = true;
    const reads = files.filter(isImage).map(async (file) => [file, await readAsDataUrl(file)] as const);
    void Promise.all(reads).then((read) => isNewest && setImages(new Map(read)));
    return () => {
      isNewest = false;
    };
  }, [files]);

  return {
    previews: files.map((file) => {
      const image = images.get(file);
      return { name: file.name, type: image ? "preview" : file.type, image };
    }),
    loading: files.some((file) => isImage(file) && !images.has(file)),
  };
}

const isImage = ({ type }: File) => checkType(type) === "image";

/** Nothing for a file that can't be read. */
function readAsDataUrl(file: File): Promise<string | undefined> {
  return new Promise((resolve) => {
    const reader = new FileReader();
    reader.addEventListener("loadend", () => resolve(reader.result?.toString()));
    reader.readAsDataURL(file);
  });
}
