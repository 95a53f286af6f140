/*
 * Loads the restaurant data and shows whatever parts of it are there: dishes, a choice of stores
 * with their weekly menus, and one general menu link. useLoad reports the progress of the request,
 * while the data itself is read from the app store. Each part is left out when it is empty,
 * independently of the others.
 */
import { getRestaurants } from "@app/actions/restaurant";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { useAppSelector } from "@app/store/hooks";
import { redirectTo } from "@app/utils/historyutils";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { Dishes } from "./Dishes";
import { MenuLink } from "./MenuLink";
import { WeeklyMenus } from "./WeeklyMenus";
import "./Restaurants.css";

/** What the stores' restaurants serve. */
export default function Restaurants() {
  const { config, locale, history } = useAppContext();
  const title = locale.getMessage("mainmenu.entry.restaurant");
  usePageView(true, { title, level0: title });
  const load = useLoad(getRestaurants());
  // The defaults apply to undefined only; a null list would pass through them and break the length
  // checks below.
  const {
    pages = [],
    subsidiaries = [],
    menuUrl,
  } = useAppSelector(({ restaurant }) => restaurant.restaurants);

  // Once loading is over, an answer without content and a failed request give the same message. If
  // the store holds any of the three parts, no message appears.
  const isEmpty = pages.length === 0 && subsidiaries.length === 0 && !menuUrl;

  const vouchers = { text: "restaurant.titleBarText", callback: () => redirectTo(history, "voucher") };
  return (
    <TitleBarContainer
      loading={load.state === "loading"}
      buttons={{ back: {}, right1: config.supports("mainmenuVouchers") ? vouchers : undefined }}
      metaData={{ title, bodyScope: "Restaurants" }}
    >
      <div className="restaurant">
        {isEmpty && load.state !== "loading" && (
          <Message tagName="p" className="contentbox contentbox--noborder" code="error.message.default" />
        )}
        {pages.length > 0 && <Dishes dishes={pages} />}
        {subsidiaries.length > 0 && <WeeklyMenus restaurants={subsidiaries} />}
        {menuUrl && <MenuLink url={menuUrl} code="restaurant.openMenu" className="current" />}
        <Footer />
      </div>
    </TitleBarContainer>
  );
}
