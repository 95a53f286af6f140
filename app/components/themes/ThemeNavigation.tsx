/*
 * Lists the themes as links to their detail pages. A list already in the store is handed to
 * useKeptAnswer along with the request, and its answer is turned into navigation entries. A
 * failure replaces the whole page, and the footer waits until loading is over.
 */
import { getThemes } from "@app/actions/themes";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { Footer } from "@app/components/footer/Footer";
import { NavigationList } from "@app/components/navigation/NavigationList";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useKeptAnswer } from "@app/components/page/useKeptAnswer";
import { usePageView } from "@app/components/page/usePageView";
import type { ShopStore } from "@app/store/configureStore";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { safeEncode } from "@core/urls/safeEncode";
import "./themes.css";

/** All themes, each with the way to its products. */
export default function ThemeNavigation() {
  const { config, locale } = useAppContext();
  const { themesData, error } = useAppSelector(({ themes }) => themes);
  // An empty or missing list doesn't count as kept, so only a list with at least one theme can
  // spare the customer another request.
  const kept = themesData?.themes?.length ? themesData : null;
  const { answer, failure, loading } = useKeptAnswer(kept, error, getThemes());
  const title = locale.getMessage("mainmenu.entry.themes");
  // Needs no answer first, since its title comes from the messages and not from the themes.
  usePageView(true, { title, level0: title });

  if (failure) return handlePossibleError(failure);
  // Stays undefined until there is an answer. Codes are encoded because they become part of a
  // path; with the route "themes", code "a" gives /themes/a.
  const entries = answer?.themes?.map((theme) => ({
    ...theme,
    link: `/${config.route("themes")}/${safeEncode(theme.code)}`,
  }));
  return (
    <TitleBarContainer
      buttons={{ back: {}, right1: { text: "mainmenu.entry.themes" } }}
      loading={loading}
      metaData={{ title, noIndex: false, noFollow: false, bodyScope: "ThemeNavigation" }}
    >
      <div className="themes themesnavigation">
        <NavigationList navigationItems={entries} />
        {!loading && <Footer />}
      </div>
    </TitleBarContainer>
  );
}

// Dispatches the same request as the component, for loading the list ahead of rendering.
ThemeNavigation.fetchData = (store: ShopStore) => store.dispatch(getThemes());
