/*
 * Puts a title, a close button and the given children into a see-through tray, and reports its
 * page and the way it was closed. Both ways of closing end in the same closeModal, but each sends
 * its own click report first.
 */
import { type LinkClick, useReportOnFocus } from "@quarvel/core/analytics";
import { Space } from "@quarvel/ui/design-system/tokens";
import { IconTypes, ModalTray } from "@quarvel/ui/library/modal";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { TrayAnalytics } from "../records";
import { reportClick, reportTrayPage } from "../reports";
import { networkMapModalContainerTestId } from "../testIds";

interface NetworkStatusModalProps {
  title: string;
  isVisible: boolean;
  closeModal(): void;
  analytics?: TrayAnalytics;
  children: ReactNode;
}

/** The frame of every tray. The map stays undimmed above it. */
export function NetworkStatusModal({
  title,
  isVisible,
  closeModal,
  analytics,
  children,
}: NetworkStatusModalProps) {
  // Undefined while the tray is hidden, so the dependency changes when the tray opens although the
  // component stays mounted.
  const page = isVisible ? analytics?.pageLoad : undefined;
  useReportOnFocus(() => reportTrayPage(page), [page], true);

  // Returns the handler instead of running it, so the close icon and the tray's own close request
  // can each bind their click.
  const closeWith = (click?: LinkClick) => () => {
    reportClick(click);
    closeModal();
  };

  return (
    <ModalTray
      {...{ title, isVisible }}
      leftAction={{ iconType: IconTypes.CLOSE, onPress: closeWith(analytics?.xClick) }}
      modalCloseRequest={closeWith(analytics?.drawerClose)}
      backDropColor="transparent"
      backdropOpacity={0}
    >
      <View testID={networkMapModalContainerTestId} style={styles.body}>
        {children}
      </View>
    </ModalTray>
  );
}

const styles = StyleSheet.create({ body: { gap: Space.md, padding: Space.xs } });
