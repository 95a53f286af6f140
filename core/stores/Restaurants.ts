import type { CmsComponent, CmsCustomMedia, CmsPageData } from "@core/cms/types";
import type { Subsidiary } from "./Subsidiary";

/** A store as far as its restaurant goes. */
export type Restaurant = Pick<Subsidiary, "code" | "name" | "subsidiaryMenuCardUrl">;

export interface RestaurantsAnswer {
  /** The menu that holds in all of them; absolute, or relative to the image host. */
  menuUrl?: string;
  subsidiariesDTO?: { subsidiaries?: Restaurant[] };
  /** One for each dish. */
  cmsPagesDTO?: CmsPageData[];
}

export interface Dish {
  image: CmsCustomMedia;
  text?: CmsComponent;
}

export interface Restaurants {
  subsidiaries?: Restaurant[];
  pages?: Dish[];
  menuUrl?: string;
}
