/*
 * Lets the customer search stores by postal code and choose one from a list that starts out short.
 * The stores and both callbacks come from the caller; the component itself keeps just whether the
 * list is expanded. A choice goes from a TimendoStore tile straight to `selectStore`, a postal
 * code from PostalCodeSearch to `searchStores`. Expanding changes the height, so it is followed by
 * a message to the surrounding frame.
 */
import type { AppointmentStore } from "@core/timendo/types";
import { PostalCodeSearch } from "@shared/components/subsidiaries/PostalCodeSearch";
import Message from "@shared/components/text/Message";
import { isMobile } from "@shared/utils/common";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import clsx from "clsx";
import { useState } from "react";
import { flushSync } from "react-dom";
import { requestFrameResize } from "../frameMessages";
import { StepBox } from "../StepBox";
import { TimendoStore } from "./TimendoStore";
import "./TimendoStorePicker.css";

interface TimendoStorePickerProps {
  stores: AppointmentStore[];
  /** A failed search does not say that there is no store. */
  hasSearched: boolean;
  selectStore: (store: AppointmentStore) => void;
  searchStores: (postalCode: string) => void;
  /** The search for a remembered postal code has to wait. */
  awaitsMaps: boolean;
}

const INITIAL_NUMBER_OF_STORES = 6;

export const TimendoStorePicker = ClassNamePrefix(function TimendoStorePicker({
  stores,
  hasSearched,
  selectStore,
  searchStores,
  awaitsMaps,
}: TimendoStorePickerProps) {
  const [expanded, setExpanded] = useState(false);
  // Six stores fit without a button; with seven, one is hidden and the button appears. `expanded`
  // is not reset when `stores` changes, so a new result is shown in full if the last one was.
  const isShowMoreEnabled = stores.length > INITIAL_NUMBER_OF_STORES;
  const shown = expanded ? stores : stores.slice(0, INITIAL_NUMBER_OF_STORES);

  function showMore() {
    // Drawn at once, so that the frame hears the new height.
    flushSync(() => setExpanded(!expanded));
    // The height is measured from the document at this moment. With an ordinary state update React
    // would draw after the handler, and the frame would be sent the height of the old list.
    requestFrameResize();
  }

  // The form's own submit is suppressed because it would load a new page; searches run through
  // PostalCodeSearch alone.
  return (
    <StepBox trackingCode="store-picker" headline="shared.timendo.storepicker.headline">
      <form data-tracking-scope="searchForm" onSubmit={(event) => event.preventDefault()}>
        <PostalCodeSearch onPostalCodeSearch={searchStores} callImmediately={isMobile() && !awaitsMaps} />
      </form>
      {isMobile() && <hr />}
      <div
        className={clsx("timendo-store-list", !isMobile() && "-bounded")}
        data-tracking-scope="PointOfServices"
      >
        {shown.map((store) => (
          <TimendoStore key={store.timendoGroupId} store={store} selectStore={selectStore} />
        ))}
      </div>
      {hasSearched && stores.length === 0 && (
        <Message tagName="p" className="_ta-center" code="error.message.noSubsidiariesFound" />
      )}
      {isShowMoreEnabled && (
        <div className="_ta-center" data-tracking-scope={expanded ? "showLess" : "showMore"}>
          <button type="button" className="link" aria-expanded={expanded} onClick={showMore}>
            <Message code={`shared.timendo.storepicker.${expanded ? "less" : "more"}.label`} />
            <span className={clsx("icon", expanded ? "-minus-after" : "-plus-after")} />
          </button>
        </div>
      )}
    </StepBox>
  );
});
