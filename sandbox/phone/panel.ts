/*
 * Drives the shop that runs in the frame "screen", from a page of controls around it. Most
 * controls call the frame's `phoneControls` directly; renewing the device and offering a newer app
 * first tell the server and then reload the frame. A reload gives the frame a new window, so
 * `phone()` looks the controls up at each use, and the frame's load event sends the push setting
 * and the position again and reattaches the log.
 */
import type { PhoneControls } from "./controls";
import { whereaboutsAt } from "./position";

const screen = element("screen", HTMLIFrameElement);
const shop = element("shop", HTMLSelectElement);
const log = element("log", HTMLOListElement);

onClick("back", () => screen.contentWindow?.history.back());
onClick("resume", () => phone()?.comeBack());
onClick("restart", restart);
onClick("content", () => phone()?.installContent());
onClick("version", offerNewerApp);
onClick("renew", renewDevice);
onSubmit("push", (message) =>
  phone()?.receivePush({ title: "Dornvale", message, additionalData: { notificationId: "sandbox" } }),
);
onSubmit("scan", (text) => phone()?.scan(text));
onSubmit("link", (address) => {
  // The origin is only a base for addresses without a host: "/a/b?x=1#top" becomes path "/a/b",
  // params { x: "1" } and hash "top". Of a parameter given twice, the last value stays.
  const { pathname, searchParams, hash } = new URL(address, location.origin);
  phone()?.openLink({ path: pathname, params: Object.fromEntries(searchParams), hash: hash.slice(1) });
});

const online = element("online", HTMLInputElement);
online.addEventListener("change", () => phone()?.setOnline(online.checked));

const allowPush = element("allow-push", HTMLInputElement);
function followPushSetting() {
  phone()?.allowPush(allowPush.checked);
}
screen.addEventListener("load", followPushSetting);
// The setting has to be in place before the app comes back, because that is when it is read.
allowPush.addEventListener("change", () => {
  followPushSetting();
  phone()?.comeBack();
});

const position = element("position", HTMLSelectElement);
const whereabouts = whereaboutsAt(location.hostname);
position.append(...[...whereabouts.keys()].map((name) => new Option(name)));
const move = () => phone()?.setPosition(whereabouts.get(position.value) ?? "refused");
position.addEventListener("change", move);
screen.addEventListener("load", move);

const ios = element("ios", HTMLInputElement);
ios.addEventListener("change", () => {
  screen.src = ios.checked ? "/app/?phone=ios" : "/app/";
});

shop.addEventListener("change", () => location.assign(`http://m.${shop.value}:${location.port}/`));
void listShops();

screen.addEventListener("load", followLog);
// The frame may have loaded before this script ran, and then no load event would come for it.
followLog();

function phone(): PhoneControls | undefined {
  return screen.contentWindow?.phoneControls;
}

function restart() {
  screen.contentWindow?.location.reload();
}

/** As after the installation: nobody is logged in, and nothing is stored. */
async function renewDevice() {
  await fetch("/sandbox/phone/renew", { method: "POST" });
  localStorage.clear();
  sessionStorage.clear();
  // A reload keeps the address the app has moved to, so the frame's first address is put back
  // beforehand, without loading anything yet.
  screen.contentWindow?.history.replaceState(null, "", screen.src);
  restart();
}

/** The app looks for a newer one when it starts. */
async function offerNewerApp() {
  await fetch("/sandbox/version", {
    method: "PUT",
    headers: { "content-type": "application/json" },
    body: JSON.stringify({ major: 3 }),
  });
  restart();
}

async function listShops() {
  const hosts: string[] = await (await fetch("/sandbox/phone/shops")).json();
  // "m.localhost" becomes "localhost", the form in which the server lists the hosts, so that the
  // current shop is preselected.
  const current = location.hostname.replace("m.", "");
  shop.append(...hosts.map((host) => new Option(host, host, false, host === current)));
}

function followLog() {
  // Ticking the box from code fires no change event, so the phone isn't told.
  online.checked = true;
  const showLog = () => log.replaceChildren(...(phone()?.log ?? []).toReversed().map(listItem));
  screen.contentWindow?.addEventListener("phonelog", showLog);
  showLog();
}

function listItem(text: string) {
  const item = document.createElement("li");
  item.textContent = text;
  return item;
}

function onClick(id: string, act: () => void) {
  element(id, HTMLButtonElement).addEventListener("click", act);
}

function onSubmit(id: string, act: (text: string) => void) {
  const form = element(id, HTMLFormElement);
  form.addEventListener("submit", (event) => {
    event.preventDefault();
    act(String(new FormData(form).get("text")));
  });
}

/**
 * The constants above call this while the module loads, so a missing element or one of another
 * kind stops the panel at once with its id in the error.
 */
function element<Kind extends HTMLElement>(id: string, kind: new () => Kind): Kind {
  const found = document.getElementById(id);
  if (found instanceof kind) return found;
  throw new Error(`The page has no ${kind.name} "${id}"`);
}
