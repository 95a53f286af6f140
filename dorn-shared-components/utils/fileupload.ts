export type FileKind = "zip" | "image" | "pdf" | "excel" | "word" | "openoffice" | "other";

export interface FileLimits {
  /** In bytes; a file must be smaller. */
  maxFileSize: number;
  maxFileCount: number;
}

/** A file that was not attached, as the error dialog lists it. */
export interface FileRefusal {
  title: string;
  messageKey: string;
}

const kinds: [FileKind, RegExp][] = [
  ["zip", /multipart\/x-zip|application\/(x-)?zip/],
  ["image", /image\/(jpeg|png|gif)/],
  ["pdf", /application\/pdf/],
  ["excel", /application\/vnd\.(openxmlformats-officedocument\.spreadsheetml\.sheet|ms-excel)/],
  ["word", /application\/(vnd\.openxmlformats-officedocument\.wordprocessingml\.document|msword)/],
  ["openoffice", /application\/vnd\.oasis\.opendocument\.(text|spreadsheet)/],
];

/** The name decides, since phones often know no type for a file. */
const acceptedName = /\.(docx?|xlsx?|od[ts]|pdf|jpe?g|png|gif|zip)$/i;

/** The kind of file that a MIME type stands for. */
export function checkType(type: unknown): FileKind | null {
  if (typeof type !== "string") return null;
  return kinds.find(([, pattern]) => pattern.test(type))?.[0] ?? "other";
}

/** Parts the files of one choice or drop into those that join the attached ones and those that are refused. */
export function checkFiles(batch: readonly File[], attachedCount: number, limits: FileLimits) {
  const accepted: File[] = [];
  const errors: FileRefusal[] = [];
  for (const file of batch) {
    const isFull = attachedCount + accepted.length >= limits.maxFileCount;
    const reason = isFull ? "exceedsMaxFileCount" : validateFile(file, limits);
    if (reason)
      errors.push({ title: file.name, messageKey: `shared.contactcenter.dropzone.error.${reason}` });
    else accepted.push(file);
  }
  return { accepted, errors };
}

/**
 * The files under the names of their parts in a request. Phones call every photo "image.jpg": the last of a name
 * keeps it, and the parts of the earlier ones get a counter.
 */
export function byPartName(files: readonly File[]): Record<string, File> {
  const named = files.filter(({ name }) => name);
  const lastOfName = new Map(named.map((file, position) => [file.name, position]));
  const taken = new Set(lastOfName.keys());

  function freeName(name: string, counter = 1): string {
    const counted = name.replace(/(\.[^.]*)?$/, `-${counter}$1`);
    if (taken.has(counted)) return freeName(name, counter + 1);
    taken.add(counted);
    return counted;
  }

  return Object.fromEntries(
    named.map((file, position) => [
      lastOfName.get(file.name) === position ? file.name : freeName(file.name),
      file,
    ]),
  );
}

/** Why a file is refused; nothing for one that passes. */
function validateFile({ name, size, type }: File, { maxFileSize }: FileLimits) {
  if (!(size < maxFileSize)) return "exceedsMaxFileSize";
  return acceptedName.test(name) && checkType(type) ? undefined : "wrongFileType";
}
