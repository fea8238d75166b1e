/*
 * Renders a card of advice from server data: the heading stands above the container, and the
 * title, text, numbered steps, optional button and legal text stand inside it. The title decides
 * whether there is a card at all. Pressing the button hands the action from the data to
 * runCardAction, and the legal text goes through plainText before it is shown.
 */
import { plainText } from "@quarvel/core/utils/pure";
import { CommonCardContainer, runCardAction } from "@quarvel/features/home-network/cards";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { NetworkHealthRecommendationsCardTestId as ids } from "../testIds";
import type { RecommendationsData } from "./cardData";

export default function NetworkHealthRecommendationsCard({ data }: CmsCard<RecommendationsData>) {
  const styles = useStyles();
  // A missing or empty title hides everything, the heading too. The styles hook is called above
  // this return because hooks must run in the same order on every render.
  if (!data?.title) return null;
  // Null or missing instructions leave the steps' container empty, and a cta without an action
  // draws no button. Steps are numbered from index + 1, so the first reads "1.", and keyed by
  // their own words, so the instructions of one card must differ.
  const { heading, title, text, instructions, legalText, cta } = data;
  return (
    <View testID={ids.container}>
      <Text
        styleName="headingSmBold"
        role="heading"
        text={heading}
        testID={ids.heading}
        customStyle={styles.heading}
      />
      <CommonCardContainer customContainerStyle={styles.card}>
        <Text styleName="headingSmMedium" text={title} testID={ids.title} customStyle={styles.strong} />
        <Text styleName="bodyBaseRegular" text={text} testID={ids.text} />
        <View testID={ids.instructionsContainer} style={styles.steps}>
          {instructions?.map((instruction, index) => (
            <View key={instruction} style={styles.step}>
              <Text styleName="bodySmMedium" text={`${index + 1}.`} customStyle={styles.strong} />
              <Text
                styleName="bodySmRegular"
                text={instruction}
                testID={ids.instruction}
                customStyle={styles.instruction}
              />
            </View>
          ))}
        </View>
        {cta?.action && (
          <Button
            variant="secondary"
            label={cta.label}
            testID={ids.cta}
            onPress={() => runCardAction(cta.action)}
          />
        )}
        <Text
          styleName="legalRegular"
          text={plainText(legalText)}
          testID={ids.legalText}
          customStyle={styles.legal}
        />
      </CommonCardContainer>
    </View>
  );
}

/**
 * The instruction takes the width left beside its number, so long words wrap there instead of
 * running under the number.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  heading: { marginHorizontal: Space.lg, marginBottom: Space.sm, color: colors.textHeading },
  card: { gap: Space.xs },
  strong: { color: colors.textHeading },
  steps: { gap: Space.xs, marginVertical: Space._2Xs },
  step: { flexDirection: "row", gap: Space.xs },
  instruction: { flex: 1 },
  legal: { color: colors.textLegal },
}));
