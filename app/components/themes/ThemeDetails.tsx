/*
 * Shows one theme with banner, headline, description and products, chosen by the code in the
 * address. What the store holds goes into useKeptAnswer together with the request for this theme,
 * and its result decides between error page, loading indicator and content. A page view is
 * reported once a new answer has a title. ThemeProductList lays out the products.
 */
import { getThemeDetails } from "@app/actions/themes";
import { contentLinks } from "@app/components/cms/contentLinks";
import { Headline } from "@app/components/common/Headline";
import { Image } from "@app/components/common/Image";
import { LinkComponent } from "@app/components/common/LinkComponent";
import { handlePossibleError } from "@app/components/error/ErrorPageHandler";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useKeptAnswer } from "@app/components/page/useKeptAnswer";
import { usePageView } from "@app/components/page/usePageView";
import type { ShopStore } from "@app/store/configureStore";
import { useAppSelector } from "@app/store/hooks";
import { stripHtmlTags } from "@app/utils/datautils";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import type { RouteMatch } from "@core/router/matchPath";
import type { RouteProperties } from "@core/router/RouterContext";
import type { Theme } from "@core/themes/types";
import { ThemeProductList } from "./ThemeProductList";
import "./themes.css";

/** The theme whose code is in the address, with its products. */
export default function ThemeDetails({ match }: Pick<RouteProperties, "match">) {
  const context = useAppContext();
  const { locale } = context;
  const { themeCode = "" } = match.params;
  const { themeData, error } = useAppSelector(({ themes }) => themes);
  // The store holds one theme at a time, so it counts only if its code is that of the address.
  // After a change from /themes/a to /themes/c it still holds a, kept is null, and c has to be
  // loaded.
  const kept = themeData?.code === themeCode ? themeData : null;
  const { answer, failure, loading, isNew } = useKeptAnswer(kept, error, getThemeDetails(themeCode));
  // The theme before stays under the loading indicator.
  const theme = answer ?? themeData;
  // The name may contain tags, which the headline gets as they are, while page title and tracking
  // need plain text: "<i>Theme</i> a" becomes "Theme a".
  const title = stripHtmlTags(theme?.name ?? "");
  // Held back until there is a new answer with a title, so that the theme still standing from
  // before isn't reported under the next address.
  usePageView(isNew && title !== "", {
    title,
    level0: locale.getMessage("mainmenu.entry.themes"),
    level1: title,
  });

  // Has to stay below the hooks, which React needs to be called in the same order on each render.
  if (failure) return handlePossibleError(failure);
  return (
    <TitleBarContainer
      loading={loading}
      metaData={{ title, noFollow: false, bodyScope: "ThemeDetails", bodyCode: theme?.code }}
    >
      {theme && (
        <div className="theme">
          <div className="contentbox contentbox--title">
            {theme.image && <Banner image={{ ...theme.image, altText: theme.image.altText || title }} />}
            <Headline type="h1" text={theme.name} />
            <Markup className="description" html={theme.sujetDescription} {...contentLinks(context)} />
          </div>
          <ThemeProductList products={theme.products} />
          <Footer />
        </div>
      )}
    </TitleBarContainer>
  );
}

// Loads the theme without rendering the component. It dispatches the same action with the same
// fallback for a missing code, so both ask for the same theme.
ThemeDetails.fetchData = (store: ShopStore, match: RouteMatch) =>
  store.dispatch(getThemeDetails(match.params.themeCode ?? ""));

/**
 * The viewport hook runs before the choice between link and bare image, so it is called whether or
 * not there is a targetUrl.
 */
function Banner({ image }: Required<Pick<Theme, "image">>) {
  const banner = <Image image={image} className="contentbox--title--banner" width={useViewportWidth()} />;
  return image.targetUrl ? <LinkComponent href={image.targetUrl}>{banner}</LinkComponent> : banner;
}
