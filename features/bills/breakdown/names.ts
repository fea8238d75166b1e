/**
 * Names the breakdown screen and types it as taking no params.
 */
export const BillBreakdownScreenName = { BILL_BREAKDOWN_STACK: "billBreakdown" } as const;

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    billBreakdown: undefined;
  }
}
