/*
 * Wraps the content of a contact center page in bread crumbs, a column and the document's head,
 * and puts the tracking attributes on three nested levels: the body, the page and the content. It
 * keeps no state; the pages pass in what differs between them.
 */
import { useAppContext } from "@core/react/AppContext";
import { Head } from "@core/react/Head";
import { BreadCrumbs } from "@shared/components/breadcrumbs/BreadCrumbs";
import { getContactCenterBreadCrumbs } from "@shared/utils/breadcrumbs";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import type { ReactNode } from "react";
import "./ContactCenterFrame.css";

/**
 * `content` may be missing, as on the page with the contact form; React then leaves the attribute
 * out of the column.
 */
interface ContactCenterFrameProps {
  /** The tracking scopes from the document's body inwards. */
  scopes: { body: string; page: string; content?: string };
  /**
   * Set on both the column and the body. If it is missing, the spread below adds no key to the
   * body's attributes.
   */
  trackingCode?: string;
  contentClass: string;
  children: ReactNode;
}

/** What the three pages have in common: the way to them, their head, and one readable column. */
export const ContactCenterFrame = ClassNamePrefix(function ContactCenterFrame({
  scopes,
  trackingCode,
  contentClass,
  children,
}: ContactCenterFrameProps) {
  const { locale } = useAppContext();
  return (
    <div className="contact-center-page" data-tracking-scope={scopes.page}>
      <BreadCrumbs breadcrumbs={getContactCenterBreadCrumbs(locale)} />
      <div
        className={clsx("contact-center", contentClass)}
        data-tracking-scope={scopes.content}
        data-tracking-code={trackingCode}
      >
        <Head
          title={locale.getMessage("shared.contactcenter.metaTitle", "Kontaktcenter")}
          robots="noindex, follow"
          bodyAttributes={{
            "data-tracking-scope": scopes.body,
            ...(trackingCode && { "data-tracking-code": trackingCode }),
          }}
        />
        {children}
      </div>
    </div>
  );
});
