/*
 * Draws one brochure and makes its whole box pressable. A tap is tracked under the title, then the
 * address is sanitized, completed for the phone app if it is a bare path, and opened in a new
 * window. A brochure without an address is still shown, but marked as disabled, and a tap on it
 * does nothing.
 */
import { trackEventAction } from "@app/actions/tracking";
import { FormattedDate } from "@app/components/common/FormattedDate";
import { Image } from "@app/components/common/Image";
import Message from "@app/components/common/Message";
import { useAppDispatch } from "@app/store/hooks";
import { sanitize } from "@app/utils/linkutils";
import { openInNewWindow } from "@app/utils/urlutils";
import type { BrochureRecord } from "@core/brochures/types";
import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { pressable } from "@core/react/pressable";
import type { MouseEvent } from "react";

const THUMBNAIL_WIDTH = 104;

/** A brochure; a tap anywhere on it opens its file outside the shop. */
export function Brochure({ brochure }: { brochure: BrochureRecord }) {
  const { config } = useAppContext();
  const dispatch = useAppDispatch();
  // The defaults step in for undefined only, so a missing title is tracked as an empty text.
  const { code, restType, thumbnail, title = "", text, validFrom = "", validTo = "", downloadUrl } = brochure;

  function open(event: MouseEvent) {
    event.preventDefault();
    if (!downloadUrl) return;
    // Tracked before the address is looked at, so the tap counts even when the address turns out
    // not to open.
    dispatch(trackEventAction({ data: ["trackEvent", "Prospekte", "angesehen", title], submit: true }));
    openInNewWindow(fileAddress(config, downloadUrl), true, false);
  }

  return (
    <div className="brochure" {...pressable(open)} aria-disabled={!downloadUrl}>
      <div className="contentbox" data-tracking-scope={restType} data-tracking-code={code}>
        <Image image={thumbnail} className="brochureimage" width={THUMBNAIL_WIDTH} />
        <p className="brochure-title">{title}</p>
        <Message tagName="p" className="brochure-validity" code="cms.brochures.validity" />
        <p className="brochure-validity">
          <FormattedDate date={validFrom} />
          &nbsp;-&nbsp;
          <FormattedDate date={validTo} />
        </p>
        <p className="brochure-text">{text}</p>
        <div className="icon icon--download" data-tracking-scope="download">
          <Message code="cms.brochures.download" />
        </div>
      </div>
    </div>
  );
}

/** The phone app's own page has no host that a path could lead to. */
function fileAddress(config: Config, url: string): string {
  const address = sanitize(url);
  // One leading slash makes a path, two name a host: "/medias/a.pdf" matches, "//media.test/a.pdf"
  // does not.
  const isPath = /^\/(?!\/)/.test(address);
  return environment().isNative && isPath ? `${config.get("baseHybrisImageUrl")}${address}` : address;
}
