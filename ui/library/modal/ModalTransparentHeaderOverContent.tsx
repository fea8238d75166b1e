/*
 * Lays a round close button over whatever its parent draws, without taking up space in the layout.
 * The wrapping views use `box-none`, so they catch no touches themselves: beside the button, the
 * content below can still be pressed and scrolled. The owner supplies the press handler.
 */
import { translate } from "@quarvel/core/i18n";
import { isIos } from "@quarvel/platform/device";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { IconTypes } from "./iconTypes";
import { ModalAction } from "./ModalAction";
import { ModalTransparentHeaderOverContentTestIds as testIds } from "./modalTestIds";

export interface ModalTransparentHeaderOverContentProps {
  cancelClick?: () => void;
  testId?: string;
  /** The content reaches under the status bar. */
  overrideStatusBar?: boolean;
}

/** A close button that floats over the content. */
export function ModalTransparentHeaderOverContent({
  cancelClick,
  testId = testIds.headerContainer,
  overrideStatusBar = false,
}: ModalTransparentHeaderOverContentProps) {
  const { FLOATING_CARD } = useColors();
  // On iOS the larger margin applies whatever `overrideStatusBar` says. On other platforms the
  // flag decides: `2XL` when the content reaches under the status bar, otherwise 0.
  const belowStatusBar = isIos ? Spacing["4XL"] : overrideStatusBar ? Spacing["2XL"] : 0;
  return (
    <View testID={testId} pointerEvents="box-none" style={[styles.header, { marginTop: belowStatusBar }]}>
      <View testID={testIds.headerContent} pointerEvents="box-none" style={styles.row}>
        <View testID={testIds.iconContainer} style={[styles.icon, { backgroundColor: FLOATING_CARD }]}>
          <ModalAction
            iconType={IconTypes.CLOSE}
            cancelClick={cancelClick}
            accessibilityLabel={translate("headerIconsAccessibilitylabel.back")}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * `zIndex` keeps the header on top even where, as in `ModalFull`, the content is a later sibling.
 */
const styles = StyleSheet.create({
  header: { position: "absolute", top: 0, left: 0, right: 0, zIndex: 2 },
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    minHeight: Spacing.L,
    paddingHorizontal: Spacing.M,
  },
  icon: { marginTop: Spacing.XS, borderRadius: Spacing.L },
});
