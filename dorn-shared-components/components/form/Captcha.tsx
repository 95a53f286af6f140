import { useAppContext } from "@core/react/AppContext";
import { useLatest } from "@core/react/useLatest";
import { readableFailure } from "@core/requests/outcome";
import { webStorage } from "@core/storage/webStorage";
import { showErrors } from "@shared/actions/errors";
import type { SharedDispatch } from "@shared/reducers/reducers";
import { type CaptchaInstance, type CaptchaSettings, createCaptcha } from "@shared/utils/captchaService";
import { ClassNamePrefix } from "@shared/utils/prefixedClassNames";
import { memo, type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { useDispatch } from "react-redux";

interface CaptchaProps extends Pick<CaptchaSettings, "size" | "badge" | "type" | "theme"> {
  /** Receives the answer token after `execute`. */
  onChange?: (token: string) => void;
  /** The last token no longer counts. */
  onExpired?: () => void;
  /** The check could not run, which the customer has been told. */
  onError?: () => void;
  className?: string;
  ref?: Ref<CaptchaInstance>;
}

/** Tells people from machines before a form is sent. */
export const Captcha = memo(
  ClassNamePrefix(function Captcha(props: CaptchaProps) {
    const { className, ref } = props;
    const context = useAppContext();
    const dispatch = useDispatch<SharedDispatch>();
    const container = useRef<HTMLDivElement>(null);
    const captcha = useRef<CaptchaInstance>(null);
    const latest = useLatest({ props, context, dispatch });

    useEffect(() => {
      if (!container.current) return;
      const { size = "invisible", badge = "inline", type = "image", theme = "light" } = latest.current.props;
      const { config, locale } = latest.current.context;
      const { scriptUrl = "", sitekey, testSitekey, magicToken } = config.get("captcha") ?? {};
      const bypass =
        Boolean(magicToken) && webStorage("local").getItem("CaptchaFrontendBypass") === magicToken;
      captcha.current = createCaptcha(container.current, scriptUrl, {
        sitekey: bypass ? testSitekey : sitekey,
        size,
        badge,
        type,
        theme,
        callback: (token) => latest.current.props.onChange?.((bypass && magicToken) || token),
        "expired-callback": () => latest.current.props.onExpired?.(),
        // The form waits for a token that will not come.
        "error-callback": () => {
          latest.current.dispatch(showErrors(readableFailure(null, locale)));
          latest.current.props.onError?.();
        },
      });
      return () => {
        captcha.current = null;
      };
    }, [latest]);

    useImperativeHandle(ref, () => ({
      execute: () => captcha.current?.execute(),
      reset: () => captcha.current?.reset(),
    }));

    return (
      <div className={className}>
        <div ref={container} className="recaptcha" />
      </div>
    );
  }),
);
