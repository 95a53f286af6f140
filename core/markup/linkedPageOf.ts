import { targetOfLink } from "./extractLinkInformation";

const CONTENT_PAGE = /^#?\/(?:c|cms\/page|(?:cmspage|helpcenter)\/code)\/([^?#]+)/;

/** The code of the content page to which a drawn link leads, if it leads to one. */
export const linkedPageOf = (link: Element) => targetOfLink(link).match(CONTENT_PAGE)?.[1];
