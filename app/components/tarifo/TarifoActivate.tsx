/*
 * Asks whether the typed pair of name and number is right, and moves on to /tarifoactivateform
 * only after a yes. The path carries neither value: the next screen takes the pair from
 * useCheckedCard, and sends back here whoever comes without one.
 */
import { checkTarifo } from "@app/actions/tarifo/checkTarifo";
import Message from "@app/components/common/Message";
import type { FieldValues } from "@core/forms/fieldState";
import { useAppContext } from "@core/react/AppContext";
import { showPairFailure } from "./cardDialogs";
import { cardPairOf } from "./forms/cardPair";
import { TarifoCheckForm } from "./forms/TarifoCheckForm";
import { TarifoPage } from "./TarifoPage";
import { useSending } from "./useSending";

/** The first step for a card from a store: do name and number belong together? */
export function TarifoActivate() {
  const { config, locale, history } = useAppContext();
  const { send: handleActivate, isRunning } = useSending({
    request: (values: FieldValues) => checkTarifo(cardPairOf(values)),
    onDone: () => history.push("/tarifoactivateform"),
    // By the tests, a refusal reads as wrong credentials whether or not the answer gave a reason,
    // and a lost request gets the default message.
    onFailed: (failure) => showPairFailure(locale, failure),
  });

  return (
    <TarifoPage
      title="tarifo.tarifoActivate.title"
      bodyScope="BonusCardActivate"
      metaData={{ noFollow: false }}
      loading={isRunning}
    >
      <div className="contentbox">
        {config.isPllr && (
          <Message tagName="div" code="tarifo.activate.infotext" className="margin--bottom--small" />
        )}
        <TarifoCheckForm
          formName="tarifoActivate"
          submitButtonTitle="tarifo.link"
          onSubmit={handleActivate}
        />
      </div>
    </TarifoPage>
  );
}
