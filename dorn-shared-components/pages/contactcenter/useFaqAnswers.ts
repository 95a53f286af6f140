import type { CmsComponent } from "@core/cms/types";
import type { ContactCenterQuestion } from "@core/contact/types";
import { useLoad } from "@core/requests/useLoad";
import { useRouter } from "@core/router/RouterContext";
import { clearCmsReducer, getCmsComponents } from "@shared/actions/cms";
import { hasChildren } from "@shared/components/contactcenter/questionTree";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import { useEffect } from "react";
import { useDispatch, useSelector } from "react-redux";

export const urlForm = "/kontaktcenter/form";

/** Loads the answers to a question without children, once. They are kept for the next step and for no other page. */
export function useFaqAnswers(question?: ContactCenterQuestion): {
  cmsComponents: CmsComponent[] | null;
  cmsLoading: boolean;
} {
  const { history, location } = useRouter();
  const dispatch = useDispatch<SharedDispatch>();
  const { components, componentError } = useSelector((state: SharedState) => state.sharedCms);

  const code = hasChildren(question) ? undefined : question?.cmsFaqComponentCode;
  const isWanted = !!code && code !== components?.[0]?.code && !componentError;
  const cmsLoading = useLoad(isWanted && getCmsComponents([code]), code).state === "loading";

  // Not when the page is removed: by then the next one may have its own answers.
  useEffect(
    () =>
      history.listen(({ location: { pathname } }) => {
        if (pathname !== location.pathname && pathname !== urlForm) dispatch(clearCmsReducer());
      }),
    [dispatch, history, location.pathname],
  );

  return { cmsComponents: cmsLoading ? null : components, cmsLoading };
}
