/*
 * Shows name, number and barcode of the card from the store's tarifoData, and loads nothing
 * itself. The barcode is an image whose address is built from the configuration and the number,
 * and a tap on it leads to the larger view at /tarifozoom. Below it stand the links for the
 * holder, followed by the general ones of the programme.
 */
import { LinkList } from "@app/components/common/LinkList";
import Message from "@app/components/common/Message";
import { useAppSelector } from "@app/store/hooks";
import { barcodeUrl } from "@app/utils/tarifoutils";
import { useAppContext } from "@core/react/AppContext";
import { Link } from "@core/router/Link";
import { maskCardNumber } from "@core/utils/withoutSecrets";
import { programmeLinks } from "./programmeLinks";
import { TarifoPage } from "./TarifoPage";
import "./TarifoOverview.css";

/** The card as the holder shows it at the till. */
export function TarifoOverview() {
  const { config, locale } = useAppContext();
  const { tarifoData, loading } = useAppSelector(({ tarifo }) => tarifo);
  // The number can be missing: then the barcode and its link are left out, and the mask gets an
  // empty text. The page's bodyCode takes the masked number, because it ends up in the body's data
  // attributes, where other scripts can read it.
  const { tfNr, lastname } = tarifoData;

  return (
    <TarifoPage
      title="tarifo.tarifoOverview.title"
      bodyScope="BonusCardOverview"
      metaData={{ noFollow: false, bodyCode: maskCardNumber(tfNr ?? "") }}
      loading={loading}
    >
      <div className="contentbox">
        <div className="tarifo-card">
          <div>
            <Message code="form.label.lastName" />: <b>{lastname}</b>
          </div>
          <div>
            <Message code="form.label.tarifoNumber" />: <b>{tfNr}</b>
          </div>
          {tfNr && (
            <Link to="/tarifozoom" className="tarifo-card__barcode">
              <img
                src={barcodeUrl(config, tfNr)}
                alt={locale.getMessage("form.label.tarifoNumber")}
                width={210}
                height={65}
              />
            </Link>
          )}
        </div>
      </div>
      <LinkList
        links={[
          { code: "tarifo.actions.lost", href: "/lostpass" },
          { code: "tarifo.actions.modifydata", href: "/tarifochangedata" },
          ...programmeLinks,
        ]}
      />
    </TarifoPage>
  );
}
