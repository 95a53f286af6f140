import { getDOMElementFromHTMLString } from "@app/utils/domutils";
import { environment } from "@core/environment";
import { useEffect, useId, useState } from "react";

interface InnerHTMLProps {
  html?: string | null;
  /** Id of the block. */
  uid?: string;
}

/**
 * A block of markup whose scripts run once it is on the screen. Only for markup whose writers may run scripts in
 * the shop: its editors.
 */
export function InnerHTML({ html, uid }: InnerHTMLProps) {
  const ownId = useId();
  const [id] = useState(uid || ownId);

  useEffect(() => {
    if (html) runScripts(html);
  }, [html]);

  if (typeof html !== "string") return null;
  // The browser runs what stands in a page from the server; the scripts would then run twice.
  const markup = environment().isSSR ? html.replace(/<script\b[\s\S]*?(?:<\/script\s*>|$)/gi, "") : html;
  // biome-ignore lint/plugin: its writers may run scripts, and each use of it has to say so
  return <div id={id} suppressHydrationWarning dangerouslySetInnerHTML={{ __html: markup }} />;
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
