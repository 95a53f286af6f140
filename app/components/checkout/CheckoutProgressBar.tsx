/*
 * Draws the three checkout steps and marks the one whose path is open. Steps before it become
 * links, while it and the later ones are plain text.
 */
import Message from "@app/components/common/Message";
import { Link } from "@core/router/Link";
import { useLocation } from "@core/router/RouterContext";
import clsx from "clsx";
import "./CheckoutProgressBar.css";

const steps = ["address", "payment", "summary"];

/** The steps that are done lead back to them. */
export function CheckoutProgressBar() {
  const { pathname } = useLocation();
  // At /checkout/payment this is 1, so only the address step is a link. On a path of no step it is
  // -1, which turns all three into links.
  const active = steps.findIndex((step) => pathname.includes(`checkout/${step}`));
  return (
    <div className="subheader checkoutprogressbar">
      {steps.map((step, index) => {
        const className = clsx(
          "steps__item",
          `steps__item--${step}`,
          index === active && "steps__item--active",
        );
        const code = `checkout.step${index + 1}`;
        return index < active || active < 0 ? (
          <Link key={step} className={className} to={`/checkout/${step}`}>
            <Message code={code} />
          </Link>
        ) : (
          <div key={step} className={className} aria-current={index === active ? "step" : undefined}>
            <Message code={code} />
          </div>
        );
      })}
    </div>
  );
}
