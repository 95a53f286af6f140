/** The two colours of a piece: its cloth or paint, and its wood. */
export interface Colours {
  /**
   * Goes as it stands into fill attributes in double quotes, so it has to be a paint that SVG
   * knows, such as "#7a8f9c".
   */
  main: string;
  /**
   * Used as a stroke for legs and frames and as a fill for boards, so it has to work as both. Some
   * drawings, such as the rug, leave it out.
   */
  wood: string;
}

/** Every piece stands on the lower edge of a box of this size. */
export const box = { width: 200, height: 160 };

/**
 * A pair of attributes, not an element: it takes the place of fill in a tag, and a second fill
 * beside it would make the SVG ill-formed. Because it is black at 12 percent, it darkens whatever
 * colour was drawn before it, so its shape has to come after the one that it shades.
 */
const shade = 'fill="#000" fill-opacity=".12"';
/**
 * The counterpart of shade: white at a fifth of its strength, for cushions, lamp shades and the
 * turned edge of a blanket. It too needs a coloured shape beneath it.
 */
const shine = 'fill="#fff" fill-opacity=".2"';

/**
 * Draws all legs as one path, with a vertical line for each x from top down to 160. legs([22,
 * 178], 92, colours) gives "M22 92V160M178 92V160". A stroke lies on both sides of its line, so at
 * the usual width of 6 the first leg covers 19 to 25. The 160 is the height of box written out, so
 * the two have to change together. Callers put the legs first, and the body drawn afterwards hides
 * their upper ends.
 */
const legs = (places: number[], top: number, { wood }: Colours, width = 6) =>
  `<path d="${places.map((x) => `M${x} ${top}V160`).join("")}" stroke="${wood}" stroke-width="${width}"/>`;

/**
 * Sofa and armchair in one: only the sides and the number of cushions differ, while all heights
 * are fixed, so both stand equally high. The sofa runs from 10 to 190 with three cushions, the
 * armchair from 52 to 148 with one. Later shapes cover earlier ones, so the order is legs, back,
 * cushions, seat, armrests and seams.
 */
const seat = (left: number, right: number, cushions: number, colours: Colours) => {
  const { main } = colours;
  // The outer width, with both armrests in it. It is 180 for the sofa and 96 for the armchair.
  const width = right - left;
  // The cushions share what is left after 14 at either end: (180 - 28) / 3, or about 50.7, for the
  // sofa and 68 for the armchair.
  const cushion = (width - 28) / cushions;
  const backs = Array.from({ length: cushions }, (_, index) => {
    // For the sofa the cushions start at 24, about 74.7 and about 125.3, and the last one ends at
    // 176, which is 14 before the right side.
    const x = left + 14 + index * cushion;
    // One unit less on each side leaves a gap of two between neighbours, through which the back
    // shows as a seam. The lowest six units, from 110 to 116, vanish behind the seat, and the
    // armrests cover the outer lower corners.
    return `<rect x="${x + 1}" y="76" width="${cushion - 2}" height="40" rx="9" ${shine}/>`;
  });
  // The legs start at 140 but the seat reaches down to 146, so only their last 14 units can be
  // seen. The shade lies on the lower 16 units of the seat. The armrests come after it, so that
  // they stay in the plain colour, and the two thin lines at the end mark their inner edges.
  return `${legs([left + 14, right - 14], 140, colours)}
    <rect x="${left + 6}" y="62" width="${width - 12}" height="66" rx="16" fill="${main}"/>${backs.join("")}
    <rect x="${left + 8}" y="110" width="${width - 16}" height="36" rx="9" fill="${main}"/>
    <rect x="${left + 8}" y="130" width="${width - 16}" height="16" rx="8" ${shade}/>
    <rect x="${left}" y="88" width="24" height="58" rx="12" fill="${main}"/>
    <rect x="${right - 24}" y="88" width="24" height="58" rx="12" fill="${main}"/>
    <path d="M${left + 24} 100v46M${right - 24} 100v46" stroke="#000" stroke-opacity=".14" stroke-width="2"/>`;
};

/**
 * A wooden body from top down to 150 on legs that start at 148, so that no gap opens between them.
 * fronts is path data, not an element: the strings of several calls of front are simply added up
 * and share one fill and one outline. The caller has to keep them inside the body. In the wardrobe
 * they cover 43 to 80, 82 to 119 and 121 to 157 of a body from 38 to 162, which leaves wood at the
 * edges and between the doors. Handles are added by the caller, after the fronts.
 */
const cabinet = (top: number, left: number, right: number, fronts: string, colours: Colours) =>
  `${legs([left + 10, right - 10], 148, colours)}
  <rect x="${left}" y="${top}" width="${right - left}" height="${150 - top}" rx="4" fill="${colours.wood}"/>
  <path d="${fronts}" fill="${colours.main}" stroke="#000" stroke-opacity=".16" stroke-width="1.5"/>`;

/**
 * A closed rectangle as path data: front(43, 13, 37, 130) gives "M43 13h37v130h-37z". Each one
 * begins with an absolute move, so they can be joined in any order without a separator. Doors,
 * drawers, books and shop windows are made with it.
 */
const front = (x: number, y: number, width: number, height: number) =>
  `M${x} ${y}h${width}v${height}h${-width}z`;

/** A drawing, and the words that file names use for it. The first that fits counts. */
type Piece = [names: RegExp, draw: (colours: Colours) => string];

/** What stands in any room. */
export const furniture: Piece[] = [
  [
    /schreibtisch|desk|buero|office/,
    (colours) => `${legs([22, 178], 92, colours)}
      <rect x="12" y="84" width="176" height="9" rx="3" fill="${colours.wood}"/>
      <path d="${front(126, 93, 48, 22)}${front(126, 117, 48, 22)}" fill="${colours.main}"/>
      <path d="M144 104h12M144 128h12" stroke="#fff" stroke-width="3" stroke-linecap="round"/>
      <path d="M44 84V62h34v22z" fill="#3d4248"/>`,
  ],
  [/sofa|couch|wohnlandschaft|wohnzimmer|living/, (colours) => seat(10, 190, 3, colours)],
  [/sessel|armchair|hocker/, (colours) => seat(52, 148, 1, colours)],
  [
    /stuhl|chair|esszimmer/,
    (colours) => `${legs([70, 130], 60, colours)}
      <rect x="66" y="52" width="68" height="36" rx="10" fill="${colours.main}"/>
      <rect x="62" y="104" width="76" height="14" rx="7" fill="${colours.main}"/>
      <rect x="62" y="112" width="76" height="6" rx="3" ${shade}/>`,
  ],
  [
    /tisch|table/,
    (colours) => `${legs([40, 160], 96, colours, 9)}
      <rect x="16" y="86" width="168" height="12" rx="5" fill="${colours.wood}"/><rect x="16" y="93" width="168" height="5" ${shade}/>
      <path d="M92 86c-6-10-4-16 0-24h16c4 8 6 14 0 24z" fill="${colours.main}"/>
      <path d="M100 62c-2-16-12-20-18-24M100 62c0-18 4-26 10-32M100 62c4-12 12-14 20-16" fill="none" stroke="#6f8f6b" stroke-width="4" stroke-linecap="round"/>`,
  ],
  [
    /lampe|lamp|leuchte|licht|light/,
    (colours) => `<circle cx="100" cy="42" r="52" fill="#ffd98a" fill-opacity=".35"/>
      <path d="M100 50V154" stroke="${colours.wood}" stroke-width="5"/><rect x="74" y="152" width="52" height="8" rx="4" fill="${colours.wood}"/>
      <path d="M80 14h40l16 44H64z" fill="${colours.main}"/><path d="M68 48h64l4 10H64z" ${shine}/>`,
  ],
  [
    /bett|bed|schlafzimmer|matratze|mattress/,
    (colours) => `${legs([20, 180], 130, colours, 8)}
      <rect x="10" y="58" width="16" height="92" rx="6" fill="${colours.wood}"/>
      <rect x="14" y="124" width="172" height="20" rx="5" fill="${colours.wood}"/>
      <rect x="26" y="102" width="158" height="26" rx="10" fill="#fbf8f2"/>
      <rect x="30" y="84" width="44" height="24" rx="11" fill="#fff" stroke="#000" stroke-opacity=".08"/>
      <path d="M78 98h100q10 0 10 10v24H88q-10 0-10-10z" fill="${colours.main}"/><path d="M78 98h14v34h-4q-10 0-10-10z" ${shine}/>`,
  ],
  [
    /schrank|wardrobe|garderobe|vorzimmer/,
    (colours) =>
      `${cabinet(8, 38, 162, front(43, 13, 37, 130) + front(82, 13, 37, 130) + front(121, 13, 36, 130), colours)}
      <path d="M75 70v18M87 70v18M126 70v18" stroke="#fff" stroke-width="3" stroke-linecap="round"/>`,
  ],
  [
    /regal|shelf|shelves|buch|book/,
    (colours) => `${legs([46, 154], 140, colours)}
      <path d="M44 12h112v136H44zM44 56h112M44 102h112" fill="#fff" fill-opacity=".5" stroke="${colours.wood}" stroke-width="7"/>
      <path d="${front(52, 24, 9, 29)}${front(72, 20, 8, 33)}${front(100, 70, 10, 29)}${front(122, 66, 9, 33)}" fill="${colours.main}"/>
      <path d="${front(62, 28, 9, 25)}${front(111, 72, 10, 27)}" fill="${colours.main}" fill-opacity=".55"/>
      <circle cx="132" cy="42" r="11" fill="${colours.main}"/><rect x="58" y="120" width="40" height="25" rx="4" fill="${colours.main}" fill-opacity=".7"/>`,
  ],
  [
    /kommode|sideboard|dresser|lowboard|tv/,
    (colours) =>
      `${cabinet(78, 20, 180, front(26, 84, 72, 28) + front(102, 84, 72, 28) + front(26, 115, 72, 29) + front(102, 115, 72, 29), colours)}
      <path d="M54 98h16M130 98h16M54 130h16M130 130h16" stroke="#fff" stroke-width="3" stroke-linecap="round"/>
      <path d="M44 78c-5-8-3-14 0-20h12c3 6 5 12 0 20z" fill="${colours.main}"/>`,
  ],
  [
    /pflanze|plant|garten|garden|outdoor|deko/,
    ({ main }) => `<path d="M76 118h48l-7 42H83z" fill="${main}"/><path d="M76 118h48l-2 10H78z" ${shade}/>
      <path d="M100 118c-8-40-36-44-48-46 2 26 18 42 48 46zM100 118c-4-44 2-72 12-90 16 24 12 60-12 90zM100 118c10-30 32-34 46-34-4 22-20 34-46 34z" fill="#6f8f6b"/>`,
  ],
];

/** What is drawn only where a file name asks for it. */
export const furnishings: Piece[] = [
  [
    /teppich|rug|carpet/,
    ({ main }) => `<ellipse cx="100" cy="118" rx="92" ry="36" fill="${main}"/>
      <ellipse cx="100" cy="118" rx="74" ry="27" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="4"/>
      <ellipse cx="100" cy="118" rx="50" ry="17" fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="4"/>`,
  ],
  [
    /spiegel|mirror|bad|bath/,
    ({ wood }) => `<circle cx="100" cy="80" r="62" fill="#dfeaf0" stroke="${wood}" stroke-width="9"/>
      <path d="M66 92l40-44M84 104l40-44" stroke="#fff" stroke-width="8" stroke-linecap="round"/>`,
  ],
  [
    /kissen|cushion|decke|textil|heimtextil/,
    ({ main }) => `<path d="M48 50q52-14 104 0 14 50 0 100-52 12-104 0-14-50 0-100z" fill="${main}"/>
      <path d="M62 64l76 74M138 64l-76 74" stroke="#fff" stroke-opacity=".4" stroke-width="6"/>`,
  ],
  [
    /kueche|kitchen|geschirr|dish|menu|speise|restaurant|essen/,
    ({
      main,
      wood,
    }) => `<ellipse cx="100" cy="112" rx="88" ry="40" fill="#fff" stroke="${wood}" stroke-width="3"/>
      <ellipse cx="100" cy="108" rx="60" ry="25" fill="${main}" fill-opacity=".25"/>
      <circle cx="82" cy="100" r="17" fill="${main}"/><circle cx="112" cy="98" r="14" fill="#d9a441"/><path d="M92 116q22-14 40 0-20 12-40 0z" fill="#6f8f6b"/>
      <path d="M76 56c-6-10 6-14 0-26M100 54c-6-10 6-14 0-26M124 56c-6-10 6-14 0-26" fill="none" stroke="${wood}" stroke-opacity=".5" stroke-width="3" stroke-linecap="round"/>`,
  ],
  [
    /haus|store|filiale|standort|markt/,
    ({
      main,
      wood,
    }) => `<path d="M14 160V64h172v96z" fill="#fff"/><path d="M8 64l14-30h156l14 30z" fill="${main}"/>
      <path d="${front(28, 82, 40, 46)}${front(132, 82, 40, 46)}" fill="#cfe0e8"/><path d="M82 160V88h36v72z" fill="${wood}"/>
      <path d="M70 50h60" stroke="#fff" stroke-width="7" stroke-linecap="round"/>`,
  ],
];
