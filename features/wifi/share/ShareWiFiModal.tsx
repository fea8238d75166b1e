/*
 * Shows a bottom sheet for passing on a Wi-Fi network: a QR code to scan, the network's name and,
 * if there is a message, a button that sends it. Name and password feed both the code and the
 * message, through the two functions of shareTexts. The sheet holds no state of its own; the
 * caller decides when it is visible and reacts to onClose.
 */
import { LinkPosition } from "@quarvel/core/analytics";
import { getDomivoPageUrl } from "@quarvel/features/home-network/analytics";
import { useWifiLabels } from "@quarvel/features/wifi/networks";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { QrCode } from "./QrCode";
import { ShareButton } from "./ShareButton";
import { getQrCodeUrl, getWifiShareMessageToDisplay } from "./shareTexts";
import { text } from "./texts";

interface ShareWiFiModalProps {
  isVisible: boolean;
  onClose: () => void;
  wifiName?: string;
  wifiPassword?: string;
  wifiAuthenticationType?: string;
}

/**
 * The QR code carries the password in readable form, which is why it stands inside
 * HiddenFromReplay; the texts beneath it show the name only.
 */
export function ShareWiFiModal({
  isVisible,
  onClose,
  wifiName,
  wifiPassword,
  wifiAuthenticationType,
}: ShareWiFiModalProps) {
  const styles = useStyles();
  // Without a template the message is undefined, so the button is left out while the code stays.
  // The template "[[name]]: [[password]]" with "Home" and "secret" gives "Home: secret".
  const message = getWifiShareMessageToDisplay(useWifiLabels().wifiShareMessage, wifiName, wifiPassword);
  const title = text("wifiShare.title");
  return (
    <Modal variation="bottomSheet" isVisible={isVisible} onCloseModal={onClose} headerText={title}>
      <View style={styles.column}>
        <HiddenFromReplay>
          <QrCode
            value={getQrCodeUrl(wifiName, wifiAuthenticationType, wifiPassword)}
            label={text("wifiShare.code", { name: wifiName })}
          />
        </HiddenFromReplay>
        <Text styleName="headingSmMedium" text={wifiName} customStyle={styles.name} />
        <Text styleName="bodySmRegular" text={text("wifiShare.scan")} customStyle={styles.hint} />
        {message && (
          <ShareButton
            message={message}
            subject={title}
            buttonText={text("wifiShare.send")}
            linkClickAnalytics={{
              linkPosition: LinkPosition.BODY,
              linkDestinationUrl: getDomivoPageUrl("shareWifi"),
            }}
          />
        )}
      </View>
    </Modal>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  column: { alignItems: "center", gap: Space.xs, paddingHorizontal: Space.lg },
  name: { maxWidth: "100%", textAlign: "center", color: colors.textHeading },
  hint: { textAlign: "center", color: colors.textBodySubtle },
}));
