import { Captcha } from "@shared/components/form/Captcha";
import { Button } from "@shared/components/link/Button";
import type { CaptchaInstance } from "@shared/utils/captchaService";
import { useRef, useState } from "react";

/** The captcha as a form uses it; the sandbox's widget lets you choose how the check ends. */
export function CaptchaCheck() {
  const captcha = useRef<CaptchaInstance>(null);
  const [outcome, setOutcome] = useState("not checked yet");
  return (
    <div>
      <Captcha
        ref={captcha}
        onChange={(token) => setOutcome(`passed with ${token}`)}
        onExpired={() => setOutcome("expired")}
      />
      <p role="status">{outcome}</p>
      <Button
        title="Check"
        className="button -default -action"
        onClick={() => {
          setOutcome("checking");
          captcha.current?.reset();
          captcha.current?.execute();
        }}
      />
    </div>
  );
}
