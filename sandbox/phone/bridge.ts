/*
 * Plays the phone around the shop in an ordinary browser. It sets up the bridge and the content
 * updater, and replaces browser features such as the user agent, `fetch` and the position. What
 * the shop asks of the phone goes largely into a log, while `phoneControls` plays what the phone
 * would tell the shop. Both sides meet in the variables of this module, and it has to run before
 * the code that relies on the replacements.
 */
import type {
  BrowserWindow,
  BrowserWindowEvent,
  PhoneBridge,
  PushEvents,
  ScanResult,
  UniversalLink,
} from "@core/phoneBridge";
import "./controls";
import { positionService, whereaboutsAt } from "./position";

const log: string[] = [];
/**
 * The entry is in the log before the event goes out, so whoever listens finds it there.
 */
function note(entry: string) {
  log.push(entry);
  window.dispatchEvent(new Event("phonelog"));
}

const userAgents = {
  android: "Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/126.0 Mobile Safari/537.36",
  ios: "Mozilla/5.0 (iPhone; CPU iPhone OS 17_5 like Mac OS X) AppleWebKit/605.1.15 Mobile/15E148",
};
/**
 * Any value but "ios", or none, means Android.
 */
const platformId = new URLSearchParams(location.search).get("phone") === "ios" ? "ios" : "android";
// The shop tells phones from desktops by this text.
Object.defineProperty(navigator, "userAgent", { get: () => userAgents[platformId] });

// The played phone's screen is a frame, but a real web view has no page around it.
if (window.frameElement?.id === "screen") Object.defineProperty(window, "parent", { value: window });

/**
 * Listeners stay for as long as the page does, and each link goes to all of them.
 */
const linkListeners: ((link: UniversalLink) => void)[] = [];
/** Of the newest registration; earlier ones hear nothing more. */
let pushEvents = new EventTarget();
let allowsPush = true;
/**
 * Looks up the target when called, so a delayed event reaches the registration that is the newest
 * by then.
 */
function tellPush<Name extends keyof PushEvents>(event: Name, detail: PushEvents[Name]) {
  pushEvents.dispatchEvent(new CustomEvent(event, { detail }));
}
/**
 * Set while a scan waits for its result, and undefined otherwise.
 */
let answerScan: ((result: ScanResult) => void) | undefined;

/**
 * Written files by their native address, which is how `openFile` finds them again.
 */
const files = new Map<string, string | Blob>();

const bridge: PhoneBridge = {
  platformId,
  device: { model: platformId === "ios" ? "iPhone14,5" : "Pixel 8", version: "14" },
  browser: { open: openBrowser },
  cookies: { inject: (address) => note(`Cookies allowed for ${address}`) },
  universalLinks: { subscribe: (_event, listener) => void linkListeners.push(listener) },
  splashScreen: { hide: () => note("Splash screen hidden") },
  keyboard: {
    scrollToTopOnHide: (on) => note(`Keyboard scrolls to the top: ${on}`),
    shrinkView: (on) => note(`Keyboard shrinks the view: ${on}`),
  },
  authDialog: {
    authenticate(address, onSuccess) {
      note(`Signed in at ${address}`);
      onSuccess();
    },
  },
  notificationPermission: { isEnabled: async () => allowsPush },
  push: {
    init() {
      note("Push registered");
      pushEvents = new EventTarget();
      // The delay lets the caller first attach its listeners to the object returned below; told at
      // once, the registration would go unheard.
      setTimeout(() => tellPush("registration", { registrationId: "sandbox-phone" }));
      return {
        on: (name, listener) =>
          pushEvents.addEventListener(name, (event) => {
            if (event instanceof CustomEvent) listener(event.detail);
          }),
        finish: () => note("Push message handled"),
        unregister(onDone) {
          note("Push unregistered");
          // A fresh target without listeners silences the old registration, even for messages that
          // are sent later.
          pushEvents = new EventTarget();
          setTimeout(onDone);
        },
      };
    },
  },
  scanner: {
    scan() {
      note("Scanner waits for a code");
      return new Promise((resolve) => {
        // Leaves the promise open until `answerScanner` settles it with a text or a cancellation.
        answerScan = resolve;
      });
    },
  },
  sharing: {
    facebook: async (message, _image, link) => note(`Facebook: ${message} ${link}`),
    whatsApp: async (message) => note(`WhatsApp: ${message}`),
    email: async (_body, subject) => note(`E-mail: ${subject}`),
  },
  pinterest: {
    init: async () => undefined,
    canPin: async () => true,
    pin: async (link) => note(`Pinned: ${link}`),
  },
  files: {
    async write(fileName, content) {
      const size = typeof content === "string" ? `${content.length} characters` : `${content.size} bytes`;
      note(`File ${fileName} written, ${size}`);
      const nativeAddress = `file:///sandbox/${fileName}`;
      files.set(nativeAddress, content);
      return { nativeAddress };
    },
  },
  fileOpener: { open: openFile },
};
globalThis.dornPhone = bridge;

/**
 * Known only after the shop has called `sync`; until then installing content tells nobody.
 */
let tellContentStatus: ((status: number) => void) | undefined;
const SyncStatus = { UPDATE_INSTALLED: 1 };
globalThis.codePush = {
  sync(onStatus) {
    tellContentStatus = onStatus;
  },
  restartApplication: () => location.reload(),
  InstallMode: { ON_NEXT_RESTART: 1 },
  SyncStatus,
};

/** The phone's viewer of documents is a window here; it has no app for other files. */
function openFile(address: string, type: string) {
  note(`Opened ${address} as ${type}`);
  const content = files.get(address);
  // Wrapping the content in a new blob gives it the PDF type, whether it was written as text or as
  // a blob, so the window shows it as a document.
  if (content && type === "application/pdf") window.open(URL.createObjectURL(new Blob([content], { type })));
}

/** An in-app browser is a window here, since a frame can't show every page; it closes like one. */
function openBrowser(address: string, target: string, options: string): BrowserWindow {
  note(`${target === "_system" ? "Phone's browser" : "In-app browser"} opened: ${address} (${options})`);
  const listeners: Record<BrowserWindowEvent, ((event: { url: string }) => void)[]> = {
    loadstart: [],
    loadstop: [],
    exit: [],
  };
  const page = window.open(address, "_blank");
  // Starts empty, which is also what `addressOf` gives for a page of another origin. Such a page
  // therefore causes no load events when it is the first one seen.
  let url = "";
  const tell = (event: BrowserWindowEvent) => {
    for (const listener of listeners[event]) listener({ url });
  };
  // Watches the window by asking five times a second, since its address can change without this
  // page being told. A window that the browser refused to open counts as closed, so the shop still
  // hears `exit`, at the first round and thus after it could add its listeners.
  const watch = setInterval(() => {
    if (!page || page.closed) {
      clearInterval(watch);
      tell("exit");
      return;
    }
    const current = addressOf(page);
    if (current === url) return;
    url = current;
    // Only the changed address is seen, not the progress of loading, so both events come together,
    // after the change.
    tell("loadstart");
    tell("loadstop");
  }, 200);

  return {
    addEventListener: (event, listener) => void listeners[event].push(listener),
    removeEventListener(event, listener) {
      // Makes a new list and leaves the old one alone, so a listener may remove itself while
      // `tell` is still going through it.
      listeners[event] = listeners[event].filter((known) => known !== listener);
    },
    // An inline script runs as soon as it is appended. This works only on pages of the shop's own
    // origin; for others the access to `document` throws and the promise is rejected.
    async executeScript(script) {
      const element = page?.document.createElement("script");
      if (!element) return;
      element.text = script;
      page?.document.head.append(element);
    },
    close: () => page?.close(),
  };
}

/** Pages of other origins keep their address to themselves. */
function addressOf(page: Window): string {
  // Reading the address of a window of another origin throws, which is an expected case here and
  // no failure.
  try {
    return page.location.href;
  } catch {
    return "";
  }
}

/** Phones tell late listeners at once that the device is ready. */
let isReady = false;
/**
 * Keeps the browser's own method, which the replacement below has to call.
 */
const addListener = document.addEventListener.bind(document);
document.addEventListener = (...[type, listener, options]: Parameters<typeof addListener>) => {
  addListener(type, listener, options);
  // Before the phone is ready, the real event will reach the listener. Afterwards only this one is
  // called, because sending the event again would also reach those that have already heard it.
  if (type !== "deviceready" || !isReady || !listener) return;
  const event = new Event("deviceready");
  setTimeout(() =>
    typeof listener === "function" ? listener.call(document, event) : listener.handleEvent(event),
  );
};
window.addEventListener("load", () => {
  // The flag comes first: a listener added while the event is being sent isn't reached by it any
  // more, and gets its call through the timer instead.
  isReady = true;
  document.dispatchEvent(new Event("deviceready"));
});

let online = true;
const send = window.fetch.bind(window);
// Offline, a request fails as `fetch` does without a network, with a rejected promise and a
// `TypeError`, and nothing is sent.
window.fetch = (...request) =>
  online ? send(...request) : Promise.reject(new TypeError("The phone is offline"));
Object.defineProperty(navigator, "onLine", { configurable: true, get: () => online });

/**
 * Begins with the first place on offer. The position service gets a function and not the value, so
 * a place set later counts from the next question on.
 */
let [whereabouts] = whereaboutsAt(location.hostname).values();
Object.defineProperty(navigator, "geolocation", {
  value: positionService(() => {
    note("Position asked for");
    return whereabouts;
  }),
});

function answerScanner(result: ScanResult) {
  answerScan?.(result);
  // Forgets the waiting scan, so a second text without a new scan has no effect.
  answerScan = undefined;
}

// The controls by which a person plays the phone; they act on the same variables that the bridge
// reads.
window.phoneControls = {
  comeBack: () => void document.dispatchEvent(new Event("resume")),
  receivePush: (message) => tellPush("notification", message),
  allowPush(allowed) {
    // Changes only what the shop hears when it asks for the permission; messages still reach its
    // listeners.
    allowsPush = allowed;
  },
  openLink(link) {
    for (const listener of linkListeners) listener(link);
  },
  installContent: () => tellContentStatus?.(SyncStatus.UPDATE_INSTALLED),
  scan: (text) => answerScanner({ text, cancelled: false }),
  cancelScan: () => answerScanner({ text: "", cancelled: true }),
  setPosition(next) {
    whereabouts = next;
  },
  setOnline(next) {
    // The state changes before the event, so a listener that reads `navigator.onLine` or sends a
    // request at once already meets the new one.
    online = next;
    window.dispatchEvent(new Event(next ? "online" : "offline"));
  },
  log,
};
