/** The letters that a plain letter, or a pair of them, stands for. */
const accentedLetters = {
  A: "ÀÁÂÃÄÅĀĂĄǍǞǠǺȀȂȦȺḀẠẢẤẦẨẪẬẮẰẲẴẶⱯ",
  AA: "Ꜳ",
  AE: "ÆǢǼ",
  AO: "Ꜵ",
  AU: "Ꜷ",
  AV: "ꜸꜺ",
  AY: "Ꜽ",
  B: "ƁƂɃḂḄḆ",
  C: "ÇĆĈĊČƇȻḈꜾ",
  D: "ÐĎĐƉƊƋḊḌḎḐḒꝹ",
  DZ: "ǄǱ",
  Dz: "ǅǲ",
  E: "ÈÉÊËĒĔĖĘĚƎƐȄȆȨḔḖḘḚḜẸẺẼẾỀỂỄỆ",
  F: "ƑḞꝻ",
  G: "ĜĞĠĢƓǤǦǴḠꝽꝾꞠ",
  H: "ĤĦȞḢḤḦḨḪⱧⱵꞍ",
  I: "ÌÍÎÏĨĪĬĮİƗǏȈȊḬḮỈỊ",
  J: "ĴɈ",
  K: "ĶƘǨḰḲḴⱩꝀꝂꝄꞢ",
  L: "ĹĻĽĿŁȽḶḸḺḼⱠⱢꝆꝈꞀ",
  LJ: "Ǉ",
  Lj: "ǈ",
  M: "ƜḾṀṂⱮ",
  N: "ÑŃŅŇƝǸȠṄṆṈṊꞐꞤ",
  NJ: "Ǌ",
  Nj: "ǋ",
  O: "ÒÓÔÕÖØŌŎŐƆƟƠǑǪǬǾȌȎȪȬȮȰṌṎṐṒỌỎỐỒỔỖỘỚỜỞỠỢꝊꝌ",
  OI: "Ƣ",
  OO: "Ꝏ",
  OU: "Ȣ",
  P: "ÞƤṔṖⱣꝐꝒꝔ",
  Q: "ɊꝖꝘ",
  R: "ŔŖŘȐȒɌṘṚṜṞⱤꝚꞂꞦ",
  S: "ŚŜŞŠȘṠṢṤṦṨẞⱾꞄꞨ",
  T: "ŢŤŦƬƮȚȾṪṬṮṰꞆ",
  TZ: "Ꜩ",
  U: "ÙÚÛÜŨŪŬŮŰŲƯǓǕǗǙǛȔȖɄṲṴṶṸṺỤỦỨỪỬỮỰ",
  V: "ƲɅṼṾꝞ",
  VY: "Ꝡ",
  W: "ŴẀẂẄẆẈⱲ",
  X: "ẊẌ",
  Y: "ÝŶŸƳȲɎẎỲỴỶỸỾ",
  Z: "ŹŻŽƵȤẐẒẔⱫⱿꝢ",
  a: "àáâãäåāăąǎǟǡǻȁȃȧɐḁẚạảấầẩẫậắằẳẵặⱥ",
  aa: "ꜳ",
  ae: "æǣǽ",
  ao: "ꜵ",
  au: "ꜷ",
  av: "ꜹꜻ",
  ay: "ꜽ",
  b: "ƀƃɓḃḅḇ",
  c: "çćĉċčƈȼḉↄꜿ",
  d: "ðďđƌɖɗḋḍḏḑḓꝺ",
  dz: "ǆǳ",
  e: "èéêëēĕėęěǝȅȇȩɇɛḕḗḙḛḝẹẻẽếềểễệ",
  f: "ƒḟꝼ",
  g: "ĝğġģǥǧǵɠᵹḡꝿꞡ",
  h: "ĥħȟɥḣḥḧḩḫẖⱨⱶ",
  hv: "ƕ",
  i: "ìíîïĩīĭįıǐȉȋɨḭḯỉị",
  j: "ĵǰɉ",
  k: "ķƙǩḱḳḵⱪꝁꝃꝅꞣ",
  l: "ĺļľŀłſƚɫḷḹḻḽⱡꝇꝉꞁ",
  lj: "ǉ",
  m: "ɯɱḿṁṃ",
  n: "ñńņňŉƞǹɲṅṇṉṋꞑꞥ",
  nj: "ǌ",
  o: "òóôõöøōŏőơǒǫǭǿȍȏȫȭȯȱɔɵṍṏṑṓọỏốồổỗộớờởỡợꝋꝍ",
  oi: "ƣ",
  ou: "ȣ",
  oo: "ꝏ",
  p: "þƥᵽṕṗꝑꝓꝕ",
  q: "ɋꝗꝙ",
  r: "ŕŗřȑȓɍɽṙṛṝṟꝛꞃꞧ",
  s: "ßśŝşšșȿṡṣṥṧṩẛꞅꞩ",
  t: "ţťŧƭțʈṫṭṯṱẗⱦꞇ",
  tz: "ꜩ",
  u: "ùúûüũūŭůűųưǔǖǘǚǜȕȗʉṳṵṷṹṻụủứừửữự",
  v: "ʋʌṽṿꝟ",
  vy: "ꝡ",
  w: "ŵẁẃẅẇẉẘⱳ",
  x: "ẋẍ",
  y: "ýÿŷƴȳɏẏẙỳỵỷỹỿ",
  z: "źżžƶȥɀẑẓẕⱬꝣ",
};

/**
 * One row of the table: each of the letters is written as the base, which is one or two plain
 * letters long.
 */
export interface AccentRow {
  base: string;
  letters: string[];
}

/** Circled "A" and "a", and the wide forms that stand beside ideographs; each alphabet in the order of ASCII. */
const circled = { upper: 0x24b6, lower: 0x24d0 };
/**
 * Distance from an ASCII character to its wide form: "A" is 0x41, and 0x41 + 0xfee0 is 0xff21, the
 * wide "Ａ".
 */
const WIDE_OFFSET = 0xfee0;

/**
 * A row for a single letter starts with the letter itself, its circled form and its wide form.
 * Rows for pairs such as "AE" hold the listed letters alone, as the offsets work on one character.
 */
export const map: AccentRow[] = Object.entries(accentedLetters).map(([base, accented]) => ({
  base,
  letters: [...(base.length === 1 ? [base, ...decoratedForms(base)] : []), ...accented],
}));

/**
 * Expects one letter from A to Z or a to z, since any other character would give an unrelated
 * code.
 */
function decoratedForms(letter: string): string[] {
  const code = letter.charCodeAt(0);
  // Capitals come before "a" in ASCII, which decides the alphabet. For "C" this gives 0x43 - 0x41
  // + 0x24b6 = 0x24b8.
  const circledCode = letter < "a" ? code - 0x41 + circled.upper : code - 0x61 + circled.lower;
  return [String.fromCharCode(circledCode), String.fromCharCode(code + WIDE_OFFSET)];
}

/**
 * The table turned round, built once on loading. A letter in two rows would silently take the base
 * of the later one.
 */
const baseOf = new Map(map.flatMap(({ base, letters }) => letters.map((letter) => [letter, base] as const)));

/** Writes accented and decorated Latin letters as plain ones; other characters stay. */
export function stripAccents(text: string): string {
  // ASCII is left out of the range, as it is plain already. The result can be longer than the
  // text, as "Æ" becomes "AE". Halves of a surrogate pair match too but aren't in the table, so
  // they stay as they are.
  return text.replace(/[\u0080-\uffff]/g, (letter) => baseOf.get(letter) ?? letter);
}
