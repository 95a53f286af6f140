import { PageRenewal } from "@app/components/page/PageRenewal";
import { StickyFooter } from "@app/components/stickyfooter/StickyFooter";
import type { RootState } from "@app/reducer/reducers";
import { useAppSelector } from "@app/store/hooks";
import { StoreProvider } from "@app/store/StoreProvider";
import { storeWhile } from "@app/store/storeWhile";
import { useLatest } from "@core/react/useLatest";
import { RouterContext, useRouter } from "@core/router/RouterContext";
import clsx from "clsx";
import { type ReactNode, useEffect, useReducer, useRef, useState } from "react";
import { useStore } from "react-redux";
import { PageContent } from "./PageContent";

/** One stay on a page, counted from the first page that the frame has shown. */
export interface Visit {
  number: number;
  path: string;
}

interface PageProps {
  visit: Visit;
  /** Begins the names of the classes by which the style sheet moves the page. */
  direction: string;
  isLeaving: boolean;
  onLeft: (visit: Visit) => void;
  children?: ReactNode;
}

const ENTER_TIME = 500;
const LEAVE_TIME = 300;

/**
 * A screen with its sticky footer. While it leaves it is only a picture of itself: neither the address nor the store
 * can make it draw, redirect or load anything.
 */
export function Page({ visit, direction, isLeaving, onLeft, children }: PageProps) {
  const router = useRouter();
  const store = useStore<RootState>();
  // Another one when a customer has ended: what the screen has kept of them goes, and its guards decide anew.
  const owner = useAppSelector(({ sharedAccount }) => sharedAccount.formOwner);
  const isShown = useLatest(!isLeaving);
  const [shownStore] = useState(() => storeWhile(() => isShown.current, store));
  const [renewals, renew] = useReducer((count: number) => count + 1, 0);
  const [isEntering, setEntering] = useState(visit.number > 1);

  useEffect(() => {
    const timer = isLeaving
      ? setTimeout(() => onLeft(visit), LEAVE_TIME)
      : setTimeout(() => setEntering(false), ENTER_TIME);
    return () => clearTimeout(timer);
  }, [isLeaving, onLeft, visit]);

  const look = useRef<ReactNode>(null);
  if (!isLeaving) {
    look.current = (
      <RouterContext value={router}>
        <StoreProvider store={shownStore}>
          <div className="content-container-wrapper">
            <PageRenewal value={renew}>
              <PageContent key={`${owner} ${renewals}`}>{children}</PageContent>
            </PageRenewal>
            <StickyFooter />
          </div>
        </StoreProvider>
      </RouterContext>
    );
  }

  const motion = isLeaving ? `${direction}-leave` : isEntering && `${direction}-enter`;
  return (
    <div className={clsx("transition-group__content", motion && [motion, `${motion}-active`])}>
      {look.current}
    </div>
  );
}
