/*
 * Fetches the voucher page with a single GET under `/voucher`, where the fixed page code serves as
 * the rest of the path.
 */
import type { Config } from "@core/configuration/configuration";
import type { VoucherPage } from "@core/tarifo/types";
import { createApiForEndpoint } from "./createApiForEndpoint";

export const VOUCHER_PAGE_CODE = "tfc_voucher_overview_page";

/** The vouchers of the price card. */
export function voucher(config: Config) {
  const api = createApiForEndpoint("/voucher", config);
  return { getVouchers: () => api.get<VoucherPage>(VOUCHER_PAGE_CODE) };
}
