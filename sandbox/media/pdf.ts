/** What a document says, from top to bottom. */
export type PdfBlock =
  | { heading: string }
  | { text: string }
  /** Each row is a label and its value. */
  | { rows: [string, string][] };

interface Line {
  cells: string[];
  size: number;
  isBold?: boolean;
  /** Room above it, in points. */
  above?: number;
}

/** A4, in points. */
const PAGE = { width: 595, height: 842, margin: 60, secondColumn: 240 };
const TEXT_SIZE = 11;

/** A plain document that any viewer opens. It takes fonts that they all bring, which know western letters only. */
export function writePdf(title: string, blocks: PdfBlock[]): Buffer {
  const pages = paginate([...linesOf(title, { size: 20, isBold: true }), ...blocks.flatMap(layOut)]);
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  const pageNumber = (index: number) => 5 + 2 * index;
  return joinObjects([
    "<< /Type /Catalog /Pages 2 0 R >>",
    `<< /Type /Pages /Count ${pages.length} /Kids [${pages.map((_, index) => `${pageNumber(index)} 0 R`).join(" ")}] >>`,
    font("Helvetica"),
    font("Helvetica-Bold"),
    ...pages.flatMap((content, index) => [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${pageNumber(index) + 1} 0 R` +
        " /Resources << /Font << /Plain 3 0 R /Bold 4 0 R >> >> >>",
      `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    ]),
  ]);
}

function layOut(block: PdfBlock): Line[] {
  if ("heading" in block) return linesOf(block.heading, { size: 13, isBold: true, above: 18 });
  if ("text" in block) return linesOf(block.text, { size: TEXT_SIZE, above: 4 });
  return block.rows.flatMap((row) => {
    const width = PAGE.width - 2 * PAGE.margin;
    const labels = wrap(row[0], PAGE.secondColumn, TEXT_SIZE);
    const values = wrap(row[1], width - PAGE.secondColumn, TEXT_SIZE);
    return Array.from({ length: Math.max(labels.length, values.length) }, (_, index) => ({
      cells: [labels[index] ?? "", values[index] ?? ""],
      size: TEXT_SIZE,
    }));
  });
}

function linesOf(text: string, { above, ...style }: Omit<Line, "cells">): Line[] {
  return wrap(text, PAGE.width - 2 * PAGE.margin, style.size).map((line, index) => ({
    ...style,
    cells: [line],
    above: index === 0 ? above : 0,
  }));
}

/** Counts letters instead of measuring them: on average they are a good half as wide as high. */
function wrap(text: string, width: number, size: number): string[] {
  const letters = Math.floor(width / (size * 0.54));
  return text.match(new RegExp(`\\S.{0,${letters - 1}}(?= |$)|\\S{${letters}}`, "gm")) ?? [""];
}

/** The drawing commands of each page. */
function paginate(lines: Line[]): string[] {
  const top = PAGE.height - PAGE.margin;
  const pages: string[][] = [];
  let y = 0;
  for (const { cells, size, isBold, above = 0 } of lines) {
    y -= above + size * 1.5;
    if (y < PAGE.margin) {
      pages.push([]);
      y = top - size;
    }
    const commands = cells.map((cell, column) => {
      const x = PAGE.margin + column * PAGE.secondColumn;
      return `BT /${isBold ? "Bold" : "Plain"} ${size} Tf ${x} ${y} Td (${encode(cell)}) Tj ET`;
    });
    pages.at(-1)?.push(...commands);
  }
  return pages.map((commands) => commands.join("\n"));
}

/** Where the fonts' table differs from Latin-1. */
const signs: Record<string, number> = {
  "€": 0x80,
  "„": 0x84,
  "…": 0x85,
  "’": 0x92,
  "“": 0x93,
  "”": 0x94,
  "–": 0x96,
  Š: 0x8a,
  Ž: 0x8e,
  š: 0x9a,
  ž: 0x9e,
};

/** A letter that the fonts lack loses its accent: "Kč" becomes "Kc". */
function encode(text: string): string {
  return text
    .replace(/[^ -ÿ]/gu, (sign) => {
      const code = signs[sign];
      return code ? String.fromCharCode(code) : (sign.normalize("NFKD").match(/^[ -~]/)?.[0] ?? "?");
    })
    .replace(/[\\()]/g, "\\$&");
}

/** Numbers the objects from 1, and ends with the table of where each begins. */
function joinObjects(objects: string[]): Buffer {
  let file = "%PDF-1.4\n";
  let table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n`;
  for (const [index, object] of objects.entries()) {
    table += `${String(file.length).padStart(10, "0")} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const trailer = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + table + trailer, "latin1");
}
