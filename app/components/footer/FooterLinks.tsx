/*
 * Renders the footer's list of links from one of two sources. Link components found in the foot
 * page's "links" slot are shown if there are any; otherwise a fixed set of legal links takes their
 * place, cut down to the features that the configuration supports. Both branches produce the same
 * list markup, so the style sheet can treat them alike.
 */
import { LinkComponent } from "@app/components/common/LinkComponent";
import Message from "@app/components/common/Message";
import { getRedirectUrl } from "@app/utils/cmsutils";
import { formatString } from "@app/utils/formatutils";
import type { CmsPageData } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { useAppContext } from "@core/react/AppContext";
import clsx from "clsx";

export interface FootPageProps {
  /** The content page that fills the footer, once it is there. */
  footpageData?: CmsPageData;
}

/** The links of the foot page, or the legal ones while it has none. */
export function FooterLinks({ footpageData }: FootPageProps) {
  const { config } = useAppContext();
  const slot = footpageData?.contentSlots?.find(({ position }) => position === "links");
  // A missing page, slot or component list all end as an empty array here, so the single length
  // check below covers each of them.
  const links = slot?.components?.filter(({ className }) => className === "RESTCmsLinkComponentDTO") ?? [];
  if (!links.length) return <LegalLinks />;

  // An entry needs a name and at least one target to be shown. The name is also the React key, so
  // two links of the same name in one slot would clash.
  return (
    <ul className="footer__inner">
      {links
        .filter(
          ({ linkName, pageCode, categoryCode, productCode, url }) =>
            linkName && (pageCode || categoryCode || productCode || url),
        )
        .map((link) => (
          <li key={link.linkName} className="footer__item">
            <LinkComponent href={getRedirectUrl(config, link)}>{link.linkName}</LinkComponent>
          </li>
        ))}
    </ul>
  );
}

function LegalLinks() {
  const { config } = useAppContext();
  return (
    <ul className="footer__inner">
      {legalLinks(config)
        .filter(({ feature }) => config.supports(feature))
        .map(({ name, href }) => (
          <li
            key={name}
            className={clsx("footer__item", name === "newsletter" && "footer__item--newsletter")}
            data-nav={name}
          >
            <LinkComponent href={href}>
              <Message code={`footer.${name}`} />
            </LinkComponent>
          </li>
        ))}
    </ul>
  );
}

function legalLinks(config: Config) {
  const desktopShop = config.get("desktopBaseUrl");
  const newsletter = formatString(
    config.get("desktopUrlMapperTemplate"),
    desktopShop,
    `${desktopShop}/newsletter`,
  );
  // Each name does several jobs: it is the React key, the data-nav value and the end of the
  // message code, so "agb" reads "footer.agb". Renaming one means adding the matching message, and
  // "newsletter" also selects an extra class.
  return [
    { name: "imprint", feature: "footerImprint", href: `/c/${config.get("cms.imprint")}` },
    { name: "agb", feature: "footerAgb", href: `/c/${config.get("cms.agb")}` },
    { name: "privacy", feature: "footerPrivacy", href: `/c/${config.get("cms.privacy")}` },
    { name: "newsletter", feature: "newsletter", href: newsletter },
    {
      name: "saleterms",
      feature: "footerSaleTerms",
      href: `/c/${config.get("cms.saleterms")}`,
    },
  ];
}
