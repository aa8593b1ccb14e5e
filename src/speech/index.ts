export const speechEngine = { initNativeChannel(_settings: unknown) {} };
