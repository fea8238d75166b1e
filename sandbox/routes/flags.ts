import { randomUUID } from "node:crypto";
import { FLAG_SERVICE_PATH } from "@quarvel/core/config/routes";
import { experiments, flagSets } from "../data/flags/flagSets";
import { type FlagChoice, flagChoiceOf } from "../frame/flagChoice";
import { defineGuestRoutes, fail, type GuestCall } from "../frame/routes";

function allocations(call: GuestCall) {
  const choice = flagChoiceOf(call.browser);
  // By this cookie the service knows an installation again.
  if (!call.cookies.tamrel) call.reply.setCookie("tamrel", randomUUID());
  return {
    allocations: { ...call.flags, ...experiments, ...choice.experiments },
  };
}

export default defineGuestRoutes({
  [`GET ${FLAG_SERVICE_PATH}`]: allocations,
  [`POST ${FLAG_SERVICE_PATH}`]: allocations,

  "GET /sandbox/flags": ({ browser }) => flagChoiceOf(browser),
  /** { set: "legacy", flags: { SVC_…: true } }: what is left out stays as it is. */
  "POST /sandbox/flags": (call) => {
    const { set, flags, experiments: values } = (call.body ?? {}) as Partial<FlagChoice>;
    if (set && !Object.hasOwn(flagSets, set)) {
      return fail(400, { message: `Unknown flag set, not one of ${Object.keys(flagSets).join(", ")}` });
    }
    const choice = flagChoiceOf(call.browser);
    return Object.assign(choice, {
      ...(set && { set }),
      flags: { ...choice.flags, ...flags },
      experiments: { ...choice.experiments, ...values },
    });
  },
});
