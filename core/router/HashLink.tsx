import { scrollToPart } from "@core/device/scrollToPart";
import { parsePath } from "history";
import type { MouseEvent, ReactNode } from "react";
import { Link } from "./Link";
import { useLocation } from "./RouterContext";

interface HashLinkProps {
  /** A path with a fragment, or only the fragment for an element of this page. */
  to: string;
  children?: ReactNode;
  className?: string;
}

/** How long the element may take to appear, in milliseconds. */
const PATIENCE = 10_000;

/** Opens a page and brings the element that the fragment names into view. */
export function HashLink({ to, ...anchor }: HashLinkProps) {
  const { pathname, search } = useLocation();
  const target = to.startsWith("#") ? pathname + search + to : to;
  const id = parsePath(to).hash?.slice(1);
  // The link navigates after its click handler.
  const scroll = ({ currentTarget }: MouseEvent) => id && setTimeout(scrollWhenPresent, 0, id, currentTarget);
  return <Link {...anchor} to={target} onClick={scroll} />;
}

function scrollWhenPresent(id: string, link: Element) {
  if (scrollToPart(id, link)) return;
  const observer = new MutationObserver(() => {
    if (scrollToPart(id, link)) observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
  setTimeout(() => observer.disconnect(), PATIENCE);
}
