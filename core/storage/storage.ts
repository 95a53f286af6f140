import { StorageHandler } from "./StorageHandler";
import type { DeviceStorage } from "./types";

/** The one handler of the shop; every switcher below changes its store. */
export const storeInstance = new StorageHandler();

const switchTo = (type: string) => () => {
  storeInstance.setType(type);
  return storeInstance;
};

export const storage: DeviceStorage = {
  default(type) {
    storeInstance.applyDefaultStorageType(type);
    return storeInstance;
  },
  local: switchTo("local"),
  session: switchTo("session"),
  cookie: switchTo("cookie"),
};
