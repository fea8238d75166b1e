/*
 * Turns question and answer pairs into an accordion on a coloured band, or draws nothing when
 * there are no questions.
 */
import type { FaqCardData } from "@quarvel/features/trial/names";
import { ListAccordion } from "@quarvel/ui/design-system/accordion";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { faqCardTestIds } from "../testIds";

/** Questions that others have asked; its page gives the title. */
export default function FaqCardV2({ items = [] }: FaqCardData) {
  // Stays above the early return, since hooks must run in the same order on every render.
  const styles = useStyles();
  if (items.length === 0) return null;
  // The header serves as the id too, so two questions with the same header would share one id.
  return (
    <View testID={faqCardTestIds.container} style={styles.card}>
      <View style={styles.list}>
        <ListAccordion
          showBottomDivider
          items={items.map(({ header, descriptiveText }) => ({
            id: header,
            headerText: header,
            children: <Text styleName="bodyBaseRegular" text={descriptiveText} customStyle={styles.answer} />,
          }))}
        />
      </View>
    </View>
  );
}

/**
 * Hiding the overflow clips the rows to the list's rounded corners.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { padding: Space.lg, backgroundColor: colors.uiRibbonBackgroundBlue },
  list: {
    borderRadius: BorderRadius._16,
    overflow: "hidden",
    backgroundColor: colors.uiRibbonBackgroundWhite,
  },
  answer: { color: colors.textBodySubtle },
}));
