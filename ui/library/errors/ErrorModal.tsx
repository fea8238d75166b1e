/*
 * Fades and scales a dialog in and out, and keeps it in the tree until it has left. `showModal` is
 * what the owner wants, while `isDrawn` tells whether there is anything to draw. Opening sets
 * `isDrawn` during render, the effect then moves both shared values towards 1 or 0, and the end of
 * a closing clears `isDrawn`. `Dialog` holds the words and buttons, which call the owner's
 * callbacks and close nothing.
 */
import { translate } from "@quarvel/core/i18n";
import { useAccessibilityFocus } from "@quarvel/core/utils/hooks";
import { Button } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, customEasing, Durations, Spacing, useColors } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import Animated, {
  interpolate,
  runOnJS,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

interface ErrorModalProps {
  showModal: boolean;
  /**
   * The second button depends on this alone; giving it a text or a callback does not bring it up.
   */
  twoBtnModal?: boolean;
  /**
   * An empty string counts as missing, here and for `btnText`, and gives the general words.
   */
  titleText?: string;
  descriptionText?: string;
  btnText?: string;
  callback?: () => void;
  secondBtnText?: string;
  secondCallback?: () => void;
  /** It has fully appeared or gone. */
  onAnimationEnd?: () => void;
  /**
   * Comes before the animated style, so an `opacity` or `transform` set here is overridden.
   */
  msgCustomStyle?: StyleProp<ViewStyle>;
  titleCustomStyle?: StyleProp<TextStyle>;
  descriptionCustomStyle?: StyleProp<TextStyle>;
  btnCustomStyle?: StyleProp<ViewStyle>;
  btnTextCustomStyle?: StyleProp<TextStyle>;
  secondBtnCustomStyle?: StyleProp<ViewStyle>;
  secondBtnTextCustomStyle?: StyleProp<TextStyle>;
}

/**
 * Shared by both animations, so the end of the scaling can stand for the end of the fading too.
 */
const timing = { duration: Durations.M, easing: customEasing.efficientOutApp };

/** A dialog over its parent. It stays until its owner turns `showModal` off, whichever button is pressed. */
export function ErrorModal({ showModal, onAnimationEnd, msgCustomStyle, ...dialog }: ErrorModalProps) {
  const { ALWAYS_BLACK, FLOATING_CARD } = useColors();
  const [isDrawn, setIsDrawn] = useState(showModal);
  // React renders again at once, before effects run, so the card is there when its entrance
  // starts. Nothing is cleared here when `showModal` turns off, which leaves the card to be seen
  // going.
  if (showModal && !isDrawn) setIsDrawn(true);
  const scale = useSharedValue(0);
  const cardOpacity = useSharedValue(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: moves only when it comes or goes
  useEffect(() => {
    // Clearing `isDrawn` after a closing runs this effect again. Without the return it would
    // animate from 0 to 0 and report a second end to `onAnimationEnd`.
    if (!isDrawn) return;
    // Keeps the `showModal` and `onAnimationEnd` of the render that started this animation.
    const end = () => {
      if (!showModal) setIsDrawn(false);
      onAnimationEnd?.();
    };
    const target = showModal ? 1 : 0;
    cardOpacity.value = withTiming(target, timing);
    // The callback runs on the UI thread, so React state is reached through `runOnJS`. An
    // animation that is replaced midway ends with `isFinished` false: reopening during a closing
    // therefore does not let the old end remove the dialog.
    scale.value = withTiming(target, timing, (isFinished) => {
      if (isFinished) runOnJS(end)();
    });
  }, [showModal, isDrawn]);

  // Both styles follow `scale`: halfway, at 0.5, the backdrop has an opacity of 0.35 and the card
  // 0.9 of its size.
  const backdrop = useAnimatedStyle(() => ({ opacity: interpolate(scale.value, [0, 1], [0, 0.7]) }));
  const card = useAnimatedStyle(() => ({
    opacity: cardOpacity.value,
    transform: [{ scale: interpolate(scale.value, [0, 1], [0.8, 1]) }],
  }));
  if (!isDrawn) return null;
  return (
    <View style={styles.overlay}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: ALWAYS_BLACK }, backdrop]} />
      <Animated.View
        role="alertdialog"
        aria-modal
        accessibilityViewIsModal
        aria-label={dialog.titleText || translate("generalErrorModal.titleText")}
        style={[styles.card, { backgroundColor: FLOATING_CARD }, msgCustomStyle, card]}
      >
        <Dialog {...dialog} />
      </Animated.View>
    </View>
  );
}

type DialogProps = Omit<ErrorModalProps, "showModal" | "onAnimationEnd" | "msgCustomStyle">;

function Dialog({
  twoBtnModal = false,
  titleText,
  descriptionText,
  btnText,
  callback,
  secondBtnText,
  secondCallback,
  ...custom
}: DialogProps) {
  const { GRAY_800 } = useColors();
  // `Dialog` is unmounted after each closing, so this hook starts afresh at the next opening. It
  // gets the same duration as the entrance.
  const titleRef = useAccessibilityFocus<View>(Durations.M);
  return (
    <>
      <View ref={titleRef} accessible>
        <TextWithStyle
          text={titleText || translate("generalErrorModal.titleText")}
          styleName="headingBold"
          accessibilityRole="header"
          customStyle={[styles.centred, { color: GRAY_800 }, custom.titleCustomStyle]}
        />
      </View>
      <TextWithStyle
        text={descriptionText}
        styleName="bodyRegular"
        customStyle={[styles.centred, { color: GRAY_800 }, custom.descriptionCustomStyle]}
      />
      <Button
        label={btnText || translate("generalErrorModal.btnText")}
        onPress={callback}
        style={[styles.firstButton, custom.btnCustomStyle]}
        textStyle={custom.btnTextCustomStyle}
      />
      {twoBtnModal && (
        <Button
          variant="secondary"
          label={secondBtnText}
          onPress={secondCallback}
          style={custom.secondBtnCustomStyle}
          textStyle={custom.secondBtnTextCustomStyle}
        />
      )}
    </>
  );
}

/**
 * The overlay is placed absolutely, so it covers the parent in which the modal is rendered, not
 * necessarily the screen.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 999, justifyContent: "center" },
  card: {
    zIndex: 9999,
    gap: Spacing.S,
    marginHorizontal: Spacing.XL,
    padding: Spacing.L,
    borderRadius: BorderRadius.XL,
  },
  centred: { textAlign: "center" },
  firstButton: { marginTop: Spacing.S },
});
