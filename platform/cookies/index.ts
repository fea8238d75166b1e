export { createCookieJar, jar } from "./cookies";
export type { Cookie, CookieJar } from "./types";
