import type { Config } from "@core/configuration/configuration";
import { environment } from "@core/environment";
import { isMobileSetting } from "@core/locale/isMobileSetting";

/** Lets the path of a picture lead to where this setting keeps the package's files. */
export function replaceResourcePath(config: Config, path: string): string {
  return path.replace(/^(?:\/|\.\.\/)/, resourceRoot(config));
}

const DEVELOPMENT_HOST = "localhost:3000";

function resourceRoot(config: Config): string {
  const { isNative, isSSR } = environment();
  if (isNative) return "";
  const isDevelopment = !isSSR && window.location.host === DEVELOPMENT_HOST;
  return isMobileSetting() || isDevelopment ? "/" : `/static/react/${config.get("rail")}/`;
}
