import { parsePath } from "history";
import type { ReactNode } from "react";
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
  return <Link {...anchor} to={target} onClick={() => id && setTimeout(scrollWhenPresent, 0, id)} />;
}

function scrollWhenPresent(id: string) {
  if (scrollTo(id)) return;
  const observer = new MutationObserver(() => {
    if (scrollTo(id)) observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
  setTimeout(() => observer.disconnect(), PATIENCE);
}

function scrollTo(id: string): boolean {
  const element = document.getElementById(id);
  element?.scrollIntoView();
  return element !== null;
}
