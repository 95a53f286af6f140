/*
 * Offers the login for a card, with links to the screens around it. Loading and error come from
 * the store, because a login can also be started outside this form, for example with the stored
 * card by TarifoContainer. If such a login got no answer, a notice replaces the form and the
 * dialog is held back. Links that need a login first show a warning here instead of leading on.
 */
import { enterTarifo } from "@app/actions/tarifo/loginTarifo";
import { storedCard } from "@app/actions/tarifo/storedCard";
import { LinkList } from "@app/components/common/LinkList";
import { Notice } from "@app/components/common/Notice";
import { UnreachableNotice } from "@app/components/error/ShopUnreachable";
import { useAppSelector } from "@app/store/hooks";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useSubmit } from "@core/requests/hooks";
import { type MouseEvent, useState } from "react";
import { showLoginFailure } from "./cardDialogs";
import { cardPairOf } from "./forms/cardPair";
import { TarifoLoginForm } from "./forms/TarifoLoginForm";
import { programmeLinks } from "./programmeLinks";
import { TarifoPage } from "./TarifoPage";

/**
 * One value for both kinds, so setting one warning takes the other away.
 */
type Warning = "changeData" | "order";

/** A warning below the screen's edge would look as if the tap had done nothing. */
function bringIntoView(warning: HTMLElement | null) {
  // React calls a ref with the element when it appears and with null when it goes, hence the
  // optional call. The function stands outside the component to stay the same between renders; one
  // created inside would be called again on each render and scroll anew. With "nearest" a warning
  // already in full view does not move the page.
  warning?.scrollIntoView({ block: "nearest" });
}

/** Logs a card in, and leads to all that can be done without one. */
export function TarifoLogin() {
  const { history } = useAppContext();
  const { loading, error } = useAppSelector(({ tarifo }) => tarifo);
  const hasShopLogin = useAppSelector(({ account }) => account.loggedIn);
  const login = useSubmit(enterTarifo);
  const [warning, setWarning] = useState<Warning>();
  const showChangeDataWarning = warning === "changeData";
  // The shop login is asked for here too, not just at the link: it can become known while the
  // warning is open, which then disappears.
  const showTarifoOrderWarning = warning === "order" && !hasShopLogin;

  // The device has a card, which nobody has refused.
  const isCardUnanswered = error?.unanswered && login.outcome.state === "idle" && Boolean(storedCard().tfNr);

  // Not the form's outcome alone: the stored card and the linked one are logged in behind this screen too.
  useNewRecord(error, (failure) => failure && !isCardUnanswered && showLoginFailure(failure));

  // Builds the handler for one kind: warnOf("order") returns the function that stops the link from
  // being followed and sets "order".
  const warnOf = (kind: Warning) => (event: MouseEvent) => {
    event.preventDefault();
    setWarning(kind);
  };

  function handleRegister(event: MouseEvent) {
    event.preventDefault();
    history.push("/registerpass");
  }

  return (
    <TarifoPage
      title="tarifo.tarifoLogin.title"
      bodyScope="BonusCardLogin"
      metaData={{ noFollow: false }}
      loading={loading}
    >
      {isCardUnanswered ? (
        <UnreachableNotice />
      ) : (
        <TarifoLoginForm
          formName="tarifoLogin"
          onSubmit={(values) => login.submit(cardPairOf(values))}
          handleRegister={handleRegister}
        />
      )}
      <LinkList
        links={[
          { code: "tarifo.actions.activate", href: "/tarifoactivate" },
          { code: "tarifo.actions.lost", href: "/lostpass" },
          { code: "tarifo.actions.modifydata", href: "/tarifochangedata", onClick: warnOf("changeData") },
        ]}
      />
      {showChangeDataWarning && <Notice ref={bringIntoView} code="tarifo.change.loginwarning" />}
      <LinkList
        links={[
          {
            code: "tarifo.actions.orderpass",
            href: "/orderpass",
            onClick: hasShopLogin ? undefined : warnOf("order"),
          },
        ]}
      />
      {showTarifoOrderWarning && <Notice ref={bringIntoView} code="tarifo.change.account.loginwarning" />}
      <LinkList links={programmeLinks} />
    </TarifoPage>
  );
}
