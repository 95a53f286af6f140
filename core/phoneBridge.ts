/**
 * The phone as the app's web view sees it. The phone's own script sets the global `dornPhone` before the shop
 * starts; a browser has none. Every optional member is a plugin that an app may be built without.
 *
 * The phone tells its events on the document: "deviceready" once (a listener that is added later is called at
 * once) and "resume" whenever the app comes back to the front.
 */
export interface PhoneBridge {
  platformId: "android" | "ios";
  device: { model: string; version: string };
  browser: InAppBrowser;
  cookies?: CookieInjection;
  universalLinks?: UniversalLinks;
  splashScreen?: { hide(): void };
  keyboard?: Keyboard;
  authDialog?: AuthDialog;
  push?: PushService;
  notificationPermission?: { isEnabled(): Promise<boolean> };
  scanner?: { scan(options?: ScanOptions): Promise<ScanResult> };
  sharing?: Sharing;
  pinterest?: Pinterest;
  files?: Files;
  fileOpener?: { open(nativeAddress: string, mimeType: string): void };
}

/** The bridge of the phone app; absent on the web. */
export function phoneBridge(): PhoneBridge | undefined {
  return globalThis.dornPhone;
}

export interface InAppBrowser {
  /**
   * "_system" leaves the app for the phone's browser or for the app that handles the address, "_blank" opens a
   * page above the shop. Options read like "location=yes,toolbar=no".
   */
  open(address: string, target: "_system" | "_blank", options: string): BrowserWindow;
}

export interface BrowserWindow {
  addEventListener(event: BrowserWindowEvent, listener: (event: { url: string }) => void): void;
  removeEventListener(event: BrowserWindowEvent, listener: (event: { url: string }) => void): void;
  executeScript(script: string): Promise<unknown>;
  close(): void;
}

export type BrowserWindowEvent = "loadstart" | "loadstop" | "exit";

export interface CookieInjection {
  /** Lets the web view keep cookies of this address. */
  inject(address: string): void;
}

export interface UniversalLinks {
  subscribe(event: "launchedAppFromLink", listener: (link: UniversalLink) => void): void;
}

/** A link of the shop's web address that the phone opened in the app. */
export interface UniversalLink {
  path: string;
  params: Record<string, string>;
  /** The fragment without its leading "#". */
  hash: string;
}

export interface Keyboard {
  scrollToTopOnHide(on: boolean): void;
  shrinkView(on: boolean): void;
}

export interface AuthDialog {
  authenticate(address: string, onSuccess: () => void, onFailure: (reason: unknown) => void): void;
}

export interface PushService {
  /** Asks the phone for its registration; the instance then reports "registration". */
  init(options: PushOptions): PushRegistration;
}

export interface PushOptions {
  ios: { sound: boolean; vibration: boolean; badge: boolean; clearBadge: boolean };
  android: { senderID?: string; icon: string; iconColor?: string };
}

export interface PushRegistration {
  on<Name extends keyof PushEvents>(event: Name, listener: (event: PushEvents[Name]) => void): void;
  /** Tells the phone that the current message has been handled. */
  finish(): void;
  unregister(onDone: () => void): void;
}

export interface PushEvents {
  registration: { registrationId: string };
  notification: PushMessage;
  error: unknown;
}

export interface PushMessage {
  title?: string;
  message?: string;
  additionalData?: { title?: string; notificationId?: string };
}

export interface ScanOptions {
  preferFrontCamera?: boolean;
  showFlipCameraButton?: boolean;
  showTorchButton?: boolean;
  torchOn?: boolean;
  saveHistory?: boolean;
  orientation?: "portrait" | "landscape";
  disableAnimations?: boolean;
  disableSuccessBeep?: boolean;
  prompt?: string;
}

export interface ScanResult {
  text: string;
  cancelled: boolean;
}

/** Each way of sharing is missing where the phone has no app for it. */
export interface Sharing {
  facebook?(message: string, image: string, link: string): Promise<void>;
  whatsApp?(message: string): Promise<void>;
  email?(body: string, subject: string): Promise<void>;
}

export interface Pinterest {
  init(applicationId: string): Promise<void>;
  canPin(): Promise<boolean>;
  pin(link: string, image: string, description: string): Promise<unknown>;
}

export interface Files {
  /** Writes a file of the app, in place of an older one of that name. */
  write(fileName: string, content: string | Blob): Promise<{ nativeAddress: string }>;
}

/** Brings new web content over the air; a global of its own, since it outlives the page that it replaces. */
export interface CodePush {
  sync(onStatus: (status: number) => void, options: { installMode: number }): void;
  restartApplication(): void;
  InstallMode: { ON_NEXT_RESTART: number };
  SyncStatus: { UPDATE_INSTALLED: number };
}

declare global {
  var dornPhone: PhoneBridge | undefined;
  var codePush: CodePush | undefined;

  interface DocumentEventMap {
    deviceready: Event;
    resume: Event;
  }
}
