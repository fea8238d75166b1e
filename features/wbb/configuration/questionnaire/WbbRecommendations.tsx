/*
 * Shows the verdict on the answers and offers two ways back to the booster choice. Accepting
 * carries the recommendation along, and the configuration page then selects it. Deciding alone
 * carries only the failure count, so what was chosen before stays as it is.
 */
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { acceptRecommendation, closeQuestionnaire } from "./leaveQuestionnaire";
import { QuestionFrame } from "./QuestionFrame";
import { useQuestionnaire } from "./questionnaireContext";

/**
 * Both verdicts have the same keys, so the page below needs no further case for either.
 */
const WORDS = {
  booster: {
    pictogram: "Wifi",
    title: "wbbQuestionnaire.boosterTitle",
    description: "wbbQuestionnaire.boosterText",
    accept: "wbbQuestionnaire.addBooster",
  },
  noBooster: {
    pictogram: "ConnectedHome",
    title: "wbbQuestionnaire.noBoosterTitle",
    description: "wbbQuestionnaire.noBoosterText",
    accept: "wbbQuestionnaire.goWithout",
  },
} as const;

/** What the answers speak for. The choice stays the customer's. */
export function WbbRecommendations({ route }: ScreenProps<"recommendations">) {
  const { isBoosterRecommended } = route.params;
  const { questions, earlierFailures } = useQuestionnaire();
  const words = WORDS[isBoosterRecommended ? "booster" : "noBooster"];
  // The current step equals the number of questions, so the bar is full: 3 of 3, for example.
  // Accepting passes the recommendation itself: false means that the customer agrees to go without
  // a booster, not that they declined.
  return (
    <QuestionFrame
      numberOfSteps={questions.length}
      currentStep={questions.length}
      earlierFailures={earlierFailures}
    >
      <Notice
        isCentred
        pictogram={words.pictogram}
        title={text(words.title)}
        description={text(words.description)}
      />
      <View style={styles.buttons}>
        <Button
          label={text(words.accept)}
          onPress={() => acceptRecommendation(isBoosterRecommended, earlierFailures)}
        />
        <Button
          variant="frameless"
          label={text("wbbQuestionnaire.decideMyself")}
          onPress={() => closeQuestionnaire(earlierFailures)}
        />
      </View>
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({ buttons: { gap: Space.xs } });
