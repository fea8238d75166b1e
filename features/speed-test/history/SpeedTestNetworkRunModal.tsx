/*
 * Explains network runs in a tray whose heading and text come from the history labels. Whether it
 * is open is the parent's state; the tray can only ask to be closed.
 */
import { useAppSelector } from "@quarvel/core/store";
import { selectSpeedTestHistoryLabels } from "@quarvel/features/speed-test/state";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export function SpeedTestNetworkRunModal({
  isModalVisible,
  handleModalClose,
}: {
  isModalVisible: boolean;
  /**
   * Serves the close icon and the tray's own close request alike, so it has to turn isModalVisible
   * off.
   */
  handleModalClose: () => void;
}) {
  const { networkRunTrayHeader, networkRunTrayBody } = useAppSelector(selectSpeedTestHistoryLabels);
  return (
    <ModalTray
      isVisible={isModalVisible}
      accessibilityLabel={networkRunTrayHeader}
      leftAction={{ iconType: IconTypes.CLOSE, onPress: handleModalClose }}
      modalCloseRequest={handleModalClose}
    >
      <View style={styles.words}>
        <TextWithStyle styleName="headingXlBold" role="heading" text={networkRunTrayHeader} />
        <TextWithStyle styleName="bodyRegular" text={networkRunTrayBody} />
      </View>
    </ModalTray>
  );
}

const styles = StyleSheet.create({ words: { gap: Spacing.XS, padding: Spacing.L, paddingTop: 0 } });
