import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import Message from "@shared/components/text/Message";
import { checkType } from "@shared/utils/fileupload";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { useState } from "react";
import type { Preview } from "./usePreviews";
import "./FilePreview.css";

interface FilePreviewProps {
  previews?: Preview[];
  removeFile: (position: number) => void;
}

const DELETE = "shared.contactcenter.dropzone.delete";

/** The attached files, each with its picture or the sign of its kind. */
export const FilePreview = ClassNamePrefix(function FilePreview({
  previews = [],
  removeFile,
}: FilePreviewProps) {
  const { locale } = useAppContext();
  if (previews.length === 0) return null;
  return (
    <ul className="file-previews">
      {previews.map(({ name, type, image }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: several files may have one name
        <li key={position} data-tracking-scope="file" data-tracking-code={name}>
          <Thumbnail type={type} image={image} />
          <span className="file-name">{name}</span>
          <span
            className="icon -delete"
            data-tracking-scope="delete"
            {...pressable(() => removeFile(position), `${locale.getMessage(DELETE)}: ${name}`)}
          >
            <Message code={DELETE} />
          </span>
        </li>
      ))}
    </ul>
  );
});

/** A file that is called a picture may hold something that the browser can't draw. */
const Thumbnail = ClassNamePrefix(function Thumbnail({ type, image }: Omit<Preview, "name">) {
  const [broken, setBroken] = useState<string>();
  if (!image || image === broken)
    return <div className={`file-preview icon -${image ? "image" : checkType(type)}`} />;
  return (
    <div className="file-preview">
      <img src={image} alt="" onError={() => setBroken(image)} />
    </div>
  );
});
