const loads = new Map<string, Promise<unknown>>();

/** Brings the script of an outside service once, however many ask for it. After a failure the next call tries again. */
export async function loadScript(address: string): Promise<void> {
  const load = loads.get(address) ?? runScript(address);
  loads.set(address, load);
  try {
    await load;
  } catch (failure) {
    if (loads.get(address) === load) loads.delete(address);
    throw failure;
  }
}

/** Runs the script of an outside service, at every call. Resolves with its element when it has run. */
export function runScript(
  address: string,
  insert = (script: HTMLScriptElement) => document.head.append(script),
): Promise<HTMLScriptElement> {
  return new Promise((resolve, reject) => {
    const script = document.createElement("script");
    script.async = true;
    script.src = address;
    script.onload = () => resolve(script);
    script.onerror = () => {
      script.remove();
      // Without the query, which may hold a key.
      reject(new Error(`The script ${address.split("?")[0]} could not be loaded.`));
    };
    insert(script);
  });
}
