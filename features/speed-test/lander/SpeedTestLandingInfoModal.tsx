/*
 * Explains in a tray what a test on the current connection says, with a way to the network
 * settings where the platform allows one. It keeps no state: the parent owns the visibility and
 * supplies the finished texts.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { canOpenNetworkSettings, openNetworkSettings } from "@quarvel/features/speed-test/results";
import { text } from "@quarvel/features/speed-test/texts";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import { View } from "react-native";

const SpeedTestLandingInfoModalTestIds = createIdsMap(["container", "button"], "SpeedTestLandingInfoModal");

interface SpeedTestLandingInfoModalProps {
  isVisible: boolean;
  /**
   * Serves both the close icon and the tray's own close request. The parent must answer by setting
   * `isVisible` to false, or the tray stays open.
   */
  onClose: () => void;
  /**
   * Shown as the heading and also read out as the tray's accessibility label, so it has to make
   * sense alone.
   */
  header: string;
  description: string;
}

export function SpeedTestLandingInfoModal({
  isVisible,
  onClose,
  header,
  description,
}: SpeedTestLandingInfoModalProps) {
  const styles = useStyles();
  // `canOpenNetworkSettings` is a plain value, not a call; where it is false the button is left
  // out, not disabled.
  return (
    <ModalTray
      isVisible={isVisible}
      accessibilityLabel={header}
      modalCloseRequest={onClose}
      leftAction={{ iconType: IconTypes.CLOSE, onPress: onClose }}
    >
      <View testID={SpeedTestLandingInfoModalTestIds.container} style={styles.content}>
        <Text role="heading" styleName="headingXlBold" text={header} customStyle={styles.header} />
        <Text styleName="bodyBaseRegular" text={description} customStyle={styles.description} />
        {canOpenNetworkSettings && (
          <Button
            testID={SpeedTestLandingInfoModalTestIds.button}
            variant="secondary"
            label={text("speedTest.connection.settings")}
            onPress={openNetworkSettings}
          />
        )}
      </View>
    </ModalTray>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  content: { paddingHorizontal: Space.xs, paddingBottom: Space.xl, gap: Space.sm },
  header: { color: colors.textHeading },
  description: { color: colors.textBodySubtle },
}));
