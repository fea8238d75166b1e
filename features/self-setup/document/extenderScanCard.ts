/*
 * Builds the card shown for each state of an extender placement scan. The state picks image,
 * header and message from a table and its buttons from buttonsOf, mostly as placeholder keys, and
 * one pass at the end swaps the keys for labels. The data of the action that asked for the scan
 * travels inside the buttons, so a press can scan again or post the answer without looking it up
 * elsewhere.
 */
import { labelsOver } from "@quarvel/core/i18n";
import type { SupportLabels } from "@quarvel/features/support/state";
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { isIos } from "@quarvel/platform/device";
import { text } from "../texts";
import type { ActionData } from "./activationResponse";
import { actionSet, artwork, centredText, container, submit } from "./builtInParts";
import { cardOf, replacePlaceholders } from "./card";
import {
  ActionStyle,
  CSIExtenderPlacementAnalyticsKeys,
  CSIImageStyle as Image,
  MetadataButtonType,
  TextBlockStyle,
} from "./vocabulary";

/** "before": the phone is on no Wi-Fi. "trouble": the gateway does not answer. "headsUp": it sees no extender. */
export type ScanState = "before" | "scanning" | "trouble" | "headsUp" | "far" | "close" | "great";

type PlacementLabels = NonNullable<
  NonNullable<SupportLabels["customerSelfInstallLabels"]>["extenderPlacement"]
>;

/** Each placeholder with the label that fills it. */
const ExtenderScanKeys = {
  HEADER_BEFORE: "headerBefore",
  HEADER_HEADS_UP: "headerHeadsUp",
  HEADER_SCANNING: "headerScanning",
  HEADER_TROUBLE_SCANNING: "headerTroubleScanning",
  HEADER_GREAT: "headerGreat",
  HEADER_CLOSE: "headerClose",
  HEADER_FAR: "headerFar",
  BUTTON_SCAN: "buttonScan",
  BUTTON_RESCAN: "buttonRescan",
  BUTTON_CONTINUE: "buttonContinue",
  BUTTON_SKIP: "buttonSkip",
  MESSAGE_CONNECT: "messageConnect",
  MESSAGE_AWAY: "messageAway",
  MESSAGE_CLOSE: "messageClose",
} as const satisfies Record<string, keyof PlacementLabels>;
/**
 * STATES is typed with these keys, so a header or message that has no label here does not compile.
 */
type Key = keyof typeof ExtenderScanKeys;

const BAD = Image.PLACEMENT_SCAN_BAD_LOCATION;

/**
 * The message keys do not follow the state names: "far" takes MESSAGE_CLOSE and "close" takes
 * MESSAGE_AWAY.
 */
const STATES: Record<ScanState, { image: string; header: Key; message?: Key }> = {
  before: { image: Image.WARNING, header: "HEADER_BEFORE", message: "MESSAGE_CONNECT" },
  scanning: { image: Image.PLACEMENT_SCAN_IN_PROGRESS, header: "HEADER_SCANNING" },
  trouble: { image: Image.WARNING, header: "HEADER_TROUBLE_SCANNING", message: "MESSAGE_CONNECT" },
  headsUp: { image: Image.WARNING, header: "HEADER_HEADS_UP", message: "MESSAGE_CLOSE" },
  far: { image: BAD, header: "HEADER_FAR", message: "MESSAGE_CLOSE" },
  close: { image: BAD, header: "HEADER_CLOSE", message: "MESSAGE_AWAY" },
  great: { image: Image.PLACEMENT_SCAN_GOOD_LOCATION, header: "HEADER_GREAT" },
};

/** iPhones tell no app that its customer has refused it the local network: the gateway just never answers. */
const mayBeRefused = (state: ScanState) => isIos && state === "trouble";

/** Going on posts the action that asked for the scan, with what the scan found. */
function buttonsOf(state: ScanState, held: ActionData): CardNode[] {
  // The new uiData replaces the held one whole, so the buttonType that asked for the scan is gone
  // and the press counts as a plain answer. The other held fields stay; skipping in state "far"
  // posts them with placement "far".
  const onward = {
    ...held,
    placement: state,
    uiData: { analyticsId: CSIExtenderPlacementAnalyticsKeys.CONTINUE },
  };
  if (state === "scanning") return [];
  if (state === "great") return [submit("BUTTON_CONTINUE", ActionStyle.PRIMARY_FW, onward)];
  const toSettings = { uiData: { buttonType: MetadataButtonType.settings } };
  // The held fields go along here too, so they are still at hand when the next result is to be
  // posted.
  const again = { ...held, uiData: { buttonType: MetadataButtonType.extenderScanRetry } };
  // On an iPhone in "trouble" this gives three buttons in order: rescan, open settings, skip.
  // Elsewhere the same state gives only the first and last.
  return [
    submit(state === "before" ? "BUTTON_SCAN" : "BUTTON_RESCAN", ActionStyle.PRIMARY_FW, again),
    ...(mayBeRefused(state)
      ? [submit(text("selfSetup.camera.openSettings"), ActionStyle.SECONDARY_FW, toSettings)]
      : []),
    submit("BUTTON_SKIP", ActionStyle.LINK, onward),
  ];
}

export function extenderScanCard(state: ScanState, held: ActionData, labels: PlacementLabels): CardNode {
  const word = labelsOver(text, "selfSetup.placement", labels);
  const { image, header, message } = STATES[state];
  const body = [artwork(image), centredText(header, TextBlockStyle.TITLE)];
  if (message) body.push(centredText(message, TextBlockStyle.DESCRIPTION));
  if (mayBeRefused(state))
    body.push(centredText(text("selfSetup.placement.localNetwork"), TextBlockStyle.DESCRIPTION));
  // Each button gets a set of its own because CSIActionSet puts the actions of one set side by
  // side; this way they stand one below the other.
  const footer = buttonsOf(state, held).map((button) => actionSet(button));
  return replacePlaceholders(
    cardOf([container("body", body), container("footer", footer)], `extenderScan-${state}`),
    Object.fromEntries(Object.entries(ExtenderScanKeys).map(([key, label]) => [key, word(label)])),
  );
}
