import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import { mockTimeZone } from "@quarvel/features/home-network/downtimes";
import type { Profile, TimeZone } from "@quarvel/features/home-network/names";
import { selectCommonDataLabels } from "@quarvel/features/support/state";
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

interface TimeZoneModalProps {
  profile: Profile;
  isVisible: boolean;
  onClose(): void;
}

export function TimeZoneModal({ profile, isVisible, onClose }: TimeZoneModalProps) {
  const styles = useProfileStyles();
  const { iconLink } = useColors();
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const named = useAppSelector(selectCommonDataLabels)?.timezone;
  const zones = named?.length ? named : mockTimeZone;
  const [pressedId, setPressedId] = useState<string>();

  const { send, isSending } = useSend(
    (timezoneObject: TimeZone) => {
      setPressedId(timezoneObject.id);
      return updateProfileProperties({ timezoneObject }, profile);
    },
    {
      onSent() {
        handleApiSuccess();
        onClose();
      },
      onFailed: (error) => handleTieredError(error),
    },
  );

  // The stored name may be of another language than the list.
  const isChosen = ({ id, full }: TimeZone) =>
    id === profile.timezoneObject?.id || full === profile.timezoneObject?.full;

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      headerText={text("profiles.downtime.timeZone")}
      onCloseModal={onClose}
    >
      <View style={styles.sheet} role="radiogroup" accessibilityLabel={text("profiles.downtime.timeZone")}>
        {zones.map((zone, index) => (
          <ChoicePressable
            key={zone.id}
            kind="radio"
            isOn={isChosen(zone)}
            accessibilityLabel={zone.abbr}
            onPress={() => (isChosen(zone) ? onClose() : send(zone))}
            style={[styles.row, index > 0 && styles.underAnother]}
          >
            <Text styleName="bodyBaseMedium" customStyle={styles.words} text={zone.abbr} />
            {isSending && zone.id === pressedId && (
              <LoadingIndicator variation="spinner" size={IconSize._MD} />
            )}
            {isChosen(zone) && <MyQuarvelIcons.Checkmark size={IconSize._MD} color={iconLink} />}
          </ChoicePressable>
        ))}
      </View>
    </Modal>
  );
}
