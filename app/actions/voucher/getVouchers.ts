/*
 * Loads a page of vouchers through `read` and passes on the API's answer as it is, without
 * conversion.
 */
import { type AppRequest, read } from "@app/actions/requests";
import { actiontypes } from "@app/actiontypes";
import { voucher } from "@app/api/voucher";
import type { VoucherPage } from "@core/tarifo/types";

export function getVouchers(): AppRequest<VoucherPage> {
  return read({ type: actiontypes.REQUEST_VOUCHERS, send: ({ config }) => voucher(config).getVouchers() });
}
