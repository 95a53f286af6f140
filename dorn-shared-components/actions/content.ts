/*
 * Wraps the infobox request as a shared read and hands the optional test IP on to the content API
 * as it came.
 */
import { actionTypes } from "@shared/actionTypes";
import { content } from "@shared/api/content";
import { read, type SharedRequest } from "./requests";

/** Asks for the country infobox. */
export function getInfobox(geoTestIp?: string | null): SharedRequest {
  return read({
    type: actionTypes.SHARED_GET_INFOBOX_CONTENT,
    send: ({ config }) => content(config).getInfobox(geoTestIp),
  });
}
