import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { type LegalDocument, legalTextOf } from "@quarvel/features/shop/pages";

/** The full terms of a phone's price, or those that lie at an address of the content system. */
export type LongLegal = ({ skuId: string } | { relativeUrl: string }) & { ipIdentifier?: string };

/** HTML. Terms that have no text count as a failure: their page would be empty. */
export async function fetchLongLegal(legal: LongLegal): Promise<ServiceResult<string>> {
  const [error, answer] = await ask<LegalDocument & { content?: { longLegal?: string } }>(
    API_ROUTES.DEVICE_UPGRADE.generalLegal,
    { queryParams: { ...legal } },
  );
  if (error) return [error, undefined];
  const html = "relativeUrl" in legal ? legalTextOf(answer, legal.relativeUrl) : answer.content?.longLegal;
  return html ? [undefined, html] : [new Error("Invalid data"), undefined];
}
