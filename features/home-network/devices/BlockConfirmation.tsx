/*
 * Asks in a bottom sheet whether a device should really be blocked. The sheet keeps no state: its
 * visibility and both handlers come from the blockConfirmation part of the device actions. The
 * cancel button and closing the sheet run the same handler, and the confirm button runs the other.
 */
import {
  getAlertPageURL,
  getPageByActionType,
  sendPageLoadAnalytics,
} from "@quarvel/features/home-network/analytics";
import { DeviceActionTypes } from "@quarvel/features/home-network/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { text } from "./texts";
import type { DeviceActions } from "./useDeviceActions";

/**
 * Runs when the sheet is shown rather than when it is rendered, since it is also rendered while
 * hidden. The page name found for the block action gives the URL as well.
 */
function reportShown() {
  const page = getPageByActionType(DeviceActionTypes.BLOCK_DEVICE);
  sendPageLoadAnalytics(page, {}, getAlertPageURL(page));
}

export function BlockConfirmation({
  deviceName,
  isVisible,
  onClose,
  onConfirm,
}: DeviceActions["blockConfirmation"]) {
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      headerText={text("homeDevices.confirmBlock.title", { name: deviceName })}
      onModalShow={reportShown}
      onCloseModal={onClose}
    >
      <View style={styles.body}>
        <Text
          styleName="bodyBaseRegular"
          text={text("homeDevices.confirmBlock.text")}
          customStyle={styles.text}
        />
        <Button label={text("homeDevices.confirmBlock.confirm")} onPress={onConfirm} />
        <Button variant="secondary" label={text("homeDevices.confirmBlock.cancel")} onPress={onClose} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { gap: Space.xs, paddingHorizontal: Space.lg, paddingBottom: Space.md },
  text: { marginBottom: Space.md },
});
