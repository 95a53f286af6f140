import type { RootState } from "@app/reducer/reducers";

/** What is known of the products in a picture, by the code of its component. */
export function hotspotStateSelector({ productcell }: RootState, componentCode: string) {
  return productcell.hotspotStates[componentCode];
}
