/*
 * Draws an offer as one pressable card, or nothing when the answer has none. A press hands the
 * whole offer to follow, which reports the click and then opens the address. The customer's text
 * size decides whether the picture stands beside the words or above them.
 */
import { type PromoDetails, SearchLinkClickTypes } from "@quarvel/features/assistant/conversation";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { Pressable, View } from "react-native";
import { follow } from "./answerLinks";

/** An offer that suits the question. */
export function Promotion({ promo }: { promo?: PromoDetails | null }) {
  // Both hooks run before the early return, because React needs the same hooks in the same order
  // on each render, also when an offer comes or goes.
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  if (!promo) return null;
  // An offer without an address is still drawn, but cannot be pressed. The picture's address is
  // turned into a boolean first, since React Native does not accept a bare string, even an empty
  // one, directly inside a Pressable.
  return (
    <Pressable
      accessibilityRole="link"
      disabled={!promo.url}
      onPress={() => follow(SearchLinkClickTypes.CHAT_RESPONSE, promo)}
      style={({ pressed }) => [styles.card, !isStacked && styles.sideBySide, pressed && styles.pressed]}
    >
      {!!promo.imageUrl && <RemoteImage uri={promo.imageUrl} resizeMode="contain" style={styles.picture} />}
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={promo.title} customStyle={styles.title} />
        <Text styleName="bodySmRegular" text={promo.description} />
        <Text styleName="bodySmMedium" text={promo.linkLabel} customStyle={styles.link} />
      </View>
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    gap: Space.sm,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  sideBySide: { flexDirection: "row", alignItems: "center" },
  pressed: { opacity: Opacity._80 },
  picture: { width: Space._6Xl, height: Space._6Xl },
  words: { flexShrink: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  link: { marginTop: Space._2Xs, color: colors.textLink },
}));
