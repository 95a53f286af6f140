/*
 * Lets a visitor subscribe an e-mail address to the newsletter, within the frame of the account
 * pages. The form starts with the customer's own address when one is logged in. Submitting sends
 * the address through an action; success opens a confirmation dialog, while an error reaches the
 * form from the newsletter part of the store. The page shows as loading while the request runs or
 * the current user is being fetched.
 */
import { openModal } from "@app/actions/modal";
import { subscribeToNewsletter } from "@app/actions/newsletter";
import { ACCOUNT_TITLE, AccountPage } from "@app/components/account/AccountPage";
import Message from "@app/components/common/Message";
import { useAppDispatch, useAppSelector } from "@app/store/hooks";
import type { FieldValues } from "@core/forms/fieldState";
import { textOf } from "@core/forms/fieldTexts";
import { useAppContext } from "@core/react/AppContext";
import { useSubmit } from "@core/requests/hooks";
import { useMemo } from "react";
import { NewsletterSubscribeForm } from "./NewsletterSubscribeForm";

const TITLE = "account.accountOverview.newsletter";

/**
 * Depends on no state or props, so one element made at load time serves every opening of the
 * dialog.
 */
const confirmation = (
  <div className="newsletter__status__inner">
    <Message tagName="p" code="account.newsletter.subscribed" />
  </div>
);

export default function Newsletter() {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  const { loggedIn, currentUser, requestCurrentUserLoading } = useAppSelector(({ account }) => account);
  const error = useAppSelector(({ newsletter }) => newsletter.error);
  const { submit, isRunning } = useSubmit(subscribeToNewsletter, { keepsLast: true });
  // A user may be in the store without being logged in; the field then starts empty.
  const ownEmail = loggedIn ? currentUser?.uid : undefined;
  // Keeps the same object until the address itself changes. Otherwise each render, such as the one
  // when sending begins, would hand the form new initial data.
  const initialFormData = useMemo(() => ({ email: ownEmail }), [ownEmail]);

  async function subscribe({ email }: FieldValues) {
    const { state } = await submit({ email: textOf(email) });
    // The outcome comes back as a state, so it has to be looked at: without this check a refused
    // subscription would be confirmed too.
    if (state === "done") dispatch(openModal({ content: confirmation }));
  }

  return (
    <AccountPage
      title={TITLE}
      levels={[ACCOUNT_TITLE, TITLE]}
      bodyScope="Newsletter"
      className="accountnewsletterview"
      headline={{ borderBottom: !config.isSndr }}
      loading={isRunning || requestCurrentUserLoading}
    >
      <div className="contentbox contentbox--noborder">
        <div className="contentbox__inner newsletter__text">
          <Message tagName="p" code="account.newsletter.text" />
          <Message tagName="ul" code="account.newsletter.text.list" className="contentlist--big" />
        </div>
        <div className="contentbox__inner contentbox__inner--noborder newsletter__status">
          <NewsletterSubscribeForm
            formName="NewsletterSubscribeForm"
            initialFormData={initialFormData}
            error={error}
            onSubmit={subscribe}
          />
        </div>
      </div>
    </AccountPage>
  );
}
