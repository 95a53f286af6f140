/*
 * Renders components that show texts from outside the code and checks that each of them passes its
 * text through the same conversion. One markup sample with a link and an image goes into a
 * different property of every component. The test then looks for the rewritten link and the
 * completed image address, so a component that printed the markup unchanged would fail.
 */
import { showInShop } from "@app/testing/showInShop";
import { sampleProduct } from "@core/testing/sampleBasket";
import { testConfig } from "@core/testing/testConfig";
import { CmsFaqComponent } from "@shared/components/cms/CmsFaqComponent";
import { CmsHeader } from "@shared/components/cms/CmsHeader";
import { ProductEntry } from "@shared/pages/OnlineOfflineOrders/components/ProductEntry";
import { expect, it } from "vitest";
import { MonthlyOfferItem } from "./monthlyoffers/MonthlyOfferItem";
import { ProductDetailsTop } from "./productdetails/ProductDetailsTop";
import { Dishes } from "./restaurant/Dishes";
import { SubsidiaryAddress } from "./subsidiaries/SubsidiaryAddress";

/**
 * Both addresses are relative and in the form that has to be converted: the link becomes "/c/agb",
 * the image gets the configured media host in front.
 */
const text = '<a href="/cms/page/agb">terms</a> <img src="/medias/a.png">';
const store = { code: "S1", name: "North", address: { street: "Ring", postalcode: "8010", town: "Graz" } };
const product = sampleProduct("1", { promotionMessages: [{ message: text }] });

// The keys have no part in the test; they are there because the elements stand in an array.
it.each([
  ["a promotion", <ProductDetailsTop key="0" product={product} />],
  ["a monthly offer", <MonthlyOfferItem key="1" offer={{ pk: "1", description: text }} />],
  ["a dish", <Dishes key="2" dishes={[{ image: {}, text: { content: text } }]} />],
  ["opening hours", <SubsidiaryAddress key="3" subsidiary={{ ...store, openingHours: text }} />],
  [
    "a short answer",
    <CmsFaqComponent
      key="4"
      component={{ showQuestionPreview: true, questions: [{ question: "Why?", questionPreviewText: text }] }}
    />,
  ],
  ["a content page's head", <CmsHeader key="5" data={{ paragraph: text }} />],
  [
    "an ordered piece",
    <ProductEntry
      key="6"
      positionGroupType="order"
      product={{ type: "catalogarticle", description: text }}
    />,
  ],
])("keeps who taps a link in the text of %s in the shop", (_name, element) => {
  const config = { ...testConfig({ baseHybrisImageUrl: "https://media.test" }), isPllr: true };
  const { page } = showInShop(element, { config });
  // Found by its text, as a component may draw links of its own around the sample.
  const link = [...page.querySelectorAll("a")].find(({ textContent }) => textContent === "terms");
  expect(link?.getAttribute("onclick")).toBe("vokCore.Utils.UrlHelper.handleClick(event, '/c/agb')");
  expect(page.querySelector('img[src="https://media.test/medias/a.png"]')).not.toBeNull();
});
