import { ModalGrabber } from "@quarvel/ui/design-system/modal";
import { SheetShell } from "@quarvel/ui/library/modal";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import SettingsScreen, { type SettingsScreenProps } from "./SettingsScreen";

interface MsdbSettingsModalProps extends Omit<SettingsScreenProps, "handleModalClose" | "onSaving"> {
  visible: boolean;
  /** Another number begins anew: the sheet may be opened again while it still sinks with the last choice. */
  opening: number;
  onCloseModal: () => void;
}

/** Stays visible above the sheet. */
const FREE_ABOVE = 104;

/** The sheet in which one kind of a line's calls is set. */
export default function MsdbSettingsModal({
  visible,
  opening,
  onCloseModal,
  ...settings
}: MsdbSettingsModalProps) {
  const [isSaving, setIsSaving] = useState(false);
  return (
    <SheetShell
      isSaving={isSaving}
      isVisible={visible}
      freeAbove={FREE_ABOVE}
      onBackButtonPress={onCloseModal}
      onBackdropPress={onCloseModal}
      onSwipeComplete={onCloseModal}
    >
      {(pull) => (
        <>
          <GestureDetector gesture={pull}>
            <View style={styles.top}>
              <ModalGrabber />
            </View>
          </GestureDetector>
          <SettingsScreen
            key={opening}
            {...settings}
            handleModalClose={onCloseModal}
            onSaving={setIsSaving}
          />
        </>
      )}
    </SheetShell>
  );
}

const styles = StyleSheet.create({ top: { paddingTop: Spacing.XS, paddingBottom: Spacing.S } });
