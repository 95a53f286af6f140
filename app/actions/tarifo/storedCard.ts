import { storage } from "@core/storage/storage";
import type { TarifoData } from "@core/tarifo/types";

/** The card that this device logs in by itself. */
export function storedCard(): TarifoData {
  return {
    tfNr: storage.local().get<string | number>("tfNr"),
    lastname: storage.local().get<string>("tfLastname"),
  };
}

export function storeCard({ tfNr, lastname }: TarifoData) {
  storage.local().set("tfNr", tfNr);
  storage.local().set("tfLastname", lastname);
}
