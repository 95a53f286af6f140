import { updateTrackingData } from "@app/actions/tracking";
import { useAppDispatch } from "@app/store/hooks";
import { getMeta } from "@app/utils/seoutils";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { useRouter } from "@core/router/RouterContext";
import { useEffect } from "react";

/** The not-found screen. */
export function Error404() {
  const { config, locale } = useAppContext();
  const { staticContext } = useRouter();
  const dispatch = useAppDispatch();
  if (staticContext) staticContext.status = 404;

  useEffect(() => {
    const error = { message: "mobile.error.404.headLine1", source: "Error404" };
    dispatch(updateTrackingData({ title: "Error404", level0: "Error404" }, error));
  }, [dispatch]);

  return (
    <div className="error404">
      {getMeta(config, locale, { bodyScope: "Error404", noIndex: true, noFollow: true })}
      <div className="contentbox">
        <h1>{locale.getMessage("error.404.headLine2")}</h1>
        <div className="firstlevel">{locale.getMessage("error.404.headLine1")}</div>
      </div>
      <ul>
        <li>
          <Link to={`/${config.route("categories")}/`}>{locale.getMessage("error.404.assortment")}</Link>
        </li>
        <li>
          <Link to="/subsidiaries">{locale.getMessage("error.404.subsidiaries")}</Link>
        </li>
        <li>
          <Link to="/">{locale.getMessage("error.404.homepage")}</Link>
        </li>
      </ul>
    </div>
  );
}
