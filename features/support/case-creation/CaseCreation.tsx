import { useSend } from "@quarvel/core/sending";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { Page } from "@quarvel/features/internet/page";
import {
  CASE_CONFIRMATION_SCREEN,
  CaseCreationStackScreenName as Screen,
} from "@quarvel/features/support/case-names";
import { PagePlaceholder, useAttachment } from "@quarvel/features/support/case-service";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { useEffect, useState } from "react";
import { FlowFrame } from "./FlowFrame";
import { DecoratedForm, PlainForm } from "./form/DynamicForm";
import { StepOptionsList } from "./options/StepOptionsList";
import {
  clearCaseCreationUserSelectionTracking,
  fetchSuppportCaseCreation,
  selectFlow,
  selectSteps,
  setSupportCaseCreation,
} from "./state";
import { StepDisclaimer } from "./step/StepDisclaimer";
import { CaseSummary } from "./summary/CaseSummary";
import { text } from "./texts";
import { paramsOf } from "./useStep";

const Stack = createAppStackNavigator();

const STEP_OPTIONS = { headerShown: false, shouldReplaceHeader: true, cardStyle: { flex: 1 } };

/** Each opening loads the flow anew, and nothing that was answered outlasts it. */
export default function CaseCreation({ navigation }: ScreenProps<"CaseCreation">) {
  const dispatch = useAppDispatch();
  const [isLoaded, setIsLoaded] = useState(false);
  const { send: load, state } = useSend(() => fetchSuppportCaseCreation(), {
    onSent(flow) {
      dispatch(setSupportCaseCreation(flow));
      setIsLoaded(true);
    },
  });
  useEffect(() => {
    void load();
    return () => void dispatch(clearCaseCreationUserSelectionTracking());
  }, [load, dispatch]);

  const cancel = () => navigation.goBack();
  if (isLoaded) return <Steps onCancel={cancel} />;
  return (
    <FlowFrame progress={0} onCancel={cancel}>
      <Page>
        {state === "failed" ? (
          <PageError title={text("caseCreation.notLoaded")} onRetry={load} />
        ) : (
          <PagePlaceholder boxes={3} />
        )}
      </Page>
    </FlowFrame>
  );
}

function Steps({ onCancel }: { onCancel: () => void }) {
  const flow = useAppSelector(selectFlow);
  const steps = useAppSelector(selectSteps);
  // Kept here, so that it is still there when the customer comes to the summary a second time.
  const attachment = useAttachment(flow?.uploadFileSize);

  return (
    <Stack.Navigator
      screenOptions={STEP_OPTIONS}
      layout={({ state, navigation, children }) => {
        const { dataId = "", cancelDisabled } = paramsOf(state.routes[state.index]);
        return (
          <FlowFrame
            progress={steps[dataId]?.progress ?? 0}
            onBack={state.index > 0 ? () => navigation.goBack() : undefined}
            {...{ onCancel, cancelDisabled }}
          >
            {children}
          </FlowFrame>
        );
      }}
    >
      <Stack.Screen
        name={Screen.STEP_OPTIONS}
        component={StepOptionsList}
        initialParams={{ dataId: flow?.firstStep }}
      />
      <Stack.Screen name={Screen.STEP_FORM_ENTRY} component={PlainForm} />
      <Stack.Screen name={Screen.STEP_FORM_ENTRY_DECORATIVE} component={DecoratedForm} />
      <Stack.Screen name={Screen.STEP_DISCLAIMER}>{() => <StepDisclaimer onDone={onCancel} />}</Stack.Screen>
      <Stack.Screen name={Screen.CASE_SUMMARY}>
        {(screen) => (
          <CaseSummary
            {...screen}
            attachment={attachment}
            onSubmitted={() => rootNavigation.replace(CASE_CONFIRMATION_SCREEN)}
          />
        )}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
