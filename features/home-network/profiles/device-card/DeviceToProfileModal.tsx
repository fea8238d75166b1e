import { AnalyticsManager, type LinkClick, LinkPosition } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { getPageUrl, Pages } from "@quarvel/features/home-network/analytics";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import {
  type Device,
  EventCode,
  MAX_PROFILES_ALLOWED,
  type Profile,
} from "@quarvel/features/home-network/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { useRef, useState } from "react";
import { View } from "react-native";
import { profileFormResponse } from "../formResponse";
import { showNoMoreProfiles, showProfileIsFull, useProfileLabels } from "../labels";
import { openProfileEditor } from "../openProfile";
import { idOf, isFull, memberIds, membersOf, withMember } from "../profile";
import { updateProfileProperties } from "../profileChanges";
import { useProfileStyles } from "../styles";
import { text } from "../texts";
import { AdvancedProfileButton } from "./AdvancedProfileButton";

interface DeviceToProfileModalProps {
  isVisible: boolean;
  device: Device;
  profiles: Profile[];
  createProfileClick?: LinkClick;
  onClose(): void;
}

export function DeviceToProfileModal({
  isVisible,
  device,
  profiles,
  createProfileClick,
  onClose,
}: DeviceToProfileModalProps) {
  const styles = useProfileStyles();
  const labels = useProfileLabels();
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const [pressedId, setPressedId] = useState<string>();
  const opensEditor = useRef(false);
  const isAtLimit = profiles.length >= MAX_PROFILES_ALLOWED;

  const adding = useSend(
    async (profile: Profile) => {
      setPressedId(profile.id);
      const result = await updateProfileProperties(withMember(membersOf(profile), device), profile);
      if (profile.analytics) {
        const { linkClick } = profile.analytics;
        AnalyticsManager.sendRNFormResponse({
          ...linkClick,
          ...profileFormResponse(!result[0]),
          eventCode: EventCode.deviceProfile,
        });
      }
      return result;
    },
    {
      onSent() {
        handleApiSuccess();
        onClose();
      },
      tellFailure: (error) =>
        handleTieredError(error, false, undefined, { title: labels.toastHeaderSomethingWrong }),
    },
  );

  function onProfileButtonPress(profile: Profile) {
    // The sheet can still be pressed while it slides away.
    if (!isVisible) return;
    if (isFull(profile) && !memberIds(profile).includes(idOf(device))) showProfileIsFull(labels);
    else adding.send(profile);
  }

  function onCreateProfilePress() {
    AnalyticsManager.sendRNLinkClick(
      createProfileClick ?? {
        linkName: labels.createNewProfile,
        linkPosition: LinkPosition.BODY,
        linkDestinationUrl: getPageUrl(Pages.CREATE_EDIT_PROFILE_SCREEN),
      },
    );
    if (isAtLimit) return showNoMoreProfiles(labels);
    opensEditor.current = true;
    onClose();
  }

  function onModalHide() {
    if (opensEditor.current) openProfileEditor({ includedDevice: idOf(device) });
    opensEditor.current = false;
  }

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      isSaving={adding.isSending}
      headerText={text("profiles.card.add")}
      onCloseModal={onClose}
      onModalHide={onModalHide}
    >
      <View style={[styles.sheet, styles.section]}>
        {profiles.length === 0 && (
          <Text
            styleName="bodyBaseRegular"
            customStyle={styles.subtle}
            text={text("profiles.card.noProfiles")}
          />
        )}
        <View>
          {profiles.map((profile, index) => (
            <AdvancedProfileButton
              key={profile.id}
              profile={profile}
              icon="Plus"
              showSpinner={adding.isSending && profile.id === pressedId}
              style={index > 0 && styles.underAnother}
              onPress={() => onProfileButtonPress(profile)}
            />
          ))}
        </View>
        <Button
          variant="secondary"
          label={labels.createNewProfile || text("profiles.card.create")}
          disabled={adding.isSending}
          style={isAtLimit && styles.dimmed}
          onPress={onCreateProfilePress}
        />
      </View>
    </Modal>
  );
}
