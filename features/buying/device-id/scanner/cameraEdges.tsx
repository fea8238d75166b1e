/*
 * Draws what stands above and below the camera picture: a white close button at the upper right,
 * and under the window a title, a subtitle and, if it has words, a button that leads back to
 * typing. Neither piece keeps state. Both buttons call the onClose they were given, so what
 * closing means is decided by whoever mounts them.
 */
import { ButtonWithIcon } from "@quarvel/ui/library/buttons/analytics";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { ButtonType, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { barcodeTestIds } from "./testIds";

export const CameraHeader = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.header}>
    <CloseButton
      onPress={onClose}
      customContainerStyle={styles.close}
      customIconStyle={{ tintColor: "white" }}
    />
  </View>
);

/** Larger words would cover the place for the code. */
const BELOW_THE_WINDOW = { maxFontSizeMultiplier: 1.4 };

/**
 * Title and subtitle go to their text elements even when they are undefined; the button alone is
 * left out for want of words.
 */
interface CameraFooterProps {
  title?: string;
  subtitle?: string;
  /** Of the way back to typing. */
  goBackCustomText?: string;
  /**
   * The button for typing calls this; the footer has no separate callback for a customer who would
   * rather type.
   */
  onClose: () => void;
  /**
   * Comes after the footer's own style, so it wins where both set a property, such as padding.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The double negation matters for an empty goBackCustomText: a bare "" inside a View is a string
 * outside a text element, which React Native does not allow, while false draws nothing.
 */
export const CameraFooter = ({
  title,
  subtitle,
  goBackCustomText,
  onClose,
  containerStyle,
}: CameraFooterProps) => (
  <View style={[styles.footer, containerStyle]}>
    <TextWithStyle styleName="headingXlBold" text={title} customStyle={styles.words} {...BELOW_THE_WINDOW} />
    <TextWithStyle
      styleName="bodySmRegular"
      text={subtitle}
      customStyle={styles.words}
      {...BELOW_THE_WINDOW}
    />
    {!!goBackCustomText && (
      <ButtonWithIcon
        testID={barcodeTestIds.enterManuallyButtonTestId}
        buttonType={ButtonType.CLEAR}
        text={goBackCustomText}
        textCustomStyle={styles.words}
        isAnalyticEnabled={false}
        onPress={onClose}
      />
    )}
  </View>
);

// These stand on the camera's darkened picture in either scheme.
const styles = StyleSheet.create({
  header: { alignItems: "flex-end", paddingHorizontal: Spacing.M },
  close: { width: 44, height: 44, alignItems: "center", justifyContent: "center", paddingTop: 0 },
  footer: { alignItems: "center", gap: Spacing.XS, padding: Spacing.L },
  words: { color: "white", textAlign: "center" },
});
