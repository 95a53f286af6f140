/*
 * Turns a text into a lower-case path segment; null and undefined give an empty one.
 */
import { stripAccents } from "./stringutils";

const letterNames: Record<string, string> = {
  ä: "ae",
  Ä: "ae",
  ö: "oe",
  Ö: "oe",
  ü: "ue",
  Ü: "ue",
  ß: "ss",
  Æ: "Ae",
  æ: "ae",
  Ø: "O",
  ð: "O",
  ø: "o",
  Þ: "P",
  þ: "p",
  Đ: "D",
  đ: "d",
};

/** A name as a path segment: "Ecksofa, Grün & Weiß" becomes "ecksofa-gruen-weiss". */
export function beautifyUrlStrings(text?: string | null): string {
  const named = (text ?? "")
    .replace(/[, ]/g, "-")
    .replace(/[()]/g, "_")
    .replaceAll("&", "")
    .replace(/[äöüßæøðþđ]/gi, (letter) => letterNames[letter] ?? letter);
  // Closing tags go first, since the next pattern would match them too: "<b>Sofa</b>Rot" becomes
  // "sofa-rot", not "sofarot".
  return stripAccents(named)
    .replace(/<\/[^>]*>/g, "-")
    .replace(/<[^>]*>/g, "")
    .replace(/[^a-z\d_-]/gi, "-")
    .replace(/-+/g, "-")
    .toLowerCase();
}
