import "./environment";
import { appSetup } from "@app/app";
import { UrlHelper } from "@core/utils/url";
import { configurationTables, readHostSettings } from "./hostSettings";

globalThis.vokCore.Utils = { UrlHelper: new UrlHelper() };
appSetup(...configurationTables(readHostSettings()));
