import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Motion,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect, useRef } from "react";
import { Pressable, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import {
  QUANTITY_SELECTOR_TEST_IDS as IDS,
  QUANTITY_SIZE,
  SIZE_MAP,
  SUFFIX_MULTIPLE_QUANTITY,
  SUFFIX_SINGLE_QUANTITY,
} from "./quantityConstants";
import { translate } from "./texts";
import { useQuantitySelectorHandlers } from "./useQuantitySelectorHandlers";

export type DefaultQuantitySelectorProps = {
  quantity: number;
  min?: number;
  max?: number;
  onIncrement: () => void;
  onDecrement: () => void;
  /** A change is on its way: the number gives way to a spinner, and nothing can be pressed. */
  isPending?: boolean;
  size?: keyof typeof QUANTITY_SIZE;
};

export function DefaultQuantitySelector({
  quantity,
  min = 1,
  max = Number.POSITIVE_INFINITY,
  onIncrement,
  onDecrement,
  isPending = false,
  size = QUANTITY_SIZE.large,
}: DefaultQuantitySelectorProps) {
  const styles = useStyles();
  const [increment, decrement, isDecremented] = useQuantitySelectorHandlers(onIncrement, onDecrement);
  const iconSize = SIZE_MAP[size];
  return (
    <View style={styles.row}>
      <StepButton sign="minus" size={iconSize} isActive={!isPending && quantity > min} onPress={decrement} />
      <View accessibilityLiveRegion="polite" aria-busy={isPending} style={styles.middle}>
        {isPending ? (
          <LoadingIndicator size={iconSize} testID={IDS.loader} />
        ) : (
          <Quantity quantity={quantity} isDecremented={isDecremented} />
        )}
      </View>
      <StepButton sign="plus" size={iconSize} isActive={!isPending && quantity < max} onPress={increment} />
    </View>
  );
}

const SLIDE = 12;

/** The number slides in from the side that it grew or shrank from. */
function Quantity({ quantity, isDecremented }: { quantity: number; isDecremented: boolean }) {
  const styles = useStyles();
  const arrival = useSharedValue(1);
  const shown = useRef(quantity);
  useEffect(() => {
    if (shown.current === quantity) return;
    shown.current = quantity;
    arrival.value = 0;
    arrival.value = withTiming(1, { duration: Motion.dur200 });
  }, [quantity, arrival]);

  const from = isDecremented ? -SLIDE : SLIDE;
  const slideStyle = useAnimatedStyle(() => ({
    opacity: arrival.value,
    transform: [{ translateY: (1 - arrival.value) * from }],
  }));
  const unit = quantity === 1 ? SUFFIX_SINGLE_QUANTITY : SUFFIX_MULTIPLE_QUANTITY;
  return (
    <Animated.View style={slideStyle}>
      <Text
        testID={IDS.quantity}
        text={`${quantity} ${translate(`quantity.${unit}`)}`}
        styleName="headingXsMedium"
        customStyle={styles.quantity}
      />
    </Animated.View>
  );
}

const STEPS = {
  minus: {
    Icon: MyQuarvelIcons.Minus,
    label: "quantity.fewer",
    button: IDS.decrement,
    circle: IDS.minusActiveCircle,
    active: IDS.minusActive,
    idle: IDS.minus,
  },
  plus: {
    Icon: MyQuarvelIcons.Plus,
    label: "quantity.more",
    button: IDS.increment,
    circle: IDS.plusActiveCircle,
    active: IDS.plusActive,
    idle: IDS.plus,
  },
} as const;

type StepButtonProps = { sign: keyof typeof STEPS; size: number; isActive: boolean; onPress: () => void };

function StepButton({ sign, size, isActive, onPress }: StepButtonProps) {
  const styles = useStyles();
  const { Icon, label, button, circle, active, idle } = STEPS[sign];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      disabled={!isActive}
      onPress={onPress}
      hitSlop={Space._2Xs}
      testID={button}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <View testID={isActive ? circle : undefined} style={[styles.circle, isActive && styles.activeCircle]}>
        <Icon
          size={size}
          colorKey={isActive ? "iconContained" : "iconNeutralDisabled"}
          testID={isActive ? active : idle}
        />
      </View>
    </Pressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  middle: { minWidth: 72, alignItems: "center" },
  quantity: { color: colors.textHeading, textAlign: "center" },
  pressed: { opacity: Opacity._80 },
  circle: { padding: Space._2Xs, borderRadius: BorderRadius.full },
  activeCircle: { backgroundColor: colors.iconContainedBackplate },
}));
