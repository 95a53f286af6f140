import { storage } from "@core/storage/storage";

const KEY = "zoomViewEntered";

/** Set while a picture is enlarged: whoever comes back from there has not viewed the product anew. */
export const zoomMark = {
  isSet: () => Boolean(storage.default().get(KEY)),
  set: () => storage.default().set(KEY, true),
  remove: () => storage.default().remove(KEY),
};
