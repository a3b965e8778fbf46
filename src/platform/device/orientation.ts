/** On a wide window the start page keeps the app in an upright frame. */
export function lockToPortrait(): void {}

export function unlockAllOrientations(): void {}
