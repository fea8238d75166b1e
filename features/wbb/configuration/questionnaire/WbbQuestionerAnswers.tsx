/*
 * Lists the answers to a question as cards and remembers which one was pressed. A press first
 * marks the card here and then hands the whole answer to the parent, which decides what follows.
 * The parent also says when to show a spinner, and this list puts it on the marked card alone.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { ActivityIndicator, View } from "react-native";
import type { Answer } from "./questionnaireService";

interface WbbQuestionerAnswersProps {
  answers: Answer[];
  onAnswerSelected: (answer: Answer) => void;
  /**
   * Has no effect until an answer has been pressed, since no card is marked before.
   */
  showSpinnerOnSelectedAnswer: boolean;
}

export function WbbQuestionerAnswers(props: WbbQuestionerAnswersProps) {
  const { answers, onAnswerSelected, showSpinnerOnSelectedAnswer } = props;
  // Starts empty on each mount; the mark is not read from the stored answers.
  const [selectedId, setSelectedId] = useState<string>();
  const styles = useStyles();
  // Sorting works in place, so it is done on a copy: the array belongs to the questionnaire that
  // the pages share. Orders 3, 1, 2 are shown as 1, 2, 3, and equal ones stay as they came.
  return (
    <View style={styles.list}>
      {[...answers]
        .sort((one, other) => one.displayOrder - other.displayOrder)
        .map((answer) => (
          <WbbTextCard
            key={answer.id}
            text={answer.value}
            isSelected={answer.id === selectedId}
            showSpinner={showSpinnerOnSelectedAnswer && answer.id === selectedId}
            onPress={() => {
              setSelectedId(answer.id);
              onAnswerSelected(answer);
            }}
          />
        ))}
    </View>
  );
}

interface WbbTextCardProps {
  text: string;
  isSelected: boolean;
  showSpinner: boolean;
  onPress: () => void;
}

function WbbTextCard({ text, isSelected, showSpinner, onPress }: WbbTextCardProps) {
  const styles = useStyles();
  const color = useColors("iconActive");
  // Later styles win: the selected colours replace the card's own, and pressing only adds its
  // opacity to either. The spinner is hidden from screen readers.
  return (
    <PressableSurface
      isChosen={isSelected}
      onPress={onPress}
      style={(pressed) => [styles.card, isSelected && styles.selected, pressed && styles.pressed]}
    >
      <Words styleName="headingXsMedium" text={text} />
      {showSpinner && (
        <ActivityIndicator testID="wbbTextCardSpinnerTestId" aria-hidden color={color} size={24} />
      )}
    </PressableSurface>
  );
}

/**
 * The minimum height lets a card grow with a long answer instead of cutting it off.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  list: { gap: Space.sm },
  card: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.sm,
    minHeight: 64,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  selected: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
}));
