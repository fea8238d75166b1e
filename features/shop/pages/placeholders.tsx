import { useIsMoving } from "@quarvel/features/shop/pieces";
import { BorderRadius, BorderWidth, Space, useColors, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { AppLottieView } from "@quarvel/ui/library/lottie";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import {
  cardPlaceholder,
  carouselPlaceholder,
  leftButtonPlaceholder,
  rightButtonPlaceholder,
} from "./animations";
import { shopMakeoverTestIds } from "./testIds";

interface BreathingProps {
  animation: typeof cardPlaceholder;
  loop?: boolean;
}

function Breathing({ animation, loop = true }: BreathingProps) {
  const isMoving = useIsMoving();
  const variant = useIsDarkMode() ? animation.dark : animation.light;
  return (
    <AppLottieView
      {...variant}
      autoPlay
      loop={loop && isMoving}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}

export const DefaultShopMakeoverLandingCardSkeleton = ({
  customStyle,
}: {
  customStyle?: StyleProp<ViewStyle>;
}) => (
  <View style={[styles.page, customStyle]}>
    <Breathing animation={cardPlaceholder} loop={false} />
  </View>
);

export const ShopCardSkeleton = () => <DefaultShopMakeoverLandingCardSkeleton customStyle={styles.card} />;

export const ShopPromoCarouselPlaceholder = () => (
  <View style={styles.carousel}>
    <Breathing animation={carouselPlaceholder} />
  </View>
);

function ShopWirelessActionButtonPlaceholderCard({ index }: { index: number }) {
  const borderColor = useColors("uiContainersStroke");
  return (
    <View
      testID={shopMakeoverTestIds.ShopWirelessActionButtonPlaceholderCard}
      style={[styles.button, { borderColor }]}
    >
      <Breathing animation={index % 2 ? rightButtonPlaceholder : leftButtonPlaceholder} />
    </View>
  );
}

const ButtonRow = ({ count }: { count: number }) => (
  <View style={styles.buttons}>
    {Array.from({ length: count }, (_, index) => (
      <ShopWirelessActionButtonPlaceholderCard key={index} index={index} />
    ))}
  </View>
);

export const ActionButtonsPlaceholder = () => <ButtonRow count={2} />;
export const SingleActionButtonPlaceholder = () => <ButtonRow count={1} />;

const styles = StyleSheet.create({
  page: { flexGrow: 1, minHeight: 375, overflow: "hidden" },
  card: { flexGrow: 0, height: 375 },
  carousel: { height: 450, marginTop: Space.lg, overflow: "hidden" },
  buttons: { flexDirection: "row", gap: Space.sm, marginTop: Space.lg, marginHorizontal: Space.lg },
  button: {
    flex: 1,
    minHeight: 180,
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.lg,
  },
});
