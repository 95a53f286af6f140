/*
 * Collects attachments from the file chooser or from a drop and keeps them in the store, not in
 * the component. Both ways meet in addFiles, which has the batch checked, then dispatches the
 * accepted files and the errors. The files in the store feed the previews, whose delete buttons
 * come back here with a position. Listeners on the window, set for as long as the component is
 * mounted, make dropping possible.
 */
import { pressable } from "@core/react/pressable";
import { showErrors } from "@shared/actions/errors";
import { addFile, removeFile } from "@shared/actions/files";
import { LoadingIndicator } from "@shared/components/common/LoadingIndicator";
import Message from "@shared/components/text/Message";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { checkFiles, type FileLimits } from "@shared/utils/fileupload";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { type ChangeEvent, type DragEvent, useEffect, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { FilePreview } from "./FilePreview";
import { usePreviews } from "./usePreviews";
import "./Dropzone.css";

interface DropzoneProps extends Partial<FileLimits> {
  /** Of the area that takes the files. */
  className?: string;
}

/** Takes files that are chosen or dropped, tells why it refuses one, and lists those that it has. */
export const Dropzone = ClassNamePrefix(function Dropzone({
  className,
  maxFileSize = 10 * 1024 * 1024,
  maxFileCount = 5,
}: DropzoneProps) {
  const dispatch = useDispatch<SharedDispatch>();
  const files = useSelector((state: SharedState) => state.sharedFiles.files);
  const { previews, loading } = usePreviews(files);
  const [isDraggedOver, setDraggedOver] = useState(false);
  const area = useRef<HTMLDivElement>(null);
  const chooser = useRef<HTMLInputElement>(null);
  useEffect(keepDroppedFilesClosed, []);

  function addFiles(batch: FileList | null) {
    // The check gets the number of files already held, so the count limit can span several
    // batches. A cancelled choice or a null list becomes an empty batch.
    const { accepted, errors } = checkFiles(Array.from(batch ?? []), files.length, {
      maxFileSize,
      maxFileCount,
    });
    // A mixed batch is not refused as a whole: its good files are added, and the errors are shown
    // for the rest.
    for (const file of accepted) dispatch(addFile(file));
    if (errors.length > 0) dispatch(showErrors({ errors }));
  }

  function onChange({ target }: ChangeEvent<HTMLInputElement>) {
    // Has to come before the reset, which empties the input's choice.
    addFiles(target.files);
    // Or the same file could not be chosen again.
    target.value = "";
  }

  // Pressing the area clicks the hidden input. That input lies inside the area, so it stops its
  // own click from bubbling up, or the press handler would be called again by the click it caused.
  const dropTarget = {
    ...pressable(() => chooser.current?.click()),
    onDragEnter: () => setDraggedOver(true),
    onDragLeave: () => setDraggedOver(false),
    onDrop({ dataTransfer }: DragEvent) {
      setDraggedOver(false);
      addFiles(dataTransfer.files);
    },
  };

  function onDelete(position: number) {
    dispatch(removeFile(position));
    // The pressed delete button may vanish with its row, which would leave keyboard users without
    // a focus. The area takes it, without scrolling the page.
    area.current?.focus({ preventScroll: true });
  }

  return (
    <div className="dropzone-frame" data-tracking-scope="fileDropzone">
      <LoadingIndicator type="fill" appearance="dots" loading={loading} />
      <FilePreview previews={previews} removeFile={onDelete} />
      {files.length <= maxFileCount && (
        <div
          ref={area}
          className={clsx("dropzone", className, isDraggedOver && "-dragged-over")}
          data-tracking-scope="uploadFile"
          {...dropTarget}
        >
          <input
            ref={chooser}
            type="file"
            multiple
            hidden
            onChange={onChange}
            onClick={(event) => event.stopPropagation()}
          />
          <span className="icon -cloud -size-lg" />
          <Message code="shared.contactcenter.dropzone.label" />
        </div>
      )}
    </div>
  );
});

/** A browser opens a file that is dropped on the page, in place of the shop and the typed message. */
function keepDroppedFilesClosed() {
  // Browsers fire a drop just where dragover was cancelled, so the area's onDrop depends on this
  // too. Dragged text is left alone, as its types lack "Files".
  const keepClosed = (event: globalThis.DragEvent) => {
    if (event.dataTransfer?.types.includes("Files")) event.preventDefault();
  };
  window.addEventListener("dragover", keepClosed);
  window.addEventListener("drop", keepClosed);
  return () => {
    window.removeEventListener("dragover", keepClosed);
    window.removeEventListener("drop", keepClosed);
  };
}
