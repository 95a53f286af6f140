import { createSanitizer } from "@core/markup/sanitizeMarkup";
import { useWhenShown } from "@core/react/useWhenShown";
import { useRef } from "react";

/** The provider must get every field as it was written, also one named "title" or "action". */
const sanitizeForm = createSanitizer({
  config: { ADD_ATTR: ["target", "accept-charset"], SANITIZE_DOM: false },
});

/** A provider's form from the answer to the payment start. Nothing in it runs but its first script, which sends it. */
export function PaymentFragment({ html }: { html: string }) {
  const block = useRef<HTMLDivElement>(null);

  useWhenShown(() => {
    // Nothing loads or runs in a parsed document.
    const written = new DOMParser().parseFromString(html, "text/html").querySelector("script");
    if (written)
      block.current?.after(Object.assign(document.createElement("script"), { text: written.text }));
  });

  return (
    <div className="checkout-intermediate__fragment">
      {/* biome-ignore lint/plugin: sanitised by rules of its own; those of `Markup` drop fields for their names */}
      <div ref={block} dangerouslySetInnerHTML={{ __html: sanitizeForm(html) }} />
    </div>
  );
}
