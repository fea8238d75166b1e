/*
 * Draws the lander as it stands before a run: a title, the Go dial and, once the phone's
 * connection is known, the path to be tested with its small print. One connection record decides
 * the title, the path, the warning for being away from home and the text of the info tray. The
 * dial doesn't call `onGo` itself; its tap goes through the Go animation, which is given that
 * callback.
 */
import { useAppSelector } from "@quarvel/core/store";
import { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { selectIsGatewayRebooting } from "@quarvel/features/home-network/restart";
import type { PhoneConnection } from "@quarvel/features/speed-test/device";
import {
  homePath,
  phonePath,
  RunningTitle,
  SpeedTestDialPlate,
  SpeedTestPill,
  SpeedTestPowered,
  type TitleLines,
} from "@quarvel/features/speed-test/dial";
import { type SpeedTestLabels, selectSpeedTestHistoryLabels } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import Animated from "react-native-reanimated";
import { connectionInfo, withServiceName } from "./connectionInfo";
import { SpeedTestLandingInfoModal } from "./SpeedTestLandingInfoModal";
import { useGoAnimation } from "./useGoAnimation";

interface SpeedTestInitProps {
  ban: string;
  isWireless: boolean;
  /** Nothing while it is looked up. */
  phone?: PhoneConnection;
  onGo: () => void;
}

/** The lander before a run. */
export function SpeedTestInit({ ban, isWireless, phone, onGo }: SpeedTestInitProps) {
  const styles = useStyles();
  const labels = useAppSelector(selectSpeedTestHistoryLabels);
  // Kept here because the button that opens the tray and the tray that closes itself are siblings.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  const { plateStyle, labelStyle, markStyle, tap } = useGoAnimation(onGo);
  // The selector stands before the `&&` so that its hook runs on every render. With `!isWireless`
  // first, the number of hooks would change with the prop. A restarting gateway matters only to a
  // home test.
  const isRestarting = useAppSelector(selectIsGatewayRebooting(ban)) && !isWireless;
  // Also false while the phone is being looked up. The warning below sits inside the `phone`
  // check, so it doesn't flash up during that time.
  const isAtHome = phone?.state === QUARVELConnectionState.HOME_WIFI;

  return (
    <>
      <RunningTitle {...(isWireless ? wirelessTitle(labels, phone) : homeTitle(labels, isAtHome))} />
      <Animated.View style={plateStyle}>
        <SpeedTestDialPlate onGo={tap} labelStyle={labelStyle} />
      </Animated.View>
      {isRestarting && (
        <InlineMessage showBackplate preset="informative" message={text("speedTest.card.restarting")} />
      )}
      {phone && (
        <>
          <SpeedTestPill path={isWireless ? phonePath(phone) : homePath(isAtHome ? phone : undefined)} />
          {!isWireless && !isAtHome && (
            <InlineMessage
              showBackplate
              preset="warning"
              header={text("speedTest.lander.awayHeader")}
              message={text("speedTest.lander.awayMessage")}
            />
          )}
          <View style={styles.smallPrint}>
            <Button
              variant="frameless"
              label={text("speedTest.lander.about")}
              onPress={() => setIsInfoOpen(true)}
            />
            <Text
              styleName="legalRegular"
              text={text("speedTest.lander.disclaimer")}
              customStyle={styles.disclaimer}
            />
            <Animated.View style={markStyle}>
              <SpeedTestPowered />
            </Animated.View>
          </View>
          <SpeedTestLandingInfoModal
            isVisible={isInfoOpen}
            onClose={() => setIsInfoOpen(false)}
            {...connectionInfo(phone)}
          />
        </>
      )}
    </>
  );
}

/**
 * Away from home, or before the connection is known, the description speaks of the gateway alone,
 * as the phone can't be promised a part in the test.
 */
const homeTitle = (labels: SpeedTestLabels, isAtHome: boolean): TitleLines => ({
  header: labels.testHomeWifiLabel,
  description: text(isAtHome ? "speedTest.lander.homeDescription" : "speedTest.results.gateway"),
});

function wirelessTitle(labels: SpeedTestLabels, phone: PhoneConnection | undefined): TitleLines {
  const header = text("speedTest.lander.wirelessTitle");
  // Without a connection there is nothing to describe, so the header stands alone until the lookup
  // ends.
  if (!phone) return { header };
  const { state, serviceName } = phone;
  // A carrier may come without a name; the general word for a cellular path then takes its place.
  if (state === QUARVELConnectionState.CELLULAR) {
    return {
      header,
      description: serviceName
        ? text("speedTest.lander.testingCarrier", { carrier: serviceName })
        : text("speedTest.path.cellular"),
    };
  }
  // Every state but cellular ends here, home Wi-Fi included. The name goes in through
  // `withServiceName`, whose replacer function keeps a network called "$&" as written; a plain
  // replacement string would turn it into the matched tag.
  return {
    header,
    description: serviceName
      ? withServiceName(labels.testingSSIDLabel, serviceName)
      : labels.testingWifiNetworkLabel,
  };
}

const useStyles = getStylesWithColorsHook((colors) => ({
  smallPrint: { alignItems: "center", gap: Space.sm },
  disclaimer: { textAlign: "center", color: colors.textLegalSubtle },
}));
