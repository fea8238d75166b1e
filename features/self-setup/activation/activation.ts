import { featureFlagsManager } from "@quarvel/core/flags";
import { mayHaveArrived } from "@quarvel/core/network";
import { createPoller } from "@quarvel/core/polling";
import { sendOrLook } from "@quarvel/core/sending";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { isEqual, type ServiceResult } from "@quarvel/core/utils/pure";
import { openPhone } from "@quarvel/core/utils/urls";
import {
  fetchSuppportLabelsData,
  selectCSILabels,
  selectManageWifiLabelsData,
  selectSupportLabelsData,
} from "@quarvel/features/support/state";
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { refusalLine } from "@quarvel/frame/failure-words";
import { connection } from "@quarvel/platform/connection";
import { openAppSettings } from "@quarvel/platform/links";
import type { ActionData, ActivationResponse } from "../document/activationResponse";
import { isWaitingCard } from "../document/card";
import { extenderScanCard, type ScanState } from "../document/extenderScanCard";
import {
  CSIExtenderPlacementAnalyticsKeys,
  EVENT_CODE_DONE,
  MetadataButtonType,
} from "../document/vocabulary";
import { WifiSuccessManagement, WifiSuccessManagementV2, wifiSuccessStep } from "../document/wifiSuccessCard";
import { type Capture, getActivationStatus, postActivationAction } from "./activationService";
import { announceInstallation, fetchRouterNetworks, storedNetworks } from "./installedHome";
import { scanForExtender } from "./scanForExtender";
import { createStepReporter } from "./stepReporter";

const POLL_INTERVAL_MS = 3000;

export interface Setup {
  ban: string;
  /** Which equipment is set up. */
  type: string | undefined;
  isOlder: boolean;
}

interface ActivationState {
  /** Empty until the first one has come. */
  step: ActivationResponse;
  /** Counts the steps shown: what was typed or chosen belongs to one number. */
  stepNumber: number;
  /** While a request that the customer waits for is under way, no action is taken. */
  isBusy: boolean;
  /**
   * Without a `retry` the step itself tries again, with what is typed and chosen by then. Where the service says why it
   * refuses an answer, the same one is not worth another try.
   */
  failure?: { of: "load" | "networks" | "post"; reason?: string; retry?: () => void };
}

export const OPENING: ActivationState = { step: {}, stepNumber: 0, isBusy: true };

/** The scan and success cards have no words of their own. */
async function loadMissingLabels() {
  if (!getAppSelector(selectSupportLabelsData)) await getAppDispatch()(fetchSuppportLabelsData());
}

/** One visit to a setup: it loads steps, posts their answers and puts the scan and success cards between them. */
export function createActivation(
  { ban, type, isOlder }: Setup,
  onChange: (state: ActivationState) => void,
  exitCSIFlow: () => void,
) {
  let state = OPENING;
  let isOpen = false;
  /** What the service asked last: the scan and success cards that may stand there instead are the app's own. */
  let asked: CardNode | undefined;
  /** The step was answered, and only what follows it is missing: it must not be answered again before. */
  let isAnswered = false;
  /** A support call or a scan, which is posted if the customer gives up. */
  let pending: { action: ActionData; isScan?: boolean } | undefined;
  let stopScan: (() => void) | undefined;

  const reporter = createStepReporter(isOlder ? undefined : type);
  const post = (data: ActionData, capture?: Capture) =>
    postActivationAction(data, ban, isOlder ? type : undefined, capture);
  const poller = createPoller({
    ask: (signal) => getActivationStatus(ban, type, signal),
    onAnswer: receive,
    intervalMs: POLL_INTERVAL_MS,
  });

  function update(change: Partial<ActivationState>) {
    state = { ...state, ...change };
    onChange(state);
  }

  /** A poll that is under way is dropped, so that its answer cannot overtake a later one. */
  function beginRequest() {
    poller.stop();
    update({ isBusy: true, failure: undefined });
  }

  function show(step: ActivationResponse, isNew = true) {
    update({ step, stepNumber: state.stepNumber + Number(isNew), isBusy: false, failure: undefined });
  }

  async function getAction() {
    beginRequest();
    const result = await getActivationStatus(ban, type);
    if (isOpen) receive(result);
  }

  function receive([error, step]: ServiceResult<ActivationResponse>) {
    if (error) return update({ isBusy: false, failure: { of: "load", retry: getAction } });
    const card = step.adaptiveCard;
    const isNew = !card || isOtherCard(card);
    // The service refuses an answer by asking the same again.
    if (isAnswered) reporter.reportOutcome(!isNew);
    isAnswered = false;
    asked = card;

    if (step.status?.complete && !state.step.status?.complete) void announceInstallation(ban);
    if (!card) return void exitCSIFlowWithSuccess();
    show(step, isNew);
    if (isNew) reporter.reportPageLoad(step);
    if (isWaitingCard(card, step.status?.complete)) poller.start();
    else poller.stop();
  }

  /** Once the step was answered, a card without an id is a new one. */
  const isOtherCard = (card: CardNode) => !asked || card.id !== asked.id || (!card.id && isAnswered);

  async function postAction(data: ActionData, capture: Capture | undefined) {
    beginRequest();
    const [error, next] = await sendOrLook({
      // A step takes one answer, whatever is typed and chosen at the next try.
      name: { thing: `setup ${ban} ${type}`, wish: `answer ${asked?.id}` },
      async send(): Promise<ServiceResult<undefined>> {
        const [failure] = await post(data, capture);
        return [failure, undefined];
      },
      look: () => getActivationStatus(ban, type),
      isMade: ({ adaptiveCard: card }) => !card || isOtherCard(card) || (!card.id && !isEqual(card, asked)),
      once: true,
      isSlow: !!capture,
    });
    if (!isOpen) return;
    const isUnknown = !!error && mayHaveArrived(error);
    // What the scan found went with the answer: told once more at the exit, it would pass for the next step's. A call
    // keeps: the service has not heard of it yet.
    if (pending?.isScan && (!error || isUnknown)) pending = undefined;
    if (error) {
      reporter.reportOutcome(true);
      const failure = isUnknown
        ? { of: "load" as const }
        : { of: "post" as const, reason: refusalLine(error) };
      return update({ isBusy: false, failure });
    }
    isAnswered = true;
    if (next) receive([undefined, next]);
    else await getAction();
  }

  function successStep() {
    const isFirstLook = isOlder && !featureFlagsManager.getFeatureFlag("SVC_SUPPORT_CSI_WIFI_SUCCESS_V2");
    return wifiSuccessStep(
      isFirstLook ? WifiSuccessManagement : WifiSuccessManagementV2,
      storedNetworks(ban),
      getAppSelector(selectManageWifiLabelsData)?.manageWifiZidarudu,
    );
  }

  async function exitCSIFlowWithSuccess() {
    beginRequest();
    const [isFresh] = await Promise.all([fetchRouterNetworks(ban), loadMissingLabels()]);
    if (!isOpen) return;
    pending = undefined;
    show(successStep());
    if (!isOlder) reporter.reportPageLoad(state.step);
    if (!isFresh) update({ failure: { of: "networks", retry: exitCSIFlowWithSuccess } });
  }

  async function handleExtenderScan(held: ActionData) {
    function showExtenderScanningPage(scanState: ScanState) {
      const labels = getAppSelector(selectCSILabels)?.extenderPlacement;
      const headerTroubleScanning = isOlder ? labels?.headerTroubleScanning : labels?.scanWifiConnectionError;
      show({
        ...state.step,
        adaptiveCard: extenderScanCard(scanState, held, { ...labels, headerTroubleScanning }),
      });
    }
    pending = { action: held, isScan: true };
    beginRequest();
    const [{ type: link }] = await Promise.all([connection(), loadMissingLabels()]);
    if (!isOpen) return;
    if (link === "cellular") return showExtenderScanningPage("before");
    showExtenderScanningPage("scanning");
    stopScan = scanForExtender(showExtenderScanningPage);
  }

  /** Answers whether the press is posted, and may have to be once more. */
  function onActionSubmit(action: ActionData, capture?: Capture): true | undefined {
    if (state.isBusy) return;
    const { step } = state;
    const { uiData: { buttonType, analyticsId, callAction, supportNumber } = {}, ...data } = action;
    const isFirstScan = buttonType === MetadataButtonType.extenderScan;
    const isRescan = buttonType === MetadataButtonType.extenderScanRetry;

    if (buttonType === MetadataButtonType.settings) return void openAppSettings();
    if (data.event === EVENT_CODE_DONE) return void exitCSIFlow();
    if (isAnswered) return void getAction();
    if (step.status?.complete && !isFirstScan && !isRescan) {
      reporter.reportAnalyticsByKey(step, CSIExtenderPlacementAnalyticsKeys.CONTINUE);
      return void exitCSIFlowWithSuccess();
    }
    const isLeaving = !buttonType && !callAction;
    const isCalling = buttonType === MetadataButtonType.call && !!supportNumber;
    reporter.reportPress(step, analyticsId);
    // Nothing is posted now, so there is no outcome to wait for.
    if (isLeaving || isCalling) reporter.reportOutcome(false);
    if (isLeaving) return void exitCSIFlow();
    if (isCalling) {
      pending = { action: data };
      return void openPhone(supportNumber);
    }
    if (isRescan) reporter.reportAnalyticsByKey(step, CSIExtenderPlacementAnalyticsKeys.SCAN_AGAIN);
    if (isFirstScan && isOlder && step.headerActionData) void post(step.headerActionData);
    if (isFirstScan || isRescan) return void handleExtenderScan(data);
    void postAction(data, capture);
    return true;
  }

  function close() {
    isOpen = false;
    poller.stop();
    stopScan?.();
  }

  return {
    open() {
      isOpen = true;
      void getAction();
    },
    close,
    onActionSubmit,
    reportAnalyticsByKey: (key: string) => reporter.reportAnalyticsByKey(state.step, key),
    /** The success card's network was edited. */
    showStoredNetwork: () => show(successStep(), false),
    /** The customer gives up. Nobody waits for the post. */
    handleHeaderClose() {
      const farewell = state.step.headerActionData ?? pending?.action;
      if (farewell && isOpen) void post(farewell);
      close();
      exitCSIFlow();
    },
  };
}
