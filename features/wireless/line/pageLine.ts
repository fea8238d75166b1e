import type { LineParams } from "@quarvel/features/wireless/names";

/** The line that a page is about. What its opener did not say is "". */
export type PageLine = { accountNumber: string; lineNumber: string };

/** "(555) 010-0142", "555.010.0142" and a link's undecoded "%28555%29%20010-0142" are one line. */
export const lineDigits = (written: string | undefined): string =>
  String(written ?? "")
    .replace(/%[\da-f]{2}|_.*$|\D/gi, "")
    .replace(/^1(?=\d{10}$)/, "");

export function lineOfParams({ pageParams, ...own }: LineParams = {}): PageLine {
  return {
    accountNumber: own.accountNumber || pageParams?.accountNumber || "",
    lineNumber: lineDigits(
      own.phoneNumber || own.lineNumber || pageParams?.phoneNumber || pageParams?.lineNumber,
    ),
  };
}
