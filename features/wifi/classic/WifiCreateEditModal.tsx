/*
 * Full-page form that edits a network or creates the guest network of one home. On mounting it
 * picks the network from the store and hands it to useWifiForm, which holds the fields, the last
 * error and the save. The header's button and the fields both work on that one form object. Once a
 * save has succeeded the form closes through onSaved; after a failure it stays open and the fields
 * show why. Save results and Cancel are reported to analytics, and csiUpdateData keeps a host
 * informed.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { useAppSelector } from "@quarvel/core/store";
import { transformNetworks } from "@quarvel/features/home-network/gateway";
import { CombinedNetwork } from "@quarvel/features/home-network/names";
import { selectStatusByBan } from "@quarvel/features/support/state";
import {
  NEW_GUEST_NETWORK,
  useManageWifiLabels,
  useWifiForm,
  useWifiLabels,
  WifiFields,
  type WifiForm,
} from "@quarvel/features/wifi/networks";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { KeyboardAvoider, ModalWindow } from "@quarvel/ui/design-system/modal";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ModalActionHeader } from "@quarvel/ui/library/modal";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { reportCancel, reportSave } from "./analytics";

interface WifiCreateEditModalProps {
  ban: string;
  networkId: string;
  /** False creates the guest network. */
  isEdit: boolean;
  /** After Cancel, and after a save. */
  onCloseModal: () => void;
  /**
   * Tells the guided set-up that name or password may have changed: a failed save may have changed one of them. With
   * `isUnsure`, the form is left while nobody knows.
   */
  csiUpdateData?: (isUnsure?: boolean) => void;
}

/** Shows for as long as it is mounted. The network comes from the home's status record. */
export function WifiCreateEditModal({
  ban,
  networkId,
  isEdit,
  onCloseModal,
  csiUpdateData,
}: WifiCreateEditModalProps) {
  const styles = useStyles();
  const { top, bottom } = useSafeAreaInsets();
  const { cancelButtonLabel, saveButtonLabel } = useWifiLabels();
  const labels = useManageWifiLabels();
  const networks = useAppSelector(selectStatusByBan)[ban]?.networks;
  // The initialiser runs once, so the form keeps the network it was opened with even when the
  // store's record changes while someone is typing.
  const [network] = useState(() => {
    const shown = transformNetworks(networks);
    // The combined id is not searched for: it means the entry under MAIN. Other ids are compared
    // with each network's own.
    const meant =
      networkId === CombinedNetwork.COMBINED
        ? shown.MAIN
        : Object.values(shown).find((one) => one.networkId === networkId);
    // Without a match the form starts from the blank new network, under the id that was asked for.
    // Its guest flag follows isEdit: true when creating, false when editing.
    return meant ?? { ...NEW_GUEST_NETWORK, networkId, guest: !isEdit };
  });
  const form = useWifiForm({
    ban,
    network,
    isEdit,
    // The host is told whatever isAccepted says; only the analytics tell the two results apart.
    report(isAccepted) {
      reportSave(saveButtonLabel, isEdit, isAccepted);
      csiUpdateData?.();
    },
    onSaved: onCloseModal,
  });
  const isSaving = form.state === "sending";

  // The header switches Cancel off during a save, but the window's close request, which React
  // Native sends for Android's back button, ends up here too. Without the check it would take the
  // form away before the answer has come.
  function cancelAction() {
    if (isSaving) return;
    // An error for which mayHaveArrived holds leaves the outcome open, so the host hears true
    // before the form goes. After another error, or a Cancel without any save, nothing is passed
    // on here.
    if (form.error && mayHaveArrived(form.error)) csiUpdateData?.(true);
    onCloseModal();
    reportCancel(cancelButtonLabel);
  }

  const title = isEdit ? labels.editSettingsTitle : labels.setupGuestWifiTitle;
  // Taps are handled while the keyboard is up, so the eye or the clear button works at the first
  // tap instead of merely closing the keyboard. The insets are added by hand: the top one above
  // the header, the bottom one after the scrolled content, so that the last line can be scrolled
  // clear of the screen's edge.
  return (
    <ModalWindow isVisible animationType="slide" onRequestClose={cancelAction} accessibilityLabel={title}>
      <KeyboardAvoider style={[styles.page, { paddingTop: top }]}>
        <StatusBarSigns />
        <ModalActionHeader
          leftAction={{ text: cancelButtonLabel, onPress: cancelAction, isEnabled: !isSaving }}
          rightAction={{ text: saveButtonLabel, onPress: form.save, isEnabled: form.canSave && !isSaving }}
        />
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.lg }]}
        >
          <Text styleName="headingXlBold" role="heading" text={title} customStyle={styles.title} />
          <Text
            styleName="bodyBaseRegular"
            text={isEdit ? labels.editSettingsDescription : labels.setupGuestWifiDescription}
            customStyle={styles.description}
          />
          <WifiFields form={form} hints={<PasswordChecks form={form} />} />
          {isSaving && (
            <View style={styles.saving}>
              <LoadingIndicator />
            </View>
          )}
        </ScrollView>
      </KeyboardAvoider>
    </ModalWindow>
  );
}

/** Each rule with a mark that fills as soon as the password keeps it. */
function PasswordChecks({ form: { passwordHints, password } }: { form: WifiForm }) {
  const styles = useStyles();
  // An empty password fills no mark, even where the rule itself would accept it: a limit on the
  // greatest length, for one, holds for an empty text.
  return passwordHints.map(({ holds, message }, index) => (
    <View key={index} style={styles.check}>
      <View style={styles.mark}>
        {password.value !== "" && holds(password.value) ? (
          <MyQuarvelIcons.CheckCircleFilled size={IconSize._SM} colorKey="iconSuccess" />
        ) : (
          <View style={styles.openMark} />
        )}
      </View>
      <Text styleName="bodySmRegular" text={message} customStyle={styles.rule} />
    </View>
  ));
}

/**
 * The mark's column is as wide as the filled icon, so a rule's words do not shift sideways when
 * the ring gives way to the icon.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, backgroundColor: colors.uiRibbonBackgroundWhite },
  content: { padding: Space.lg, gap: Space.xs },
  title: { color: colors.textHeading },
  description: { marginBottom: Space.md, color: colors.textBodySubtle },
  saving: { alignItems: "center", padding: Space.md },
  check: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  mark: { width: IconSize._SM, alignItems: "center" },
  openMark: {
    width: Space.sm,
    height: Space.sm,
    borderRadius: BorderRadius.full,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiFormsStrokeNeutral,
  },
  rule: { flex: 1 },
}));
