/*
 * Wraps BasketPage for the reservation steps: it resolves the title code, reports the page view
 * and builds the metadata from the same title. The remaining props go through to BasketPage
 * unchanged.
 */
import { BasketPage } from "@app/components/cart/BasketPage";
import { usePageView } from "@app/components/page/usePageView";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";
import type { ComponentProps } from "react";

/**
 * `metaData` is left out because the component builds it itself; one passed by a caller would be
 * overwritten.
 */
interface ReservationPageProps extends Omit<ComponentProps<typeof BasketPage>, "metaData"> {
  /** Message code of the title of page and page view. */
  titleCode: string;
  bodyScope: string;
  bodyCode?: string;
}

/** The frame of each step. */
export function ReservationPage({
  titleCode,
  bodyScope,
  bodyCode,
  className,
  ...page
}: ReservationPageProps) {
  const title = useAppContext().locale.getMessage(titleCode);
  usePageView(true, { title, level0: title });
  return (
    <BasketPage
      {...page}
      className={clsx("reservation", className)}
      metaData={{ title, bodyScope, bodyCode }}
    />
  );
}
