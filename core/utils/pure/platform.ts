// The bundler writes the platform in here, so the other platforms' branches drop out of the build.
const platform = process.env.EXPO_OS;

export const IS_ANDROID = platform === "android";
export const IS_IOS = platform === "ios";
export const IS_WEB = !IS_ANDROID && !IS_IOS;
