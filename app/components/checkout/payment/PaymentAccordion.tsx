/*
 * Draws the offered modes as a group of panels, of which the one whose code equals openOption is
 * open. It keeps no state: a toggle only reports its code, and the parent answers with a new
 * openOption. The complaint about a missing choice is likewise the parent's to set and to
 * withdraw.
 */
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { useAppContext } from "@core/react/AppContext";
import { FoldingPanel } from "@core/react/FoldingPanel";
import clsx from "clsx";
import type { PaymentOption } from "./PaymentOption";

interface PaymentAccordionProps {
  options: PaymentOption[];
  /**
   * When it is undefined, or names a mode that is not in options, no panel is open.
   */
  openOption?: string;
  /** The customer wanted to go on without a choice. */
  isInvalid: boolean;
  onOpen: (code: string) => void;
}

/**
 * An option's content goes before the mode's redirectHint, but the default steps in for undefined
 * only: a content of null leaves the panel empty.
 */
export function PaymentAccordion({ options, openOption, isInvalid, onOpen }: PaymentAccordionProps) {
  const { locale } = useAppContext();
  return (
    <div className="accordion">
      <div
        className="accordionoptions"
        role="radiogroup"
        aria-label={locale.getMessage("checkout.payment.title")}
      >
        {options.map(({ mode: { code, name, logo, redirectHint }, content = redirectHint }) => (
          <FoldingPanel
            key={code}
            isChoice
            open={code === openOption}
            onToggle={() => onOpen(code)}
            className="accordionelement"
            headerClass={clsx("accordion__toggle", code, isInvalid && "invalid")}
            bodyClass={clsx("accordion__content", code)}
            data-tracking-scope="PaymentMode"
            data-tracking-code={code}
            header={
              <>
                <span className="optiontitle">{name}</span>
                <Image image={logo} className="optionimage" height={18} />
              </>
            }
          >
            {content && <div className="accordion__content__inner">{content}</div>}
          </FoldingPanel>
        ))}
      </div>
      <div role="alert">
        {isInvalid && (
          <Message tagName="div" className="errormessages" code="validationPresencePaymentmethod" />
        )}
      </div>
    </div>
  );
}
