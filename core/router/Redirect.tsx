import { createPath, type To } from "history";
import { useLayoutEffect } from "react";
import { useRouter } from "./RouterContext";

interface RedirectProps {
  to: To;
  state?: unknown;
  /** Keeps the current location as an entry to come back to. */
  push?: boolean;
}

/** Moves on to another location; on the server it reports the target. */
export function Redirect({ to, state, push = false }: RedirectProps) {
  const { history, staticContext } = useRouter();
  const target = typeof to === "string" ? to : createPath(to);
  if (staticContext) staticContext.url = target;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a redirect happens once for each target
  useLayoutEffect(() => {
    if (push) history.push(target, state);
    else history.replace(target, state);
  }, [target]);

  return null;
}
