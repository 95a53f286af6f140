import { openModalOnPage } from "@app/actions/openModalOnPage";
import { useAppDispatch } from "@app/store/hooks";
import { replaceResources } from "@app/utils/commonutils";
import { Markup } from "@core/markup/Markup";
import { useAppContext } from "@core/react/AppContext";
import type { MouseEvent } from "react";

/** The ids by which the text marks them. */
const DOCUMENTS = ["contract", "confirmation"];

/** Says where the order number stands; the name of a document opens a picture of it. */
export function OrderNumberHelp() {
  const { config, locale } = useAppContext();
  const dispatch = useAppDispatch();

  function showDocument({ target }: MouseEvent) {
    if (!(target instanceof Element && DOCUMENTS.includes(target.id))) return;
    const title = locale.getMessage(`orderstatus.inquiry.${target.id}`);
    const picture = replaceResources(
      config,
      `/resources/images/${target.id}-${config.get("countryCode")}.png`,
    );
    const content = <img className="orderstatus-inquiry__document" src={picture} alt={title} />;
    dispatch(openModalOnPage({ title, content }));
  }

  return (
    <Markup
      className="orderstatus-inquiry--info"
      html={locale.getMessage("orderstatus.inquiry.info", "")}
      onClick={showDocument}
    />
  );
}
