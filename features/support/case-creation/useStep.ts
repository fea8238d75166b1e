import { useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo } from "@quarvel/features/home-network/household";
import {
  type CaseAccount,
  CaseCreationInputFieldId,
  type Destination,
  type Step,
  type StepParams,
} from "@quarvel/features/support/case-names";
import {
  CommonActions,
  type NavigationState,
  StackActions,
  useNavigation,
  useNavigationState,
  useRoute,
} from "@react-navigation/native";
import { answersOn, factsOf } from "./answers";
import { selectFlow, selectFormData, selectSteps, selectTracking } from "./state";

export const paramsOf = (route: { params?: object } | undefined) =>
  (route?.params ?? {}) as NonNullable<StepParams>;

const NO_STEP: Step = {};

/** The account that the customer has chosen on the support pages, for a flow that names none. */
function useChosenAccount(): CaseAccount | undefined {
  const { accountBan: ban, internetAccountBan } = useAppSelector(selectAccountInfo);
  return ban ? { ban, type: internetAccountBan ? "BROADBAND" : "WIRELESS" } : undefined;
}

/**
 * The step of the screen, and all that was answered on the way to it. That way is the stack beneath the screen;
 * a step that the summary has opened again lies on top, and counts at its first place.
 */
export function useStep() {
  const navigation = useNavigation();
  const route = useRoute();
  const routes = useNavigationState((state) => state.routes);
  const flow = useAppSelector(selectFlow);
  const steps = useAppSelector(selectSteps);
  const tracking = useAppSelector(selectTracking);
  const formData = useAppSelector(selectFormData);

  const { dataId = "", fromReviewScreen = false } = paramsOf(route);
  const keys = routes.map((each) => paramsOf(each).dataId ?? "");
  const place = keys.indexOf(dataId);
  const answers = answersOn(keys.slice(0, place + 1), tracking, formData);
  const facts = factsOf(answers);
  const chosenAccount = useChosenAccount();
  const account = facts.account ?? flow?.account ?? chosenAccount;
  const step = steps[dataId] ?? NO_STEP;

  /** Opens the next step. After a change from the summary the steps of the old way go. */
  function caseCreationNavigator({ screen, paramsKey }: Destination) {
    const params = { dataId: paramsKey };
    if (!fromReviewScreen) return navigation.dispatch(StackActions.push(screen, params));
    navigation.dispatch((state: NavigationState) => {
      const walked = state.routes.slice(0, place + 1);
      return CommonActions.reset({
        ...state,
        routes: [...walked, { name: screen, params }],
        index: walked.length,
      });
    });
  }

  return {
    step,
    /** The back end led to a step that it has not described. */
    isLost: !steps[dataId],
    here: { screen: route.name, paramsKey: dataId },
    answers,
    /** The answer that led here. */
    previous: [...answersOn(keys.slice(place - 1, place), tracking, formData).values()].at(-1),
    facts,
    account,
    issueType: answers.get(CaseCreationInputFieldId.PAYMENT_ISSUE_TYPE)?.title,
    contactNumber: account?.type === "WIRELESS" ? step.contactNumberWireless : step.contactNumberInternet,
    /** The summary lies beneath, and this destination is the one that led on to it. */
    leadsToSummary: ({ paramsKey }: Destination) => fromReviewScreen && keys[place + 1] === paramsKey,
    caseCreationNavigator,
  };
}

export type StepContext = ReturnType<typeof useStep>;
