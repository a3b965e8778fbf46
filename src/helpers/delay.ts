/** A wait that nothing cancels: for steps that must go on after their screen has closed. */
export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));
