import { HOUR_MS } from "./clock";

/**
 * The app asks for its usage, bills and visits by its own day. Where this browser's sandbox is ahead, the page that
 * starts the app brings the sandbox's clock along, for `new Date()`, `Date()` and `Date.now()`. A moment that is named
 * stays what it is.
 */
export function withClock(page: string, aheadMs: number): string {
  return page.replace("</title>", `</title><script>${script(aheadMs)}</script>`);
}

const script = (aheadMs: number) => `(() => {
  const { now } = Date;
  // A journey that has set the browser's clock keeps it.
  if (Math.abs(now() - ${Date.now()}) > ${HOUR_MS}) return;
  const later = () => now() + ${aheadMs};
  Date.now = later;
  Date = Date.prototype.constructor = new Proxy(Date, {
    construct: (given, values, made) => Reflect.construct(given, values.length ? values : [later()], made),
    apply: () => new Date().toString(),
  });
})()`;
