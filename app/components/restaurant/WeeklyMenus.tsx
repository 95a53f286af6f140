/*
 * Keeps the code of the chosen store as its only state and derives the menu link from it on each
 * render, so the link can't lag behind the select.
 */
import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import type { Restaurant } from "@core/stores/Restaurants";
import { useState } from "react";
import { MenuLink } from "./MenuLink";

/** A choice of the stores with a restaurant, and the menu of the week of the chosen one. */
export function WeeklyMenus({ restaurants }: { restaurants: Restaurant[] }) {
  const { locale } = useAppContext();
  // The empty string is the value of the first option, so the select starts on its prompt and not
  // on a store.
  const [selectedSubsidiaryCode, setSelectedSubsidiaryCode] = useState("");
  // An unknown code and a store without a menu both end as undefined, and the link is left out. If
  // two restaurants share a code, the first one counts.
  const menuUrl = restaurants.find(({ code }) => code === selectedSubsidiaryCode)?.subsidiaryMenuCardUrl;
  return (
    <div className="restaurant__subsidiary contentbox">
      <Message tagName="div" className="restaurant__subsidiary-text" code="restaurant.selectSubsidiaryMenu" />
      <div className="restaurant__subsidiary-select">
        <select
          aria-label={locale.getMessage("restaurant.selectSubsidiaryMenu")}
          value={selectedSubsidiaryCode}
          onChange={({ target }) => setSelectedSubsidiaryCode(target.value)}
        >
          <option value="">{locale.getMessage("select.pleaseChoose")}</option>
          {restaurants.map(({ code, name }) => (
            <option key={`${code} ${name}`} value={code}>
              {name}
            </option>
          ))}
        </select>
        {menuUrl && <MenuLink url={menuUrl} code="restaurant.openWeeklyMenu" />}
      </div>
    </div>
  );
}
