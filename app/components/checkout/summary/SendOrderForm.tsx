/*
 * Asks for the consents that the shop requires and calls onSend only once they are all ticked. One
 * list of consents drives both the boxes and the check on the button, so a consent that is not
 * shown cannot block the order. A press that comes too early marks the open boxes and tracks an
 * error instead.
 */
import { Button } from "@app/components/common/Button";
import Message from "@app/components/common/Message";
import { trackError } from "@app/utils/trackingutils";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { useState } from "react";
import "./SendOrderForm.css";

/**
 * The keys also serve as box ids and as part of the label codes, such as
 * checkout.summary.agb.label.
 */
const errorCodes = { agb: "validationAgb", gdpr: "validationGdpr" };

type Consent = keyof typeof errorCodes;

const checkGdprCountry = (config: Config) =>
  config.supportsFeatureCode(environment().isNative ? "dornmobile.native.gdpr" : "dornmobile.web.gdpr");

/** The consents and the order button. */
export function SendOrderForm({ onSend }: { onSend: () => void }) {
  const { config } = useAppContext();
  // A box that was never touched has no entry, and shows no error.
  const [checked, setChecked] = useState<Partial<Record<Consent, boolean>>>({});
  const consents: Consent[] = checkGdprCountry(config) ? ["agb", "gdpr"] : ["agb"];

  // Only the first missing consent is tracked, though each one still open shows its error.
  function onSendOrderButtonTap() {
    const missing = consents.find((kind) => !checked[kind]);
    if (!missing) return onSend();
    // The spread comes last so that ticks survive. With agb ticked and gdpr untouched, this gives
    // agb true and gdpr false, and only gdpr turns invalid.
    setChecked({ agb: false, gdpr: false, ...checked });
    trackError(config, { message: `mobile.${errorCodes[missing]}`, source: `sendOrderForm - ${missing}` });
  }

  return (
    <div className="contentbox send-order">
      {consents.map((kind) => {
        // Strictly false, as undefined means untouched. Taking a tick away also stores false, so
        // the error then shows without a press.
        const isMissing = checked[kind] === false;
        return (
          <div key={kind} className="localizable-field__labelpos-inline">
            <label htmlFor={kind}>
              <input
                id={kind}
                type="checkbox"
                className={isMissing ? "invalid" : undefined}
                aria-required
                aria-invalid={isMissing || undefined}
                checked={checked[kind] ?? false}
                onChange={() => setChecked({ ...checked, [kind]: !checked[kind] })}
              />
              <Message code={`checkout.summary.${kind}.label`} />
              <span aria-live="polite">
                {isMissing && <Message code={errorCodes[kind]} className="form-errors" />}
              </span>
            </label>
          </div>
        );
      })}
      <Button
        className="btn btn--high btn--full btn--action"
        text="checkout.summary.button.buy"
        useATag={false}
        dataTrackingScope="buy"
        onClick={onSendOrderButtonTap}
      />
    </div>
  );
}
