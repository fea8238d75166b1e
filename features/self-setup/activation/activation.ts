import { featureFlagsManager } from "@quarvel/core/flags";
import { mayHaveArrived } from "@quarvel/core/network";
import { createPoller } from "@quarvel/core/polling";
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
import { connection } from "@quarvel/platform/connection";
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
  /** A post is tried again by its step, with what is typed and chosen by then. */
  failure?: { of: "load" | "networks"; retry: () => void } | { of: "post"; retry?: undefined };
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
  /** The step's answer has left, and only what follows it is missing: it must not be posted again before. */
  let answer: "none" | "accepted" | "lost" = "none";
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
    const isUnsent = answer === "lost" && !isNew;
    if (answer !== "none") {
      // The service refuses an answer by asking the same again.
      reporter.reportOutcome(!isNew);
      // What the scan found went with the answer: told once more at the exit, it would pass for the next step's. A
      // call keeps: the service has not heard of it yet.
      if (pending?.isScan && !isUnsent) pending = undefined;
    }
    answer = "none";
    asked = card;

    if (step.status?.complete && !state.step.status?.complete) void announceInstallation(ban);
    if (!card) return void exitCSIFlowWithSuccess();
    if (isUnsent) update({ isBusy: false, failure: { of: "post" } });
    else show(step, isNew);
    if (isNew) reporter.reportPageLoad(step);
    if (isWaitingCard(card, step.status?.complete)) poller.start();
    else poller.stop();
  }

  /** Cards without an id are told apart by what they hold; once an answer was accepted, such a card is a new one. */
  function isOtherCard(card: CardNode): boolean {
    if (!asked || card.id !== asked.id) return true;
    return !card.id && (answer === "accepted" || (answer === "lost" && !isEqual(card, asked)));
  }

  async function postAction(data: ActionData, capture: Capture | undefined) {
    beginRequest();
    const [error] = await post(data, capture);
    if (!isOpen) return;
    if (error && !mayHaveArrived(error)) {
      reporter.reportOutcome(true);
      return update({ isBusy: false, failure: { of: "post" } });
    }
    // If its word was lost, the step that the service asks for tells what became of the answer.
    answer = error ? "lost" : "accepted";
    await getAction();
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

  function onActionSubmit(action: ActionData, capture?: Capture) {
    if (state.isBusy) return;
    const { step } = state;
    const { uiData: { buttonType, analyticsId, callAction, supportNumber } = {}, ...data } = action;
    const isFirstScan = buttonType === MetadataButtonType.extenderScan;
    const isRescan = buttonType === MetadataButtonType.extenderScanRetry;

    if (data.event === EVENT_CODE_DONE) return exitCSIFlow();
    if (answer !== "none") return void getAction();
    if (step.status?.complete && !isFirstScan && !isRescan) {
      reporter.reportAnalyticsByKey(step, CSIExtenderPlacementAnalyticsKeys.CONTINUE);
      return void exitCSIFlowWithSuccess();
    }
    const isLeaving = !buttonType && !callAction;
    const isCalling = buttonType === MetadataButtonType.call && !!supportNumber;
    reporter.reportPress(step, analyticsId);
    // Nothing is posted now, so there is no outcome to wait for.
    if (isLeaving || isCalling) reporter.reportOutcome(false);
    if (isLeaving) return exitCSIFlow();
    if (isCalling) {
      pending = { action: data };
      return openPhone(supportNumber);
    }
    if (isRescan) reporter.reportAnalyticsByKey(step, CSIExtenderPlacementAnalyticsKeys.SCAN_AGAIN);
    if (isFirstScan && isOlder && step.headerActionData) void post(step.headerActionData);
    if (isFirstScan || isRescan) return void handleExtenderScan(data);
    void postAction(data, capture);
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
      const isUnderWay = pending?.isScan && answer !== "none";
      const farewell = state.step.headerActionData ?? (isUnderWay ? undefined : pending?.action);
      if (farewell && isOpen) void post(farewell);
      close();
      exitCSIFlow();
    },
  };
}
