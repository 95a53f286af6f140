import type { Family } from "./endpoints";

/** Phones register for a customer's push messages; the phone's own panel sends them here. */
export const push: Family = ({ v1 }) => {
  v1.put("/gush/registration/:platform/:deviceId", () => {});
  v1.delete("/gush/registration", () => {});
};
