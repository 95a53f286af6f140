import { useEffect, useState } from "react";
import type { CmsRenderer, CmsRendererProps } from "./componentTypes";

/**
 * An entry of the type table whose renderer is fetched when the first component of its type is drawn. Nothing is
 * shown until then.
 */
export function onDemand(load: () => Promise<CmsRenderer>): () => CmsRenderer {
  const module = new RendererModule(load);
  const renderer: CmsRenderer = Object.assign(
    (properties: CmsRendererProps) => <OnDemandRenderer module={module} {...properties} />,
    { loadRenderer: () => module.load() },
  );
  return () => renderer;
}

class RendererModule {
  renderer?: CmsRenderer;
  readonly #load: () => Promise<CmsRenderer>;

  constructor(load: () => Promise<CmsRenderer>) {
    this.#load = load;
  }

  async load(): Promise<CmsRenderer> {
    this.renderer ??= await this.#load();
    return this.renderer;
  }
}

function OnDemandRenderer({ module, ...properties }: CmsRendererProps & { module: RendererModule }) {
  const [Renderer, setRenderer] = useState(() => module.renderer);
  useEffect(() => {
    if (!Renderer) module.load().then((loaded) => setRenderer(() => loaded), console.error);
  }, [Renderer, module]);
  return Renderer ? <Renderer {...properties} /> : null;
}
