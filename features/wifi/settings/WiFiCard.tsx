/*
 * Draws the card of one Wi-Fi network: its name, its password behind an eye button, and the
 * buttons to edit and share it. The network comes in as a prop, the words come from label hooks,
 * and the only state held here is whether the password is shown. The eye flips that state inside
 * the card, while edit and share go straight to the caller's callbacks.
 */
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import {
  getWifiLabel,
  PasswordEye,
  useManageWifiLabels,
  useWifiLabels,
} from "@quarvel/features/wifi/networks";
import { HiddenFromReplay } from "@quarvel/platform/replay";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { View } from "react-native";
import { WiFiCardTestIds as ids } from "./testIds";

/** As many for every password: its length is a secret too. */
const HIDDEN = "••••••••••";

interface WiFiCardProps {
  network: WifiNetwork;
  /** Each band has a card, so each says which it is. */
  isSplitBand?: boolean;
  /**
   * Neither callback is told which network was meant, so the caller must bind both to the network
   * it passes.
   */
  editWifi: () => void;
  onSharePress: () => void;
}

/**
 * While hidden, the password is replaced rather than covered: the text holds only the bullets,
 * cannot be selected and is skipped by screen readers. The replay wrapper stays around it in both
 * states.
 */
export function WiFiCard({ network, isSplitBand, editWifi, onSharePress }: WiFiCardProps) {
  const { ssid, passphrase, frequency } = network;
  const styles = useStyles();
  const isStacked = useIsTextLarge();
  const { nameLabel, passwordLabel, editButton, shareButton } = useManageWifiLabels();
  // The heading adds the band only if a frequency is known. A split card also passes it to the
  // eye, because the ssid alone can't tell two bands of the same name apart.
  const band = getWifiLabel(frequency, useWifiLabels().wifiNetworkLabel);
  // Only the flag is kept, so a password that changes while revealed shows its new value at once.
  // A newly mounted card starts hidden.
  const [isRevealed, setIsRevealed] = useState(false);
  // Side by side, the two buttons share the width equally. Stacked, this is false, which React
  // Native ignores as a style; flex would then act on the height.
  const buttonStyle = !isStacked && styles.half;

  return (
    <CommonCardContainer customContainerStyle={styles.card}>
      <View>
        <Text
          styleName="bodySmRegular"
          text={isSplitBand && frequency ? `${nameLabel} · ${band}` : nameLabel}
          testID={ids.nameLabel}
          customStyle={styles.label}
        />
        <Text styleName="headingSmMedium" text={ssid} testID={ids.wifiName} customStyle={styles.value} />
      </View>
      <View style={styles.row}>
        <View style={styles.half}>
          <Text
            styleName="bodySmRegular"
            text={passwordLabel}
            testID={ids.passwordLabel}
            customStyle={styles.label}
          />
          <HiddenFromReplay>
            <Text
              styleName="bodyBaseMedium"
              text={isRevealed ? passphrase : HIDDEN}
              selectable={isRevealed}
              aria-hidden={!isRevealed}
              testID={ids.passwordValue}
              customStyle={styles.value}
            />
          </HiddenFromReplay>
        </View>
        <PasswordEye
          network={isSplitBand ? `${ssid}, ${band}` : ssid}
          isRevealed={isRevealed}
          onPress={() => setIsRevealed(!isRevealed)}
          testID={ids.revealButton}
        />
      </View>
      <View style={[styles.buttons, !isStacked && styles.row]}>
        <Button
          variant="secondary"
          label={editButton}
          icon={<MyQuarvelIcons.Pencil size={IconSize._SM} colorKey="uiButtonsSecondaryIcon" />}
          accessibilityLabel={`${editButton} ${ssid}`}
          onPress={editWifi}
          testID={ids.editButton}
          style={buttonStyle}
        />
        <Button
          variant="secondary"
          label={shareButton}
          icon={<MyQuarvelIcons.Share size={IconSize._SM} colorKey="uiButtonsSecondaryIcon" />}
          accessibilityLabel={`${shareButton} ${ssid}`}
          onPress={onSharePress}
          testID={ids.shareButton}
          style={buttonStyle}
        />
      </View>
    </CommonCardContainer>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space.sm },
  label: { color: colors.textBodySubtle },
  value: { color: colors.textHeading },
  row: { flexDirection: "row", alignItems: "center" },
  half: { flex: 1 },
  buttons: { gap: Space.sm },
}));
