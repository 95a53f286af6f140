import { hasPhoneScheme, isOpenable } from "@core/urls/openWindow";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { openInNewWindow } from "@shared/utils/url";
import type { ComponentProps, MouseEvent } from "react";

/**
 * Opens a document in the phone's browser or a new tab: in the app's own view there would be no way back from it.
 * Without an address of the web it is only a text.
 */
export const DocumentLink = ClassNamePrefix(function DocumentLink({ href, ...link }: ComponentProps<"a">) {
  if (!href || !isOfTheWeb(href)) return <a {...link} />;

  const open = (event: MouseEvent) => {
    event.preventDefault();
    openInNewWindow(href, true, true);
  };
  return <a {...link} href={href} onClick={open} />;
});

const isOfTheWeb = (address: string) =>
  /^https?:/i.test(address) || (isOpenable(address) && !hasPhoneScheme(address));
