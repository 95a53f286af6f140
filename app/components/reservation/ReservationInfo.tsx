/*
 * Shows an explanatory page whose text is loaded from the CMS. While the request runs, the usual
 * reservation frame is already on show with the fixed list of steps. A failure replaces all of it
 * by a reduced page with the failure's text.
 */
import { getCMSComponentsAction } from "@app/actions/cms";
import { renderCMSComponents } from "@app/components/cms/renderCMSComponents";
import { Headline } from "@app/components/common/Headline";
import { FailureText } from "@app/components/error/FailureText";
import { PageHead } from "@app/components/page/PageHead";
import { useAppContext } from "@core/react/AppContext";
import { useLoad } from "@core/requests/useLoad";
import { ReservationInstructions } from "./ReservationInstructions";
import { ReservationPage } from "./ReservationPage";

const TITLE = "reservation.reservationInfo.title";
/**
 * One value in two roles: the CMS component that is requested, and the body code in the page's
 * metadata.
 */
const COMPONENT = "reservationinfo";

/** How a reservation works. */
export function ReservationInfo() {
  const { config, locale } = useAppContext();
  const { state, answer, failure } = useLoad(getCMSComponentsAction([COMPONENT]));

  // The hooks stand above this return, so they run in the same order in either branch. This branch
  // sets its own title because it does not go through ReservationPage.
  if (failure) {
    return (
      <div className="basketpage">
        <PageHead metaData={{ title: locale.getMessage(TITLE) }} />
        <Headline type="h3" code="error.title.attention" />
        <FailureText failure={failure} />
      </div>
    );
  }

  return (
    <ReservationPage
      className="reservationinfo"
      titleCode={TITLE}
      bodyScope="ReservationInfo"
      bodyCode={COMPONENT}
      loading={state === "loading"}
    >
      <Headline type="h2" code={TITLE} />
      <ReservationInstructions />
      <div className="contentbox">
        {renderCMSComponents(config, answer?.components, "cmswysiwygcomponent")}
      </div>
    </ReservationPage>
  );
}
