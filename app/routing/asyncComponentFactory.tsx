import { LoadingIndicator } from "@app/components/common/LoadingIndicator";
import { ErrorAsyncComponent } from "@app/components/error/ErrorAsyncComponent";
import { newTask } from "@core/newTask";
import { useLocation } from "@core/router/RouterContext";
import { createPath, type Location } from "history";
import { useEffect, useState } from "react";
import type { Screen } from "./RouteConfig";

interface ScreenDescriptor<Props> {
  chunkName: string;
  load: () => Promise<{ default?: Screen<Props> }>;
  /** A main screen of the shop: shown without the minimum delay, and kept when only the query changes. */
  isMainScreen?: boolean;
  /** Links to its own parts, which leave it as it is. */
  hasAnchors?: boolean;
  /** Has a frame of its own, which stays while one page slides over the other. */
  hasOwnFrame?: boolean;
  /** The screen that customers open from this one. Its module follows, so that it opens at once. */
  leadsTo?: Pick<Screen, "loadScreen">;
}

const MINIMUM_DELAY = 300;
const TIMEOUT = 15_000;

/** A screen whose module is loaded when it is first drawn, and stays loaded. */
export function asyncComponentFactory<Props extends object>(
  descriptor: ScreenDescriptor<Props>,
): Screen<Props> {
  const module = new ScreenModule(descriptor);
  return Object.assign((properties: Props) => <AsyncScreen module={module} properties={properties} />, {
    loadScreen: () => module.load(),
  });
}

class ScreenModule<Props> {
  readonly descriptor: ScreenDescriptor<Props>;
  screen?: Screen<Props>;
  /** What the last `load` has asked for, also once it has given up. */
  coming?: Promise<Screen<Props>>;
  /** Set before the screen is drawn where the start has asked for it; the customer has waited enough then. */
  wasRequested = false;

  constructor(descriptor: ScreenDescriptor<Props>) {
    this.descriptor = descriptor;
  }

  async load(): Promise<Screen<Props>> {
    this.wasRequested = true;
    if (this.screen) return this.screen;
    this.coming = this.fetch();
    return Promise.race([this.coming, timeout(this.descriptor.chunkName)]);
  }

  private async fetch() {
    const { chunkName, load } = this.descriptor;
    this.screen = (await load()).default;
    if (!this.screen) throw new Error(`${chunkName}: export not found`);
    return this.screen;
  }
}

interface AsyncScreenProps<Props> {
  module: ScreenModule<Props>;
  properties: Props;
}

function AsyncScreen<Props extends object>({ module, properties }: AsyncScreenProps<Props>) {
  const { isMainScreen, hasAnchors, hasOwnFrame, leadsTo } = module.descriptor;
  const location = useLocation();
  const [{ screen: LoadedScreen, error }, setLoaded] = useState<{ screen?: Screen<Props>; error?: unknown }>({
    screen: module.screen,
  });

  useEffect(() => {
    if (LoadedScreen) return;
    const show = (screen: Screen<Props>) => setLoaded({ screen });
    (isMainScreen || module.wasRequested ? module.load() : notBefore(MINIMUM_DELAY, module.load())).then(
      show,
      (error) => {
        setLoaded({ error });
        // A slow line may bring it after all.
        module.coming?.then(show, () => undefined);
      },
    );
  }, [module, isMainScreen, LoadedScreen]);

  useEffect(() => {
    // What the screen itself has begun comes first.
    if (LoadedScreen) newTask().then(leadsTo?.loadScreen).catch(console.error);
  }, [LoadedScreen, leadsTo]);

  if (error) return <ErrorAsyncComponent {...properties} error={error} />;
  if (!LoadedScreen) return <LoadingIndicator loading />;
  const visit = hasAnchors ? location.search : visitOf(location);
  return <LoadedScreen key={isMainScreen || hasOwnFrame ? undefined : visit} {...properties} />;
}

/** On-demand screens start anew with every change of the location, also when only the query changes. */
const visitOf = (location: Location) => `${location.key} ${createPath(location)}`;

/** The library's could be broken off, and weighs more on the first load. */
const delay = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

async function notBefore<Result>(milliseconds: number, request: Promise<Result>): Promise<Result> {
  const [result] = await Promise.all([request, delay(milliseconds)]);
  return result;
}

async function timeout(chunkName: string): Promise<never> {
  await delay(TIMEOUT);
  throw new DOMException(`${chunkName}: timeout exceeded`, "TimeoutError");
}
