/*
 * Lays out the phone's name, a launch notice, the colour swatches and the capacity rows. One call
 * to the colour and capacity hook feeds both pickers, so they work from the same selection.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import type { ColorCapacityCardData } from "../devicePage";
import { agnosticPdpFSCardTestId, capacityCardId } from "../testIds";
import { AgnosticPdpColors } from "./AgnosticPdpColors";
import { LaunchNotice } from "./LaunchNotice";
import { OptionRows } from "./OptionRows";
import { useColorCapacity } from "./useColorCapacity";

/** The phone's name, and what it can be had in. */
export function AgnosticPdpColorCapacityFSCard({ data }: { data: ColorCapacityCardData }) {
  // The rest object carries selectedColor and capacityFor to the swatches. Any other field the
  // hook returns lands there too, so take new ones out by name if the swatches should not get
  // them.
  const { label, colors, chooseColor, capacities, ...chosen } = useColorCapacity(data);
  return (
    <View style={styles.card}>
      <Words isTitle styleName="heading2XlBold" text={data.deviceName} />
      <LaunchNotice {...data} />
      <AgnosticPdpColors title={label("color")} colors={colors} {...chosen} onColorSelected={chooseColor} />
      <View style={styles.section}>
        <Words isTitle testID={capacityCardId.title} styleName="uiHeadingSection" text={label("capacity")} />
        <OptionRows testID={agnosticPdpFSCardTestId.capacity} options={capacities} />
      </View>
    </View>
  );
}

/**
 * The inner section repeats the card's gap, so the capacity heading and rows are spaced like the
 * blocks around them.
 */
const styles = StyleSheet.create({
  card: { gap: Space.sm, padding: Space.lg },
  section: { gap: Space.sm },
});
