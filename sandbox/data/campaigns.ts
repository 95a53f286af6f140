/** Codes of the products that a campaign shows, the first ones first. */
export const campaigns: Record<string, string[]> = {
  weekly: ["21010101", "21020101", "21010301", "22010201", "21030201", "21060101"],
  new: ["21010201", "23010101", "22020101", "21030101", "21020201", "23040101"],
  accessories: ["21030201", "21020201", "21030101", "23040101"],
  topseller: ["21010401", "22020101", "21010101", "21050101", "22010101", "23020101"],
};

/** What the recommendation service recommends for a place on the shop's pages. */
export const recommendations: Record<string, string[]> = {
  home1: ["21040101", "21020101", "23020101", "21060101", "22010101"],
};
