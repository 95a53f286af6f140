/*
 * Picks a contact centre screen for the location passed in. One of three local components is
 * drawn, and each wraps its page in a frame that stands outside the gate, so the frame and its
 * footer appear even where the gate draws nothing.
 */
import { Route } from "@core/router/Route";
import type { RouteProperties } from "@core/router/RouterContext";
import { Switch } from "@core/router/Switch";
import { ContactCenterPage } from "@shared/pages/contactcenter/ContactCenterPage";
import { ContactTypePage } from "@shared/pages/contactcenter/ContactTypePage";
import { ThankYouPage } from "@shared/pages/contactcenter/ThankYouPage";
import { ContactCenterRoute } from "@shared/routing/ContactCenterRoute";
import { SharedGate } from "./SharedGate";
import { SharedScrollingContainer } from "./SharedScrollingContainer";
import { SharedTitleBar } from "./SharedTitleBar";

/** Everything below "/kontaktcenter". */
export default function SharedContactCenterRoutes({ location }: Pick<RouteProperties, "location">) {
  // The pattern with the optional code also fits "/kontaktcenter/danke", with "danke" as the code,
  // so the two fixed paths stand before it.
  return (
    <Switch location={location}>
      <ContactCenterRoute path="/kontaktcenter/danke" exact component={Thanks} />
      <ContactCenterRoute path="/kontaktcenter/form" exact component={PersonalData} />
      <Route path="/kontaktcenter/:code?" exact component={Question} />
    </Switch>
  );
}

const Question = ({ match }: RouteProperties) => (
  <SharedTitleBar>
    <SharedGate>
      <ContactCenterPage match={match} />
    </SharedGate>
  </SharedTitleBar>
);

const PersonalData = () => (
  <SharedTitleBar>
    <SharedGate>
      <ContactTypePage />
    </SharedGate>
  </SharedTitleBar>
);

const Thanks = () => (
  <SharedScrollingContainer>
    <SharedGate>
      <ThankYouPage />
    </SharedGate>
  </SharedScrollingContainer>
);
