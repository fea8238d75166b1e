/*
 * Shows a card with a heading and a call to action that opens the device association modal when
 * pressed. The whole content is one pressable surface, so the call to action is text and not a
 * button of its own.
 */
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import type { Device } from "@quarvel/features/home-network/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";

interface GroupDeviceCardProps {
  heading?: string;
  cta?: string;
  device: Device;
}

/** Leads to telling which line and which device on the home's network are one and the same. */
export function GroupDeviceCard({ heading, cta, device }: GroupDeviceCardProps) {
  const styles = useStyles();
  // Hands over the whole device, so the modal receives the object this card was given.
  const open = () =>
    rootNavigation.navigate(InternetStackScreenName.WIRELESS_DEVICE_ASSOCIATION_MODAL, { device });
  return (
    <CommonCardContainer customContainerStyle={styles.card}>
      <PressableSurface onPress={open} style={(pressed) => [styles.content, pressed && styles.pressed]}>
        <Text styleName="headingSmMedium" text={heading} customStyle={styles.heading} />
        <Text styleName="bodyBaseMedium" text={cta} customStyle={styles.cta} />
      </PressableSurface>
    </CommonCardContainer>
  );
}

/**
 * The card gives up its padding and the pressable content takes it on. Presses near the card's
 * edge therefore count too, and the dimming covers the whole content.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { padding: Space.none },
  content: { gap: Space.xs, padding: Space.md },
  pressed: { opacity: Opacity._80 },
  heading: { color: colors.textHeading },
  cta: { color: colors.textLink },
}));
