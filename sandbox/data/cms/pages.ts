import type { Page } from "./content";
import { everyComponent } from "./everyComponent";
import { footPage } from "./footPage";
import { frontPage } from "./frontPage";
import { helpPages } from "./help";
import { hostileMarkup } from "./hostileMarkup";
import { inspirationPage } from "./inspiration";
import { legalPages } from "./legal";
import { cardAdvantages } from "./priceCard";
import { screenPages, servicePages } from "./service";

/** Every page of the content management by its code. */
export const pages: Record<string, Page> = {
  "smartphone-corp-frontpage": frontPage,
  "smartphone-inspiration": inspirationPage,
  "alle-komponenten": everyComponent,
  "fremdes-markup": hostileMarkup,
  tfcvorteile: cardAdvantages,
  mobile_footpage: footPage,
  ...helpPages,
  ...legalPages,
  ...screenPages,
  ...servicePages,
};
