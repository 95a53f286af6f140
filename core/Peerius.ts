import { isPlainObject } from "es-toolkit";
import type { Thunk } from "./store/action";

/** What the recommendation service reports for one place on the page. */
interface RecommendationSlot {
  position: string;
  recs?: { id: string | number; refCode: string }[];
}

export interface Recommendation {
  recId: string | number;
  selectedVariantCode: string;
}

/** The recommended variants by place. */
export type PeeriusData = Record<string, Recommendation[]>;

/** Receives the answers of the recommendation service; the cells of content pages show them. */
export class Peerius {
  loadProducts = (slots: RecommendationSlot[] | null = []): void => {
    // Any script on the page can call this.
    const places = records(slots).filter(({ position }) => position !== "__proto__");
    const data = Object.fromEntries(
      places.map(({ position, recs = [] }) => [
        position,
        records(recs).map(({ id, refCode }) => ({ recId: id, selectedVariantCode: refCode })),
      ]),
    );
    if (Object.keys(data).length) globalThis.reduxStore?.dispatch(savePeeriusData(data));
  };
}

function records<Entry extends object>(list: Entry[] | null): Entry[] {
  return Array.isArray(list) ? list.filter(isPlainObject) : [];
}

export function savePeeriusData(data: PeeriusData): Thunk<unknown> {
  return (dispatch) => {
    dispatch({ type: "SAVE_PEERIUS_DATA", data });
  };
}

export const peerius = new Peerius();

declare global {
  /** Hooks for scripts of content pages and outside services. */
  interface DornHooks {
    cmsProductCellContainer?: { peerius: Peerius };
    products?: { smartRecsCallback: Peerius["loadProducts"] };
  }
  var dorn: DornHooks | undefined;
}

globalThis.dorn = {
  ...globalThis.dorn,
  cmsProductCellContainer: { ...globalThis.dorn?.cmsProductCellContainer, peerius },
  products: { ...globalThis.dorn?.products, smartRecsCallback: peerius.loadProducts },
};
