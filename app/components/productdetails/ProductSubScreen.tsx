import { addToCart } from "@app/actions/cart/addToCart";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { ProductDetailsHeader } from "@app/components/product/ProductDetailsHeader";
import { isAddingSelector } from "@app/selectors/product";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import clsx from "clsx";
import type { ReactNode } from "react";
import type { RouteProduct } from "./useRouteProduct";
import "./ProductSubScreen.css";

interface ProductSubScreenProps {
  shown: RouteProduct;
  /** Message code of the headline. */
  title: string;
  headlineType?: "h1";
  className: string;
  bodyScope: string;
  /** Where the same stands on the product's page in the shop for large screens. */
  desktopAnchor?: string;
  /** Whether the page takes the product's title and description. */
  hasProductHead?: boolean;
  /** What the screen loads beside the product. */
  loading?: boolean;
  showAddToCart?: boolean;
  /** Takes the place of the step back in the history. */
  onBack?: () => void;
  children?: ReactNode;
}

/** The frame of the screens below a product: the product in short, the screen's content, and the footer. */
export function ProductSubScreen({
  shown,
  title,
  headlineType,
  className,
  bodyScope,
  desktopAnchor,
  hasProductHead = true,
  loading = false,
  showAddToCart,
  onBack,
  children,
}: ProductSubScreenProps) {
  const dispatch = useAppDispatch();
  const isAdding = useAppSelector(isAddingSelector);
  if (shown.replacement) return shown.replacement;

  const isLoading = shown.loading || loading;
  const product = shown.productData?.product;
  return (
    <TitleBarContainer
      loading={isLoading || isAdding}
      buttons={onBack && { back: { callback: onBack } }}
      metaData={{
        ...(hasProductHead && product?.restSeoDTO),
        noIndex: true,
        baseStoreRelatedItems: {},
        bodyScope,
        bodyCode: product?.code,
      }}
    >
      {/* Hidden, the content can set out on its own requests, and nothing moves when the product comes. */}
      <div className={clsx("productsubscreen", className)} hidden={!product}>
        <ProductDetailsHeader
          title={title}
          headlineType={headlineType}
          product={product}
          showAddToCart={showAddToCart}
          addToCart={(addition, notificationType) => dispatch(addToCart(addition, notificationType))}
        />
        {children}
        {!isLoading && (
          <Footer desktopUrl={desktopAnchor && product?.desktopUrl && product.desktopUrl + desktopAnchor} />
        )}
      </div>
    </TitleBarContainer>
  );
}
