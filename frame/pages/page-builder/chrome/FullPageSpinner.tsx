/*
 * Blocks the app with a spinner on a gradient, drawn in a transparent modal so that it lies above
 * navigation as well. The caller drives it with a single flag, and nothing is kept between two
 * showings.
 */
import { setTestID } from "@quarvel/core/utils/pure";
import { Gradient as GradientView } from "@quarvel/platform/gradient";
import { Modal } from "@quarvel/platform/modal";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Gradient, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

const COMPONENT = "FullPageSpinner";

export const fullPageSpinnerTestIds = {
  container: setTestID("container", COMPONENT),
  gradient: setTestID("gradient", COMPONENT),
  loading: setTestID("loading", COMPONENT),
};

/**
 * Read once when the module loads, so the gradient does not change with props or state.
 */
const { colors, start, end } = Gradient.blueGradientTop;

/** Covers the whole screen, header and tabs too. */
export function FullPageSpinner({ show }: { show: boolean }) {
  // Hiding removes the modal from the tree altogether, which is why visible can stay fixed to true
  // below.
  if (!show) return null;
  return (
    <Modal transparent visible>
      <View testID={fullPageSpinnerTestIds.container} style={styles.fill}>
        <GradientView
          testID={fullPageSpinnerTestIds.gradient}
          colors={colors}
          start={start}
          end={end}
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.spinner}>
          <LoadingIndicator
            variation="spinner"
            appearance="BLUE_GRADIENT"
            size={IconSize._4XL}
            testID={fullPageSpinnerTestIds.loading}
          />
        </View>
      </View>
    </Modal>
  );
}

/**
 * The spinner is positioned relatively, so bottom lifts it by Space.xl from the exact centre
 * without moving anything else.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: "center", justifyContent: "center" },
  spinner: { bottom: Space.xl },
});
