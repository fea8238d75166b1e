/*
 * Draws a titled row of colour swatches and reports the index of the one pressed. It keeps no
 * selection of its own: the chosen colour comes in as a prop and is compared with each swatch on
 * every render. Stock is worked out per colour, using the capacity that the caller's function
 * names for it.
 */
import { ColorOption } from "@quarvel/ui/design-system/button";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import type { PhoneColor } from "../devicePage";
import { agnosticPdpFSCardTestId, colorCardId } from "../testIds";
import { isColorOutOfStock, isColorSelected } from "./colors";

interface AgnosticPdpColorsProps {
  title?: string;
  colors: PhoneColor[];
  selectedColor: PhoneColor | undefined;
  /**
   * Names the capacity against which a colour's stock is checked; it may be undefined.
   */
  capacityFor: (color: PhoneColor["common"]) => string | undefined;
  /**
   * The index counts within colors as passed in, so the receiver must look it up in the same list
   * in the same order.
   */
  onColorSelected: (index: number) => void;
}

export function AgnosticPdpColors({
  title,
  colors,
  selectedColor,
  capacityFor,
  onColorSelected,
}: AgnosticPdpColorsProps) {
  const styles = useStyles();
  // Swatches are keyed by colour name, so names must be unique within the list. An out-of-stock
  // colour is only marked visually here; it gets the same press handler as the others.
  return (
    <View testID={agnosticPdpFSCardTestId.color} style={styles.section}>
      <View style={styles.divider} />
      <Words isTitle testID={colorCardId.title} styleName="uiHeadingSection" text={title} />
      <View role="radiogroup" aria-label={title} style={styles.swatches}>
        {colors.map(({ common, capacities }, index) => {
          // Worked out once, so the drawn state and the state told to screen readers cannot
          // differ.
          const selected = isColorSelected(common, selectedColor);
          return (
            <ColorOption
              key={common.name}
              index={index}
              color={common.htmlColor}
              isSelected={selected}
              accessibilityState={{ selected }}
              accessibilityLabel={common.name}
              visuallyDisabled={isColorOutOfStock(capacities, capacityFor(common))}
              onPress={onColorSelected}
            />
          );
        })}
      </View>
    </View>
  );
}

/**
 * The divider's own vertical margin adds to the section's gap, so it stands further from the title
 * than the title does from the swatches.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  section: { gap: Space.xs },
  divider: { height: 1, marginVertical: Space.xs, backgroundColor: colors.uiContainersStroke },
  // The swatches' touch areas reach beyond them.
  swatches: { flexDirection: "row", flexWrap: "wrap", gap: Space._2Xs, marginLeft: -Space._3Xs },
}));
