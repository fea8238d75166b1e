import { createSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";

interface PlanWithBillCode {
  planDetails?: { planOfferId?: string; billCode?: string };
}

/** The plans' bill codes by offer id, by which the back end knows their fact sheets. */
export const getBillCodes = (plans: PlanWithBillCode[] | undefined): Record<string, string> | undefined =>
  plans &&
  Object.fromEntries(
    plans.flatMap(({ planDetails: { planOfferId, billCode } = {} }) =>
      planOfferId && billCode ? [[planOfferId, billCode]] : [],
    ),
  );

export function changePpuUrls(urls: Record<string, unknown> | undefined, key: string | undefined) {
  const url = key && urls && Object.hasOwn(urls, key) ? urls[key] : undefined;
  return typeof url === "string" ? url : undefined;
}

/** What the cards of a plan page share of the fact sheets. */
export const selectSfsUrls = createSkeletonSelector<Record<string, string> | undefined>(
  ({ sfsUrls }) => sfsUrls,
);
export const selectSfsAddress = createSkeletonSelector<string | undefined>(({ sfsAddress }) => sfsAddress);
