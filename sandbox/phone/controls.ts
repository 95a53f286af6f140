import type { PushMessage, UniversalLink } from "@core/phoneBridge";
import type { Whereabouts } from "./position";

/** What a person, or a test, does to the phone that the shop runs on: `phoneControls` of the app's page. */
export interface PhoneControls {
  comeBack(): void;
  receivePush(message: PushMessage): void;
  /** The switch in an iPhone's settings; the app reads it when it comes back. */
  allowPush(allowed: boolean): void;
  openLink(link: UniversalLink): void;
  /** New web content has come over the air and waits for a restart. */
  installContent(): void;
  /** Answers the scanner that waits. */
  scan(text: string): void;
  cancelScan(): void;
  setPosition(whereabouts: Whereabouts): void;
  setOnline(online: boolean): void;
  /** What the shop has asked of the phone, newest last. */
  log: string[];
}

declare global {
  interface Window {
    phoneControls?: PhoneControls;
  }
}
