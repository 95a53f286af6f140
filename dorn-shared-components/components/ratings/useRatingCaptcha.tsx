import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { usePressOutside } from "@core/react/usePressOutside";
import { useRequest } from "@core/requests/hooks";
import { isFeatureEnabled } from "@shared/actions/configuration";
import { showErrors } from "@shared/actions/errors";
import { Captcha } from "@shared/components/form/Captcha";
import type { FormViewProps } from "@shared/forms/createForm";
import type { SharedDispatch, SharedState } from "@shared/reducers/reducers";
import type { CaptchaInstance } from "@shared/utils/captchaService";
import { type RefObject, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import type { FieldName } from "./ratingRules";

/** The rating form's way out: through the captcha, where the back end wants one and the app has no token. */
export function useRatingCaptcha(
  { onSubmit, setFieldValue, error }: FormViewProps<FieldName>,
  element: RefObject<Element | null>,
) {
  const { config } = useAppContext();
  const dispatch = useDispatch<SharedDispatch>();
  const feature = config.get("featureFlagCodes.ratingCaptcha") ?? "";
  const isOn = useSelector(({ sharedConfiguration }: SharedState) => sharedConfiguration.features[feature]);
  const isMounted = isOn && !config.get("captcha.nativeToken");
  const featureCheck = useRequest(isFeatureEnabled);
  const captcha = useRef<CaptchaInstance>(null);
  const wasRefusedWithout = useRef(false);
  const [isWorking, setWorking] = useState(false);
  const stopWaiting = () => setWorking(false);
  // The service says nothing when its question is closed, which a press beside it does.
  usePressOutside(element, stopWaiting);

  function preSubmit() {
    if (!captcha.current) return onSubmit();
    captcha.current.reset();
    captcha.current.execute();
    setWorking(true);
  }
  const send = () => onSubmit(null, preSubmit);

  function onCaptchaChange(token: string) {
    stopWaiting();
    setFieldValue("captcha", token);
    onSubmit();
  }
  const onCaptchaExpired = () => setFieldValue("captcha", "");

  useNewRecord(error, () => {
    if (!error) return;
    captcha.current?.reset();
    onCaptchaExpired();
    wasRefusedWithout.current = !isMounted;
    // The captcha may have been switched on since the shop has started.
    if (error.errors?.[0]?.subject === "captcha") void featureCheck.run(feature);
  });

  useNewRecord(featureCheck.isRunning, (isRunning) => {
    if (isRunning) return;
    if (isMounted && wasRefusedWithout.current) return send();
    // The captcha has no field that could show this.
    dispatch(showErrors({ errors: [{ message: error?.errors?.[0]?.message }] }));
  });

  const widget = isMounted && (
    <Captcha
      ref={captcha}
      badge="inline"
      onChange={onCaptchaChange}
      onExpired={onCaptchaExpired}
      onError={stopWaiting}
    />
  );
  return { send, widget, isChecking: isWorking || featureCheck.isRunning };
}
