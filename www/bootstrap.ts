import "./environment";
import { appSetup } from "@app/app";
import { TrackingHelper } from "@core/utils/tracking";
import { UrlHelper } from "@core/utils/url";
import { configurationTables, readHostSettings } from "./hostSettings";

globalThis.vokCore.Utils = { UrlHelper: new UrlHelper(), TrackingHelper: new TrackingHelper() };
appSetup(...configurationTables(readHostSettings()));
