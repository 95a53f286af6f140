/*
 * Answers with one page: the price card's vouchers, a heading, and this month's offers for the
 * reader's country. The parts are first put into a single slot and only then made readable for the
 * reader, in one go.
 */
import type { CmsComponent, CmsProductOffer } from "@core/cms/types";
import type { VoucherPage } from "@core/tarifo/types";
import { component, readable } from "@sandbox/data/cms/content";
import { heading } from "@sandbox/data/cms/frontPage";
import { cardVoucherContainers } from "@sandbox/data/cms/priceCard";
import type { Family } from "./endpoints";
import { offersOf } from "./monthlyOffers";

/** The page with the price card's vouchers, and below them this month's offers. */
export const cardVouchers: Family = ({ v1 }) => {
  v1.get<VoucherPage>("/voucher/tfc_voucher_overview_page", (reader) => {
    const today = new Date();
    // Day 0 of the month after next is the last day of next month: in January, month 0 + 2 with
    // day 0 gives the end of February.
    const endOfNextMonth = new Date(Date.UTC(today.getFullYear(), today.getMonth() + 2, 0, 12));
    const offers = offersOf(reader.country).map(({ pk, mainPicture }) =>
      component<CmsProductOffer>("CmsProductOffer", { code: `offer-${pk}`, pk, mainPicture }),
    );
    // The heading stands on the page even when the country has no offers.
    const offersHeading = heading({ de: "Angebote des Monats", en: "Offers of the month" });
    const slot = component("CmsContentSlot", {
      components: [...cardVoucherContainers(endOfNextMonth.toISOString()), offersHeading, ...offers],
    });
    return {
      restSeoDTO: { title: readable<string>({ de: "Gutscheine", en: "Vouchers" }, reader) },
      contentSlots: [readable<CmsComponent>(slot, reader)],
    };
  });
};
