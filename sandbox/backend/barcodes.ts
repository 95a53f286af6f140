import type { Family } from "./endpoints";
import { notFound } from "./failures";
import { fileAnswer } from "./rawAnswers";

/** The picture of a price card's number that the tills scan. */
export const barcodes: Family = ({ plain }) => {
  plain.get("/barcode/code/:number", async ({ params: { number = "" } }) => {
    if (!/^[ -~]{1,40}$/.test(number)) throw notFound("such barcode");
    // A large library, which few runs of the sandbox need.
    const { toSVG } = await import("@bwip-js/node");
    const bars = toSVG({ bcid: "code128", text: number, paddingwidth: 10, backgroundcolor: "ffffff" });
    return fileAnswer(
      "image/svg+xml",
      bars.replace("<svg ", '<svg width="840" height="260" preserveAspectRatio="none" '),
    );
  });
};
