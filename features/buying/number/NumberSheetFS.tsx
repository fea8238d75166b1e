import { AnalyticsMORVASK } from "@quarvel/core/analytics";
import type { BottomSheetProps } from "@quarvel/ui/design-system/modal";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** The card decides whether its sheet shows. */
export interface NumberSheetState {
  isVisible: boolean;
  hide: () => void;
}

const BUTTON_HEIGHT = 48;

/** The sheet in which the newer cards ask for a number. Toasts stand above its button. */
export const NumberSheetFS = (sheet: BottomSheetProps) => (
  <Sheet
    footerHeight={BUTTON_HEIGHT}
    closesOnBackdrop={false}
    onModalHide={() => AnalyticsMORVASK.modalClosed()}
    {...sheet}
  />
);

export const NumberForm = ({ subtitle, children }: { subtitle: string; children: ReactNode }) => (
  <View style={styles.form}>
    <Words styleName="bodyBaseRegular" color="textBody" text={subtitle} />
    {children}
  </View>
);

const styles = StyleSheet.create({ form: { gap: Space.md } });
