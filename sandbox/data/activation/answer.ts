/*
 * Turns the state of a running setup into the response that the app draws: a card for the current
 * step, its progress, its analytics and what leaving it posts. The step comes from stepOf and the
 * content from the matching builder in STEPS, while the bar, the banner for a refused answer and
 * the containers around them are added here. It only reads the activation; askStatus and
 * takeAnswer are what change it.
 */
import type { ActivationResponse, AnalyticsMap } from "@quarvel/features/self-setup";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { linkClick, pageReport } from "../services/reports";
import { type Activation, type StepName, stepOf } from "./activation";
import { besideIcon, container, words } from "./cardParts";
import { pictureUrl } from "./pictures";
import { STEPS } from "./steps";

/** Giving up on these posts what the app holds back there, or nothing. */
const WITHOUT_EXIT_ACTION: StepName[] = ["support", "placement", "activating", "online"];

const click = (linkName: string) => ({ type: "linkClick", data: linkClick(linkName, "Equipment Setup") });
const page = (name: string) => ({
  type: "pageLoad",
  data: pageReport(`Equipment Setup ${name}`, `setup/${name}`).pageLoad,
});

const analyticsOf = (step: StepName): AnalyticsMap => ({
  pageLoad: page(step),
  next: { type: "formResponse", data: { eventCode: "Equipment_Setup_Step_Submit", linkName: step } },
  help: click("Help"),
  call: click("Call support"),
  scan: click("Check this spot"),
  exitModalPageLoad: page("exit"),
  exitModalYes: click("Exit setup"),
  exitModalNo: click("Continue setup"),
});

export function activationAnswer(call: Call, activation: Activation): ActivationResponse {
  const step = stepOf(activation);
  // This has to come before the lookup in STEPS, which has no entry for "done". stepOf also gives
  // "done" once the position has run past the end of the road.
  if (step === "done") return { status: { complete: true } };

  const { type, road, position, problem } = activation;
  const say = speaking(call);
  const isOlder = !call.flags.SVC_ENABLE_HOME_DOMAIN;
  const { body, footer = [] } = STEPS[step]({ call, type, step, isOlder, say });
  const progress = { step: position + 1, totalSteps: road.length };
  // On the fourth of six gateway steps the position is 3, so the step is 4 and the bar stands at
  // round(66.67) = 67. Turning to support leaves the position alone, and so the bar too.
  const bar = { type: "ProgressBar", value: Math.round((100 * progress.step) / progress.totalSteps) };
  const problems = {
    noCable: say("Choose a cable to go on.", "Elige un cable para continuar."),
    noSerial: say("We need the serial number to go on.", "Necesitamos el número de serie para continuar."),
  };
  const icon = { type: "Image", size: "small", url: pictureUrl(call, "notice") };

  return {
    adaptiveCard: {
      type: "AdaptiveCard",
      id: step,
      body: [
        ...(isOlder ? [] : [container("header", bar)]),
        ...(problem ? [container("banner", besideIcon(icon, words("subtitle", problems[problem])))] : []),
        container("body", ...body),
        container("footer", ...footer),
      ],
    },
    status: { complete: step === "online" },
    progress,
    analytics: analyticsOf(step),
    placementAnalytics:
      step === "placement" ? { continue: click("Continue"), retryScan: click("Check again") } : undefined,
    headerActionData: WITHOUT_EXIT_ACTION.includes(step) ? undefined : { step, event: "EXIT" },
  };
}
