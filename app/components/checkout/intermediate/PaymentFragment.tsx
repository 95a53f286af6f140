import { useWhenShown } from "@core/react/useWhenShown";
import { useRef } from "react";

/**
 * A provider's form from the answer to the payment start, and its first script, which sends it. It is not
 * sanitised: that would drop fields for their names, and whoever wrote it runs a script anyway.
 */
export function PaymentFragment({ html }: { html: string }) {
  const block = useRef<HTMLDivElement>(null);

  useWhenShown(() => {
    // A script that came as markup is dead; one that is made anew runs.
    const written = block.current?.querySelector("script");
    written?.replaceWith(Object.assign(document.createElement("script"), { text: written.text }));
  });

  return (
    // biome-ignore lint/plugin: to run its script is the job, and it comes from the payment start only
    <div ref={block} className="checkout-intermediate__fragment" dangerouslySetInnerHTML={{ __html: html }} />
  );
}
