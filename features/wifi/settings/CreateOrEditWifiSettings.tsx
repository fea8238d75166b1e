/*
 * Shows the bottom sheet in which a Wi-Fi network is edited or the guest network is created.
 * useWifiForm holds the typed values, the rules and the sending; the sheet adds its visibility,
 * the hints and the click reports. Closing takes two steps: the sheet is hidden first, and onGone
 * tells the owner to unmount it once it has slid away.
 */
import type { WifiNetwork } from "@quarvel/features/home-network/names";
import { useManageWifiLabels, useWifiForm, useWifiLabels, WifiFields } from "@quarvel/features/wifi/networks";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Modal, ModalActionButtons } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { reportSave } from "./analytics";
import type { ManageWifiAnalytics } from "./names";

interface CreateOrEditWifiSettingsProps {
  ban: string;
  /**
   * The form takes its first name and password from here at mounting and compares later input with
   * it to find what changed.
   */
  network: WifiNetwork;
  /** False creates the guest network. */
  isEdit: boolean;
  analytics?: ManageWifiAnalytics;
  /** The sheet has slid away. */
  onGone: () => void;
}

/** Opens when it is mounted, so that each opening starts from the network's own values. */
export function CreateOrEditWifiSettings({
  ban,
  network,
  isEdit,
  analytics,
  onGone,
}: CreateOrEditWifiSettingsProps) {
  const labels = useManageWifiLabels();
  const { saveButtonLabel, cancelButtonLabel } = useWifiLabels();
  // Not the owner's state, because unmounting at once would cut off the slide.
  const [isVisible, setIsVisible] = useState(true);
  const form = useWifiForm({
    ban,
    network,
    isEdit,
    report: (isAccepted) => reportSave(isEdit, isAccepted),
    // Called only after a save that succeeded; a failed one leaves the sheet open with its input.
    onSaved: () => setIsVisible(false),
  });
  const isSaving = form.state === "sending";

  function leave(click: "closeClick" | "cancelClick") {
    // A refusal must still find the form and what was typed into it.
    if (isSaving) return;
    // The two modes report under different keys, and without analytics the value passed on is
    // undefined.
    reportClick(analytics?.[isEdit ? "editModal" : "guestModal"]?.[click]);
    setIsVisible(false);
  }

  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      headerText={isEdit ? labels.editSettingsTitle : labels.setupGuestWifiTitle}
      closesOnBackdrop={false}
      onCloseModal={() => leave("closeClick")}
      onModalHide={onGone}
    >
      <View style={styles.form}>
        <Text
          styleName="bodySmRegular"
          text={isEdit ? labels.editSettingsDescription : labels.setupGuestWifiDescription}
        />
        <WifiFields
          form={form}
          hints={<PasswordHintBlock passwordHint={form.passwordHints.map(({ message }) => message)} />}
        />
        <ModalActionButtons
          primaryButton={{
            text: saveButtonLabel,
            onPress: form.save,
            disabled: !form.canSave,
            showSpinner: isSaving,
          }}
          secondaryButton={{
            text: cancelButtonLabel,
            // Disabled while sending, whereas the close button has only the check in leave to hold
            // it back.
            onPress: () => leave("cancelClick"),
            disabled: isSaving,
          }}
        />
      </View>
    </Modal>
  );
}

/**
 * Empty labels are dropped so that no bare bullet appears. The text is also the key, so hints have
 * to differ from each other.
 */
const PasswordHintBlock = ({ passwordHint }: { passwordHint: string[] }) => (
  <View>
    {passwordHint.filter(Boolean).map((hint) => (
      <Text key={hint} styleName="bodyXsRegular" text={`• ${hint}`} />
    ))}
  </View>
);

const styles = StyleSheet.create({ form: { gap: Space.lg, paddingHorizontal: Space.lg } });
