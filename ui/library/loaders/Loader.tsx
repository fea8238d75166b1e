/*
 * Puts a spinner in the middle of a transparent modal. The darkened ground is the spinner's own
 * container, so the view that covers the screen is also the one a screen reader hears as loading.
 */
import { translate } from "@quarvel/core/i18n";
import { Modal } from "@quarvel/platform/modal";
import { lotties } from "@quarvel/ui/design-system/animation";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { loaderModalTestId } from "./loaderTestIds";
import { type LottieSource, Spinner } from "./Spinner";

export interface LoaderProps {
  show: boolean;
  lottieSource?: LottieSource;
  /** How much of the page shows through, 0 to 1. */
  backgroundOpacity?: number;
  /**
   * Side of the square animation, not of the backdrop.
   */
  size?: number;
  /**
   * Comes last in the list of styles, so it can override the backdrop's layout and colour.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/** Covers the screen while something must not be interrupted. */
export function Loader({
  show,
  lottieSource = lotties.auralisWhite,
  backgroundOpacity = 0.5,
  size = 126,
  customStyle,
}: LoaderProps) {
  // The opacity says what shows through, so black gets the rest as its alpha: 0 gives solid black,
  // and 1 no shade at all.
  const backgroundColor = `rgba(0,0,0,${1 - backgroundOpacity})`;
  return (
    <Modal
      transparent
      visible={show}
      accessibilityLabel={translate("loading.spinner")}
      testID={loaderModalTestId}
    >
      <Spinner
        source={lottieSource}
        size={size}
        style={[styles.backdrop, { backgroundColor }, customStyle]}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({ backdrop: { flex: 1, alignItems: "center", justifyContent: "center" } });
