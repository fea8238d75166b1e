/*
 * Lays out the main button, an optional back button and an optional disclaimer. One shared value,
 * `appear`, runs from 0 to 1 and drives the back button's slot, gap, opacity and scale together,
 * so they cannot drift apart. The main button takes whatever width the slot leaves.
 */
import { NATIVE_FLOW_ID } from "@quarvel/core/types";
import { TryQuarvelDisclaimer } from "@quarvel/features/trial/disclaimer";
import { TryQuarvelStackScreenName } from "@quarvel/features/trial/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from "react-native-reanimated";
import { FOOTER_SPRING } from "./motion";

interface TryQuarvelFooterProps {
  label: string | undefined;
  onNext: () => void;
  isSending?: boolean;
  backLabel?: string;
  /** Without it there is no way back here. */
  onBack?: () => void;
  /** For where a visitor agrees by going on. */
  hasDisclaimer?: boolean;
  testID?: string;
}

const BACK_SIZE = 48;
/**
 * The back button's scale when hidden. Halfway, at 0.5, it is 0.55 + 0.45 * 0.5 = 0.775.
 */
const SMALLEST = 0.55;

/** The way on, beside a way back that comes and goes. */
export function TryQuarvelFooter(props: TryQuarvelFooterProps) {
  const { label, onNext, isSending, backLabel, onBack, hasDisclaimer, testID } = props;
  // Starts at its resting value, so a footer mounted with a way back shows it at once instead of
  // animating it in.
  const appear = useSharedValue(onBack ? 1 : 0);
  const hasBack = Boolean(onBack);
  // Depends on whether there is a handler, not on the handler itself; a new inline `onBack` at
  // each render would otherwise restart the spring.
  useEffect(() => {
    appear.value = withSpring(hasBack ? 1 : 0, FOOTER_SPRING);
  }, [appear, hasBack]);
  // The gap shrinks with the width, so nothing is left beside the main button at 0. At 0.5 the
  // slot is 24 wide.
  const slotStyle = useAnimatedStyle(() => ({
    width: BACK_SIZE * appear.value,
    marginRight: Space.sm * appear.value,
  }));
  // Applies to the wrapper, which stays mounted. The button inside goes as soon as `onBack` does,
  // so it cannot be pressed while the slot closes.
  const buttonStyle = useAnimatedStyle(() => ({
    opacity: appear.value,
    transform: [{ scale: SMALLEST + (1 - SMALLEST) * appear.value }],
  }));

  return (
    <View style={styles.footer}>
      {hasDisclaimer && <TryQuarvelDisclaimer onPressEula={openLicence} />}
      <View style={styles.row}>
        <Animated.View style={[styles.slot, slotStyle]}>
          <Animated.View style={[styles.back, buttonStyle]}>
            {hasBack && (
              <Button
                type="icon"
                variant="secondary"
                icon={MyQuarvelIcons.ChevronLeft}
                accessibilityLabel={backLabel}
                onPress={onBack}
              />
            )}
          </Animated.View>
        </Animated.View>
        <Button label={label} onPress={onNext} showSpinner={isSending} testID={testID} style={styles.next} />
      </View>
    </View>
  );
}

/**
 * Goes through the root navigation because the footer receives no `navigation` of its own.
 */
const openLicence = () =>
  rootNavigation.navigate(TryQuarvelStackScreenName.TRYQUARVEL_EULA, {
    nativeFlowId: NATIVE_FLOW_ID.licenseAgreement,
    shouldHideTabBar: true,
  });

/**
 * `back` keeps its full width while `slot` narrows around it, so the button is scaled but not
 * squeezed.
 */
const styles = StyleSheet.create({
  footer: { minHeight: 64, gap: Space.sm, justifyContent: "center" },
  row: { flexDirection: "row", alignItems: "center" },
  slot: { height: BACK_SIZE },
  back: { width: BACK_SIZE, height: BACK_SIZE },
  next: { flex: 1 },
});
