/*
 * Stacks the sections of the kit on a single page, each under a heading of its own. It passes no
 * props, so a section fetches its own sample data and keeps its own state, and the order here is
 * purely that of display.
 */
import { Dialogs } from "./Dialogs";
import { Links } from "./Links";
import { Lists } from "./Lists";
import { Panels } from "./Panels";
import { Pictures } from "./Pictures";
import { ProductWidgets } from "./ProductWidgets";
import { Texts } from "./Texts";
import { Tiles } from "./Tiles";
import { Waiting } from "./Waiting";

/** Every component of the kit in every state. */
export default function KitPage() {
  return (
    <>
      <h1>Component kit</h1>
      <h2>Products</h2>
      <Tiles />
      <h2>Around a product</h2>
      <ProductWidgets />
      <h2>Dialogs</h2>
      <Dialogs />
      <h2>Buttons and links</h2>
      <Links />
      <h2>Lists</h2>
      <Lists />
      <h2>Panels and ranges</h2>
      <Panels />
      <h2>Pictures and videos</h2>
      <Pictures />
      <h2>Texts</h2>
      <Texts />
      <h2>Waiting</h2>
      <Waiting />
    </>
  );
}
