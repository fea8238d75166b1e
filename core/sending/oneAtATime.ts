import { duringSession, sessionValue } from "@quarvel/core/session";

/**
 * Locks a service function for all screens: a call that comes while another runs sends nothing and gets the same
 * outcome. With `keyOf`, only calls of one key (an account, a line) wait for each other. The next customer finds
 * it unlocked. Made once, when the module loads.
 */
export function oneAtATime<Args extends unknown[], Outcome>(
  run: (...args: Args) => Promise<Outcome>,
  keyOf: NoInfer<(...args: Args) => string> = () => "",
): (...args: Args) => Promise<Outcome> {
  const running = sessionValue(() => new Map<string, Promise<Outcome>>());
  return (...args) => {
    const key = keyOf(...args);
    const outcome =
      running.value.get(key) ?? duringSession(run(...args)).finally(() => running.value.delete(key));
    running.value.set(key, outcome);
    return outcome;
  };
}
