import { Button } from "./Button";
import Message from "./Message";

interface LoadFailureProps {
  className?: string;
  onRetry: () => void;
}

/** Stands where something could not be loaded: it says so, and lets the customer ask again. */
export function LoadFailure({ className, onRetry }: LoadFailureProps) {
  return (
    <div className={className} role="alert">
      <Message tagName="p" code="error.message.default" />
      <Button
        useATag={false}
        className="btn btn--secondary"
        text="shared.onlineofflineorder.reload.button.text"
        onClick={onRetry}
      />
    </div>
  );
}
