import { LinkPosition, PageName } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import {
  getPageUrl,
  Links,
  Pages,
  sendErrorEventAnalytics,
  sendEventAnalytics,
  sendLinkClickAnalytics,
} from "@quarvel/features/home-network/analytics";
import { useTieredErrors } from "@quarvel/features/home-network/controls";
import { isDuplicateDowntime } from "@quarvel/features/home-network/downtimes";
import type { Downtime, Profile } from "@quarvel/features/home-network/names";
import { useTriggerfeedbackModal } from "@quarvel/frame/prompts/feedback";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { HeldWhileSent } from "@quarvel/ui/design-system/press";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { showRefusal, useProfileLabels } from "../labels";
import { downtimesOf } from "../profile";
import { ScheduleFields } from "../ScheduleFields";
import { useProfileStyles } from "../styles";
import { saveDowntimes } from "./useDowntimeSwitch";
import { useTimeZones } from "./useTimeZones";

interface DowntimeModalProps {
  profile: Profile;
  isVisible: boolean;
  /** Nothing while a downtime is added. */
  editIndex?: number;
  onClose(): void;
}

const { BODY } = LinkPosition;
const NEW_DOWNTIME: Downtime = { name: "", days: [], startTime: "", endTime: "", enabled: true };

export function DowntimeModal({ profile, isVisible, editIndex, onClose }: DowntimeModalProps) {
  const styles = useProfileStyles();
  const labels = useProfileLabels();
  const { saveButtonLabel = labels.save, deleteButtonLabel = labels.delete } = labels;
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  const triggerFeedbackModal = useTriggerfeedbackModal();
  const zone = useTimeZones(profile).chosen?.full;
  const stored = downtimesOf(profile);
  const isEditMode = editIndex !== undefined;
  const [found] = useState(isEditMode ? stored[editIndex] : undefined);
  const [downtime, setDowntime] = useState(found ?? NEW_DOWNTIME);
  const [hasTried, setHasTried] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // The home may list it already, its answer lost: another save tells that it was made.
  const [sent, setSent] = useState<Downtime>();
  // For the same reason it is known by its days and hours: another may have taken its place in the list.
  const isOwn = (one: Downtime) => [found, sent].some((own) => own && isDuplicateDowntime([own], one));
  const others = stored.filter((one) => !isOwn(one));

  const outcomes = (linkName: string, event: string, afterwards?: () => void) => ({
    isFinal: true,
    onSent() {
      handleApiSuccess();
      sendEventAnalytics(linkName, getPageUrl(Pages.PROFILE_DETAILS), event, BODY);
      onClose();
      afterwards?.();
    },
    onFailed(error: Error) {
      setHasFailed(true);
      handleTieredError(error);
      sendErrorEventAnalytics(linkName, getPageUrl(Pages.DOWNTIME_MODAL), BODY);
    },
  });
  const saving = useSend(
    saveDowntimes,
    outcomes(saveButtonLabel, Pages.DOWNTIME_MODAL, () => triggerFeedbackModal(PageName.DOWNTIME)),
  );
  const deleting = useSend(saveDowntimes, outcomes(deleteButtonLabel, Links.DELETE_DOWNTIME));

  function savePress() {
    sendLinkClickAnalytics(saveButtonLabel, getPageUrl(Pages.DOWNTIME_MODAL), BODY);
    setHasTried(true);
    if (!downtime.startTime || !downtime.endTime)
      return showRefusal(labels.toastMsgDowntimeSelectStartEndTime);
    if (downtime.days.length === 0) return;
    if (isDuplicateDowntime(hasFailed ? others : stored, downtime))
      return showRefusal(labels.toastMsgDowntimeExist);
    setSent(downtime);
    saving.send(
      profile,
      stored.some(isOwn) ? stored.map((one) => (isOwn(one) ? downtime : one)) : [...stored, downtime],
      hasFailed,
    );
  }

  const deletePress = () => deleting.send(profile, others, hasFailed);

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      headerText={isEditMode ? labels.editDownTime : labels.scheduleDowntime}
      closesOnBackdrop={false}
      onCloseModal={saving.isSending || deleting.isSending ? undefined : onClose}
    >
      <View style={[styles.sheet, styles.section]}>
        <HeldWhileSent isSending={saving.isSending}>
          <ScheduleFields
            schedule={downtime}
            onChange={(change) => setDowntime({ ...downtime, ...change })}
            showsErrors={hasTried}
            zone={zone}
          />
        </HeldWhileSent>
        <Button
          label={saveButtonLabel}
          showSpinner={saving.isSending}
          disabled={deleting.isSending}
          style={{ marginTop: Space.xs }}
          onPress={savePress}
        />
        {isEditMode && (
          <Button
            variant="frameless"
            label={deleteButtonLabel}
            textStyle={!saving.isSending && styles.urgent}
            showSpinner={deleting.isSending}
            disabled={saving.isSending}
            onPress={deletePress}
          />
        )}
      </View>
    </Modal>
  );
}
