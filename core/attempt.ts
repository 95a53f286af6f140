/** Runs a step that the shop can do without: its failure is told on the console and the next step goes on. */
export function attempt(step: () => void): void {
  try {
    step();
  } catch (reason) {
    console.error(reason);
  }
}
