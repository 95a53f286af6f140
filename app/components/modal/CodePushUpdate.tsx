import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";

/** Says that new web content waits for a restart of the phone app. */
export function CodePushUpdate({ onApply }: { onApply: () => void }) {
  return (
    <div className="checkupdatemodal__inner">
      <Message code="notification.codePushUpdate.message" tagName="p" />
      <div className="modal__buttons modal__buttons--codepush">
        <Button
          className="btn btn--full btn--action"
          text="notification.codePushUpdate.apply"
          useATag={false}
          onClick={onApply}
        />
      </div>
    </div>
  );
}
