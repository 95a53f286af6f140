import type { ReactNode } from "react";
import { Link } from "./Link";
import { useLocation } from "./RouterContext";

interface HashLinkProps {
  /** A path with a fragment, or only the fragment for an element of this page. */
  to: string;
  children?: ReactNode;
  className?: string;
}

/** Opens a page and brings the element that the fragment names into view. */
export function HashLink({ to, ...anchor }: HashLinkProps) {
  const { pathname, search } = useLocation();
  return <Link {...anchor} to={to.startsWith("#") ? pathname + search + to : to} />;
}
