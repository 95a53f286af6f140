import type { CmsComponent } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import { Markup } from "@core/markup/Markup";
import { replaceImgTags } from "@core/markup/replaceImgTags";

/** The texts of components that a screen places itself, in one block; nothing where they have none. */
export function renderCMSComponents(
  config: Config,
  components: CmsComponent[] | null | undefined,
  className: string,
) {
  const markup = components?.map((component) => replaceImgTags(config, markupOf(component)) ?? "").join("");
  return markup ? <Markup className={className} html={markup} /> : null;
}

const markupOf = ({ title, text, content }: CmsComponent) =>
  (title ? `<h4 class="title">${title}</h4>` : "") + (text || content || "");
