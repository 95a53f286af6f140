/*
 * Draws the not-found page and reports it in two ways: as a status on the router's static context
 * while drawing, and as tracking data in an effect afterwards. The configuration decides the order
 * of the texts and whether a picture or a list of links goes with them.
 */
import { updateTrackingData } from "@app/actions/tracking";
import { Headline } from "@app/components/common/Headline";
import { LinkList } from "@app/components/common/LinkList";
import Message from "@app/components/common/Message";
import { Footer } from "@app/components/footer/Footer";
import { TitleBarContainer } from "@app/components/page/TitleBarContainer";
import { useAppDispatch } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useRouter } from "@core/router/RouterContext";
import { useEffect } from "react";
import { ErrorImage } from "./ErrorImage";

/** The not-found page. */
export function Error404() {
  const { config } = useAppContext();
  const { staticContext } = useRouter();
  const dispatch = useAppDispatch();
  // This has to happen while drawing, since React runs no effects when it renders to a string on a
  // server. Where there is no staticContext, nothing is marked.
  if (staticContext) staticContext.status = 404;

  useEffect(() => {
    const error = { message: "mobile.error.404.headLine1", source: "Error404" };
    // With dispatch as the only dependency, a redraw does not report the page a second time.
    dispatch(updateTrackingData({ title: "Error404", level0: "Error404" }, error));
  }, [dispatch]);

  return (
    <TitleBarContainer metaData={{ bodyScope: "Error404" }}>
      <div className="error404">
        <div className="contentbox">
          <ErrorText />
        </div>
        {!config.isVok && <WaysOut />}
      </div>
      <Footer />
    </TitleBarContainer>
  );
}

/**
 * The two lines are built before the branches because their order differs: the first text leads
 * only in the last branch. isVok is asked before isSndr, so a configuration with both gets the
 * headline and no picture.
 */
function ErrorText() {
  const { config } = useAppContext();
  const firstLine = <Message tagName="div" code="error.404.headLine1" className="firstlevel" />;
  const secondLine = <Message tagName="div" code="error.404.headLine2" className="secondlevel" />;

  if (config.isVok) {
    return (
      <>
        <Headline type="h1" code="error.404.headLine2" />
        {firstLine}
      </>
    );
  }
  if (config.isSndr) {
    return (
      <>
        {secondLine}
        {firstLine}
        <ErrorImage />
      </>
    );
  }
  return (
    <>
      {firstLine}
      {secondLine}
      <Message tagName="div" code="error.404.subHeader" className="errorSubheader" />
    </>
  );
}

/**
 * Only the first address depends on the configuration: a route of "abc" gives "/abc/". The other
 * two are fixed.
 */
function WaysOut() {
  const { config } = useAppContext();
  return (
    <LinkList
      links={[
        { code: "error.404.assortment", href: `/${config.route("categories")}/`, cls: "list-categories" },
        { code: "error.404.subsidiaries", href: "/subsidiaries", cls: "list-subsidiaries" },
        { code: "error.404.homepage", href: "/", cls: "list-startpage" },
      ]}
    />
  );
}
