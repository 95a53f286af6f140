import { getCMSComponentsAction } from "@app/actions/cms";
import { CustomSlider, type Slider } from "@app/components/common/CustomSlider";
import { useAppSelector } from "@app/store/hooks";
import { getMeta } from "@app/utils/seoutils";
import type { CmsComponent, CmsHeader } from "@core/cms/types";
import { useAppContext } from "@core/react/AppContext";
import { useNewRecord } from "@core/react/useNewRecord";
import { useLoad } from "@core/requests/useLoad";
import { useEffect, useRef } from "react";
import { useStepView } from "../useStepView";
import { IntroSlide } from "./IntroSlide";
import "./OnboardingIntro.css";

/** Who comes back finds the last slide again, with its ways to login and registration. */
let carouselStartIndex = 0;

/** A few pictures about the app. Without any, the shop opens, and the next start tries again. */
export function OnboardingIntro() {
  const { config, locale, history, storage } = useAppContext();
  const code = config.get("cms.onboardingIntroSliderContainer") ?? "";
  // Only this request counts: the store's list is that of whichever screen was answered last.
  const { state, answer } = useLoad(getCMSComponentsAction([code]));
  const lastList = useAppSelector(({ cms }) => cms.cmsComponents);
  const slides = getHeaderComponents(state === "loading" ? lastList : answer?.components);
  useStepView("onboarding.intro.title");

  useNewRecord(state, () => {
    if (slides.length > 0) return;
    storage.session().set("onboardingCmsFailure", true);
    history.push("/");
  });

  return (
    <>
      {getMeta(config, locale, { bodyScope: "OnboardingIntro", bodyCode: code })}
      {slides.length > 0 && <IntroCarousel slides={slides} />}
    </>
  );
}

function getHeaderComponents(components?: CmsComponent[] | null): CmsHeader[] {
  const container = components?.find(({ className }) => className === "RESTCmsSliderContainerDTO");
  return container?.components?.filter(({ className }) => className === "RESTCmsHeaderComponentDTO") ?? [];
}

function IntroCarousel({ slides }: { slides: CmsHeader[] }) {
  const frame = useRef<HTMLDivElement>(null);
  const slider = useRef<Slider>(null);
  const lastSlide = slides.length - 1;
  const initialSlide = useRef(Math.min(carouselStartIndex, lastSlide)).current;

  useEffect(() => handleDecoratorOffset(frame.current, initialSlide), [initialSlide]);
  useEffect(() => {
    carouselStartIndex = Math.max(carouselStartIndex, lastSlide);
  }, [lastSlide]);

  return (
    <div ref={frame} className="onboarding-intro">
      <CustomSlider
        sliderRef={slider}
        lazyLoad={false}
        initialSlide={initialSlide}
        beforeChange={(_, nextSlide) => handleDecoratorOffset(frame.current, nextSlide)}
      >
        {slides.map((header, index) => (
          <IntroSlide
            // biome-ignore lint/suspicious/noArrayIndexKey: a slide is its place in the row
            key={index}
            header={header}
            isLast={index === lastSlide}
            onProceed={() => slider.current?.next()}
          />
        ))}
      </CustomSlider>
    </div>
  );
}

/** Keeps the dots above the buttons, of which the last slide has more than the others. */
function handleDecoratorOffset(frame: HTMLElement | null, slide: number) {
  const height = frame?.querySelectorAll<HTMLElement>(".onboarding-poster__buttons")[slide]?.offsetHeight;
  const dots = frame?.querySelector<HTMLElement>(".slick-dots");
  if (height && dots) dots.style.bottom = `${height + 10}px`;
}
