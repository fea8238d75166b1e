/*
 * Covers the screen with the page of a fact sheet and a button that closes it. The sheet is shown
 * and hidden by its id rather than by a prop: `ServiceFactSheetFullScreenButtonFs` shows it under
 * the same `ids.actionSheet`, so both must sit under the same card's context. The close button
 * updates the card's state and hides the sheet, and the sheet's own close event goes to the
 * parent's `onClose`.
 */
import { deviceConfig } from "@quarvel/core/config";
import { useWindowSize } from "@quarvel/platform/appearance";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { sendAnalyticsPageFactSheetActionSheet } from "../analytics";
import { useSfsIds } from "../ids";
import type { UpdateServiceFactSheetState } from "../ServiceFactSheetContext";
import { text } from "../texts";
import type { ServiceFactSheetAnalytics, ServiceFactSheetLabels } from "../types";
import { ServiceFactSheetHtml } from "./ServiceFactSheetHtml";

interface ServiceFactSheetActionSheetProps {
  /**
   * May be missing at first: `ServiceFactSheetHtml` then shows its placeholder, and starts the
   * page once an address comes.
   */
  url?: string;
  onClose: () => void;
  serviceFactSheetLabels?: ServiceFactSheetLabels;
  serviceFactSheetAnalytics?: ServiceFactSheetAnalytics;
  updateServiceFactSheetState: UpdateServiceFactSheetState;
}

/** The fact sheet over the whole screen. */
export function ServiceFactSheetActionSheet({
  url,
  onClose,
  serviceFactSheetLabels,
  serviceFactSheetAnalytics,
  updateServiceFactSheetState,
}: ServiceFactSheetActionSheetProps) {
  const ids = useSfsIds();
  const { GRAY_300 } = useColors();
  const { height } = useWindowSize();
  // A screen reader uses swipes itself to move between elements, so the sheet's own gestures are
  // off while one runs.
  const isScreenReaderOn = deviceConfig.useScreenReaderEnabled();

  // Runs for the close button only. The card's loading state is cleared before hiding starts, and
  // the hiding isn't waited for.
  function close() {
    updateServiceFactSheetState({ isLoading: false });
    void SheetManager.hide(ids.actionSheet);
  }

  // The background stays white in a dark scheme, so the close icon has a fixed black tint too; a
  // colour of the theme could vanish on it.
  return (
    <QuarvelActionSheet
      id={ids.actionSheet}
      accessibilityLabel={text("buyingFactSheet.name")}
      gestureEnabled={!isScreenReaderOn}
      indicatorColor={GRAY_300}
      // The page is black on white in either scheme.
      containerStyle={{ height, backgroundColor: "white" }}
      onOpen={() => sendAnalyticsPageFactSheetActionSheet(serviceFactSheetAnalytics?.sfsPageLoadModal)}
      onClose={onClose}
    >
      <View style={styles.content}>
        <CloseButton
          testID={ids.closeButton}
          accessibilityLabel={serviceFactSheetLabels?.accessibilityCloseBtnLabel}
          customIconStyle={{ tintColor: "black" }}
          customContainerStyle={styles.close}
          onPress={close}
        />
        <ServiceFactSheetHtml
          url={url}
          errorLabels={serviceFactSheetLabels?.error}
          errorAnalytics={serviceFactSheetAnalytics?.errorAnalytics}
        />
      </View>
    </QuarvelActionSheet>
  );
}

const styles = StyleSheet.create({
  content: { height: "97%", flexGrow: 1 },
  close: { width: "15%", minHeight: 44, alignItems: "center", justifyContent: "center", paddingTop: 0 },
});
