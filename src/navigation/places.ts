import { userActs } from '@/platform/device/user-acts';

type Sheet = {
  /** The key of its screen. */
  screen: string;
  /** One that Back does not close shows again when its user returns from a link or a notification. */
  waits: boolean;
};

/** Tells what opens by itself after a wait where its user is. `currentKey` is that of the screen in front. */
export function createPlaces(currentKey: () => string | undefined) {
  const sheets = new Set<Sheet>();
  const sheetsInFront = () => [...sheets].filter(({ screen }) => screen === currentKey());

  return {
    /**
     * The result tells whether the user is still there: on the same screen, or on one that came without their doing
     * anything. A sheet that has opened since is in the way.
     */
    rememberPlace() {
      const place = currentKey();
      const acts = userActs.count();
      const known = sheetsInFront();
      return () =>
        (place === undefined || place === currentKey() || acts === userActs.count()) &&
        sheetsInFront().every((sheet) => sheet.waits || known.includes(sheet));
    },

    /** The sheet stands over its screen until the result is called. */
    cover(sheet: Sheet) {
      sheets.add(sheet);
      return () => void sheets.delete(sheet);
    },

    isCovered: () => sheetsInFront().length > 0,
  };
}
