import { mayHaveArrived } from "@quarvel/core/network";
import { createPoller } from "@quarvel/core/polling";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { openPhone } from "@quarvel/core/utils/urls";
import { refusalLine } from "@quarvel/frame/failure-words";
import { connection } from "@quarvel/platform/connection";
import { openAppSettings } from "@quarvel/platform/links";
import type { ActionData, ActivationResponse } from "../document/activationResponse";
import { isWaitingCard } from "../document/card";
import type { ScanState } from "../document/extenderScanCard";
import {
  CSIExtenderPlacementAnalyticsKeys,
  EVENT_CODE_DONE,
  MetadataButtonType,
} from "../document/vocabulary";
import type { Capture } from "./activationService";
import { loadMissingLabels, scanCard, successStep } from "./builtInSteps";
import { announceInstallation, fetchRouterNetworks } from "./installedHome";
import { scanForExtender } from "./scanForExtender";
import { createStepExchange, type Setup } from "./stepExchange";
import { createStepReporter } from "./stepReporter";

const POLL_INTERVAL_MS = 3000;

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

/** One visit to a setup: it loads steps, posts their answers and puts the scan and success cards between them. */
export function createActivation(
  setup: Setup,
  onChange: (state: ActivationState) => void,
  exitCSIFlow: () => void,
) {
  const { ban, type, isOlder } = setup;
  let state = OPENING;
  let isOpen = false;
  /** A support call or a scan, which is posted if the customer gives up. */
  let pending: { action: ActionData; isScan?: boolean } | undefined;
  let stopScan: (() => void) | undefined;

  const reporter = createStepReporter(isOlder ? undefined : type);
  const exchange = createStepExchange(setup);
  const poller = createPoller({
    ask: exchange.getStep,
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
    const result = await exchange.getStep();
    if (isOpen) receive(result);
  }

  function receive([error, step]: ServiceResult<ActivationResponse>) {
    if (error) return update({ isBusy: false, failure: { of: "load", retry: getAction } });
    const card = step.adaptiveCard;
    const wasAnswered = exchange.isAnswered;
    const isNew = exchange.accept(card);
    // The service refuses an answer by asking the same again.
    if (wasAnswered) reporter.reportOutcome(!isNew);

    if (step.status?.complete && !state.step.status?.complete) void announceInstallation(ban);
    if (!card) return void exitCSIFlowWithSuccess();
    show(step, isNew);
    if (isNew) reporter.reportPageLoad(step);
    if (isWaitingCard(card, step.status?.complete)) poller.start();
    else poller.stop();
  }

  async function postAction(data: ActionData, capture: Capture | undefined) {
    beginRequest();
    const [error, next] = await exchange.answer(data, capture);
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
    if (next) receive([undefined, next]);
    else await getAction();
  }

  async function exitCSIFlowWithSuccess() {
    beginRequest();
    const [isFresh] = await Promise.all([fetchRouterNetworks(ban), loadMissingLabels()]);
    if (!isOpen) return;
    pending = undefined;
    show(successStep(ban, isOlder));
    if (!isOlder) reporter.reportPageLoad(state.step);
    if (!isFresh) update({ failure: { of: "networks", retry: exitCSIFlowWithSuccess } });
  }

  async function handleExtenderScan(held: ActionData) {
    const showScan = (scanState: ScanState) =>
      show({ ...state.step, adaptiveCard: scanCard(scanState, held, isOlder) });
    pending = { action: held, isScan: true };
    beginRequest();
    const [{ type: link }] = await Promise.all([connection(), loadMissingLabels()]);
    if (!isOpen) return;
    if (link === "cellular") return showScan("before");
    showScan("scanning");
    stopScan = scanForExtender(showScan);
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
    const isLeaving = !buttonType && !callAction;
    const isCalling = buttonType === MetadataButtonType.call && !!supportNumber;
    if (exchange.isAnswered && !isLeaving && !isCalling) return void getAction();
    if (step.status?.complete && !isFirstScan && !isRescan) {
      reporter.reportAnalyticsByKey(step, CSIExtenderPlacementAnalyticsKeys.CONTINUE);
      return void exitCSIFlowWithSuccess();
    }
    reporter.reportPress(step, analyticsId);
    // Nothing is posted now, so there is no outcome to wait for.
    if (isLeaving || isCalling) reporter.reportOutcome(false);
    if (isLeaving) return void exitCSIFlow();
    if (isCalling) {
      pending = { action: data };
      return void openPhone(supportNumber);
    }
    if (isRescan) reporter.reportAnalyticsByKey(step, CSIExtenderPlacementAnalyticsKeys.SCAN_AGAIN);
    if (isFirstScan && isOlder && step.headerActionData) void exchange.post(step.headerActionData);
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
    /**
     * The success card's network was edited. What couldn't be read before can still be asked for again. Where nobody knows
     * what the gateway took, it is asked first.
     */
    async showStoredNetwork(isUnsure = false) {
      if (isUnsure) {
        const isFresh = await fetchRouterNetworks(ban);
        update({ failure: isFresh ? undefined : { of: "networks", retry: exitCSIFlowWithSuccess } });
      }
      update({ step: successStep(ban, isOlder) });
    },
    /** The customer gives up. Nobody waits for the post. */
    handleHeaderClose() {
      const farewell = state.step.headerActionData ?? pending?.action;
      if (farewell && isOpen) void exchange.post(farewell);
      close();
      exitCSIFlow();
    },
  };
}
