import { featureFlagsManager } from "@quarvel/core/flags";

/** With the newer dashboard, steps are screens of a stack; with the older one, contents of a modal group. */
const isInStack = () => featureFlagsManager.getFeatureFlag("SVC_USE_MSDB_WITH_SKELETON");

export function chooseVersionAwareFunction<Result>(
  forStack: () => Result,
  forGroup: () => Result,
  isCalled: true,
): Result;
export function chooseVersionAwareFunction<Value>(forStack: Value, forGroup: Value, isCalled?: false): Value;
export function chooseVersionAwareFunction(forStack: unknown, forGroup: unknown, isCalled = false) {
  const chosen = isInStack() ? forStack : forGroup;
  return isCalled ? (chosen as () => unknown)() : chosen;
}
