/*
 * Renders a store's name and street as one link to the path in `to`.
 */
import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";

interface ShopDetailsProps {
  name?: string;
  street?: string;
  /** The store's screen. */
  to: string;
  /** Message code. */
  linkText: string;
}

/** The store that holds the goods. */
export function ShopDetails({ name, street, to, linkText }: ShopDetailsProps) {
  const { config } = useAppContext();
  // The whole block is the link, so the link text inside is a plain Message. A missing name or
  // street leaves its element empty.
  return (
    <Link className="reservation__shop" to={to}>
      <div className="shop-details">
        {config.isVok ? <p className="shop-details-title">{name}</p> : <h4>{name}</h4>}
        <div>{street}</div>
        <Message className="shop-details-link" code={linkText} />
      </div>
    </Link>
  );
}
