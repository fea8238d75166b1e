import { useSend } from "@quarvel/core/sending";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import type { Profile, TimeZone } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Modal } from "@quarvel/ui/design-system/modal";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { View } from "react-native";
import { updateProfileProperties } from "../profileChanges";
import { useProfileStyles } from "../styles";
import { text } from "../texts";
import { useTimeZones } from "./useTimeZones";

interface TimeZoneModalProps {
  profile: Profile;
  isVisible: boolean;
  onClose(): void;
}

export function TimeZoneModal({ profile, isVisible, onClose }: TimeZoneModalProps) {
  const styles = useProfileStyles();
  const { iconLink } = useColors();
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const { zones, chosen } = useTimeZones(profile);
  const [pressedId, setPressedId] = useState<string>();
  // After a lost answer the home may have another zone than the ticked one.
  const [hasFailed, setHasFailed] = useState(false);

  const { send, isSending } = useSend(
    (timezoneObject: TimeZone) => {
      setPressedId(timezoneObject.id);
      return updateProfileProperties({ timezoneObject }, profile, hasFailed);
    },
    {
      onSent() {
        handleApiSuccess();
        onClose();
      },
      onFailed(error) {
        setHasFailed(true);
        handleTieredError(error);
      },
    },
  );

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      headerText={text("profiles.downtime.timeZone")}
      onCloseModal={isSending ? undefined : onClose}
    >
      <View style={styles.sheet} role="radiogroup" accessibilityLabel={text("profiles.downtime.timeZone")}>
        {zones.map((zone, index) => (
          <ChoicePressable
            key={zone.id}
            kind="radio"
            isOn={zone === chosen}
            accessibilityLabel={zone.abbr}
            onPress={() => (zone === chosen && !hasFailed ? onClose() : send(zone))}
            style={[styles.row, index > 0 && styles.underAnother]}
          >
            <Text styleName="bodyBaseMedium" customStyle={styles.words} text={zone.abbr} />
            {isSending && zone.id === pressedId && (
              <LoadingIndicator variation="spinner" size={IconSize._MD} />
            )}
            {zone === chosen && <MyQuarvelIcons.Checkmark size={IconSize._MD} color={iconLink} />}
          </ChoicePressable>
        ))}
      </View>
    </Modal>
  );
}
