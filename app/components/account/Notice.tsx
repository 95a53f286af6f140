import Message from "@app/components/common/Message";
import clsx from "clsx";

/** A box that says why a page of the account can't do all that it should; by default, that its load has failed. */
export function Notice({ code = "error.message.default", className }: { code?: string; className?: string }) {
  return (
    <div className={clsx("contentbox errormessages", className)} role="status">
      <Message tagName="p" code={code} />
    </div>
  );
}
