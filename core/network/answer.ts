import { isRecord } from "@quarvel/core/utils/pure";
import type { HttpResponse } from "@quarvel/platform/http";
import { withoutNulls } from "./withoutNulls";

export interface Answer extends HttpResponse {
  /** What its text holds, without the nulls. */
  value: unknown;
  /** Whether its text is JSON. */
  isReadable: boolean;
  /** It says nothing, which the back end may also write as `null`. */
  isSilent: boolean;
  /** It confirms nothing, whatever its status: a hotel's sign-in page takes the place of any answer. */
  isForeign: boolean;
}

/** Bare words that refuse come as a success at times, above all those of what stands before the back end. */
const REFUSES =
  /(^|\s)(error|fail(ed|ure)?|denied|declined|rejected|refused|invalid|expired|forbidden|unauthori[sz]ed|unavailable|not|log ?in|sign ?in)\b/i;

export function readAnswer(response: HttpResponse): Answer {
  const { isReadable, value } = readJson(response.text);
  const words = isReadable ? value : response.text;
  return {
    ...response,
    value,
    isReadable,
    isSilent: isReadable && (value === undefined || value === ""),
    isForeign:
      /^\s*</.test(response.text) || isError(value) || (typeof words === "string" && REFUSES.test(words)),
  };
}

/** Some errors call themselves a success. */
export const isError = (value: unknown): boolean => isRecord(value) && /^error$/i.test(String(value.status));

export function readJson(text: string): { isReadable: boolean; value: unknown } {
  if (!text.trim()) return { isReadable: true, value: undefined };
  try {
    const value: unknown = JSON.parse(text);
    // To look for the word is far quicker than to go through all that a large answer holds.
    return { isReadable: true, value: text.includes("null") ? (withoutNulls(value) ?? undefined) : value };
  } catch {
    return { isReadable: false, value: undefined };
  }
}
