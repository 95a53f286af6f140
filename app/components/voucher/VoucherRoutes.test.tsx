import { accepted } from "@app/testing/basketShop";
import { done, lost, openCardShop, refusedWith } from "@app/testing/cardShop";
import { expect, it, vi } from "vitest";
import VoucherRoutes from "./VoucherRoutes";

const PAGE = "voucher/tfc_voucher_overview_page";
const name = "10% off / cake";
const container = (notes: string) => ({ components: [{ name, notes }] });
const page = () =>
  accepted({ contentSlots: [{ components: [container("first"), container("<b>last"), { name: "loose" }] }] });

it("shows the last voucher of a name, whatever signs that has", async () => {
  const address = `/voucherdetail/${encodeURIComponent(name)}`;
  const { find } = openCardShop(VoucherRoutes, address, { answers: { [PAGE]: page } });
  await expect.poll(() => find(".voucherdetail__notes p")?.textContent).toBe("<b>last");
});

it("leads to all vouchers when no container holds the one asked for", async () => {
  await openCardShop(VoucherRoutes, "/voucherdetail/loose", { answers: { [PAGE]: page } }).arrivesAt(
    "/voucher",
  );
});

it.each(["/voucher", "/voucherdetail/any"])("says at %s that the vouchers did not come", async (address) => {
  const { find, history } = openCardShop(VoucherRoutes, address, { answers: { [PAGE]: lost } });
  await expect.poll(() => find(".errormessages")).toBeDefined();
  expect(history.location.pathname).toBe(address);
});

it("leads to the card after a second try at its login", async () => {
  const login = vi.fn(done).mockImplementationOnce(refusedWith({ message: "Unknown." }));
  const shop = openCardShop(VoucherRoutes, "/voucher", { answers: { [PAGE]: page, "tfc/login": login } });
  shop.press("h3 button");
  shop.enter({ lastname: "Nolte", tfNr: "0004711" });
  shop.submit();
  await shop.showsDialog("Unknown.");
  shop.submit();
  await shop.arrivesAt("/tarifo");
});
