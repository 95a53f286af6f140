import { phoneBridge } from "@core/phoneBridge";

declare global {
  interface Navigator {
    /** How older browsers save data. */
    msSaveBlob?: (content: Blob, fileName: string) => void;
  }
}

/** Saves data as a file. A phone's web view follows no download link, so there the app keeps it and opens it. */
export async function filedownload(content: Blob, fileName: string): Promise<void> {
  const { files, fileOpener } = phoneBridge() ?? {};
  if (files && fileOpener) {
    const { nativeAddress } = await files.write(fileName.replace(/[\\/]/g, "-"), content);
    fileOpener.open(nativeAddress, content.type);
  } else if (navigator.msSaveBlob) navigator.msSaveBlob(content, fileName);
  else clickDownloadLink(content, fileName);
}

function clickDownloadLink(content: Blob, fileName: string) {
  const link = document.createElement("a");
  link.style.display = "none";
  link.href = URL.createObjectURL(content);
  link.setAttribute("download", fileName);
  if (link.download === undefined) link.target = "_blank";
  document.body.append(link);
  link.click();
  link.remove();
  URL.revokeObjectURL(link.href);
}
