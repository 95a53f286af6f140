/*
 * Shows pagination, tabs and folded grids. The page number lives in the URL, not in state:
 * `Pagination` gets the app's history, and `Lists` reads the number back from the location's
 * search part, so a change there renders the new page.
 */
import { TabNavigation } from "@app/components/common/TabNavigation";
import { ProductImage } from "@app/components/product/ProductImage";
import { useAppContext } from "@core/react/AppContext";
import { useLocation } from "@core/router/RouterContext";
import { GridPreview } from "@shared/components/list/GridPreview";
import { Pagination } from "@shared/components/list/Pagination";
import { Specimen } from "../Specimen";
import { useSampleProducts } from "./sampleProducts";

const tabs = [
  { title: "subsidiaries.common.list", content: <p>Graz, Linz, Wien</p> },
  { title: "subsidiaries.common.map", content: <p>Eine Karte</p> },
];

export function Lists() {
  const { history } = useAppContext();
  // Null when the parameter is absent, which counts as page 1 below; "3" becomes the number 3.
  // That specimen counts from 1, the one with a single page from 0.
  const page = new URLSearchParams(useLocation().search).get("currentPage");
  // Built once and cut to 10, 4 and 1 tiles below. `slice` gives fewer if there are fewer samples.
  const pictures = useSampleProducts().map(({ code, mainPicture }) => (
    <ProductImage key={code} picture={mainPicture} width={80} height={64} />
  ));
  return (
    <div className="showcase__states">
      <Specimen name="pages">
        <Pagination currentPage={Number(page ?? 1)} totalPages={5} startWithZero={false} history={history} />
      </Specimen>
      <Specimen name="one page">
        <Pagination currentPage={0} totalPages={1} startWithZero history={history} />
      </Specimen>
      <Specimen name="tabs">
        <TabNavigation tabs={tabs} />
      </Specimen>
      {[10, 4, 1].map((count) => (
        <Specimen key={count} name={`folded grid of ${count}`}>
          <div className="sc__shared-bootstrap">
            <GridPreview tiles={pictures.slice(0, count)} className="products" />
          </div>
        </Specimen>
      ))}
    </div>
  );
}
