import type { CookieJar } from "./types";

export declare const jar: CookieJar;
