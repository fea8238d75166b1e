/*
 * Draws the frame and the bottom bar of the home widgets. InView reports visibility, the frame
 * keeps it in state and passes it on as an argument to its children function, so the content
 * decides for itself what to hold back until then. The bar is a separate piece that a widget
 * places as the last part of that content.
 */
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { InView } from "@quarvel/ui/library/in-view";
import { type ReactNode, useState } from "react";

/** A home's card that tells its content when the customer has scrolled to it: measuring costs data. */
export function WidgetFrame({
  testID,
  children,
}: {
  testID?: string;
  children: (isInSight: boolean) => ReactNode;
}) {
  const styles = useStyles();
  // A latch: only true is ever stored, so scrolling the card away does not put its content back to
  // unseen.
  const [wasSeen, setWasSeen] = useState(false);
  return (
    <InView testID={testID} onChange={(isVisible) => isVisible && setWasSeen(true)}>
      <CommonCardContainer customContainerStyle={styles.card}>{children(wasSeen)}</CommonCardContainer>
    </InView>
  );
}

export function WidgetBar({
  label,
  onPress,
  testID,
}: {
  label: string;
  onPress: () => void;
  testID?: string;
}) {
  const styles = useStyles();
  return (
    <PressableSurface onPress={onPress} style={(pressed) => [styles.bar, pressed && styles.pressed]}>
      <Text styleName="bodyBaseMedium" text={label} testID={testID} customStyle={styles.label} />
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="fixedIconsInverseNeutral" />
    </PressableSurface>
  );
}

/**
 * The card has no padding of its own, so the bar can reach its edges; the content must bring its
 * own.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    padding: 0,
    marginHorizontal: Space.lg,
    marginTop: Space.sm / 2,
    marginBottom: Space.sm / 2,
    overflow: "hidden",
  },
  bar: {
    flexDirection: "row",
    alignItems: "center",
    padding: Space.md,
    backgroundColor: colors.fixedBrandCobalt,
  },
  pressed: { opacity: Opacity._80 },
  label: { flex: 1, color: colors.fixedTextInverseHeading },
}));
