/**
 * "The newest request wins": every `start` outdates the ones before it. The returned test tells a late
 * answer that nobody waits for it any more. It is for components; an action gets the same from `read`.
 */
export function newestRequest() {
  let newest = 0;
  return {
    start(): () => boolean {
      newest += 1;
      const mine = newest;
      return () => mine === newest;
    },
    /** Outdates all running requests, for example when their screen is left. */
    cancel() {
      newest += 1;
    },
  };
}
