import type { CmsComponent } from "@core/cms/types";
import type { Config } from "@core/configuration/configuration";
import type { EnhancedHistory } from "@core/history/types";
import { Markup } from "@core/markup/Markup";
import type { Key, ReactElement } from "react";
import { getCmsComponent } from "./getCmsComponent";

interface ChildOptions {
  /** Key and class of the block around the component. */
  index?: Key;
  className?: string;
  /** Shows the component's title below it. */
  isSuperBillboard?: boolean;
}

/** Draws a child of a container; nothing where its type has no renderer. */
export function renderCmsComponent(
  config: Config,
  component: CmsComponent,
  { index, className, isSuperBillboard }: ChildOptions,
  history: EnhancedHistory,
): ReactElement | null {
  const Renderer = getCmsComponent(config, component);
  if (!Renderer) return null;
  return (
    <div key={index} className={className}>
      <Renderer component={component} history={history} />
      {isSuperBillboard && component.title && <Markup className="slidetitle" html={component.title} />}
    </div>
  );
}
