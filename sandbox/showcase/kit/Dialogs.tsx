/*
 * Offers a button for each dialog, grouped by how the dialog is opened. Most buttons dispatch an
 * action to the store, either the app's `openModal` or one of the shared package's. The content
 * page is opened through a ref to the mounted `CmsModal`, while the update dialog and the one for
 * guests from abroad are mounted by local state. The confirmation reports back through callbacks,
 * whose answers are collected in an output beside the buttons.
 */
import { openModal } from "@app/actions/modal";
import { CmsModal, type CmsModalHandle } from "@app/components/modal/CmsModal";
import { CountryInfoboxModal } from "@app/components/modal/CountryInfoboxModal";
import { UpdateDialog } from "@app/components/modal/UpdateDialog";
import type { ModalRequest } from "@app/reducer/modal";
import { useAppDispatch } from "@app/store/hooks";
import { openConfirmationModal } from "@shared/actions/confirmationModal";
import { showErrors } from "@shared/actions/errors";
import { openModal as openSharedModal } from "@shared/actions/modal";
import Message from "@shared/components/text/Message";
import { useRef, useState } from "react";
import { Specimen } from "../Specimen";
import { useSampleProducts } from "./sampleProducts";

/**
 * The spelling matters: the two types with a capital "All", `addAlltocart` and
 * `removeAllfromwishlist`, are given an empty list as content, the others the sample sofa. The
 * test is case-sensitive, so `alreadyaddedtowishlist` gets the sofa.
 */
const notificationTypes = [
  "addtocart",
  "addAlltocart",
  "addtowishlist",
  "alreadyaddedtowishlist",
  "addtoreservation",
  "removefromcart",
  "removefromreservation",
  "removefromwishlist",
  "removeAllfromwishlist",
];

/** A button for each dialog of the shop. */
export function Dialogs() {
  const dispatch = useAppDispatch();
  // The first sample product, or undefined if the shop's country has no samples. The notifications
  // are then opened without a product.
  const [sofa] = useSampleProducts();
  // Null until `CmsModal` has mounted, hence the optional call in the button that opens the
  // content page.
  const cmsModal = useRef<CmsModalHandle>(null);
  // Closing sets this back to false, which unmounts `UpdateDialog`, so the next click starts with
  // a fresh one.
  const [isUpdateOpen, setUpdateOpen] = useState(false);
  // Counts clicks rather than holding a flag, because the number is also the key of
  // `CountryInfoboxModal`. At 0 nothing is mounted; going from 1 to 2 changes the key, so React
  // discards the old dialog and mounts a new one, even though nothing here is told when it closes.
  const [guests, setGuests] = useState(0);
  // Answers are appended, not replaced: approving and then cancelling leaves " yes no", so a
  // callback that fires twice shows up as well.
  const [answer, setAnswer] = useState("");

  // Builds a button for the app's own modal. The name serves as its key too, which the mapped list
  // of notification types needs, so names must differ within that list.
  const open = (name: string, request: ModalRequest) => (
    <Opener key={name} name={name} onOpen={() => dispatch(openModal(request))} />
  );
  return (
    <div className="showcase__states">
      <Specimen name="about a product">
        <div className="showcase__buttons">
          {notificationTypes.map((notificationType) =>
            open(notificationType, { notificationType, content: /All/.test(notificationType) ? [] : sofa }),
          )}
        </div>
      </Specimen>
      <Specimen name="the app's hints">
        <div className="showcase__buttons">
          {open("hint", { content: "Ihre Sitzung ist abgelaufen." })}
          {open("hint with a title", {
            title: "Keine <i>Verbindung</i>",
            content: <p>Bitte prüfen Sie Ihr Netz.</p>,
          })}
          {open("long hint", { title: "Ein langer Text", content: <LongText /> })}
          {open("hint to answer", { content: "Nur Escape schließt.", closable: false, maskClosable: false })}
          {open("push message", {
            title: "Heute im Sale",
            content: { notificationId: "sale", message: "Bis zu 20 % auf Sofas" },
          })}
        </div>
      </Specimen>
      <Specimen name="the app's other dialogs">
        <div className="showcase__buttons">
          <Opener name="content page" onOpen={() => cmsModal.current?.openModal("agb")} />
          <Opener name="update" onOpen={() => setUpdateOpen(true)} />
          <Opener name="guest from abroad" onOpen={() => setGuests(guests + 1)} />
        </div>
      </Specimen>
      <Specimen name="the shared package's">
        <div className="showcase__buttons">
          <Opener
            name="shared dialog"
            onOpen={() => dispatch(openSharedModal({ title: "Kundennummer", content: <LongText /> }))}
          />
          <Opener
            name="full screen on phones"
            onOpen={() =>
              dispatch(
                openSharedModal({
                  title: "Kundennummer",
                  content: <p>Sie steht auf der Rechnung.</p>,
                  classNames: "-full-screen-md-down",
                }),
              )
            }
          />
          <Opener
            name="errors"
            onOpen={() => dispatch(showErrors({ errors: [{ message: "Die Bestellung fehlt." }] }))}
          />
          <Opener
            name="confirmation"
            onOpen={() =>
              dispatch(
                openConfirmationModal({
                  title: <Message code="shared.ratings.deleteTitle" />,
                  content: <Message code="shared.ratings.deleteMessage" tagName="p" />,
                  approvalButtonMessageCode: "shared.ratings.deleteApproveButton",
                  cancelButtonMessageCode: "shared.common.cancelButton",
                  // The callback is created when the dialog is opened and runs later, so it
                  // appends to the current text by an updater instead of using the `answer` it was
                  // created with.
                  approvalCallback: () => setAnswer((before) => `${before} yes`),
                  cancelCallback: () => setAnswer((before) => `${before} no`),
                }),
              )
            }
          />
          <output aria-label="Answers">{answer}</output>
        </div>
      </Specimen>
      <CmsModal ref={cmsModal} />
      {isUpdateOpen && <UpdateDialog url="https://store.example/" onClose={() => setUpdateOpen(false)} />}
      {guests > 0 && <CountryInfoboxModal key={guests} />}
    </div>
  );
}

function Opener({ name, onOpen }: { name: string; onOpen: () => void }) {
  return (
    <button type="button" className="btn btn--outlined" onClick={onOpen}>
      {name}
    </button>
  );
}

/**
 * Repeats one sentence twenty times, enough text to show how a dialog copes with long content. The
 * space at the end of the sentence keeps the copies apart.
 */
const LongText = () => (
  <p>
    {"Die Nummer steht auf Ihrer Rechnung, rechts oben neben dem Datum, und beginnt mit drei Buchstaben. ".repeat(
      20,
    )}
  </p>
);
