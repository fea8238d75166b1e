import { gunzipSync, gzipSync, strFromU8, strToU8 } from "fflate";

/** The text, compressed and written as base64, as header values carry it. */
export function gzipBase64(text: string): string {
  // Without the time of day in it, the same text always gives the same value.
  return btoa(strFromU8(gzipSync(strToU8(text), { mtime: 0 }), true));
}

export function gunzipBase64(base64: string): string {
  return strFromU8(gunzipSync(strToU8(atob(base64), true)));
}
