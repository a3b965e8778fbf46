const CLOUD_APP = { appConfig: { name: '[DEFAULT]' }, options: { appId: 'made-up', projectId: 'made-up' } };

/** The native modules that the preset does not know, and the answers that their libraries wait for. */
const MODULES: [name: RegExp, answers: object][] = [
  [/^OtpVerify$/, { getHash: async () => ['aBcDeFgHiJk'] }],
  [
    /^BugsnagReactNative$/,
    { configure: () => ({ apiKey: '0'.repeat(32) }), getPayloadInfoAsync: async () => ({}) },
  ],
  [
    /RNFB.*App(Module)?$/,
    { getConstants: () => ({ NATIVE_FIREBASE_APPS: [CLOUD_APP], FIREBASE_RAW_JSON: '{}' }) },
  ],
  [/RNFB.*Analytics/, { logEvent: async () => {}, setUserProperty: async () => {} }],
  [
    /RNFB.*Messaging/,
    {
      hasPermission: async () => 1,
      getToken: async () => 'made-up',
      getInitialNotification: async () => null,
    },
  ],
  [
    /RNFB|^(RNCWebView|RNGoogleMobileAds|RNAppModule|BugsnagReactNativeEmitter|Adjust|Clarity|FB[A-Z]|MoE)/,
    {},
  ],
];

/** Each module takes any call. Gives the list into which the calls are written, as "Module.method". */
export function linkNativeModules(): string[] {
  const calls: string[] = [];

  function moduleNamed(name: string) {
    const [, answers] = MODULES.find(([pattern]) => pattern.test(name)) ?? [];
    if (!answers) return undefined;
    const methods: Record<string, (() => unknown) | undefined> = { getConstants: () => ({}), ...answers };
    const method = (member: string) => () => {
      calls.push(`${name}.${member}`);
      return methods[member]?.() ?? Promise.resolve();
    };
    const isMethod = (member: string | symbol): member is string =>
      typeof member === 'string' && member !== 'then';
    return new Proxy(methods, { get: (_, member) => (isMethod(member) ? method(member) : undefined) });
  }

  // By this a library knows that it may ask its module and wait for the answer.
  Object.assign(globalThis, { nativeCallSyncHook() {} });
  const { NativeModules, TurboModuleRegistry } = require('react-native');
  Object.setPrototypeOf(
    NativeModules,
    new Proxy({}, { get: (base, name) => moduleNamed(String(name)) ?? Reflect.get(base, name) }),
  );
  for (const lookUp of ['get', 'getEnforcing']) {
    const others = TurboModuleRegistry[lookUp];
    TurboModuleRegistry[lookUp] = (name: string) => moduleNamed(name) ?? others(name);
  }
  return calls;
}
