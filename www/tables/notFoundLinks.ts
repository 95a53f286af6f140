/**
 * Expands short rows of text key, link and picture file into link entries. The file name is
 * repeated under every code listed here; a country outside this list, such as "ch", gets no
 * picture.
 */
const countries = ["at", "de", "se", "hr", "cz", "si"];

/** Suggestions of the not-found page, with a picture per country. */
export const notFoundLinks = [
  ["error.404.products", "p", "9496d1ace3f0546b747464a2ea0/living-room.png"],
  ["error.404.tarifo", "subsidiaries", "f820ada997e28a9f293e7b3aa3c/subsidiary.png"],
  ["error.404.schnaeppchen", "h/c0-parentcategories", "dd9342fcb1734ffa74baae01fd7/special-offer.png"],
  ["error.404.service", "/c/faqs_service", "5ec15ad14176e1a9c8e9e6061f4/transporter.png"],
].map(([text, link, fileName]) => ({
  image: Object.fromEntries(countries.map((country) => [country, { fileName, mediaProvider: "AMPLIENCE" }])),
  text,
  link,
}));
