/** The outline that runs while something loads, and the box it is drawn in. */
export const brandOutline = {
  viewBox: "0 0 26.3 17.9",
  points: "0.9,6.5 5,6.5 5,0.95 21.3,0.95 21.3,6.5 25.4,6.5 25.4,16.95 0.9,16.95",
  length: 81,
};
