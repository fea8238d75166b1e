/*
 * Runs case creation as a stack of step screens that a fetched flow describes. The outermost
 * component checks whether its route has been used before; if not, the flow is loaded into the
 * store, and only then is the navigator mounted, because its first screen takes its step from the
 * loaded flow. The step screens work on the store, while the attachment and the submission are
 * held around the navigator and handed to the summary. A guard inside the same component asks
 * before a description or a file is lost.
 */
import { useSend } from "@quarvel/core/sending";
import { sessionValue } from "@quarvel/core/session";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { CaseCreationStackScreenName as Screen } from "@quarvel/features/support/case-names";
import { BoxesPlaceholder, useAttachment } from "@quarvel/features/support/case-service";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator, useBackGuard } from "@quarvel/frame/navigation/stack";
import { Page } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { QuestionWindow } from "@quarvel/ui/library/errors";
import { useEffect, useRef, useState } from "react";
import { FlowFrame } from "./FlowFrame";
import { DecoratedForm, PlainForm } from "./form/DynamicForm";
import { StepOptionsList } from "./options/StepOptionsList";
import {
  clearCaseCreationUserSelectionTracking,
  fetchSuppportCaseCreation,
  selectDescription,
  selectFlow,
  selectSteps,
  setSupportCaseCreation,
} from "./state";
import { StepDisclaimer } from "./step/StepDisclaimer";
import { CaseSummary } from "./summary/CaseSummary";
import { text } from "./texts";
import { paramsOf } from "./useStep";
import { useSubmission } from "./useSubmission";

const Stack = createAppStackNavigator();

/**
 * FlowFrame draws the header for the whole stack, so the screens' own headers are switched off.
 */
const STEP_OPTIONS = { headerShown: false, shouldReplaceHeader: true, cardStyle: { flex: 1 } };

/** The keys of the routes on which the flow has been. */
const closedFlows = sessionValue(() => new Set<string>());

/** A browser's history brings the steps of a flow back that was sent or cancelled: it is left again at once. */
export default function CaseCreation({ navigation, route }: ScreenProps<"CaseCreation">) {
  // Read once, in the state's initializer, before the effect below adds the same key. Read again
  // at a later render, the key would be found and a flow that had only just begun would end
  // itself.
  const [isOver] = useState(() => closedFlows.value.has(route.key));
  useEffect(() => {
    closedFlows.value.add(route.key);
    if (isOver) navigation.goBack();
  }, [isOver, navigation, route.key]);
  return isOver ? null : <Flow onCancel={() => navigation.goBack()} />;
}

/** Each opening loads the flow anew, and nothing that was answered outlasts it. */
function Flow({ onCancel }: { onCancel: () => void }) {
  const dispatch = useAppDispatch();
  const [isLoaded, setIsLoaded] = useState(false);
  const { send: load, state } = useSend(() => fetchSuppportCaseCreation(), {
    onSent(flow) {
      dispatch(setSupportCaseCreation(flow));
      // Comes after the dispatch, so that Steps finds the flow in the store when it mounts and can
      // name the step of its first screen.
      setIsLoaded(true);
    },
  });
  // Runs again if load changes its identity, which would clear the tracking and fetch a second
  // time; load therefore has to stay the same between renders.
  useEffect(() => {
    void load();
    return () => void dispatch(clearCaseCreationUserSelectionTracking());
  }, [load, dispatch]);

  if (isLoaded) return <Steps onCancel={onCancel} />;
  return (
    <FlowFrame progress={0} onCancel={onCancel}>
      <Page>
        {state === "failed" ? (
          <PageError title={text("caseCreation.notLoaded")} onRetry={load} />
        ) : (
          <BoxesPlaceholder boxes={3} />
        )}
      </Page>
    </FlowFrame>
  );
}

function Steps({ onCancel }: { onCancel: () => void }) {
  // Where the flow names no firstStep, the first key of its steps opens: { start, summary } begins
  // with "start". Where it gives no uploadFileSize, the attachment gets an infinite limit.
  const flow = useAppSelector(selectFlow);
  const steps = useAppSelector(selectSteps);
  // Kept here, so that it is still there when the customer comes to the summary a second time.
  const attachment = useAttachment(flow?.uploadFileSize ?? Number.POSITIVE_INFINITY);
  // Called above the navigator, so that the hook outlives a summary that is left while its case is
  // under way.
  const submit = useSubmission();
  // Spaces alone don't count as written, but a file does, even without any text.
  const isWritten = useAppSelector(selectDescription).trim() !== "" || attachment.file !== undefined;

  return (
    <>
      <QuestionBeforeLeaving isAsked={isWritten} />
      <Stack.Navigator
        screenOptions={STEP_OPTIONS}
        layout={({ state, navigation, children }) => {
          // A screen whose step has no progress gets one from its depth: index 0 gives 100 * 1 / 2
          // = 50, index 1 about 67, index 2 gives 75. It grows with each screen and never reaches
          // 100.
          const { dataId = "", cancelDisabled } = paramsOf(state.routes[state.index]);
          return (
            <FlowFrame
              progress={steps[dataId]?.progress ?? (100 * (state.index + 1)) / (state.index + 2)}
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
          initialParams={{ dataId: flow?.firstStep ?? Object.keys(flow?.steps ?? {})[0] }}
        />
        <Stack.Screen name={Screen.STEP_FORM_ENTRY} component={PlainForm} />
        <Stack.Screen name={Screen.STEP_FORM_ENTRY_DECORATIVE} component={DecoratedForm} />
        <Stack.Screen name={Screen.STEP_DISCLAIMER}>
          {() => <StepDisclaimer onDone={onCancel} />}
        </Stack.Screen>
        <Stack.Screen name={Screen.CASE_SUMMARY}>
          {(screen) => <CaseSummary {...screen} attachment={attachment} submit={submit} />}
        </Stack.Screen>
      </Stack.Navigator>
    </>
  );
}

/** What was written or attached is gone with the flow; the few answers before it are soon given again. */
function QuestionBeforeLeaving({ isAsked }: { isAsked: boolean }) {
  const { close } = useOwnPage();
  // A ref and not state: the guard may run inside close(), before another render could hand it a
  // new value.
  const hasDiscarded = useRef(false);
  const [isVisible, setIsVisible] = useState(false);
  useBackGuard(() => {
    const mayLeave = !isAsked || hasDiscarded.current;
    if (!mayLeave) setIsVisible(true);
    return mayLeave;
  });
  const keepWriting = () => setIsVisible(false);

  return (
    <QuestionWindow
      isVisible={isVisible}
      title={text("caseCreation.leave.title")}
      acceptLabel={text("caseCreation.leave.discard")}
      onAccept={() => {
        // Has to be set before close(), or the guard would hold up the leaving and ask again.
        hasDiscarded.current = true;
        keepWriting();
        close();
      }}
      cancelLabel={text("caseCreation.leave.stay")}
      onCancel={keepWriting}
    />
  );
}
