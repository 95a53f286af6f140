/** Where a provider's script was loaded from; known only while it first runs. */
export function scriptAddress(): URL {
  const script = document.currentScript;
  return new URL(script instanceof HTMLScriptElement ? script.src : location.href);
}

/** Calls back with what a frame of the script's own tells the page. */
export function listenTo<Data>(frame: HTMLIFrameElement, hear: (data: Data) => void) {
  window.addEventListener("message", ({ source, data }) => {
    if (source && source === frame.contentWindow) hear(data);
  });
}
