import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SpokenText } from "@quarvel/ui/page-pieces";
import type { PropsWithChildren } from "react";
import { View } from "react-native";
import { text } from "../texts";

const RATINGS = [1, 2, 3, 4, 5];
const THUMBS = [
  { value: true, label: "chatPage.survey.yes", Icon: MyQuarvelIcons.ThumbsUp },
  { value: false, label: "chatPage.survey.no", Icon: MyQuarvelIcons.ThumbsDown },
] as const;

interface QuestionProps {
  question: string;
  hint?: string;
  error?: string;
}

function Question({ question, hint, error, children }: PropsWithChildren<QuestionProps>) {
  const styles = useStyles();
  return (
    <View style={styles.question}>
      <Text styleName="headingXsMedium" text={question} />
      {hint && <Text styleName="bodySmRegular" text={hint} customStyle={styles.hint} />}
      <View role="radiogroup" aria-label={question} style={styles.choices}>
        {children}
      </View>
      {error && <SpokenText styleName="bodySmRegular" text={error} customStyle={styles.error} />}
    </View>
  );
}

interface StarQuestionProps extends QuestionProps {
  rating: number;
  onRate: (rating: number) => void;
  /** The survey was refused without it. */
  isDemanded?: boolean;
}

export function StarQuestion({ rating, onRate, isDemanded, ...question }: StarQuestionProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Question {...question} error={isDemanded && rating === 0 ? text("chatPage.survey.required") : undefined}>
      {RATINGS.map((stars) => {
        const Star = stars <= rating ? MyQuarvelIcons.StarFilled : MyQuarvelIcons.Star;
        return (
          <ChoicePressable
            key={stars}
            kind="radio"
            isOn={stars === rating}
            aria-label={text("chatPage.survey.stars", { rating: stars })}
            onPress={() => onRate(stars)}
            style={styles.star}
          >
            <Star
              size={IconSize._LG}
              color={stars <= rating ? colors.iconActive : colors.iconNeutralSubtle}
            />
          </ChoicePressable>
        );
      })}
    </Question>
  );
}

interface ThumbsQuestionProps extends QuestionProps {
  answer?: boolean;
  onAnswer: (answer: boolean) => void;
}

export function ThumbsQuestion({ answer, onAnswer, ...question }: ThumbsQuestionProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Question {...question}>
      {THUMBS.map(({ value, label, Icon }) => (
        <ChoicePressable
          key={label}
          kind="radio"
          isOn={value === answer}
          onPress={() => onAnswer(value)}
          style={[styles.thumb, value === answer && styles.chosen]}
        >
          <Icon size={IconSize._MD} color={value === answer ? colors.iconActive : colors.iconNeutralSubtle} />
          <Text styleName="bodyBaseMedium" text={text(label)} />
        </ChoicePressable>
      ))}
    </Question>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  question: { gap: Space._2Xs },
  hint: { color: colors.textBodySubtle },
  error: { color: colors.textUrgent },
  choices: { flexDirection: "row", flexWrap: "wrap", gap: Space.xs },
  star: { width: 44, height: 44, justifyContent: "center" },
  thumb: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    minHeight: 44,
    marginVertical: Space._2Xs,
    paddingHorizontal: Space.md,
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
  },
  chosen: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
}));
