/** Ends the task that runs, so that taps and scrolling, and all else that waits, come before what follows. */
export const newTask = () => new Promise<void>((resolve) => setTimeout(resolve));
