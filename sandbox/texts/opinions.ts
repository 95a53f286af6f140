/*
 * Supplies the sentences from which sample ratings can be put together, each in German and
 * English. Headlines and remarks are grouped by mood and hold for products of different kinds,
 * while the opinions on the product itself are grouped by sort and split into praise and blame.
 * There is no mixed group among the opinions, so a mixed rating has to draw on praise, blame or
 * both. The texts carry no message codes and are reached through these three tables directly. A
 * new sort must get its own praise and blame, or the record of opinions no longer compiles.
 */
import type { Choices } from "@sandbox/data/range/chance";
import type { Text } from "./text";

/** Products of which people say the same things. */
export type Sort = "seats" | "cabinets" | "tables" | "beds" | "appliances" | "lights" | "textiles" | "others";

/**
 * Shared by headlines and remarks, so both must cover the same three moods: adding a fourth here
 * stops both tables from compiling until each has texts for it. Nothing in this shape tells the
 * kind of product, so a text stored under a mood should not name one. "A good buy" suits a lamp as
 * well as a bed, whereas a sentence about seat height belongs under seats in the opinions. Remarks
 * therefore keep to delivery, packing, price, service and the like. The lists may differ in
 * length, as with eleven good headlines against four bad ones.
 */
type ByMood = Record<"good" | "mixed" | "bad", Choices<Text>>;

/** Of the sample ratings. */
export const headlines: ByMood = {
  good: [
    { de: "Rundum zufrieden", en: "Happy all round" },
    { de: "Schöner als auf den Bildern", en: "Nicer than in the pictures" },
    { de: "Guter Kauf", en: "A good buy" },
    { de: "Genau das Richtige", en: "Just what we wanted" },
    { de: "Würde ich wieder kaufen", en: "Would buy again" },
    { de: "Viel Qualität fürs Geld", en: "Good quality for the money" },
    { de: "Klare Empfehlung", en: "Highly recommended" },
    { de: "Hält, was es verspricht", en: "Does what it promises" },
    { de: "Freue mich jeden Tag daran", en: "A pleasure every day" },
    { de: "Lange gesucht, endlich gefunden", en: "Found it at last" },
    { de: "Passt perfekt zu uns", en: "Suits us perfectly" },
  ],
  mixed: [
    { de: "Ganz in Ordnung", en: "Quite all right" },
    { de: "Gut, mit kleinen Schwächen", en: "Good, with small flaws" },
    { de: "Für den Preis okay", en: "Fine for the price" },
    { de: "Licht und Schatten", en: "Pros and cons" },
    { de: "Solide, mehr nicht", en: "Solid, no more" },
  ],
  bad: [
    { de: "Mehr erwartet", en: "Expected more" },
    { de: "Leider enttäuscht", en: "Disappointed, sadly" },
    { de: "Nichts für uns", en: "Not for us" },
    { de: "Nicht noch einmal", en: "Not again" },
  ],
};

/** What their authors say of the product itself. */
export const opinions: Record<Sort, { praise: Choices<Text>; blame: Choices<Text> }> = {
  seats: {
    praise: [
      { de: "Man sitzt auch nach Stunden noch bequem.", en: "Still comfortable after hours of sitting." },
      { de: "Die Sitzhöhe passt für Groß und Klein.", en: "The seat height suits tall and short alike." },
      { de: "Steht stabil, nichts wackelt oder knarrt.", en: "Stands firm, nothing wobbles or creaks." },
      {
        de: "Hat zwei Kinder und einen Hund bisher gut überstanden.",
        en: "Has survived two children and a dog so far.",
      },
      {
        de: "Inzwischen der Lieblingsplatz der ganzen Familie.",
        en: "By now the whole family's favourite seat.",
      },
    ],
    blame: [
      { de: "Die Sitzfläche ist härter als gedacht.", en: "The seat is harder than I thought." },
      { de: "Auf dem Sitz sieht man jeden Fleck.", en: "The seat shows every stain." },
    ],
  },
  cabinets: {
    praise: [
      { de: "Es passt erstaunlich viel hinein.", en: "It holds a surprising amount." },
      { de: "Der Aufbau ging zu zweit gut von der Hand.", en: "Assembly was easy with two people." },
      {
        de: "Alle Teile waren da, und die Bohrungen sitzen.",
        en: "All parts were there, and the holes line up.",
      },
      {
        de: "Die Oberfläche wirkt hochwertig und ist leicht zu reinigen.",
        en: "The surface looks fine and is easy to clean.",
      },
      { de: "Endlich hat alles seinen Platz.", en: "At last everything has its place." },
    ],
    blame: [
      { de: "Die Anleitung lässt einige Fragen offen.", en: "The instructions leave some questions open." },
      { de: "Die Rückwand ist recht dünn.", en: "The back panel is rather thin." },
    ],
  },
  tables: {
    praise: [
      {
        de: "Die Platte ist sauber verarbeitet und fühlt sich gut an.",
        en: "The top is well finished and feels good.",
      },
      {
        de: "Steht fest, auch auf unserem alten Dielenboden.",
        en: "Stands firm, even on our old floorboards.",
      },
      { de: "War in zwanzig Minuten aufgebaut.", en: "Was put together in twenty minutes." },
      { de: "Die Größe ist für uns genau richtig.", en: "The size is just right for us." },
      { de: "Einmal feucht wischen genügt.", en: "A wipe with a damp cloth is all it needs." },
    ],
    blame: [
      { de: "Die Platte bekommt schnell Kratzer.", en: "The top scratches easily." },
      { de: "Die Schrauben muss man öfter nachziehen.", en: "The screws need tightening now and then." },
    ],
  },
  beds: {
    praise: [
      { de: "Wir schlafen seitdem deutlich besser.", en: "We have slept much better ever since." },
      { de: "Kein Geräusch, wenn man sich umdreht.", en: "Not a sound when you turn over." },
      { de: "Die Maße stimmen auf den Zentimeter.", en: "The measurements are exact." },
      { de: "Sauber verarbeitet und sehr bequem.", en: "Well made and very comfortable." },
      { de: "Morgens möchte niemand mehr aufstehen.", en: "Nobody wants to get up in the morning." },
    ],
    blame: [
      {
        de: "Es roch in den ersten Wochen recht stark.",
        en: "It smelled quite strongly for the first weeks.",
      },
      { de: "Für meinen Rücken ist es nicht das Richtige.", en: "It is not right for my back." },
    ],
  },
  appliances: {
    praise: [
      { de: "Angenehm leise, auch in der offenen Küche.", en: "Pleasantly quiet, even in an open kitchen." },
      { de: "Die Bedienung erklärt sich von selbst.", en: "The controls explain themselves." },
      {
        de: "Braucht spürbar weniger Strom als unser altes Gerät.",
        en: "Uses much less power than our old one.",
      },
      { de: "Innen ist mehr Platz, als man denkt.", en: "There is more room inside than you would think." },
      { de: "Läuft seit dem ersten Tag zuverlässig.", en: "Has run reliably from the first day." },
    ],
    blame: [
      { de: "Das Gerät ist lauter als angegeben.", en: "It is louder than stated." },
      { de: "Auf der Front sieht man jeden Fingerabdruck.", en: "The front shows every fingerprint." },
    ],
  },
  lights: {
    praise: [
      { de: "Macht ein warmes, gemütliches Licht.", en: "Gives a warm, cosy light." },
      { de: "Hell genug zum Lesen und blendet nicht.", en: "Bright enough to read by, without glare." },
      { de: "Auch ausgeschaltet ein Blickfang.", en: "Catches the eye even when it is off." },
      { de: "War schnell montiert.", en: "Was quick to set up." },
      { de: "Der Raum wirkt abends ganz anders.", en: "The room feels quite different in the evening." },
    ],
    blame: [
      { de: "Das Kabel dürfte länger sein.", en: "The cable could be longer." },
      {
        de: "Für einen großen Raum reicht das Licht nicht.",
        en: "The light is not enough for a large room.",
      },
    ],
  },
  textiles: {
    praise: [
      { de: "Wunderbar weich und angenehm auf der Haut.", en: "Wonderfully soft and pleasant to the touch." },
      { de: "Die Farbe ist genau wie abgebildet.", en: "The colour is just as pictured." },
      { de: "Behält auch nach dem Reinigen die Form.", en: "Keeps its shape after cleaning." },
      { de: "Die Ränder sind sauber genäht.", en: "The edges are neatly sewn." },
      { de: "Macht das Zimmer gleich wohnlicher.", en: "Makes the room more homely at once." },
    ],
    blame: [
      { de: "Fusselt am Anfang ziemlich.", en: "Sheds quite a bit at first." },
      { de: "Das Gewebe ist dünner als erwartet.", en: "The fabric is thinner than expected." },
    ],
  },
  others: {
    praise: [
      { de: "Sieht in echt noch besser aus.", en: "Looks even better in real life." },
      { de: "Ordentlich verarbeitet, ohne jeden Makel.", en: "Well made, without a single flaw." },
      { de: "Passt gut zum Rest der Einrichtung.", en: "Goes well with the rest of our home." },
      { de: "Die Maße stimmen mit den Angaben überein.", en: "The measurements are as stated." },
      { de: "Schlicht und zeitlos, so wie gewünscht.", en: "Plain and timeless, just as I wanted." },
    ],
    blame: [
      { de: "Die Farbe ist dunkler als auf den Bildern.", en: "The colour is darker than in the pictures." },
      {
        de: "Eine Stelle war schon beim Auspacken beschädigt.",
        en: "One spot was damaged when I unpacked it.",
      },
    ],
  },
};

/** What some of them add. */
export const remarks: ByMood = {
  good: [
    { de: "Die Lieferung kam am vereinbarten Tag.", en: "It arrived on the agreed day." },
    { de: "Alles war sorgfältig verpackt.", en: "Everything was carefully packed." },
    {
      de: "Wir haben es vorher in der Filiale angesehen und wurden gut beraten.",
      en: "We looked at it in the store first and were well advised.",
    },
    {
      de: "Unser Besuch fragt regelmäßig, woher wir es haben.",
      en: "Our guests keep asking where we got it.",
    },
    { de: "Nach einem halben Jahr noch wie neu.", en: "Still like new after six months." },
    { de: "Für den Preis habe ich nichts Besseres gefunden.", en: "I found nothing better for the price." },
    {
      de: "Von der Bestellung bis zur Lieferung lief alles glatt.",
      en: "All went smoothly from order to delivery.",
    },
  ],
  mixed: [
    {
      de: "Die Lieferung hat eine Woche länger gedauert als angekündigt.",
      en: "Delivery took a week longer than announced.",
    },
    { de: "Im Angebot würde ich wieder zugreifen.", en: "I would buy it again in a sale." },
    { de: "Am besten vorher in der Filiale ansehen.", en: "Best have a look at it in a store first." },
  ],
  bad: [
    { de: "Immerhin war die Rückgabe unkompliziert.", en: "At least returning it was easy." },
    {
      de: "Der Kundendienst war freundlich, konnte aber nicht helfen.",
      en: "Customer service was friendly but could not help.",
    },
    { de: "Für das Geld hatte ich mir mehr versprochen.", en: "I had hoped for more at this price." },
  ],
};
