import { randomUUID } from "node:crypto";
import { FLAG_SERVICE_PATH } from "@quarvel/core/config/routes";
import { experiments, type FlagSetName, flagSets } from "../data/flags/flagSets";
import { type Call, defineRoutes, fail } from "../frame/routes";

/** What one browser gets: a generation, and what a test wants different. */
interface Choice {
  set: FlagSetName;
  flags: Record<string, unknown>;
  experiments: Record<string, string>;
}

const choiceOf = ({ state }: Call) =>
  state<Choice>("flagSet", () => ({ set: "newest", flags: {}, experiments: {} }));

const allocationsOf = (kind: "flag" | "experiment", values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [name, { kind, value }]));

function allocations(call: Call) {
  const choice = choiceOf(call);
  // By this cookie the service knows an installation again.
  if (!call.cookies.tamrel) call.reply.setCookie("tamrel", randomUUID());
  return {
    allocations: {
      ...allocationsOf("flag", { ...flagSets[choice.set], ...choice.flags }),
      ...allocationsOf("experiment", { ...experiments, ...choice.experiments }),
    },
  };
}

export default defineRoutes({
  [`GET ${FLAG_SERVICE_PATH}`]: allocations,
  [`POST ${FLAG_SERVICE_PATH}`]: allocations,

  "GET /sandbox/flags": choiceOf,
  /** { set: "legacy", flags: { SVC_…: true } }: what is left out stays as it is. */
  "POST /sandbox/flags": (call) => {
    const { set, flags, experiments: values } = (call.body ?? {}) as Partial<Choice>;
    if (set && !Object.hasOwn(flagSets, set)) {
      return fail(400, { errorTitle: "Unknown flag set", errorMessage: Object.keys(flagSets).join(", ") });
    }
    const choice = choiceOf(call);
    return Object.assign(choice, {
      ...(set && { set }),
      flags: { ...choice.flags, ...flags },
      experiments: { ...choice.experiments, ...values },
    });
  },
});
