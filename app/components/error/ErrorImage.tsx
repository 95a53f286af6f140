import { environment } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { replaceResourcePath } from "@shared/utils/replaceResourcePath";

/** The server names the brand's folder; in the browser every brand's pictures lie at one address. */
export function ErrorImage() {
  const { config } = useAppContext();
  const folder = environment().isSSR ? "sandrik/" : "";
  return (
    <img
      className="errorImage"
      src={replaceResourcePath(config, `/resources/images/${folder}error.png`)}
      alt=""
    />
  );
}
