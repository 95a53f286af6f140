/*
 * Loads the restaurants together with their menu address, and turns the CMS pages of the same
 * answer into dishes.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { restaurant } from "@app/api/restaurant";
import type { CmsPageData } from "@core/cms/types";
import type { Dish } from "@core/stores/Restaurants";

export function getRestaurants(): AppRequest {
  return read({
    type: actiontypes.GET_RESTAURANTS,
    async send({ config }) {
      const { menuUrl, subsidiariesDTO, cmsPagesDTO = [] } = await restaurant(config).getRestaurants();
      // A page without a picture gives an empty list, which flatMap drops: three pages, one of
      // them without a picture, make two dishes.
      return { menuUrl, subsidiaries: subsidiariesDTO?.subsidiaries, pages: cmsPagesDTO.flatMap(dishOf) };
    },
  });
}

/** The first picture and the first text of a page; without a picture it is no dish. */
function dishOf({ contentSlots = [] }: CmsPageData): Dish[] {
  const components = contentSlots.flatMap((slot) => slot.components ?? []);
  // Looks through the components of all slots in order, so picture and text may come from
  // different slots.
  const first = (kind: string) => components.find(({ className }) => className === kind);
  const image = first("RESTCmsCustomMediaComponentDTO");
  return image ? [{ image, text: first("RESTCmsWysiwygComponentDTO") }] : [];
}
