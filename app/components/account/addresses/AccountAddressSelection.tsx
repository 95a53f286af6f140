/*
 * Shows the address book, with a way to add an address and to choose the defaults. The page asks
 * for the addresses through useLoad but draws the list from the store; the load itself contributes
 * only its state. A choice in the list is converted into request data and submitted, and the page
 * counts as loading during either request.
 */
import { getAddresses, updateDefaultAddress } from "@app/actions/account/addresses";
import Message from "@app/components/common/Message";
import { Notice } from "@app/components/common/Notice";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { showAddressCountryInfo } from "@app/selectors/addresses";
import { useAppSelector } from "@app/store/hooks";
import { generateDefaultAddressSendData } from "@app/utils/addressutils";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { useLoad } from "@core/requests/useLoad";
import { Link } from "@core/router/Link";
import { ACCOUNT_TITLE, AccountPage } from "../AccountPage";
import { AccountAddressList } from "./AccountAddressList";

/**
 * Serves as headline and as second level of the page view, below the account's own title.
 */
const TITLE = "account.accountAddressSelection.title";

/** The address book. */
export function AccountAddressSelection() {
  const { config } = useAppContext();
  const book = useAppSelector(({ account }) => account.addresses);
  const hasAddressAbroad = useAppSelector(showAddressCountryInfo);
  const { state } = useLoad(getAddresses());
  // Kept whole and not destructured, as its running state feeds the page's loading flag and its
  // submit is called from the list.
  const change = useSubmit(updateDefaultAddress);

  // As long as the store has no book the list draws nothing, so the link for adding stands alone.
  // A failed load does not remove the list: addresses already in the store remain visible below
  // the notice.
  return (
    <AccountPage
      title={TITLE}
      levels={[ACCOUNT_TITLE, TITLE]}
      bodyScope="AccountAddresses"
      dataTrackingScope="AccountAddresses"
      headline={{ type: "h1" }}
      loading={state === "loading" || change.isRunning}
    >
      <div className="contentbox contentbox--noborder addressbook__add">
        <Link to="/account/addresses/add" className="btn btn--secondary btn--full" data-tracking-scope="add">
          <Message code="account.accountAddressSelection.add" />
        </Link>
      </div>
      {state === "failed" && <UnreachableNotice />}
      {hasAddressAbroad && <Notice code="account.accountAddressSelection.countryInfo" />}
      <AccountAddressList
        address={book}
        onClick={(defaults) => change.submit(generateDefaultAddressSendData(defaults))}
      />
      {config.isSndr && <hr />}
    </AccountPage>
  );
}
