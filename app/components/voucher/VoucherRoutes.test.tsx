/*
 * Opens the voucher routes in a test shop with canned answers and checks what is shown and where
 * the visitor ends up. Covered are the choice of a voucher by the name in its address, a load that
 * fails, and the card login, including an answer that comes after the visitor has left.
 */
import { accepted } from "@app/testing/basketShop";
import { done, lost, openCardShop, refusedWith } from "@app/testing/cardShop";
import { heldBack } from "@app/testing/productShop";
import { update } from "@core/testing/show";
import { expect, it, vi } from "vitest";
import VoucherRoutes from "./VoucherRoutes";

const PAGE = "voucher/tfc_voucher_overview_page";
const container = (name: string, notes: string) => ({ components: [{ name, notes }] });
/**
 * Two containers share the name, and a third component has no inner components. The markup in the
 * last notes must come out as plain text.
 */
const pageOf = (name: string) => () =>
  accepted({
    contentSlots: [{ components: [container(name, "first"), container(name, "<b>last"), { name: "loose" }] }],
  });
const page = pageOf("Cake");

// A slash in a name travels as %2F, so it does not split the path. Half a surrogate pair can't be
// encoded in an address; it arrives as %EF%BF%BD, the replacement character, and must still find
// its voucher.
it.each([
  ["10% off / cake", "10%25%20off%20%2F%20cake"],
  ["Cake \ud83d", "Cake%20%EF%BF%BD"],
])("shows the last voucher of the name %j", async (name, segment) => {
  const { find } = openCardShop(VoucherRoutes, `/voucherdetail/${segment}`, {
    answers: { [PAGE]: pageOf(name) },
  });
  await expect.poll(() => find(".voucherdetail__notes p")?.textContent).toBe("<b>last");
});

it("leads to all vouchers when no container holds the one asked for", async () => {
  await openCardShop(VoucherRoutes, "/voucherdetail/loose", { answers: { [PAGE]: page } }).arrivesAt(
    "/voucher",
  );
});

// The address must not change: a failed load is something other than a voucher that is not there,
// which leads to /voucher.
it.each(["/voucher", "/voucherdetail/any"])("says at %s that the vouchers did not come", async (address) => {
  const { find, history } = openCardShop(VoucherRoutes, address, { answers: { [PAGE]: lost } });
  await expect.poll(() => find(".errormessages")).toBeDefined();
  expect(history.location.pathname).toBe(address);
});

it("leads to the card after a second try at its login", async () => {
  // Only the first call is refused; the second submit sends what is still in the form.
  const login = vi.fn(done).mockImplementationOnce(refusedWith({ message: "Unknown." }));
  const shop = openCardShop(VoucherRoutes, "/voucher", { answers: { [PAGE]: page, "tfc/login": login } });
  shop.press("h3 button");
  shop.enter({ lastname: "Nolte", tfNr: "0004711" });
  shop.submit();
  await shop.showsDialog("Unknown.");
  shop.submit();
  await shop.arrivesAt("/tarifo");
});

it("tells who has gone on that the card was refused", async () => {
  const login = heldBack(refusedWith({ message: "Unknown." }));
  const shop = openCardShop(VoucherRoutes, "/voucher", { answers: { [PAGE]: page, "tfc/login": login } });
  shop.press("h3 button");
  shop.enter({ lastname: "Nolte", tfNr: "0004711" });
  shop.submit();
  // The request has to be out before the visitor leaves, or there would be no late answer to test.
  await expect.poll(() => shop.sentTo("tfc/login")).toHaveLength(1);
  update(() => shop.history.push("/elsewhere"));
  login.release();
  await shop.showsDialog("Unknown.");
});
