/*
 * Puts the showcase's form parts on one page: first whole forms and single elements, each in a
 * named `Part`, then the field collections of the app and the shared package. It holds no state
 * itself; each part looks after its own.
 */
import Message from "@app/components/common/Message";
import SharedMessage from "@shared/components/text/Message";
import type { ReactNode } from "react";
import { AddressForm } from "./AddressForm";
import { AppFields } from "./AppFields";
import { Buttons } from "./Buttons";
import { CaptchaCheck } from "./CaptchaCheck";
import { Logins } from "./Logins";
import { SharedFields } from "./SharedFields";

/** Forms at work, and every field in every state. */
export default function FormsPage() {
  // `AppFields` brings sections with headings of the second level, so it stands directly under a
  // first-level heading and not in a `Part`.
  return (
    <>
      <h1>Forms</h1>
      <Part name="Login">
        <Logins />
      </Part>
      <Part name="Texts">
        <p>eva@example.org changes them where they stand.</p>
        <Message code="account.newsletter.text" tagName="p" />
        <SharedMessage code="shared.ratings.help.rate" tagName="p" />
      </Part>
      <Part name="Address">
        <AddressForm />
      </Part>
      <Part name="Captcha">
        <CaptchaCheck />
      </Part>
      <Part name="Buttons">
        <Buttons />
      </Part>
      <h1>The app's fields</h1>
      <AppFields />
      <h1>The shared package's fields</h1>
      <SharedFields />
    </>
  );
}

/**
 * The label makes the section a region that assistive technology and tests can find by its name.
 */
function Part({ name, children }: { name: string; children: ReactNode }) {
  return (
    <section aria-label={name}>
      <h2>{name}</h2>
      {children}
    </section>
  );
}
