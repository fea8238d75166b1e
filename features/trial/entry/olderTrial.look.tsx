/*
 * Builds named scenes that open trial screens under the "legacy" flag set. `step` opens the stack
 * navigator at a nested screen, and `dashboard` puts activation data in place through `prepare`.
 * Both return functions, so nothing renders until a scene is called.
 */
import { TimeInMs } from "@quarvel/core/utils/pure";
import { setTrialActivationData } from "@quarvel/features/trial/state";
import type { ParamsOf } from "@quarvel/frame/navigation/screens";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const userDetails = {
  firstName: "Maya",
  lastName: "Torres",
  phoneNumber: "(555) 010-0199",
  emailAddress: "maya@mail.example",
  addressLine1: "88 Maple Row",
  city: "Raleigh",
  state: "NC",
  zip: "27608",
};

const step = (params: ParamsOf<"TryQuarvelStackNavigator">) => () =>
  renderScreen("TryQuarvelStackNavigator", { flagSet: "legacy", params });

/**
 * The expiry is counted from the moment `prepare` runs, so a scene keeps its distance to today: 23
 * gives a date 23 days ahead, and -3 one that passed three days ago.
 */
const dashboard = (daysLeft: number) => () =>
  renderScreen("TryQuarvelDashboard", {
    flagSet: "legacy",
    prepare: () =>
      setTrialActivationData(
        {
          ban: "550100377",
          subscriberNumber: "5550100377",
          activated: true,
          expirationDate: new Date(Date.now() + daysLeft * TimeInMs.DAY).toISOString(),
        },
        { store: true },
      ),
  });

export default {
  start: step({ screen: "TryQuarvelStartTrial" }),
  form: step({ screen: "TryQuarvelRegistration" }),
  confirmation: step({ screen: "TryQuarvelConfirmRegistration", params: { userDetails } }),
  steps: step({ screen: "TryQuarvelTutorial", params: { screenData: 1 } }),
  pause: step({ screen: "TryQuarvelTutorialPause" }),
  dashboard: dashboard(23),
  over: dashboard(-3),
} satisfies Scenes;
