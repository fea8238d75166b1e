import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";

type OrNull<Args extends unknown[]> = { [At in keyof Args]: Args[At] | null };

/** For a manager's own records: what the server has not described is not reported. */
export function ofRecords<Event, Others extends unknown[]>(
  report: (event: Event, ...others: Others) => void,
) {
  const send = neverFailing(report);
  return (event: Event | null | undefined, ...others: Others): void => {
    if (event) send(event, ...others);
  };
}

/** Much of what is reported comes from the server: null counts as absent, and no press fails for its report. */
export function neverFailing<Args extends unknown[]>(report: (...args: Args) => void) {
  return (...args: OrNull<Args>): void => {
    try {
      report(...(args.map((given) => given ?? undefined) as Args));
    } catch (error) {
      logger.error("An analytics event was lost", getErrorMessage(error));
    }
  };
}
