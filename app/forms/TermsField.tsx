import { CmsModal, type CmsModalHandle } from "@app/components/modal/CmsModal";
import { extractCmsPageCodeFromUrl } from "@core/markup/extractCmsPageCodeFromUrl";
import { type MouseEvent, useRef } from "react";
import { LocalizableField, type LocalizableFieldProps } from "./LocalizableField";

/** A box that must be ticked, whose label links to content pages. They open over the form, so nothing typed is lost. */
export function TermsField(field: Pick<LocalizableFieldProps, "field" | "label">) {
  const cmsModal = useRef<CmsModalHandle>(null);

  function onOpenAGB(event: MouseEvent) {
    event.preventDefault();
    const link = event.target instanceof Element ? event.target.closest("a") : null;
    cmsModal.current?.openModal(extractCmsPageCodeFromUrl(link?.getAttribute("href") ?? ""));
  }

  return (
    <>
      <LocalizableField {...field} type="checkbox" labelPosition="inline" required onLabelClick={onOpenAGB} />
      <CmsModal ref={cmsModal} />
    </>
  );
}
