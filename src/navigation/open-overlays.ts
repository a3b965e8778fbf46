const shown = new Set<() => void>();
let interruptions = 0;

/** An open sheet or dialog, with what Back does to it. Returns the way to take it off the list. */
export function addOverlay(requestClose: () => void) {
  shown.add(requestClose);
  return () => void shown.delete(requestClose);
}

/** Does to every open sheet and dialog what Back would: they would cover a screen that opens from outside. */
export function requestCloseOfOverlays() {
  interruptions += 1;
  for (const requestClose of shown) requestClose();
}

/** How often that has happened. */
export const countInterruptions = () => interruptions;
