import { setSearchEnterTriggered, setTapaheadTerm } from "@app/actions/search/searchState";
import { OverlayContainer } from "@app/components/page/OverlayContainer";
import { SearchContainer } from "@app/routing/screens";
import { useAppDispatch } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useEffect, useState } from "react";

/** The first screen has the line to itself for so many milliseconds. */
const HEAD_START = 1500;

/** The frame's place for the search, whose module is fetched before anybody asks for it. */
export function SearchLayer({ isOpen }: { isOpen: boolean }) {
  useEffect(() => {
    const timer = setTimeout(() => SearchContainer.loadScreen?.().catch(console.error), HEAD_START);
    return () => clearTimeout(timer);
  }, []);

  if (!isOpen) return null;
  return (
    <OverlayContainer>
      <KeyboardHolder />
      <SearchContainer />
    </OverlayContainer>
  );
}

/**
 * A phone shows its keyboard only for a field that takes the focus during the tap. This one does, unseen, and hands
 * focus, text and Enter on to the search's own field, however late that comes.
 */
function KeyboardHolder() {
  const { locale } = useAppContext();
  const dispatch = useAppDispatch();
  const [isRelieved, setRelieved] = useState(false);

  if (isRelieved) return null;
  return (
    <input
      type="search"
      className="overlay-container__keyboard-holder"
      aria-label={locale.getMessage("search.placeholder")}
      autoCapitalize="off"
      onChange={({ target }) => dispatch(setTapaheadTerm(target.value))}
      onKeyDown={({ key, currentTarget }) =>
        key === "Enter" && currentTarget.value && dispatch(setSearchEnterTriggered(true))
      }
      onBlur={() => setRelieved(true)}
      // biome-ignore lint/a11y/noAutofocus: the customer has just asked for the search
      autoFocus
    />
  );
}
