import Message from "@app/components/common/Message";
import clsx from "clsx";
import type { Ref } from "react";

interface NoticeProps {
  code?: string;
  className?: string;
  ref?: Ref<HTMLDivElement>;
}

/** A box that says why a page can't do all that it should; by default, that its load has failed. */
export function Notice({ code = "error.message.default", className, ref }: NoticeProps) {
  return (
    <div ref={ref} className={clsx("contentbox errormessages", className)} role="status">
      <Message tagName="p" code={code} />
    </div>
  );
}
