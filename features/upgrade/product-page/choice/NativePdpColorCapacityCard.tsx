/*
 * Draws the choice of color and capacity for the new phone. `useColorCapacity` supplies the
 * options, the labels and the handlers, and the two sections below only render them and pass
 * presses back. They share one hook call, so the capacities and the colors' stock marks come from
 * the same state.
 */
import { type ColorCapacityCardData, type Option, useColorCapacity } from "@quarvel/features/device-page";
import { DefaultItemTemplate } from "@quarvel/ui/library/choice/items";
import { ColorOption } from "@quarvel/ui/library/choice/menu";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { capacityCardId, colorCardId, getNativePdpCardItemTestId, nativePdpCardTestId } from "../testIds";
import { type Color, isColorOutOfStock, isColorSelected } from "./colors";

export function NativePdpColorCapacityCard({ data }: { data: ColorCapacityCardData }) {
  const { label, colors, chooseColor, capacities, selectedColor, capacityFor } = useColorCapacity(data);
  return (
    <>
      <NativePdpColors
        title={label("color")}
        colors={colors}
        selectedColor={selectedColor}
        capacityFor={capacityFor}
        onColorSelected={chooseColor}
      />
      <NativePdpCapacities title={label("capacity")} capacities={capacities} />
    </>
  );
}

/**
 * Colors are reported back by their index in `colors`, so the list must be shown in the order in
 * which the hook gave it.
 */
interface ColorsProps {
  title?: string;
  colors: Color[];
  selectedColor?: Pick<Color, "common">;
  /**
   * Tells which capacity to check a color's stock for; it may have none to name.
   */
  capacityFor: (color: Color["common"]) => string | undefined;
  onColorSelected: (index: number) => void;
}

/**
 * Stock is judged for each color with the capacity that belongs to it, not for the color as a
 * whole. A color out of stock is passed on as only visually disabled and keeps its press handler,
 * unlike a sold-out capacity. Names serve as keys and therefore have to differ within the list.
 */
function NativePdpColors({ title, colors, selectedColor, capacityFor, onColorSelected }: ColorsProps) {
  const styles = useStyles();
  return (
    <View testID={nativePdpCardTestId.color} style={styles.section}>
      <TextWithStyle
        accessibilityRole="header"
        testID={colorCardId.title}
        styleName="headingMdBold"
        text={title}
        customStyle={styles.title}
      />
      <TextWithStyle
        testID={colorCardId.colorName}
        styleName="bodyRegular"
        text={selectedColor?.common.name}
        customStyle={styles.text}
      />
      <View role="radiogroup" aria-label={title} style={styles.swatches}>
        {colors.map(({ common, capacities }, index) => (
          <ColorOption
            key={common.name}
            index={index}
            color={common.htmlColor}
            isSelected={isColorSelected(common, selectedColor)}
            accessibilityLabel={common.name}
            visuallyDisabled={isColorOutOfStock(capacities, capacityFor(common))}
            onPress={onColorSelected}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Each option brings its own press handler and its chosen and sold-out state, so nothing is worked
 * out here. Sold-out ones are really disabled. The container's test id is made from the index and
 * the chosen state, so a test has to look for another id once a row is chosen.
 */
function NativePdpCapacities({ title, capacities }: { title?: string; capacities: Option[] }) {
  const styles = useStyles();
  return (
    <View testID={nativePdpCardTestId.capacity} style={styles.section}>
      <TextWithStyle
        accessibilityRole="header"
        testID={capacityCardId.title}
        styleName="headingMdBold"
        text={title}
        customStyle={styles.title}
      />
      <View role="group" aria-label={title} style={styles.rows}>
        {capacities.map(({ id, item, isChosen, isSoldOut, onPress }, index) => (
          <DefaultItemTemplate
            key={id}
            cardType={item}
            index={index}
            isSelected={isChosen}
            fillWithColor
            disabled={isSoldOut}
            onPress={onPress}
            cardTestId="TDDDD"
            animationContainerTestId={getNativePdpCardItemTestId(index, isChosen)}
          />
        ))}
      </View>
    </View>
  );
}

/**
 * Swatches wrap onto further lines when the row is full, while capacities are stacked one below
 * the other.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  section: { gap: Spacing.XS, padding: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
  text: { color: colors.MEDIUM_EMPHASIS },
  swatches: { flexDirection: "row", flexWrap: "wrap", gap: Spacing["2XS"] },
  rows: { gap: Spacing.S },
}));
