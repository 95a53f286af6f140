import Message from "@app/components/common/Message";
import type { SharingService } from "@app/utils/productsharingutils";
import type { Config } from "@core/configuration/configuration";
import { loadModule } from "@core/loadModule";
import type { ProductData, ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import "./ProductDetailsSharing.css";

const services = [
  { key: "facebook", feature: "sharing.facebook", label: "Facebook", scope: "Facebook" },
  { key: "pinterest", feature: "sharing.pinterest", label: "Pinterest", scope: "Pinterest" },
  { key: "whatsapp", feature: "sharing.whatsApp", label: "WhatsApp", scope: "Whatsapp" },
  { key: "email", feature: "sharing.email", label: "E-Mail", scope: "Email" },
  { key: "instagram", feature: "sharing.instagram", label: "Instagram", scope: "Instagram" },
  { key: "twitter", feature: "sharing.twitter", label: "Twitter", scope: "Twitter" },
] as const;

const servicesOf = (config: Config) => services.filter(({ feature }) => config.supports(feature));

export const supportsSharing = (config: Config) => servicesOf(config).length > 0;

const loadSharing = () => import("@app/utils/productsharingutils");

/** Browsers open a window only right after a tap, so the module sets out as soon as a finger or the focus comes. */
const prepare = () => void loadSharing().catch(console.error);

export function ProductDetailsSharing({ productData }: { productData?: ProductData }) {
  const { config, locale } = useAppContext();
  if (!productData) return null;

  async function share(service: SharingService, product: ProductRecord) {
    const sharing = await loadModule(loadSharing);
    await sharing?.shareProductAction(sharing.getSharingData(config, service, product), config, locale);
  }

  return (
    <div className="contentbox productsharing">
      {config.isVok && <Message tagName="p" className="productsharing__title" code="product.sharing.title" />}
      <ul data-tracking-scope="ProductSharing" onPointerOver={prepare} onFocus={prepare}>
        {servicesOf(config).map(({ key, label, scope }) => (
          <li key={key} data-tracking-scope={scope}>
            <button type="button" className={`${key}-icon`} onClick={() => share(key, productData.product)}>
              {label}
            </button>
          </li>
        ))}
      </ul>
    </div>
  );
}
