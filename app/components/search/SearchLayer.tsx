import { OverlayContainer } from "@app/components/page/OverlayContainer";
import { SearchContainer } from "@app/routing/screens";
import { useEffect } from "react";

/** The first screen has the line to itself for so many milliseconds. */
const HEAD_START = 1500;

/**
 * The frame's place for the search. Its module is fetched before anybody asks for it: a phone shows its keyboard
 * only for a field that takes the focus during the tap.
 */
export function SearchLayer({ isOpen }: { isOpen: boolean }) {
  useEffect(() => {
    const timer = setTimeout(() => SearchContainer.loadScreen?.().catch(console.error), HEAD_START);
    return () => clearTimeout(timer);
  }, []);

  if (!isOpen) return null;
  return (
    <OverlayContainer>
      <SearchContainer />
    </OverlayContainer>
  );
}
