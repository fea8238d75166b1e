/*
 * Draws the guest part of the Wi-Fi settings page in three pieces: a heading with an optional
 * switch, a card with the message for guest Wi-Fi that is off, and a pressable card to set one up.
 * The pieces don't refer to one another and hold no state of their own; which of them appear is up
 * to the caller. What they share are the label hook and the styles at the end.
 */
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { useManageWifiLabels } from "@quarvel/features/wifi/networks";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { getStylesWithColorsHook, IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import {
  GuestNetworkDisabledCardTestIds,
  GuestNetworkToggleTestIds,
  ManageWifiSettingsTestIds as ids,
} from "./testIds";

interface GuestNetworkToggleProps {
  /**
   * The caller owns this value. onToggle only reports what was asked for, and to refuse a change
   * the caller leaves enabled as it is.
   */
  enabled: boolean;
  disabled: boolean;
  onToggle: (isOn: boolean) => void;
  /** Without a guest network there is nothing to switch. */
  isVisible: boolean;
}

/**
 * The icon and title stay when isVisible is false, so the section keeps its heading. The title
 * doubles as the switch's accessible name, since the visible text is a separate element.
 */
export function GuestNetworkToggle({ enabled, disabled, onToggle, isVisible }: GuestNetworkToggleProps) {
  const styles = useStyles();
  const { guestNetworkSectionTitle: title } = useManageWifiLabels();
  return (
    <View testID={ids.guestNetworkToggle} style={[styles.row, styles.section]}>
      <MyQuarvelIcons.PersonPlus size={IconSize._MD} colorKey="iconNeutral" />
      <Text
        styleName="headingSmBold"
        role="heading"
        text={title}
        testID={GuestNetworkToggleTestIds.title}
        customStyle={styles.heading}
      />
      {isVisible && (
        <Toggle
          accessibilityLabel={title}
          value={enabled}
          disabled={disabled}
          onValueChange={onToggle}
          testID={GuestNetworkToggleTestIds.switch}
        />
      )}
    </View>
  );
}

export function GuestNetworkDisabledCard() {
  const styles = useStyles();
  return (
    <View testID={ids.guestNetworkDisabledCard}>
      <CommonCardContainer>
        <Text
          styleName="bodyBaseRegular"
          text={useManageWifiLabels().guestNetworkOffMessage}
          testID={GuestNetworkDisabledCardTestIds.message}
          customStyle={styles.quiet}
        />
      </CommonCardContainer>
    </View>
  );
}

/**
 * The whole card is the press target: heading, icon and description together. The style callback
 * yields false while nothing is pressed, which adds no style; a press fades the card.
 */
export function CreateGuestNetworkCard({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { noNetworkCardHeading, shareNetworkDescription } = useManageWifiLabels();
  return (
    <PressableSurface
      testID={ids.createGuestNetworkCard}
      onPress={onPress}
      style={(pressed) => pressed && styles.pressed}
    >
      <CommonCardContainer customContainerStyle={styles.card}>
        <View style={styles.row}>
          <Text styleName="headingSmMedium" text={noNetworkCardHeading} customStyle={styles.heading} />
          <MyQuarvelIcons.PlusCircle size={IconSize._SM} colorKey="iconLink" />
        </View>
        <Text styleName="bodySmRegular" text={shareNetworkDescription} customStyle={styles.quiet} />
      </CommonCardContainer>
    </PressableSurface>
  );
}

/**
 * The section's minimum height applies with or without the switch, which limits how far the row
 * can shrink when the switch is left out.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  section: { minHeight: Space._3Xl, marginHorizontal: Space.lg, marginBottom: Space.xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  heading: { flex: 1, color: colors.textHeading },
  quiet: { color: colors.textBodySubtle },
  card: { gap: Space._3Xs },
  pressed: { opacity: Opacity._80 },
}));
