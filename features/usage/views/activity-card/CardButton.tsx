/*
 * Draws a pressable card with a picture on a raised surface and an icon, a label and an optional
 * detail below. CardButton works out the picture's size from the type of usage, and CardImage
 * decides from the string whether to load an image or draw an icon.
 */
import { isValidUrl } from "@quarvel/core/utils/urls";
import { DataUsageType } from "@quarvel/features/usage/names";
import { cardSurface } from "@quarvel/ui/design-system/card";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import {
  ACTIVITY_LANDER_CARD_HEIGHT,
  ACTIVITY_LANDER_CARD_IMAGE_SIZE,
  ACTIVITY_LANDER_WIRELESS_CARD_IMAGE_HEIGHT,
} from "../sizes";
import { CardButtonTestIds } from "../testIds";

export interface CardButtonProps {
  /** The address of a picture, or the name of an icon. */
  cardImage: string;
  /**
   * Affects the picture's height and nothing else here.
   */
  type?: DataUsageType;
  icon: string;
  label: string;
  /** A second line under the label. */
  detail?: string;
  /**
   * Without it the surface is disabled, so the card can be shown but not pressed.
   */
  onPress?: () => void;
}

export function CardButton({ cardImage, type, icon, label, detail, onPress }: CardButtonProps) {
  const styles = useStyles();
  const width = ACTIVITY_LANDER_CARD_IMAGE_SIZE;
  // Wireless pictures have a height of their own; others, and cards without a type, get a square.
  const height = type === DataUsageType.WIRELESS ? ACTIVITY_LANDER_WIRELESS_CARD_IMAGE_HEIGHT : width;
  return (
    <PressableSurface
      testID={CardButtonTestIds.container}
      disabled={!onPress}
      onPress={onPress}
      style={(pressed) => [styles.button, pressed && styles.pressed]}
    >
      <View testID={CardButtonTestIds.card} style={styles.card}>
        <CardImage cardImage={cardImage} style={{ width, height }} />
      </View>
      <View>
        <View testID={CardButtonTestIds.footer} style={styles.footer}>
          <MyQuarvelIconByName name={icon} size={Space.md} colorKey="iconNeutral" />
          <Text styleName="bodyBaseMedium" text={label} customStyle={styles.label} />
        </View>
        <Text styleName="bodySmRegular" text={detail} customStyle={styles.detail} />
      </View>
    </PressableSurface>
  );
}

function CardImage({ cardImage, style }: { cardImage: string; style: { width: number; height: number } }) {
  // The string itself tells the two cases apart. "contain" fits the whole picture into the box
  // without cropping it.
  if (isValidUrl(cardImage)) return <RemoteImage uri={cardImage} resizeMode="contain" style={style} />;
  // An icon takes one size, so the width is used and the wireless height has no effect on it.
  return <MyQuarvelIconByName name={cardImage} size={style.width} colorKey="iconLink" />;
}

/**
 * The surface has a fixed height and centres its picture, so cards side by side stay level even
 * when their pictures differ in height.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  button: { gap: Space.xs },
  pressed: { opacity: Opacity._80 },
  card: {
    ...cardSurface(colors),
    height: ACTIVITY_LANDER_CARD_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
  },
  footer: { flexDirection: "row", alignItems: "center", gap: Space._2Xs },
  label: { flexShrink: 1, color: colors.textHeading },
  detail: { color: colors.textBodySubtle },
}));
