import { isDrawnByServer } from "@core/environment";
import { useAppContext } from "@core/react/AppContext";
import { replaceResourcePath } from "@shared/utils/replaceResourcePath";
import { useState } from "react";

/** The server names the brand's folder, and its picture stays; else every brand's pictures lie at one address. */
export function ErrorImage() {
  const { config } = useAppContext();
  const [isServed] = useState(isDrawnByServer);
  const folder = isServed ? "sandrik/" : "";
  return (
    <img
      className="errorImage"
      src={replaceResourcePath(config, `/resources/images/${folder}error.png`)}
      alt=""
    />
  );
}
