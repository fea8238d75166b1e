/** What changes a bill or how it is paid. With an order one may agree to AutoPay. */
export const BILL_EVENTS = ["BILL_PAY_STATUS_CHANGED", "AUTOPAY_OCCURRED", "ORDER_OCCURRED"];

/** What changes whether a service works. */
export const STATUS_EVENTS = ["BILL_PAY_STATUS_CHANGED", "SERVICE_SUSPENDED", "ACCOUNT_STATUS_CHANGED_EVENT"];

/** A page's entry for a card that is fetched again after each of the events. */
export const reloadedAfter = (name: string, events: string[] = []) => ({
  name,
  events: {
    consumedEvents: events.map((event) => ({
      event,
      actions: [{ action: "refreshCard" as const, options: { waitTime: 300, clearCache: true } }],
    })),
  },
});

/** For cards that tell of a line's settings or an account's lock. */
export const reloadedAfterChange = (name: string) => reloadedAfter(name, ["ACCOUNT_STATUS_CHANGED_EVENT"]);
