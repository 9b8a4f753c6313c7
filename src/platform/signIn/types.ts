/** `unavailable`: this phone or browser can't sign in that way. */
export type NotSignedIn = { status: 'cancelled' | 'failed' | 'unavailable' };

export type SignedIn<Credential> = { status: 'signedIn' } & Credential;

export type AppleCredential = {
  /** Either may be empty: then the server has nothing to check. */
  identityToken: string;
  authorizationCode: string;
  /** Apple gives these at the first sign-in only. */
  email?: string;
  givenName?: string;
  familyName?: string;
};

/** The sign-in dialogs of Apple, Google and Facebook. No call throws or rejects. */
export interface SignIn {
  withApple(): Promise<SignedIn<AppleCredential> | NotSignedIn>;
  withGoogle(clientIds: {
    ios: string;
    web: string;
  }): Promise<SignedIn<{ accessToken: string }> | NotSignedIn>;
  /**
   * `noReply`: Facebook's dialog closed without any answer. `untracked`: the customer doesn't allow tracking, and then
   * Facebook gives an iPhone only a token that its own servers refuse.
   */
  withFacebook(): Promise<
    SignedIn<{ accessToken: string }> | NotSignedIn | { status: 'noReply' | 'untracked' }
  >;
  leaveGoogle(): Promise<void>;
}
