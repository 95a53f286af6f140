/** For any text. The browser's own functions throw for half an emoji, with which a cut text may end. */
export const safeEncode = (text: string | number) => encodeURIComponent(wellFormed(text));

/** The same for a whole address, whose own signs stay. */
export const safeEncodeAddress = (address: string) => encodeURI(wellFormed(address));

const wellFormed = (text: string | number) => String(text).replace(/\p{Surrogate}/gu, "\ufffd");
