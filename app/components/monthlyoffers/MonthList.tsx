/*
 * Lists the months that offerMonths derives from the current period as radio buttons. A choice
 * starts loading that month's offers and closes the list at once, so the page behind it shows the
 * progress and the result. The back button closes the list in the same way but requests nothing.
 */
import { getMonthlyOffers } from "@app/actions/tarifo/getMonthlyOffers";
import { setShowMonth } from "@app/actions/tarifo/setShowMonth";
import { AccountPage } from "@app/components/account/AccountPage";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import { getMonthName } from "@app/utils/dateutils";
import { useAppContext } from "@core/react/AppContext";
import type { OfferMonth } from "@core/tarifo/types";
import { offerMonths } from "./offerMonths";

const TITLE = "tarifo.monthlist.title";

/** Chooses the month whose offers are shown. */
export function MonthList() {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();
  // Months count from 0, as in Date, so 3 is April. The year plays no part in finding the checked
  // entry.
  const { loading, currentTariFo, currentMonth } = useAppSelector(({ monthlyOffers }) => monthlyOffers);
  const close = () => dispatch(setShowMonth(false));

  // The request is not awaited. This component is gone before an answer arrives, so a failure has
  // to be reported by the page and not here.
  function choose(month: OfferMonth) {
    void dispatch(getMonthlyOffers(month));
    close();
  }

  return (
    <AccountPage
      title={TITLE}
      headline={{ borderBottom: !config.isSndr }}
      bodyScope="MonthlyOffersMonthlist"
      buttons={{ back: { callback: close } }}
      loading={loading}
      footer={null}
    >
      <form className="contentbox monthlist">
        <div role="radiogroup" aria-label={locale.getMessage(TITLE)}>
          {offerMonths(currentTariFo).map((entry) => (
            <label key={entry.month}>
              <input
                type="radio"
                name="month"
                checked={entry.month === currentMonth}
                onChange={() => choose(entry)}
              />
              {getMonthName(locale, entry.month)}
            </label>
          ))}
        </div>
      </form>
    </AccountPage>
  );
}
