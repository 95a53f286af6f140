/*
 * Renders a page of three forms that show and change the state of the visitor's shop. Each form
 * posts to its own address below the page, the handler changes the shop, and a redirect leads back
 * to the page, which is then drawn from the new state. Reloading it therefore doesn't post a form
 * again.
 */
import { escapeHtml } from "@core/markup/escapeHtml";
import { featureName } from "@sandbox/data/features";
import { troubleOf } from "./controls";
import type { Family } from "./endpoints";
import { pageAnswer, redirectAnswer } from "./rawAnswers";
import { sandboxPage } from "./sandboxPage";
import type { Shop } from "./shop";

const PAGE = "/sandbox/switches";

/** The back end's controls as a page for people. */
export const switches: Family = ({ plain }) => {
  plain.get(PAGE, ({ shop }) =>
    pageAnswer(sandboxPage("Switches of the back end", troubleForm(shop) + featureForm(shop) + resetForm)),
  );

  plain.post(`${PAGE}/features`, ({ shop, body }) => {
    // Browsers send only ticked boxes, so a name that is absent from the body means off. The loop
    // walks the known codes rather than the body, or else nothing could be switched off.
    for (const code of Object.keys(shop.features)) shop.features[code] = featureName(code) in body;
    return redirectAnswer(PAGE);
  });

  plain.post(`${PAGE}/trouble`, ({ shop, body }) => {
    shop.trouble = troubleOf(body);
    return redirectAnswer(PAGE);
  });

  plain.post(`${PAGE}/reset`, ({ reopenShop }) => {
    reopenShop();
    return redirectAnswer(PAGE);
  });
};

function featureForm({ features }: Shop): string {
  // Codes with the same name share one box, which shows the state of the last of them; saving then
  // sets them all alike.
  const byName = new Map(Object.entries(features).map(([code, enabled]) => [featureName(code), enabled]));
  const boxes = [...byName].map(([name, enabled]) => {
    const label = escapeHtml(name);
    return `<label><input type="checkbox" name="${label}"${enabled ? " checked" : ""}> ${label}</label>`;
  });
  const hint = "<p>A shop that is open already learns of a change when you reload it.</p>";
  return form("features", "Features", hint + boxes.join(""), "Save features");
}

/**
 * Object.entries hands these keys over as text, so troubleForm turns them back into numbers to
 * find the selected one.
 */
const statuses = { 0: "as usual", 404: "404 Not Found", 500: "500 Server Error", 503: "503 Unavailable" };

/**
 * Without any trouble set, the fields are filled from what troubleOf makes of an empty form.
 */
function troubleForm({ trouble = troubleOf({}) }: Shop): string {
  const options = Object.entries(statuses).map(
    ([status, name]) =>
      `<option value="${status}"${Number(status) === trouble.status ? " selected" : ""}>${name}`,
  );
  const fields = `<label>Answer <select name="status">${options.join("")}</select></label>
<label>Wait <input type="number" name="delay" min="0" value="${trouble.delay}"> ms before each answer</label>
<label>Only at addresses that hold <input name="match" value="${escapeHtml(trouble.match)}" placeholder="/cart"></label>`;
  return form("trouble", "Trouble", fields, "Save trouble");
}

/**
 * Puts fields in as markup, so texts such as names and trouble.match are escaped before they get
 * here.
 */
const form = (action: string, legend: string, fields: string, button: string) =>
  `<form method="post" action="${PAGE}/${action}"><fieldset><legend>${legend}</legend>${fields}<button>${button}</button></fieldset></form>`;

/**
 * Depends on no shop and is built once on loading, so it has to stand below form, a const.
 */
const resetForm = form(
  "reset",
  "Memory",
  "<p>Carts, logins, orders, mails and switches become what they were at the start.</p>",
  "Forget everything",
);
