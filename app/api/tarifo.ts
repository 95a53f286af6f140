/*
 * Gathers the price card's requests under `/tfc`. The current period and the monthly offers are
 * read with GET. Whatever concerns a holder is a POST that hands its input over as `data` instead
 * of writing it into the path, even the lookup in `getUser`.
 */
import type { Config } from "@core/configuration/configuration";
import type { FieldValues } from "@core/forms/fieldState";
import type {
  ActivationAnswer,
  ChangeDataAnswer,
  HolderAnswer,
  MonthlyOffer,
  OfferMonth,
  TarifoData,
  TarifoPeriod,
} from "@core/tarifo/types";
import { createApiForEndpoint } from "./createApiForEndpoint";

/** The price card programme. */
export function tarifo(config: Config) {
  const api = createApiForEndpoint("/tfc", config);
  return {
    getCurrentTarifo: () => api.get<TarifoPeriod>("current"),
    // `of.month` counts from 0 and the query from 1: year 2024 with month 0 asks for
    // `year=2024&month=1`. Without `of` the query is left out.
    getMonthlyOffers: (of?: OfferMonth) =>
      api.get<{ offers?: MonthlyOffer[] }>(of ? `offers?year=${of.year}&month=${of.month + 1}` : "offers"),
    login: (data: TarifoData) => api.post("login", { data }),
    register: (data: FieldValues) => api.post("register", { data }),
    lostData: (data: FieldValues) => api.post("lostTF", { data }),
    checkData: (data: TarifoData) => api.post("check", { data }),
    activateData: (data: FieldValues) => api.post<ActivationAnswer>("activate", { data }),
    assign: (data: TarifoData) => api.post("assign", { data }),
    changeData: (data: FieldValues) => api.post<ChangeDataAnswer>("changeData", { data }),
    getUser: (data: TarifoData) => api.post<{ form?: HolderAnswer }>("user", { data }),
  };
}
