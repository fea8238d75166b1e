/*
 * Draws the specification cards handed over in the route's params, one titled block for each card,
 * with a closing label beneath them. Nothing is fetched here: the page reads the params and gives
 * each card to an item, which lays out the pairs of label and description. The text size decides
 * whether a pair stands side by side or one above the other.
 */
import type { SpecificationsCard } from "@quarvel/features/wbb/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page } from "@quarvel/frame/pages/plain-page";
import {
  BorderWidth,
  getStylesWithColorsHook,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { productTestIds as ids } from "../testIds";

export function SpecificationsPage({ route }: ScreenProps<"WbbSpecifications">) {
  // Both defaults are needed: without specifications there is still an object to take apart, and
  // without a card list there is still an array to map, so that the bottom label alone is left.
  const { specificationsCards = [], bottomPageLabel } = route.params.specifications ?? {};
  return (
    <Page>
      <View testID={ids.wbbSpecificationsFlatListTestId}>
        {specificationsCards.map((card, index) => (
          <SpecificationsItem key={card.header ?? String(index)} specificationsCard={card} />
        ))}
      </View>
      <Words
        testID={ids.wbbSpecificationsBottomLabelTestId}
        styleName="bodyXxsRegular"
        color="textBodySubtle"
        text={bottomPageLabel}
      />
    </Page>
  );
}

function SpecificationsItem({ specificationsCard }: { specificationsCard: SpecificationsCard }) {
  const styles = useStyles();
  // With large text the three side-by-side styles drop out together, and each description falls
  // below its label at full width.
  const isTextLarge = useIsTextLarge();
  // The labels are the keys of the rows, so they have to differ within one card.
  const { header, specificationsLabelDescription = [] } = specificationsCard;
  return (
    <View testID={ids.wbbSpecificationsItemTestId} style={styles.card}>
      <Words isTitle styleName="headingSmBold" text={header} />
      {specificationsLabelDescription.map(({ label, description }) => (
        <View key={label} accessible style={[styles.row, !isTextLarge && styles.sideBySide]}>
          <View style={!isTextLarge && styles.label}>
            <Words styleName="bodyBaseMedium" color="textBodySubtle" text={label} />
          </View>
          <View style={!isTextLarge && styles.value}>
            <Words styleName="bodyBaseRegular" color="textBodySubtle" text={description} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The flex numbers are relative: 0.4 to 0.8 gives the label one third and the value two thirds of
 * what the gap leaves, so 300 points split into 100 and 200.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.sm, paddingBottom: Space.xl },
  row: {
    paddingTop: Space.sm,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  sideBySide: { flexDirection: "row", gap: Space.md },
  label: { flex: 0.4 },
  value: { flex: 0.8 },
}));
