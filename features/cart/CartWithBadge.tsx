import { useConst } from "@quarvel/core/utils/hooks";
import {
  getHeaderButtonRefByKey,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/buttons";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, LightColor, Space } from "@quarvel/ui/design-system/tokens";
import { CartIcon } from "@quarvel/ui/icons/nav";
import { useColors } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { Animated, Pressable, StyleSheet, View } from "react-native";
import {
  fadeInBadge,
  fadeOutBadge,
  scaleBadgeUpdateAnimation,
  scaleContainerToDefault,
  scaleContainerToPressed,
} from "./animations";
import {
  badgeAnimatedWrapperTestId,
  badgeContainerTestId,
  badgeTestId,
  cartButtonTestId,
  cartIconTestId,
  cartWithBadgeWrapperTestId,
} from "./testIds";
import { text } from "./texts";

const ICON_SIZE = 24;
const MAX_BADGE_ITEMS = 9;
/** The page that changed the cart has slid away by then. */
const ANIMATION_DELAY = 230;

interface CartWithBadgeProps extends Pick<HeaderButtonOptions, "styleBuilder"> {
  cartItemsCount: number;
  onPressHandler: () => void;
}

export function CartWithBadge({ cartItemsCount, onPressHandler, styleBuilder }: CartWithBadgeProps) {
  const colors = useColors();
  const look = styleBuilder?.(colors);
  const scale = useConst(() => new Animated.Value(1));
  return (
    <View ref={getHeaderButtonRefByKey(HeaderButtonsMap.CART)} collapsable={false}>
      <Pressable
        testID={cartButtonTestId}
        accessibilityRole="button"
        accessibilityLabel={labelOf(cartItemsCount)}
        onPress={onPressHandler}
        onPressIn={() => scaleContainerToPressed(scale)}
        onPressOut={() => scaleContainerToDefault(scale)}
        style={[styles.button, look?.container]}
      >
        <Animated.View testID={cartWithBadgeWrapperTestId} style={{ transform: [{ scale }] }}>
          <View testID={cartIconTestId}>
            <CartIcon color={colors.BLACK} width={ICON_SIZE} height={ICON_SIZE} {...look?.icon} />
          </View>
          <Badge count={cartItemsCount} />
        </Animated.View>
      </Pressable>
    </View>
  );
}

function labelOf(count: number): string {
  if (count <= 0) return text("cart.empty");
  return count === 1 ? text("cart.oneItem") : text("cart.items", { count });
}

function Badge({ count }: { count: number }) {
  // The last count stays in the badge while it fades.
  const [shown, setShown] = useState(count);
  const opacity = useConst(() => new Animated.Value(count > 0 ? 1 : 0));
  const scale = useConst(() => new Animated.Value(1));

  useEffect(() => {
    if (count <= 0) return fadeOutBadge(opacity, () => setShown(0));
    setShown(count);
    fadeInBadge(opacity);
  }, [count, opacity]);
  useEffect(() => {
    if (count <= 0) return;
    const timer = setTimeout(() => scaleBadgeUpdateAnimation(scale), ANIMATION_DELAY);
    return () => clearTimeout(timer);
  }, [count, scale]);

  if (shown <= 0) return null;
  return (
    <Animated.View
      testID={badgeAnimatedWrapperTestId}
      style={[styles.place, { opacity, transform: [{ scale }] }]}
    >
      <View testID={badgeContainerTestId} style={styles.badge}>
        <Text
          testID={badgeTestId}
          styleName="bodyXsMedium"
          text={shown > MAX_BADGE_ITEMS ? `${MAX_BADGE_ITEMS}+` : shown}
          maxFontSizeMultiplier={1}
          numberOfLines={1}
          customStyle={styles.count}
        />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  place: { position: "absolute", top: -7, left: 8, width: 28, alignItems: "center" },
  badge: {
    minWidth: 16,
    paddingHorizontal: Space._2Xs,
    borderRadius: BorderRadius.full,
    backgroundColor: LightColor.colorBrandMint,
  },
  count: { lineHeight: 16, textAlign: "center", color: LightColor.textHeading },
});
