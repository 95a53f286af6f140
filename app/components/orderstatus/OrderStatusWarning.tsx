/*
 * Shows the request to call the store, followed by the store's details, the general contact and
 * the footer. It starts no lookup itself but draws what the store holds, so it needs no purchase
 * and redirects nowhere.
 */
import { CartContact } from "@app/components/common/CartContact";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { orderStatusDataSelector } from "@app/selectors/orderstatus";
import { useAppSelector } from "@app/store/hooks";
import { OrderStatusSubsidiary } from "./OrderStatusSubsidiary";
import { ServiceWarning } from "./ServiceWarning";
import "./orderstatus.css";

/** No screen leads here; it is opened by its address, with or without a lookup. */
export function OrderStatusWarning() {
  // Undefined without a lookup. Both components that get it accept that: the warning is then
  // formatted without a phone number, and the store's box is left out.
  const { responsibleSubsidiary } = useAppSelector(orderStatusDataSelector);
  // Follows a lookup that was started elsewhere and is still running.
  const isLoading = useAppSelector(({ orderstatus }) => orderstatus.orderStatusLoading);
  return (
    <TitleBarContainer loading={isLoading} metaData={{ bodyScope: "OrderStatusWarning" }}>
      <div className="orderstatus-page">
        <div className="contentbox">
          <ServiceWarning subsidiary={responsibleSubsidiary} />
        </div>
        <OrderStatusSubsidiary subsidiary={responsibleSubsidiary} />
        <CartContact />
        <Footer />
      </div>
    </TitleBarContainer>
  );
}
