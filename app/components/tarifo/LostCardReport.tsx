/*
 * Holds the sending and the drawing of a lost card report apart. A screen calls the hook with its
 * title and next path, and hands the send function it gets back to the component as onSubmit, so
 * the component itself sends nothing. What went wrong comes back on two ways: the hook shows a
 * failure through showFirstError, while the form gets the store's tarifoLostError.
 */
import { showError } from "@app/actions/showError";
import { lostTarifo } from "@app/actions/tarifo/lostTarifo";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import { addSpaceIfNeeded } from "@app/utils/commonutils";
import { lostRecord } from "@app/utils/holderRecords";
import { wrapWithAnchor } from "@app/utils/tarifoutils";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { showFirstError } from "./cardDialogs";
import { TarifoLostForm } from "./forms/TarifoLostForm";
import { useSending } from "./useSending";
import "./LostCardReport.css";

interface Report {
  /** Message code of the confirmation's title. */
  title: string;
  /** Whether the brand's form asks for no phone number and no e-mail address. */
  hasFixedContact: boolean;
  nextPath: string;
}

export function useLostCardReport({ title, hasFixedContact, nextPath }: Report) {
  const { config, locale, history } = useAppContext();
  return useSending({
    // The contact flag travels with the typed values into the record. In the tests a sister
    // brand's report carries a phone number and userid that nobody typed, while the main brand's
    // carries the typed ones.
    request: (values: FieldValues) => lostTarifo(lostRecord({ config, locale }, values, hasFixedContact)),
    onDone() {
      showError(title, locale.getMessage("tarifo.lost.confirmmessage"));
      history.push(nextPath);
    },
    onFailed: showFirstError,
  });
}

/** The ways to report a lost card: by phone, by mail, or by the form. */
export function LostCardReport({ onSubmit }: { onSubmit: (values: FieldValues) => void }) {
  const error = useAppSelector(({ tarifo }) => tarifo.tarifoLostError);
  return (
    <>
      <div className="contentbox">
        <div className="lost-card__contacts">
          <Message tagName="div" code="tarifo.lost.info.text" />
          <Contact title="tarifo.lost.info.phoneTitle" address="tarifo.lost.info.phoneNumber" scheme="tel" />
          <Contact
            title="tarifo.lost.info.mailTitle"
            address="tarifo.lost.info.mailAddress"
            scheme="mailto"
          />
        </div>
      </div>
      <TarifoLostForm formName="lostTarifo" error={error} onSubmit={onSubmit} />
    </>
  );
}

/** Title and address are message codes. */
function Contact({ title, address, scheme }: { title: string; address: string; scheme: "tel" | "mailto" }) {
  const text = useAppContext().locale.getMessage(address);
  // The heading goes with the address: a contact whose message is empty leaves no lone title
  // behind.
  if (!text) return null;
  return (
    <div>
      <Message code={title} />:{addSpaceIfNeeded(text)}
      {wrapWithAnchor(text, `${scheme}:${text}`)}
    </div>
  );
}
