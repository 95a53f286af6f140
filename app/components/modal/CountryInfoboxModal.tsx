/*
 * Fetches the infobox once the component is mounted and puts it in line as a dialog, unless a
 * cookie says that it has been dealt with. The component itself draws nothing: its effect starts a
 * thunk, which loads the content, reads it back from the store and builds title and buttons from
 * it. A press on an effective button sets the cookie, which stops the next mount before any
 * request.
 */
import { closeModal } from "@app/actions/modal";
import { openModalInTurn } from "@app/actions/openModalInTurn";
import { Button } from "@app/components/common/Button";
import type { AppThunk } from "@app/reducer/reducers";
import { useAppDispatch } from "@app/store/hooks";
import { openLink } from "@app/utils/linkutils";
import { createImageUrl } from "@app/utils/urlutils";
import type { CmsLinkComponent } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import { getExpirationDate } from "@core/storage/cookies";
import type { DeviceStorage } from "@core/storage/types";
import type { Media } from "@core/urls/media";
import { getInfobox } from "@shared/actions/content";
import { getCountryInfobox } from "@shared/selectors/content";
import clsx from "clsx";
import { useEffect } from "react";

const DISCARDED = "discard-infobox";
const DAYS_DISCARDED = 365;

/** Shows visitors from another country once what the back end has to tell them. */
export function CountryInfoboxModal() {
  const { storage } = useAppContext();
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!storage.cookie().get(DISCARDED)) void dispatch(showCountryInfobox(storage));
  }, [dispatch, storage]);
  return null;
}

function showCountryInfobox(storage: DeviceStorage): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    // Has to be awaited, because the selector below reads the answer from the state.
    await dispatch(getInfobox(storage.cookie().get<string>("geoTestIp", null, { omitPrefix: true })));
    const { titleComponent, buttonComponents } = getCountryInfobox(getState());
    // A box without a title or without buttons is not opened, and no cookie is set, so a later
    // mount asks again.
    if (!titleComponent || buttonComponents.length === 0) return;

    // The class "close" goes before an address: a button with both only closes the dialog. One
    // with neither returns early and leaves the cookie unset.
    function handleCountryInfoButtonClick({ url, cssClass }: CmsLinkComponent) {
      const closes = cssClass === "close";
      if (!closes && !url) return;
      // Written before the link is opened, since that may leave the page.
      storage.cookie().set(DISCARDED, true, { expiration: getExpirationDate(DAYS_DISCARDED) });
      if (closes) dispatch(closeModal());
      else if (url) openLink(url);
    }

    const { config } = getState();
    dispatch(
      openModalInTurn({
        classNames: "country-infobox",
        title: <Markup className="country-infobox__title" html={titleComponent.title} />,
        content: (
          <div>
            <Markup className="country-infobox__info-text" html={titleComponent.content} />
            <div className="country-infobox__buttons-container">
              {buttonComponents.map((button, position) => (
                <Button
                  key={button.uid}
                  text={button.linkName}
                  isRawText
                  className={clsx(
                    "country-infobox__button btn btn--full",
                    position === 0 ? "btn--action" : "btn--tertiary",
                  )}
                  icon={
                    <img
                      className="country-infobox__button-icon"
                      src={iconAddress(config, button.image)}
                      alt=""
                    />
                  }
                  useATag={false}
                  onClick={() => handleCountryInfoButtonClick(button)}
                />
              ))}
            </div>
          </div>
        ),
      }),
    );
  };
}

function iconAddress(config: Config, image: Media = {}): string | undefined {
  // The provider is only a default; one given by the image itself overrides it, as the image is
  // spread last.
  const address = createImageUrl(config, { mediaProvider: "HYBRIS", ...image });
  // The address may come as a string or as a list, of which the first entry is taken. An empty
  // result becomes undefined, so that React leaves out the src attribute.
  return (typeof address === "string" ? address : address?.[0]?.url) || undefined;
}
