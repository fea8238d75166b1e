import { isRecord } from "@quarvel/core/utils/pure";
import { IMenuButtonTypes } from "@quarvel/features/call-assistant/names";
import type {
  ActionButton,
  AssistantState,
  DailyReportData,
  LanderNotice,
  LanderPageData,
  MenuButton,
} from "./records";
import { ownInvitation, switchedOn, text } from "./texts";

const { PAUSE, PLAY, DEACTIVATE } = IMenuButtonTypes;
const ACTIONS: string[] = [PAUSE, PLAY, DEACTIVATE];
const BUTTONS: string[] = Object.values(IMenuButtonTypes);

const isButton = (part: Record<string, unknown>) => BUTTONS.includes(String(part.buttonId));

/** Finds the lander's parts wherever they stand: a page without any belongs to an assistant that is off. */
export function readLander(answer: Record<string, unknown>): LanderPageData {
  const parts = Object.values(answer).flat().filter(isRecord);
  const dailyReport = parts.find((part) => "totalScannedCallsLabel" in part) as DailyReportData | undefined;
  const buttons = parts.filter(isButton) as unknown as ActionButton[];
  const menuButtons: MenuButton[] = buttons.filter(({ buttonId }) => !ACTIONS.includes(buttonId));
  const actionButtons = buttons.filter(({ buttonId }) => ACTIONS.includes(buttonId));
  const { statusLabel, lastUpdated, analytics, notice } = answer as LanderPageData;
  const isOff = !dailyReport && buttons.length === 0;
  return {
    statusLabel,
    lastUpdated,
    analytics,
    notice: isOff ? ((notice as LanderNotice | undefined) ?? ownInvitation()) : undefined,
    dailyReport,
    ...(menuButtons.length > 0 && { menuButtons }),
    actionButtons,
  };
}

/** Only one that is paused can be resumed. */
export function stateOf({ notice, actionButtons = [] }: LanderPageData): AssistantState {
  if (notice) return "OFF";
  return actionButtons.some(({ buttonId }) => buttonId === PLAY) ? "PAUSED" : "ACTIVE";
}

/** An older lander as it is in another state. What only the back end knows is missing from it. */
export function inState(state: AssistantState, { analytics, ...lander }: LanderPageData): LanderPageData {
  if (state === "OFF") return { analytics, notice: ownInvitation() };
  // The one of an assistant that was off has nothing else to show.
  if (lander.notice) return { analytics, notice: switchedOn() };
  const isPaused = state === "PAUSED";
  const outdated = isPaused ? PAUSE : PLAY;
  // Who has pressed it by mistake can take it back at once.
  const wayBack: ActionButton = isPaused
    ? { buttonId: PLAY, title: text("callAssistantLander.resume") }
    : { buttonId: PAUSE, title: text("callAssistantLander.pause") };
  return {
    ...lander,
    analytics,
    statusLabel: isPaused ? text("callAssistantLander.paused") : undefined,
    actionButtons: lander.actionButtons?.map((button) => (button.buttonId === outdated ? wayBack : button)),
  };
}
