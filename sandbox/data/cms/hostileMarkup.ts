import type { CmsTextImage } from "@core/cms/types";
import { component, type Page, picture } from "./content";

const steal = "console.error('stolen')";

/** Each would run in the shop, were it not for the sanitiser. The first two hide behind what looks like a comment. */
export const attacks = [
  `<img src="x" alt="<!--"><style>-->" onerror="${steal}"></style>`,
  `<im<!-- -->g src="x" on<!-- -->error="${steal}">`,
  `<img src=x onerror=${steal}>`,
  `<script>${steal}</script>`,
  `<svg><style><img src=x onerror=${steal}></style></svg>`,
  `<noscript><p title="</noscript><img src=x onerror=${steal}>">`,
  `<iframe srcdoc="<script>parent.${steal}</script>"></iframe>`,
];

/** What editors should not write: the page must stay calm, also when a server draws it. */
export const hostileMarkup: Page = {
  title: { de: "Fremdes Markup", en: "Outside markup" },
  slots: {
    top: [
      ...attacks.map((attack, position) =>
        component("CmsParagraphComponent", { title: `Versuch ${position + 1}${attack}`, content: attack }),
      ),
      component<CmsTextImage>("CmsTextImageComponent", {
        url: "/c/planung",
        title: "Schachteln",
        text: '<p>Ein Absatz im Absatz, <a href="/c/agb">ein Link im Link</a>.</p>',
        image: picture("kueche-gruen-1000x500"),
      }),
    ],
  },
};
