import { SPLASH_MS } from '../../src/app/splash/rules.ts';

const { setTimeout, setInterval, clearTimeout } = globalThis;

/** Takes the app's timers in hand: the splash's is cut short, and `end` stops all, as ending the app would. */
export function holdTimers() {
  const running = new Set<ReturnType<typeof setTimeout>>();
  let isSplashCut = false;

  const held =
    (start: typeof setTimeout) =>
    (run: () => void, ms?: number, ...values: []) => {
      const isSplash = ms === SPLASH_MS && !isSplashCut;
      isSplashCut ||= isSplash;
      const timer = start(run, isSplash ? 0 : ms, ...values);
      running.add(timer);
      return timer;
    };
  Object.assign(globalThis, {
    setTimeout: held(setTimeout),
    setInterval: held(setInterval as typeof setTimeout),
  });

  return function end() {
    for (const timer of running) clearTimeout(timer);
    Object.assign(globalThis, { setTimeout, setInterval });
  };
}
