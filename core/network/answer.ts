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
  /** It is no word of the back end's: a hotel's sign-in page takes the place of any answer. */
  isForeign: boolean;
}

export function readAnswer(response: HttpResponse): Answer {
  const { isReadable, value } = readJson(response.text);
  return {
    ...response,
    value,
    isReadable,
    isSilent: isReadable && (value === undefined || value === ""),
    isForeign: /^\s*(<|"?error\b)/i.test(response.text) || isError(value),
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
