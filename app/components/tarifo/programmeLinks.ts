import type { LinkListEntry } from "@app/components/common/LinkList";

export const advantagesLink: LinkListEntry = { code: "tarifo.common.advantages", href: "/c/tfcvorteile" };

/** What the card brings, for those who have one and those who don't. */
export const programmeLinks: LinkListEntry[] = [
  { code: "tarifo.common.monthlyOffers", href: "monthlyoffers" },
  advantagesLink,
];
