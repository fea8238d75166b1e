/*
 * Puts the maker, the phone's name, the launch notice, the colours and the capacities on one card.
 * Name and maker come straight from the data, while labels, options and the current selection come
 * from the colour and capacity hook. Pressing a swatch calls back into that hook, and the card
 * draws whatever selection it returns.
 */
import { ColorOption } from "@quarvel/ui/library/choice/menu";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import type { ColorCapacityCardData } from "../devicePage";
import { agnosticPdpTestIds, capacityCardId, colorCardId } from "../testIds";
import { isColorOutOfStock, isColorSelected } from "./colors";
import { LaunchNotice } from "./LaunchNotice";
import { ClassicOptionRows } from "./OptionRows";
import { useColorCapacity } from "./useColorCapacity";

/** The phone's name, colors and capacities, in the older kit. */
export function AgnosticPdpDeviceDetailsCard({ data }: { data: ColorCapacityCardData }) {
  const styles = useStyles();
  const { deviceName, manufacturer } = data;
  // Destructured by name, because selectedColor is needed here for the colour's written name as
  // well as for marking the swatch.
  const { label, colors, chooseColor, capacities, selectedColor, capacityFor } = useColorCapacity(data);
  // Within the swatch loop a colour's own capacities are renamed to made, since capacities already
  // means the hook's rows for the picker below. Stock is judged from made and the capacity that
  // capacityFor gives for that colour. The press handler passes the loop's index itself, so
  // pressing the third swatch calls chooseColor(2), whatever arguments the swatch sends. Without a
  // selected colour the name line gets undefined.
  return (
    <View testID={agnosticPdpTestIds.DeviceDetailsCard} style={styles.card}>
      <View>
        <TextWithStyle styleName="bodyRegular" text={manufacturer} customStyle={styles.quiet} />
        <TextWithStyle
          accessibilityRole="header"
          styleName="headingLgBold"
          text={deviceName}
          customStyle={styles.title}
        />
      </View>
      <LaunchNotice {...data} />
      <View testID={agnosticPdpTestIds.ColorCapacityCard} style={styles.choices}>
        <TextWithStyle
          accessibilityRole="header"
          testID={colorCardId.title}
          styleName="headingMdBold"
          text={label("color")}
          customStyle={styles.title}
        />
        <TextWithStyle
          testID={colorCardId.colorName}
          styleName="bodyRegular"
          text={selectedColor?.common.name}
          customStyle={styles.quiet}
        />
        <View role="radiogroup" aria-label={label("color")} style={styles.swatches}>
          {colors.map(({ common, capacities: made }, index) => (
            <ColorOption
              key={common.name}
              index={index}
              color={common.htmlColor}
              isSelected={isColorSelected(common, selectedColor)}
              accessibilityLabel={common.name}
              visuallyDisabled={isColorOutOfStock(made, capacityFor(common))}
              onPress={() => chooseColor(index)}
            />
          ))}
        </View>
        <TextWithStyle
          accessibilityRole="header"
          testID={capacityCardId.title}
          styleName="headingMdBold"
          text={label("capacity")}
          customStyle={styles.title}
        />
        <ClassicOptionRows options={capacities} />
      </View>
    </View>
  );
}

/**
 * The swatches have no gap of their own, so any space between them has to come from ColorOption.
 * The quiet style is shared by the maker and the colour name, so changing it alters both lines.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.S, paddingHorizontal: Spacing.L, paddingVertical: Spacing.M },
  choices: { gap: Spacing.S },
  title: { color: colors.HIGH_EMPHASIS },
  quiet: { color: colors.MEDIUM_EMPHASIS },
  swatches: { flexDirection: "row", flexWrap: "wrap" },
}));
