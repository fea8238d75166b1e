import { isEmpty } from "@quarvel/core/utils/pure";
import { type CardNode, nodesOf, numberOf, readCard, recordOf, textOf } from "@quarvel/frame/adaptive-cards";
import { TextBlockStyle } from "./vocabulary";

/** One step of a setup. */
export interface ActivationResponse {
  /** Absent only when the setup is complete. */
  adaptiveCard?: CardNode;
  status?: { complete?: boolean };
  /** The step's own page load stands under "pageLoad". */
  analytics?: AnalyticsMap;
  /** What the extender scan reports when it is begun from this step. */
  placementAnalytics?: AnalyticsMap;
  /** What is posted when the customer gives up on this step. */
  headerActionData?: ActionData;
  /** For the header of the older screen, whose cards have no progress bar. */
  progress?: { step?: number; totalSteps?: number };
}

export interface AnalyticsEntry {
  type?: string;
  data?: Record<string, unknown>;
}

export type AnalyticsMap = Record<string, AnalyticsEntry | undefined>;

/** What a pressed action submits. All but `uiData` is posted. */
export interface ActionData {
  uiData?: UiData;
  [field: string]: unknown;
}

export interface UiData {
  /** Of `MetadataButtonType`; none for a plain answer. */
  buttonType?: string;
  analyticsId?: string;
  /** False makes a plain answer leave the flow. */
  callAction?: boolean;
  supportNumber?: string;
  /** Of `CameraOverlayType`. */
  cameraOverlay?: string;
  cameraInstruction?: string;
  networkId?: string;
  authenticationType?: string;
  /** Among the Wi-Fi details' actions, the one that edits. */
  isEdit?: boolean;
}

export function readActivationResponse(payload: unknown): ActivationResponse {
  const sent = recordOf(payload) ?? {};
  const adaptiveCard = numberBadges(readCard(sent.adaptiveCard));
  const complete = recordOf(sent.status)?.complete === true;
  if (!adaptiveCard && !complete) throw new Error("The activation service sent no step");
  const progress = recordOf(sent.progress);
  const farewell = recordOf(sent.headerActionData);
  return {
    adaptiveCard,
    status: { complete },
    analytics: readAnalytics(sent.analytics),
    placementAnalytics: readAnalytics(sent.placementAnalytics),
    headerActionData: isEmpty(farewell) ? undefined : farewell,
    progress: { step: numberOf(progress?.step), totalSteps: numberOf(progress?.totalSteps) },
  };
}

/** Steps are counted as they are read, those of a tray for themselves. */
function numberBadges(card: CardNode | undefined): CardNode | undefined {
  let number = 0;
  for (const node of nodesOf(card)) {
    if (node.style?.startsWith(TextBlockStyle.INLINE_NUMBER_BADGE)) node.badgeNumber ??= ++number;
    numberBadges(node.card);
  }
  return card;
}

const readAnalytics = (sent: unknown): AnalyticsMap =>
  Object.fromEntries(
    Object.entries(recordOf(sent) ?? {}).map(([key, value]) => {
      const entry = recordOf(value);
      return [key, entry && { type: textOf(entry.type), data: recordOf(entry.data) }];
    }),
  );

/** A copy of an action's data, to be posted unless the card says otherwise. */
export function actionDataOf(action: CardNode | undefined): ActionData & { uiData: UiData } {
  const data = recordOf(action?.data);
  const sent = recordOf(data?.uiData) ?? {};
  const uiData: UiData = {
    buttonType: textOf(sent.buttonType),
    analyticsId: textOf(sent.analyticsId),
    callAction: sent.callAction !== false,
    supportNumber: textOf(sent.supportNumber),
    cameraOverlay: textOf(sent.cameraOverlay),
    cameraInstruction: textOf(sent.cameraInstruction),
    networkId: textOf(sent.networkId),
    authenticationType: textOf(sent.authenticationType),
    isEdit: sent.isEdit === true,
  };
  return { ...data, uiData };
}
