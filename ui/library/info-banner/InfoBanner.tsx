/*
 * Draws a strip with a text, an emphasised part and a close button, and takes itself off the
 * screen when closed. Whether it is shown lives in its own state, so the parent is told through
 * onClose but cannot bring this instance back by new properties. The same two text parts feed both
 * the visible line and the label handed to the surface.
 */
import { translate } from "@quarvel/core/i18n";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";

type InfoBannerProps = {
  text?: string;
  /** Follows the text, emphasised; such as the customer's address after its label. */
  boldText?: string;
  numberOfLines?: number;
  /**
   * Comes after the purple ground and can replace it; the pressed look is applied last.
   */
  customStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the outer text alone. When both parts are given, the emphasised one stays white.
   */
  customTextStyle?: StyleProp<TextStyle>;
  hideCloseButton?: boolean;
  onClose?: () => void;
  onPress?: () => void;
  testId?: string;
};

/**
 * Without a testId this gives infoBanner_addressText, although the strip itself then carries no
 * test ID.
 */
export const infoBannerAddressTextTestId = (testId = "infoBanner") => `${testId}_addressText`;

/** A strip across the page that can be closed for as long as the screen stays open. */
export function InfoBanner({
  text,
  boldText,
  numberOfLines = 0,
  customStyle,
  customTextStyle,
  hideCloseButton = false,
  onClose,
  onPress,
  testId,
}: InfoBannerProps) {
  const { ALWAYS_PURPLE, ALWAYS_WHITE } = useColors();
  const [isShown, setIsShown] = useState(true);
  // Stands below the hooks, since React needs them to run in the same order in each render.
  if (!isShown) return null;

  // Missing parts are dropped before joining, so "Plans for" and "Apt 4" give "Plans for Apt 4",
  // and one part alone has no stray space.
  const words = [text, boldText].filter(Boolean).join(" ");
  const close = () => {
    // Runs before the strip is hidden; if it throws, the strip stays.
    onClose?.();
    setIsShown(false);
  };
  return (
    <PressableSurface
      testID={testId}
      onPress={onPress}
      ownButtonLabel={hideCloseButton ? undefined : words}
      style={(pressed) => [
        styles.strip,
        { backgroundColor: ALWAYS_PURPLE },
        customStyle,
        pressed && styles.pressed,
      ]}
    >
      <TextWithStyle
        text={text || boldText}
        styleName={text ? "bodySmRegular" : "bodySmMedium"}
        numberOfLines={numberOfLines}
        testID={infoBannerAddressTextTestId(testId)}
        customStyle={[styles.text, { color: ALWAYS_WHITE }, customTextStyle]}
      >
        {!!text && !!boldText && (
          <TextWithStyle
            text={` ${boldText}`}
            styleName="bodySmMedium"
            // Dark letters would be hard to read on this ground.
            customStyle={{ color: ALWAYS_WHITE }}
          />
        )}
      </TextWithStyle>
      {!hideCloseButton && (
        <CloseButton
          accessibilityLabel={translate("genericTexts.closeText")}
          onPress={close}
          customIconStyle={{ tintColor: ALWAYS_WHITE }}
          customContainerStyle={styles.close}
        />
      )}
    </PressableSurface>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    paddingVertical: Spacing["2XS"],
    paddingHorizontal: Spacing.M,
  },
  pressed: { opacity: Opacity.L },
  text: { flex: 1 },
  close: {
    width: Spacing["2XL"],
    height: Spacing["2XL"],
    alignItems: "flex-end",
    justifyContent: "center",
    padding: 0,
    paddingTop: 0,
  },
});
