/*
 * Draws one product of the wishlist with its details, a button that puts it into the cart and a
 * link that removes it. Both controls dispatch wishlist actions, but removal first goes through a
 * dialog that receives the real deletion as its callback. The entry keeps no state of its own, so
 * what it shows changes only with the product, the config and the viewport width.
 */
import { openModalOnPage } from "@app/actions/openModalOnPage";
import { addToCartWishlist } from "@app/actions/wishlist/addToCartWishlist";
import { deleteWishlistEntry } from "@app/actions/wishlist/wishlist";
import { DeleteLink } from "@app/components/cart/DeleteLink";
import { ProductBlock } from "@app/components/cart/ProductBlock";
import { ProductEntryEyeCatchers } from "@app/components/cart/ProductEntryEyeCatchers";
import { Headline } from "@app/components/common/Headline";
import Message from "@app/components/common/Message";
import { AddToCartButton } from "@app/components/product/AddToCartButton";
import { ProductPrice } from "@app/components/product/ProductPrice";
import { ProductSummaryPairs } from "@app/components/product/ProductSummaryPairs";
import { useAppDispatch } from "@app/store/hooks";
import { showCartButton } from "@app/utils/productutils";
import type { ProductRecord } from "@core/product/types";
import { useAppContext } from "@core/react/AppContext";
import { useViewportWidth } from "@core/react/useViewportWidth";

export function WishlistEntry({ wishlistEntry: product }: { wishlistEntry: ProductRecord }) {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  // The info block gets a fixed pixel width: a viewport of 375 leaves 335 with isVok and 339
  // without.
  const width = useViewportWidth() - (config.isVok ? 40 : 36);

  // Nothing is deleted here. The callback holds on to this product and dispatches the deletion
  // only when the dialog calls it.
  function askToDelete() {
    const callback = () => dispatch(deleteWishlistEntry(product));
    dispatch(openModalOnPage({ content: product, notificationType: "removefromwishlist", callback }));
  }

  // With isSndr the line is drawn above the entry; the list adds the one below the last.
  return (
    <>
      {config.isSndr && <hr />}
      <div
        className="cart-entry wishlist-entry"
        role="group"
        aria-label={product.name}
        data-productcode={product.code}
        data-tracking-scope="WishlistEntry"
      >
        <ProductBlock product={product}>
          <div className="product__info" style={{ width }}>
            <ProductEntryEyeCatchers product={product} />
            <Headline type="h3" className="product__title" text={product.name} />
            <ProductSummaryPairs productSummaryPairs={product.productSummaryPairs} />
            <div className="product__artnr">
              <Message code="product.productDetailsTop.articleNumber" /> {articleNumberOf(product)}
            </div>
            <ProductPrice product={product} />
          </div>
        </ProductBlock>
        <AddToCartButton
          iconOnly
          basketShown={showCartButton(config, product)}
          onClick={() => dispatch(addToCartWishlist({ entry: product }, "addtocart"))}
        />
        <DeleteLink
          code="wishlist.wishlistEntry.deleteProduct"
          dataTrackingScope="delete"
          onClick={askToDelete}
        />
      </div>
    </>
  );
}

/**
 * Turns "offer_1234_56" into "1234-56". The prefix has to go first, because each replace takes
 * only the first match: the other way round, the prefix's own underscore would become the hyphen.
 * A further underscore stays, so "offer_1_2_3" gives "1-2_3".
 */
const articleNumberOf = ({ code }: ProductRecord) => code.replace("offer_", "").replace("_", "-");
