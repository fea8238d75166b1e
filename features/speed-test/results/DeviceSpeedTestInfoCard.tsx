/*
 * Draws a collapsible card that names the tested device; a press on its header unfolds rows of
 * label and value. The rows are rebuilt from the props on each render, and a row without a value
 * is left out before drawing. The only state is whether the card is open, and it steers the
 * header, the chevron and the body together.
 */
import { replaceBracketsWithValue } from "@quarvel/core/utils/pure";
import type { LocationAndNetworkStatus } from "@quarvel/features/speed-test/names";
import { text } from "@quarvel/features/speed-test/texts";
import { coordinatesText } from "@quarvel/features/speed-test/tiles";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { AnimatedChevron, AnimatedCollapsibleDynamicView } from "@quarvel/ui/library/collapsible";
import { useState } from "react";
import { Pressable, View } from "react-native";

/**
 * SpeedTestResultScreen spreads the route's locationAndNetworkStatus into these props, and
 * spreading undefined adds nothing, so the inherited fields can be absent at run time.
 */
interface DeviceSpeedTestInfoCardProps extends LocationAndNetworkStatus {
  deviceName: string;
  macAddress?: string;
}

/** The tested device; opened, where it was and how it was connected. */
export function DeviceSpeedTestInfoCard({
  deviceName,
  macAddress,
  accessPoint,
  connectionType,
  lat,
  long,
}: DeviceSpeedTestInfoCardProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  // The filter drops each pair whose value is falsy: with macAddress undefined and the other three
  // present, three rows remain. The label is also the row's React key, so the four texts must
  // differ from one another.
  const details = [
    [text("speedTest.results.network"), accessPoint],
    [text("speedTest.results.connection"), connectionType],
    [text("speedTest.results.location"), coordinatesText(lat, long)],
    [text("speedTest.results.macAddress"), macAddress],
  ].filter(([, value]) => value);

  // The whole header row is the press target. The chevron is told that it is not clickable, which
  // leaves the Pressable alone to toggle the card.
  return (
    <CardContainer>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <View style={styles.picture}>
          <MyQuarvelIcons.Smartphone size={IconSize._LG} colorKey="iconNeutral" />
        </View>
        <Text
          styleName="headingXsMedium"
          text={replaceBracketsWithValue(text("speedTest.results.testedOn"), deviceName)}
          customStyle={styles.name}
        />
        <AnimatedChevron iconOnly isClickable={false} isOpen={!isOpen} />
      </Pressable>
      <AnimatedCollapsibleDynamicView show={isOpen}>
        <View style={styles.details}>
          {details.map(([label, value]) => (
            <View key={label} style={styles.detail}>
              <Text styleName="bodySmRegular" text={label} customStyle={styles.label} />
              <Text styleName="bodySmMedium" text={value} />
            </View>
          ))}
        </View>
      </AnimatedCollapsibleDynamicView>
    </CardContainer>
  );
}

/**
 * The name's flex of 1 takes the room between picture and chevron. A detail row may wrap, so a
 * long value drops below its label instead of being squeezed beside it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: { flexDirection: "row", alignItems: "center", gap: Space.sm, padding: Space.md },
  picture: {
    padding: Space.xs,
    borderRadius: BorderRadius._8,
    backgroundColor: colors.uiContainersNestedGray,
  },
  name: { flex: 1, color: colors.textHeading },
  details: { paddingHorizontal: Space.md, paddingBottom: Space.md, gap: Space.xs },
  detail: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", columnGap: Space.md },
  label: { color: colors.textBodySubtle },
}));
