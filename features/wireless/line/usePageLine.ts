import { useSkeletonPageSelectMany } from "@quarvel/frame/pages/page-builder/state";
import type { PageLine } from "./pageLine";

/** The line of the page that a card of the page builder stands on. The route in front may be another line's. */
export const usePageLine = (): PageLine =>
  useSkeletonPageSelectMany({
    accountNumber: (page) => String(page.accountNumber ?? ""),
    lineNumber: (page) => String(page.lineNumber ?? ""),
  });
