/*
 * Runs one setup from opening to exit. The activation is created once and pushes each new state
 * into React through setState, and the returned object hands that state to the screens with the
 * means to leave. Ways out meet in askToLeave, which shows the question first, or goes straight to
 * handleHeaderClose once the success card is up. The mayLeave ref is shared by the activation's
 * callback, the session listener and the navigation listener, and tells them whether leaving is
 * already settled.
 */
import { onSessionEnd } from "@quarvel/core/session";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { createActivation, OPENING } from "../activation/activation";
import type { Setup } from "../activation/stepExchange";
import { CSIExitModalAnalytics } from "../document/vocabulary";
import { SUCCESS_CARD_ID } from "../document/wifiSuccessCard";
import { setExitConfirmationHandler } from "./exitConfirmationHandler";

export type SetupFlow = ReturnType<typeof useSetupFlow>;

/** What both screens remember: the running activation, and the question that stands before every way out of it. */
export function useSetupFlow(setup: Setup) {
  const navigation = useNavigation();
  const { closeFlow } = useOwnPage();
  const [state, setState] = useState(OPENING);
  // A ref, because the callbacks below must read the value of the moment, and setting it needs no
  // render.
  const mayLeave = useRef(false);
  const [activation] = useState(() =>
    createActivation(setup, setState, () => {
      // A second call ends here, so closeFlow runs at most once from this callback.
      if (mayLeave.current) return;
      // Set before closeFlow, or the beforeRemove listener could hold back the very removal that
      // this starts.
      mayLeave.current = true;
      // The question may lie over a page that a message has opened meanwhile.
      closeFlow();
    }),
  );
  // On the success card there is nothing left to lose.
  const isFinished = state.step.adaptiveCard?.id === SUCCESS_CARD_ID;
  const exit = useExitConfirmation(activation.reportAnalyticsByKey, activation.handleHeaderClose);
  const askToLeave = isFinished ? activation.handleHeaderClose : exit.handleExitModalOpen;

  useEffect(() => {
    activation.open();
    const stopListening = onSessionEnd(() => {
      // Once the session is over nobody should be asked, so the flag goes up before the activation
      // closes.
      mayLeave.current = true;
      activation.close();
    });
    return () => {
      stopListening();
      activation.close();
    };
  }, [activation]);

  // Runs again when askToLeave changes. The cleanup takes the old listener and handler away first,
  // so just one of each is in place.
  useEffect(() => {
    setExitConfirmationHandler(askToLeave);
    const stopListening = navigation.addListener("beforeRemove", (event) => {
      if (mayLeave.current || isFinished) return;
      event.preventDefault();
      askToLeave();
    });
    return () => {
      stopListening();
      setExitConfirmationHandler();
    };
  }, [navigation, askToLeave, isFinished]);

  return { ...state, setup, activation, exit, askToLeave };
}

function useExitConfirmation(reportAnalyticsByKey: (key: string) => boolean, onConfirmExit: () => void) {
  const [showExitConfirmation, setShowExitConfirmation] = useState(false);
  const isReported = useRef(false);

  return {
    showExitConfirmation,
    handleExitModalOpen() {
      // Reported until one attempt returns true: after false, then true, a third opening sends
      // nothing.
      if (!isReported.current) isReported.current = reportAnalyticsByKey(CSIExitModalAnalytics.PAGE_LOAD);
      setShowExitConfirmation(true);
    },
    handleExitModalAccept() {
      reportAnalyticsByKey(CSIExitModalAnalytics.YES_CLICK);
      setShowExitConfirmation(false);
      onConfirmExit();
    },
    handleExitModalCancel() {
      reportAnalyticsByKey(CSIExitModalAnalytics.NO_CLICK);
      setShowExitConfirmation(false);
    },
  };
}
