import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  CaseCreationStackScreenName,
  type CaseFlow,
  type Destination,
} from "@quarvel/features/support/case-names";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { StackActions, useNavigation } from "@react-navigation/native";
import { fetchSuppportCaseCreation, setSupportCaseCreationUserSel } from "./state";
import { text } from "./texts";
import type { StepContext } from "./useStep";

const STEP_SCREENS: string[] = Object.values(CaseCreationStackScreenName);

interface Move {
  destination: Destination;
  /** The case's account from here on, if this step names one. */
  ban?: string;
  /** Stores the step's answers. It runs once the next step is there: a failure leaves the case as it was. */
  save?: () => void;
}

const tellNotLoaded = () =>
  showToast({ text: text("caseCreation.stepNotLoaded"), iconType: ToastIconType.ERROR_ALERT_ICON });

/** How every kind of step is left: on to the next one, which may have to be fetched, or back to the summary. */
export function useWayOn({ account, leadsToSummary, caseCreationNavigator }: StepContext) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const page = useOwnPage();

  function open({ destination, save }: Move) {
    save?.();
    caseCreationNavigator(destination);
  }

  async function fetchStep(move: Move): Promise<ServiceResult<{ move: Move; flow: CaseFlow }>> {
    const [error, flow] = await fetchSuppportCaseCreation(move.destination.paramsKey, move.ban);
    return error ? [error, undefined] : [undefined, { move, flow }];
  }

  const loading = useSend(fetchStep, {
    onSent: ({ move, flow }) =>
      page.goOn(() => {
        dispatch(setSupportCaseCreationUserSel(flow));
        open(move);
      }),
    onFailed: tellNotLoaded,
  });

  function goOn({ destination, ban = account?.ban, save }: Move) {
    // The back end may name a screen that this version of the app does not have.
    if (!STEP_SCREENS.includes(destination.screen)) return tellNotLoaded();
    // With another account the later answers are no longer true.
    if (leadsToSummary(destination) && ban === account?.ban) {
      save?.();
      // Unlike `goBack` not reported as a press of the back arrow.
      navigation.dispatch(StackActions.pop());
    } else if (destination.isDynamic) void loading.send({ destination, ban, save });
    else open({ destination, save });
  }

  return {
    goOn,
    isLoading: loading.isSending,
    /** The step is on its way out, and still takes presses: another answer now would not fit the step that follows. */
    isLeaving: () => loading.isSending || !navigation.isFocused(),
  };
}
