type Sheet = {
  /** The key of its screen. */
  screen: string;
  /** One that Back does not close shows again when its user returns from a link or a notification. */
  waits: boolean;
};

/** Tells what opens by itself after a wait where its user is. `currentKey` is that of the screen in front. */
export function createPlaces(currentKey: () => string | undefined) {
  /** Where the app has taken the user from a screen, unasked. */
  const takenTo = new Map<string, string>();
  const sheets = new Set<Sheet>();
  const sheetsInFront = () => [...sheets].filter(({ screen }) => screen === currentKey());

  /** For what the app does by itself in several moves. The result is called after each. */
  function leadOn() {
    const from = currentKey();
    return () => {
      const to = currentKey();
      if (!from || !to || from === to) return;
      takenTo.delete(to);
      takenTo.set(from, to);
    };
  }

  return {
    /** The result tells whether the user is still where they are now, and has opened no sheet since. */
    rememberPlace() {
      const start = currentKey();
      if (start) takenTo.delete(start);
      const known = sheetsInFront();
      return () => {
        let place = start;
        while (place && place !== currentKey() && takenTo.has(place)) place = takenTo.get(place);
        const isThere = place === undefined || place === currentKey();
        return isThere && sheetsInFront().every((sheet) => sheet.waits || known.includes(sheet));
      };
    },

    /** For what the app opens or closes by itself, which is no sign that the user has left. */
    byItself(move: () => void) {
      const arrive = leadOn();
      move();
      arrive();
    },

    leadOn,

    /** The sheet stands over its screen until the result is called. */
    cover(sheet: Sheet) {
      sheets.add(sheet);
      return () => void sheets.delete(sheet);
    },

    isCovered: () => sheetsInFront().length > 0,
  };
}
