import { AccountPage, type AccountPageProps } from "@app/components/account/AccountPage";
import "./TarifoPage.css";

/** The price card's screens look like the account's, and each reports its view under its own title. */
export function TarifoPage(page: AccountPageProps & { title: string }) {
  return <AccountPage levels={[page.title]} className="tarifo-page" {...page} />;
}
