/*
 * Shows the products of a theme as a stack of cards that the customer sorts by swiping or by
 * buttons. Both ways end in the same decide function of the stack, which starts the card's flight
 * and queues an addition to the wish list where one was chosen. While a card is dragged, its
 * offset also sets the scales of the buttons, which is why that state lives here, above both of
 * them. Once the stack is empty and loading is over, a tile with further links takes its place.
 */
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { usePageView } from "@app/components/page/usePageView";
import { useAppSelector } from "@app/store/hooks";
import { getViewportHeight } from "@core/device/viewport";
import { phoneBridge } from "@core/phoneBridge";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";
import { Link } from "@core/router/Link";
import type { RouteProperties } from "@core/router/RouterContext";
import { useState } from "react";
import { InspirationCard } from "./InspirationCard";
import { InteractionBar } from "./InteractionBar";
import { InfoTip, SwipeOverlay } from "./SwipeHints";
import { AT_REST, choiceAt, type Offset, scalesAt } from "./swipeRules";
import { useStack } from "./useStack";
import "./Inspiration.css";

/** In pixels, what takes room from a card's picture. The style sheet shares out the rest; these size the request. */
const HEIGHTS = { headers: 80, notch: 45, tip: 52, interactionBar: 100, cardText: 120 };
/**
 * Model names as the phone reports them; a browser without the bridge matches none of them and
 * counts as having no notch.
 */
const NOTCHED_PHONES = ["iPhone10,3", "iPhone10,6"];
const WIDEST_CARD = 448;

/** A theme's products as a stack of cards: to the right onto the wish list, to the left out of the way. */
export default function Inspiration({ match }: Pick<RouteProperties, "match">) {
  const { locale } = useAppContext();
  const { themeCode = "" } = match.params;
  const title = locale.getMessage("mainmenu.entry.inspiration");
  usePageView(true, { title: themeCode, level0: title, level1: themeCode });
  const { cards, isLoading, decide } = useStack(themeCode);
  const isAdding = useAppSelector(({ wishlist }) => wishlist.addToWishlistLoading);
  const [scales, setScales] = useState(AT_REST);

  const hasNotch = NOTCHED_PHONES.includes(phoneBridge()?.device.model ?? "");
  // The stage takes the viewport less the headers, and less the notch on the phones listed above.
  const height = getViewportHeight() - HEIGHTS.headers - (hasNotch ? HEIGHTS.notch : 0);
  const imageWidth = Math.min(useViewportWidth(), WIDEST_CARD);
  // For a viewport of 700 pixels without a notch the stage is 620 high, which leaves 620 - 52 -
  // 100 - 120 = 348 for the picture. At 400 just 48 would remain, so the lower limit of 120
  // applies.
  const imageHeight = Math.max(
    height - HEIGHTS.tip - HEIGHTS.interactionBar - HEIGHTS.cardText,
    HEIGHTS.cardText,
  );

  // The buttons shrink back whether or not the drag decided. The offset is stretched tenfold so
  // that the card flies on in the direction of the finger: 40 by -3 becomes 400 by -30. Below the
  // deciding distance the stack is left alone and the card slides back by itself.
  function drop(offset: Offset) {
    setScales(AT_REST);
    const choice = choiceAt(offset);
    if (choice) decide(choice, { x: 10 * offset.x, y: 10 * offset.y });
  }

  // Two cards are mounted, so that the next is already drawn when the top one leaves. The product
  // code as key lets it keep its element when it moves up. A press on a button has no drag to
  // extend, so it sends the card a fixed 1000 pixels to its side.
  return (
    <TitleBarContainer
      loading={isLoading || isAdding}
      metaData={{ title, noIndex: false, noFollow: false, bodyScope: "Inspiration" }}
    >
      <div className="inspiration">
        <div className="inspiration__stage" style={{ height }}>
          <SwipeOverlay />
          <InfoTip />
          <div className="contentbox contentbox--noborder inspiration__list-container">
            <div className="inspiration__list" aria-live="polite">
              {cards.slice(0, 2).map((card, place) => (
                <InspirationCard
                  key={card.product.code}
                  {...{ ...card, imageWidth, imageHeight }}
                  isOnTop={place === 0}
                  onDrag={(offset) => setScales((before) => scalesAt(before, offset))}
                  onDrop={drop}
                />
              ))}
              {cards.length === 0 && !isLoading && <BackTile />}
            </div>
          </div>
          <InteractionBar
            themeCode={themeCode}
            scales={scales}
            isDisabled={cards.length === 0}
            onChoice={(choice) => decide(choice, { x: choice === "discard" ? -1000 : 1000, y: 0 })}
          />
        </div>
        <Footer />
      </div>
    </TitleBarContainer>
  );
}

/** The ways on when no card is left. */
function BackTile() {
  // Just the route of the categories comes from the configuration; the other two paths are fixed.
  const { config } = useAppContext();
  return (
    <div className="backtile">
      <Link to="/c/smartphone-inspiration" className="btn btn--full">
        <Message code="cms.inspiration.backtile.back" />
      </Link>
      <Link to="/wishlist" className="btn btn--full btn--action">
        <Message code="cms.inspiration.backtile.myFavorites" />
      </Link>
      <Link to={`/${config.route("categories")}/`} className="btn btn--full">
        <Message code="cms.inspiration.backtile.allProducts" />
      </Link>
    </div>
  );
}
