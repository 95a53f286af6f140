/*
 * Shows the buttons and links of the app and of the shared package side by side, with two ways to
 * see what a press did. Controls that call back are wrapped in `Presses`, which counts the calls,
 * while the line at the top prints the router's current location. A control with both a target and
 * a callback can therefore be checked on both counts.
 */
import { Button } from "@app/components/common/Button";
import { LinkComponent } from "@app/components/common/LinkComponent";
import { LinkList } from "@app/components/common/LinkList";
import { InfoIcon } from "@app/components/modal/InfoIcon";
import { useAppContext } from "@core/react/AppContext";
import { useLocation } from "@core/router/RouterContext";
import { BreadCrumbs } from "@shared/components/breadcrumbs/BreadCrumbs";
import { Button as SharedButton } from "@shared/components/link/Button";
import { ClickElement } from "@shared/components/link/ClickElement";
import { Link } from "@shared/components/link/Link";
import { getOrdersBreadCrumbs } from "@shared/utils/breadcrumbs";
import { createPath } from "history";
import { Specimen } from "../Specimen";
import { Presses } from "./Presses";

/**
 * One plain path and one in the "#!/" form, so that the list is shown with both ways of writing a
 * link. The light and the dark list share these entries.
 */
const links = [
  { code: "notification.product.button.cart", href: "/cart" },
  { code: "notification.product.button.wishlist", href: "#!/wishlist" },
];

/** What can be pressed. Paths of the shop open nothing here, but show below. */
export function Links() {
  // Needed for the breadcrumbs alone, which are built for a locale.
  const { locale } = useAppContext();
  // Read through the hook so that the path shown follows the router. `createPath` joins pathname,
  // search and hash: "/c/sale" with "?currentPage=2" reads "/c/sale?currentPage=2".
  const location = useLocation();
  // Each `Presses` keeps its own count, shared by the controls inside it: pressing "Call back" and
  // then "Badge" makes 2. The shared button "Open" is given an `href` but no callback, so it
  // leaves the count alone and can show its effect only in the path. The disabled link has the
  // same `href` as the first one in its group, so that `disabled` is what sets their behaviour
  // apart.
  return (
    <>
      <p>
        Open: <output aria-label="Path">{createPath(location)}</output>
      </p>
      <div className="showcase__states">
        <Specimen name="the app's buttons">
          <Presses>
            {(press) => (
              <>
                <Button
                  className="btn btn--action"
                  text="Call back"
                  isRawText
                  useATag={false}
                  onClick={press}
                />
                <Button className="btn" text="Call back and open" isRawText target="c/sale" onClick={press} />
                <Button
                  className="btn"
                  text="Badge"
                  isRawText
                  useATag={false}
                  badge={{ text: 3 }}
                  onClick={press}
                />
              </>
            )}
          </Presses>
        </Specimen>
        <Specimen name="the shared package's buttons">
          <Presses>
            {(press) => (
              <>
                <SharedButton className="button -action" title="Call back" onClick={press} />
                <SharedButton className="button" title="Open" href="/account/orders" />
                <ClickElement tagName="span" className="link" title="<b>Text</b> to press" onClick={press} />
              </>
            )}
          </Presses>
        </Specimen>
        <Specimen name="the app's links">
          <p>
            <LinkComponent href="#!/c/sale">into the shop</LinkComponent>,{" "}
            <LinkComponent href="//magazin.example/">outside</LinkComponent>,{" "}
            <LinkComponent href="tel:+4315550100">to the phone</LinkComponent>
          </p>
          <InfoIcon message="form.tooltip.alias" />
        </Specimen>
        <Specimen name="the shared package's links">
          <p>
            <Link href="/account/orders" title="into the shop" />,{" "}
            <Link href="https://magazin.example/" title="outside" />,{" "}
            <Link href="/account/orders" title="disabled" disabled />
          </p>
        </Specimen>
        <Specimen name="list of links">
          <LinkList links={links} />
        </Specimen>
        <Specimen name="dark list of links">
          <LinkList links={links} dark />
        </Specimen>
        <Specimen name="breadcrumbs, hidden on phones">
          <BreadCrumbs breadcrumbs={getOrdersBreadCrumbs(locale)} />
        </Specimen>
      </div>
    </>
  );
}
