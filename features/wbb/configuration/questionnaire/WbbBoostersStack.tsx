/*
 * Fetches the questions once per mount and shows a skeleton until they are there. Then it opens a
 * small navigator of its own, whose pages share questions, answers and the failure count through
 * the context. If the fetch fails, no page opens and the customer is led back to the choice with
 * the count raised by one.
 */
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { WbbQuestionerStackScreenName as Screen } from "@quarvel/features/wbb/names";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { createAppStackNavigator } from "@quarvel/frame/navigation/stack";
import { useEffect, useMemo, useState } from "react";
import { createQuestionnairePageLoadAnalyticIDs } from "../analyticsIds";
import { failQuestionnaire } from "./leaveQuestionnaire";
import { QuestionerSkeleton } from "./QuestionerSkeleton";
import { QuestionPage } from "./QuestionPage";
import { QuestionnaireContext } from "./questionnaireContext";
import { getQuestionnaire, type Questionnaire } from "./questionnaireService";
import { WbbRecommendations } from "./WbbRecommendations";

/**
 * Made once for the module: made during rendering, it would be a new navigator each time and lose
 * the open pages.
 */
const Stack = createAppStackNavigator();

/** Some questions about the home, then whether a booster would help there. */
export function WbbBoostersStack({ route }: ScreenProps<"WbbBoostersStack">) {
  const earlierFailures = route.params?.questionerFailuresCount ?? 0;
  const { pageLoad } = useWbbAnalytics();
  const { goOnInFront } = useOwnPage();
  const [questionnaire, setQuestionnaire] = useState<Questionnaire>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once for each visit
  useEffect(() => {
    // Cleared on unmounting, so that a late reply neither shows a message nor navigates after the
    // customer has left.
    let isOpen = true;
    getQuestionnaire().then(([error, found]) => {
      if (!isOpen) return;
      if (error) goOnInFront(() => failQuestionnaire(earlierFailures));
      else setQuestionnaire(found);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  // The memo keeps one answers object for the visit. A new one on each render would drop what the
  // question pages have written into it.
  const visit = useMemo(
    () => questionnaire && { ...questionnaire, earlierFailures, answers: {} },
    [questionnaire, earlierFailures],
  );
  if (!visit) {
    return (
      <QuestionerSkeleton
        earlierFailures={earlierFailures}
        onSkeletonShown={() => pageLoad(createQuestionnairePageLoadAnalyticIDs())}
      />
    );
  }
  // The question screen comes first and is therefore the one that opens, with index 0.
  return (
    <QuestionnaireContext value={visit}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={Screen.QUESTION} component={QuestionPage} initialParams={{ index: 0 }} />
        <Stack.Screen name={Screen.RECOMMENDATIONS} component={WbbRecommendations} />
      </Stack.Navigator>
    </QuestionnaireContext>
  );
}
