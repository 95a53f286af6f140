/*
 * Draws a horizontal line, with a grey style unless isSndr holds.
 */
import { useAppContext } from "@core/react/AppContext";

export function Rule() {
  return <hr className={useAppContext().config.isSndr ? undefined : "hr--grey-consistent"} />;
}
