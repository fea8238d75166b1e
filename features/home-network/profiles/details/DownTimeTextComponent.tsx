import { Pages, sendPageLoadAnalytics } from "@quarvel/features/home-network/analytics";
import type { Profile } from "@quarvel/features/home-network/names";
import { Text } from "@quarvel/ui/design-system/text";
import { useState } from "react";
import { Pressable } from "react-native";
import { useProfileLabels } from "../labels";
import { lookAgain } from "../profileChanges";
import { useProfileStyles } from "../styles";
import { TimeZoneModal } from "./TimeZoneModal";
import { useTimeZones } from "./useTimeZones";

interface DownTimeTextProps {
  profile: Profile;
  hasLines: boolean;
  disabled: boolean;
}

/** What a downtime does. Lines travel, so with them it names the time zone and leads to its choice. */
export function DownTimeTextComponent({ profile, hasLines, disabled }: DownTimeTextProps) {
  const styles = useProfileStyles();
  const labels = useProfileLabels();
  const [isChoosing, setIsChoosing] = useState(false);
  const zone = useTimeZones(profile).chosen?.full;

  if (!hasLines || !zone) {
    const words = hasLines
      ? labels.downtimeDataWarningCombined || labels.downtimeDataWarning
      : labels.downtimeDataWarningInternet;
    return <Text styleName="bodySmRegular" customStyle={styles.subtle} text={words} />;
  }

  function close() {
    setIsChoosing(false);
    void lookAgain();
  }

  function choose() {
    sendPageLoadAnalytics(Pages.TIMEZONE_MODAL);
    setIsChoosing(true);
  }

  const words = labels.downtimeDataWarningWireless?.replace("[[TIMEZONE]]", "").trim() ?? "";
  return (
    <>
      <Pressable role="button" disabled={disabled} hitSlop={4} onPress={choose}>
        <Text styleName="bodySmRegular" customStyle={styles.subtle}>
          {`${words} `}
          <Text styleName="bodySmMedium" customStyle={styles.link} text={zone} />
        </Text>
      </Pressable>
      <TimeZoneModal profile={profile} isVisible={isChoosing} onClose={close} />
    </>
  );
}
