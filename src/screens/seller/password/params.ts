export type PasswordParams = {
  /** 1 changes the password. 2 is the last step of an ad's set-up, and closes the step before it too. */
  mode?: 1 | 2;
  /** "post" from a published ad, "pre" from one under creation. */
  type?: string;
  authToken?: string;
};

declare module '@/navigation/route-params' {
  interface RouteParams {
    PasswordSetup: PasswordParams | undefined;
  }
}
