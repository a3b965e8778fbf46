/*
 * Describes each animation by its aspect ratio, whether it loops, and a function that imports its
 * document. The ratio and the looping can be read without loading anything; the document arrives
 * through the promise that `load` returns. `satisfies` checks every entry against `Animation`,
 * while `as const` keeps the exact keys and values visible to callers.
 */
import type { Animation } from '@/platform/views/animation';

/** Lottie documents, each fetched when it is first played. */
export const AppAnimations = {
  SPLASH_ANIM_JSON: {
    aspectRatio: 1,
    repeats: false,
    // The path has to be a literal, because the bundler resolves it at build time.
    load: () => import('../assets/animations/splash.json'),
  },
  PRE_APPROVAL_SUCCESS: {
    aspectRatio: 1,
    repeats: false,
    load: () => import('../assets/animations/approved.json'),
  },
  APP_UPDATE_LOADING: {
    aspectRatio: 1,
    repeats: true,
    load: () => import('../assets/animations/downloading.json'),
  },
  PRE_APPROVAL_LOADING: {
    aspectRatio: 1,
    repeats: true,
    load: () => import('../assets/animations/checking.json'),
  },
  CHAT_DOTS_JSON: {
    aspectRatio: 36 / 28,
    repeats: true,
    load: () => import('../assets/animations/typing-dots.json'),
  },
  OFFER_SENT_JSON: {
    aspectRatio: 1,
    repeats: false,
    load: () => import('../assets/animations/offer-sent.json'),
  },
  ALERT_SUCCESS_JSON: {
    aspectRatio: 1,
    repeats: false,
    load: () => import('../assets/animations/success.json'),
  },
  ERROR_SCREEN_JSON: {
    aspectRatio: 1,
    repeats: false,
    load: () => import('../assets/animations/error.json'),
  },
  NEW_FEATURE_JSON: {
    aspectRatio: 18 / 20,
    repeats: true,
    load: () => import('../assets/animations/new-dot.json'),
  },
  ALERT_Animation_JSON: {
    aspectRatio: 1,
    repeats: true,
    load: () => import('../assets/animations/ringing-bell.json'),
  },
  PAYMENT_PROCESSING_LOADING: {
    aspectRatio: 66 / 12,
    repeats: true,
    // With a ratio of 66 / 12 = 5.5, a square box does not suit this one.
    load: () => import('../assets/animations/payment-dots.json'),
  },
} as const satisfies Record<string, Animation>;
