import { getDOMElementFromHTMLString } from "@app/utils/domutils";
import { inertMarkup } from "@core/markup/inertMarkup";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { useEffect, useId, useState } from "react";

interface InnerHTMLProps {
  html?: string | null;
  /** Id of the block. */
  uid?: string;
}

/**
 * A block of markup whose scripts run once it is on the screen. Only for markup whose writers may run scripts in
 * the shop: its editors. From a back end without https it could be anybody's, and is sanitised like any other.
 */
export function InnerHTML({ html, uid }: InnerHTMLProps) {
  const { config } = useAppContext();
  const isTrusted = !isOpenLine(config.get("baseUrl") ?? "");
  const ownId = useId();
  const [id] = useState(uid || ownId);

  useEffect(() => {
    if (html && isTrusted) runScripts(html);
  }, [html, isTrusted]);

  if (typeof html !== "string") return null;
  if (!isTrusted) return <Markup id={id} html={html} />;
  // The browser runs what stands in a page from the server; the scripts would then run twice.
  const markup = import.meta.env.SSR ? inertMarkup(html) : html;
  // biome-ignore lint/plugin: its writers may run scripts, and each use of it has to say so
  return <div id={id} suppressHydrationWarning dangerouslySetInnerHTML={{ __html: markup }} />;
}

/** Whether others could change an answer on its way; one from this machine has no way to go. */
function isOpenLine(address: string): boolean {
  const host = address.match(/^http:\/\/([^/:]+)/i)?.[1];
  return host !== undefined && !/(?:^|\.)localhost$|^127\.0\.0\.1$/.test(host);
}

function runScripts(html: string) {
  for (const { text } of getDOMElementFromHTMLString(html)?.scripts ?? []) {
    try {
      // Some scripts look for a module loader; the name is a parameter without a value.
      new Function("require", text)();
    } catch (error) {
      console.group("🛑 Custom script error 🛑");
      console.info("😱 The maintained script code contains an error, see the details below 😱 ↓");
      console.error(error);
      console.groupEnd();
    }
  }
}
