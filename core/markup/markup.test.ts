/*
 * Runs the markup helpers on short texts and compares what comes out, either as a string or as the
 * element that the DOM builds from it. The link cases go through `replaceATags` or
 * `replaceAreaTags`, so they cover the clean-up of an address, its mapping to an app path and its
 * quoting in one go. Rewriting and sanitising depend on each other: the clicks that `replaceATags`
 * writes must pass `sanitizeMarkup`, while a foreign `onclick` must not.
 */
import type { Config } from "@core/configuration/configuration";
import { describe, expect, it } from "vitest";
import { extractCmsPageCodeFromUrl } from "./extractCmsPageCodeFromUrl";
import { fillMarkup } from "./fillMarkup";
import { inertMarkup } from "./inertMarkup";
import { mapUrl } from "./mapUrl";
import { replaceAreaTags } from "./replaceAreaTags";
import { replaceATags } from "./replaceATags";
import { replaceImgTags } from "./replaceImgTags";
import { sanitizeMarkup } from "./sanitizeMarkup";
import { sanitizeMessage } from "./sanitizeMessage";
import { sanitizeRating } from "./sanitizeRating";

const config = { get: () => "https://media.test" } as unknown as Config;

/** The element that a browser makes of the markup. */
function element(markup: string | null): Element {
  const parent = document.createElement("div");
  parent.innerHTML = markup ?? "";
  return parent.children[0]!;
}

// The first rule that fits wins, so the order of the rules matters:
// "/produkte/suche/kategorien/sofas-C1" would also fit the plain search rule and end up below
// "p/search". The category rule puts "?" between path and query even when there is no query, hence
// "/soffor-C1?".
it.each([
  ["/cms/frontpage", "/"],
  ["/cms/page/rueck?x=1", "/c/rueck_m&x=1"],
  ["/cms/page/agb?x=1", "/c/agb"],
  ["/shop/cms/page/agb", "/shopc/agb"],
  ["/cms/about/firma", "/c/firma"],
  ["/cmspage/code/faq", "/c/faq"],
  ["/produkte/suche/kategorien/sofas-C1?sort=new", "/sofas-C1?sort=new"],
  ["/produkter/sok/kategorier/soffor-C1", "/soffor-C1?"],
  ["/produkte/suche/sofa?page=2", "/p/search/sofa?page=2"],
  ["/products/search?q=sofa", "/p?q=sofa"],
  ["/wohnen/produkt-4711/details", "/p/4711"],
  ["/suche?fh_search=sofa&x=1", "/suche?s=sofa&x=1"],
  ["/c/agb?x=1", "/c/agb"],
  ["//impressum", "/impressum"],
])("maps the desktop address %s to %s", (url, path) => {
  expect(mapUrl(url)).toBe(path);
});

// The area rule for "/c/" stops matching at "?", so "?x=1" is left standing; the link rule matches
// the query too and drops it.
it("keeps the query of a content page behind an image-map area", () => {
  expect(mapUrl("/c/agb?x=1", true)).toBe("/c/agb?x=1");
});

describe("links in markup", () => {
  // The second row closes `href` early to bring an `onclick` of its own, which is dropped. "#top"
  // and "/#news" have no "/" behind the "#", so they are not taken for the app's own form. In the
  // row with "&amp;#39;" the address holds the characters "&#39;" after decoding; its "&" is
  // escaped again, or the attribute would decode to a quote that ends the script text.
  it.each([
    ["/cms/page/agb?x=1", "vokCore.Utils.UrlHelper.handleClick(event, '/c/agb')"],
    ['/c/agb" onclick="track()', "vokCore.Utils.UrlHelper.handleClick(event, '/c/agb')"],
    ["#!/cms/page/agb", "vokCore.Utils.UrlHelper.handleClick(event, '/c/agb')"],
    ["#/c/agb", "vokCore.Utils.UrlHelper.handleClick(event, '/c/agb')"],
    ["/#/c/agb", "vokCore.Utils.UrlHelper.handleClick(event, '/c/agb')"],
    ["#top", "vokCore.Utils.UrlHelper.handleClick(event, '#top')"],
    ["/#news", "vokCore.Utils.UrlHelper.handleClick(event, '/#news')"],
    ["/c/l'atelier", "vokCore.Utils.UrlHelper.handleClick(event, '/c/l%27atelier')"],
    [
      "/c/&amp;#39;+alert(1)+&amp;#39;",
      "vokCore.Utils.UrlHelper.handleClick(event, '/c/&#39;+alert(1)+&#39;')",
    ],
    [
      "//out.test/?a=1&amp;b=2",
      "vokCore.Utils.UrlHelper.openInNewWindow(event, 'https://out.test/?a=1&b=2', false, false);",
    ],
  ])("gives %s a click of the shop", (href, click) => {
    const link = element(replaceATags(config, `<a class="x" target="_blank" href="${href}">x</a>`));
    expect(link.getAttribute("onclick")).toBe(click);
    // With an `href` left, the browser could follow the address besides the shop's click.
    expect(link.hasAttribute("href") || link.hasAttribute("target")).toBe(false);
    expect(link.className).toBe("x");
  });

  // Relative file addresses get the media host, absolute ones keep theirs. The last row needs
  // blanks, tab and line break removed and the scheme in lower case before it counts as absolute.
  it.each([
    ["/medias/form.pdf?context=a//b", "https://media.test/medias/form.pdf?context=a//b"],
    ["medias/sys_master/h1/Form.PDF", "https://media.test/medias/sys_master/h1/Form.PDF"],
    ["/medias/?context=abc", "https://media.test/medias/?context=abc"],
    ["https://shop.test/medias/form.pdf", "https://shop.test/medias/form.pdf"],
    [" HTT\tPS://out.test/A\n", "https://out.test/A"],
  ])("opens %j beside the shop, in texts and image maps", (href, address) => {
    // Cut off behind the address because the next argument differs: false for these links, true
    // for areas, which keep their `href`.
    const click = `openInNewWindow(event, '${address}'`;
    const link = element(replaceATags(config, `<a href="${href}">x</a>`));
    expect(link.getAttribute("onclick")).toContain(click);
    const area = element(replaceAreaTags(config, `<area href="${href}">`));
    expect([area.getAttribute("href"), area.getAttribute("onclick")]).toEqual([
      address,
      expect.stringContaining(click),
    ]);
  });

  // Neither a "medias" in the path nor an ending ".pdf" is enough for a file: each row has one of
  // them, or both in the wrong place.
  it.each(["/medias-C1", "/medias/tv-C1C2?sort=new", "/p/medias/a.pdf-12", "/s/form.pdf", "/c/medias"])(
    "takes %s for a screen",
    (path) => {
      const link = element(replaceATags(config, `<a href="${path}">x</a>`));
      expect(link.getAttribute("onclick")).toContain(`handleClick(event, '${path}')`);
    },
  );

  // The address is tidied in `href`, but no click is added, so the phone handles the scheme
  // itself.
  it.each([
    [" MAILTO:a@b.test?subject=A&amp;body=B", "mailto:a@b.test?subject=A&body=B"],
    ["\u00a0Tel:+431\n", "tel:+431"],
  ])("leaves %j to the phone", (href, address) => {
    const link = element(replaceATags(config, `<a href="${href}">x</a>`));
    expect([link.getAttribute("href"), link.hasAttribute("onclick")]).toEqual([address, false]);
  });

  it("opens other sites in the phone's own browser on request, and keeps their address", () => {
    const link = element(replaceATags(config, '<a href="https://out.test/">x</a>', { systemBrowser: true }));
    expect(link.getAttribute("href")).toBe("https://out.test/");
    expect(link.getAttribute("onclick")).toContain("'https://out.test/', true, false);");
  });

  // The last row has its "<a" inside a `title`, where it is text and no tag.
  it.each([
    '<a href="mailto:a@b.test">x</a>',
    '<a href="tel:+431">x</a>',
    '<a href="sms:+431">x</a>',
    '<a name="top">x</a>',
    `<b title="<a href='/x onmouseover=alert(1) '>">x</b>`,
  ])("leaves %s alone", (markup) => {
    // The comment in front is expected to disappear; what follows must come back letter for
    // letter.
    expect(replaceATags(config, `<!-- note -->${markup}`)).toBe(markup);
  });

  // An area keeps an `href` with the app path instead of a click. Unlike in a link, "mailto:" is
  // opened through the shop here.
  it("makes areas lead to app paths, to the phone and to other sites", () => {
    const area = (href: string) => element(replaceAreaTags(config, `<area shape="rect" href="${href}">`));
    expect(area("/cms/page/agb").getAttribute("href")).toBe("/c/agb");
    expect(area("tel:+431").getAttribute("href")).toBe("tel:+431");
    expect(area("mailto:a@b.test").getAttribute("onclick")).toContain(
      "openInNewWindow(event, 'mailto:a@b.test', true",
    );
  });
});

// `alt` holds the same text as `src`, which shows that the rewriting touches `src` alone.
it.each([
  ["/medias/a.jpg", "https://media.test/medias/a.jpg"],
  ["//cdn.test/a.jpg", "https://cdn.test/a.jpg"],
  ["data:image/png;base64,AA==", "data:image/png;base64,AA=="],
  ["", ""],
])("loads the picture %s from %s", (source, loaded) => {
  const image = element(replaceImgTags(config, `<img alt="${source}" src="${source}">`));
  expect(image.getAttribute("src")).toBe(loaded);
  expect(image.getAttribute("alt")).toBe(source);
});

// The last marker in the address counts, so "/c/a/c/b" gives "b", and a query stays part of the
// code.
it.each([
  ["https://shop.test/c/agb?x=1", "agb?x=1"],
  ["#!cmspage/code/agb", "agb"],
  ["/c/a/c/b", "b"],
  ["/impressum", undefined],
])("reads the page code of %s", (url, code) => {
  expect(extractCmsPageCodeFromUrl(url)).toBe(code);
});

describe("outside markup", () => {
  // Browsers ignore case and line breaks in a scheme, so " Java\nScript:" would run. A click must
  // match the shop's form as a whole: one that starts with `handleClick` and adds a further call
  // is dropped.
  it.each([
    ["<b onclick='steal()'>x</b>", "<b>x</b>"],
    ["x<script>steal()</script>", "x"],
    ['<a href="javascript:steal()">x</a>', "<a>x</a>"],
    ['<a href=" Java\nScript:steal()">x</a>', "<a>x</a>"],
    [`<a onclick="vokCore.Utils.UrlHelper.handleClick(event, '/'+steal()+'')">x</a>`, "<a>x</a>"],
    [`<a onclick="vokCore.Utils.UrlHelper.handleClick(event, '/');steal()">x</a>`, "<a>x</a>"],
    [
      '<a href="whatsapp://send?text=x" target="_blank">x</a>',
      '<a href="whatsapp://send?text=x" target="_blank">x</a>',
    ],
    ["Sofa < 500 & mehr", "Sofa < 500 & mehr"],
  ])("turns %s into %s", (markup, safe) => {
    expect(sanitizeMarkup(markup)).toBe(safe);
  });

  const player = "https://www.youtube.com/embed/a-1?rel=0";

  it.each([
    [`src="${player}" allowfullscreen=""`, `<iframe src="${player}" allowfullscreen=""></iframe>`],
    [`src="${player.replace("https:", "")}"`, `<iframe src="${player}"></iframe>`],
    [`src="${player}" srcdoc="x" onload="steal()" allow="camera"`, `<iframe src="${player}"></iframe>`],
    ['src="https://www.youtube.com/embed/../redirect?q=x"', ""],
    ['src="https://www.youtube.com.other.test/embed/a"', ""],
    ['src="/checkout/summary"', ""],
    ['src="javascript:steal()"', ""],
    ['srcdoc="x"', ""],
  ])("keeps a frame with %s only as a video", (attributes, safe) => {
    expect(sanitizeMarkup(`a<iframe ${attributes}><img onerror="steal()"></iframe>b`)).toBe(`a${safe}b`);
  });

  it("keeps rewritten links alive", () => {
    const links =
      replaceATags(config, '<a href="/c/agb">x</a><a href="https://out.test/?a=1&b=2">x</a>') ?? "";
    expect(element(sanitizeMarkup(links)).isEqualNode(element(links))).toBe(true);
    // `element` returns the first link only, so the count covers the second.
    expect(sanitizeMarkup(links).match(/onclick/g)).toHaveLength(2);
  });
});

// In HTML "/>" does not close an `iframe`, and an open `script` runs to the end of the text; both
// would swallow the page behind them.
it.each([
  ["a<iframe src='/map' />", 'a<iframe src="/map"></iframe>'],
  ["a</div></div><b>b", "a<b>b</b>"],
  ["a<script>steal()", "a"],
])("keeps %s from spilling over the rest of the server's page", (html, markup) => {
  expect(inertMarkup(html)).toBe(markup);
});

describe("push and error messages", () => {
  // Fields and pictures go, but the words of a removed form stay. A link keeps its text and loses
  // an address such as "tel:" or "//".
  it.each([
    ['<form action="https://evil.test">PIN <input type="password"></form>', "PIN "],
    [
      '<p style="position:fixed" class="modal" data-x="1">a<br><b>b</b><img src="x"></p>',
      "<p>a<br><b>b</b></p>",
    ],
    ['<a href="tel:0900">a</a><a href="//evil.test">b</a>', "<a>a</a><a>b</a>"],
  ])("turns %s into %s", (message, shown) => {
    expect(sanitizeMessage(message)).toBe(shown);
  });

  it("opens a web link beside the shop, also when the message passes twice", () => {
    // The second pass meets the click that the first has written and must not strip it.
    const link = element(sanitizeMessage(sanitizeMessage('<a href="https://out.test/">a</a>')));
    expect(link.getAttribute("onclick")).toContain("openInNewWindow(event, 'https://out.test/'");
  });
});

// Even a click in the shop's own form is removed here, while the words inside dropped elements
// stay.
it("leaves a rating its paragraphs and line breaks, and nothing else", () => {
  const click = `onclick="vokCore.Utils.UrlHelper.handleClick(event, '/')"`;
  expect(sanitizeRating(`<p class="a" ${click}><b>Top</b><br><a href="https://out.test">buy</a></p>`)).toBe(
    "<p>Top<br>buy</p>",
  );
});

describe("values in a text", () => {
  // A filled-in "{1}" is not filled again, whereas the text's own "{1}" has no value and becomes
  // empty.
  it.each([
    ["<i>&", "<b>&lt;i&gt;&amp;</b>"],
    [0, "<b>0</b>"],
    [null, "<b></b>"],
    ["{1}", "<b>{1}</b>"],
    [{ markup: "a<br>b" }, "<b>a<br>b</b>"],
  ])("fills in %j", (value, filled) => {
    expect(fillMarkup("<b>{0}</b>{1}", [value])).toBe(filled);
  });

  // The value is escaped first, so its quote stays inside `href`; rewriting then decodes the
  // address and writes each quote as "%27", which cannot end the script text either.
  it("rewrites a link once its address is known, and lets no value end its attribute", () => {
    const link = element(fillMarkup("<a href='/p/{0}'>x</a>", ["1' title='x"]));
    expect(link.getAttribute("onclick")).toBe(
      "vokCore.Utils.UrlHelper.handleClick(event, '/p/1%27 title=%27x')",
    );
    expect(link.hasAttribute("title")).toBe(false);
  });
});
