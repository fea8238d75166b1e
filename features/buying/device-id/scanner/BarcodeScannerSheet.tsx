/*
 * Shows a full-height sheet with a camera that reads a barcode and hands its digits to the screen.
 * Opening the sheet mounts the inner scanner and closing it unmounts that again, so each opening
 * starts a new search. A code passes only if it has the expected number of digits and, where its
 * position is known, lies in the window of the overlay. The sheet then tells the screen the code
 * together with the field it was meant for, and hides itself.
 */
import { AnalyticsManager, useReportedWindow } from "@quarvel/core/analytics";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useWindowSize } from "@quarvel/platform/appearance";
import { CameraView, type ReadCode } from "@quarvel/platform/camera";
import { SCREEN_HEIGHT } from "@quarvel/ui/design-system/tokens";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { digitsOf } from "../deviceIds";
import { text } from "../texts";
import { getSystemEventData } from "../validationEvents";
import { CameraOverlay } from "./CameraOverlay";
import { CameraFooter, CameraHeader } from "./cameraEdges";
import { isBarcodeInCenterFrame } from "./scanArea";
import { BarcodeSheetId, type ScannedField, type ScanSettings } from "./scanSettings";

interface BarcodeScannerSheetProps extends ScanSettings {
  onScanned: (field: ScannedField, code: string) => void;
}

/** Reads an identifier from the phone's box or its settings. A screen draws it and opens it when it is needed. */
export function BarcodeScannerSheet({ onScanned, ...settings }: BarcodeScannerSheetProps) {
  const { height } = useWindowSize();
  // Follows the sheet's own open and close events. It also holds back the report of the window
  // until the sheet is open.
  const [isOpen, setIsOpen] = useState(false);
  const { analytics } = settings;
  useReportedWindow(isOpen ? analytics.modalPageLoad : undefined);
  const close = () => void SheetManager.hide(BarcodeSheetId);

  return (
    <QuarvelActionSheet
      id={BarcodeSheetId}
      accessibilityLabel={settings.title}
      containerStyle={[styles.sheet, { height }]}
      onOpen={() => setIsOpen(true)}
      onClose={() => setIsOpen(false)}
    >
      <View style={styles.view}>
        {isOpen && (
          <Scanner
            {...settings}
            onScanned={(code) => {
              onScanned(settings.type, code);
              close();
            }}
          />
        )}
        <CameraOverlay />
        <CameraHeader
          onClose={() => {
            reportClick(analytics.closeButtonLinkClick);
            close();
          }}
        />
        <CameraFooter
          title={settings.title}
          subtitle={settings.subtitle}
          goBackCustomText={text("buyingDeviceId.enterManually")}
          onClose={() => {
            reportClick(analytics.enterManuallyLinkClick);
            close();
          }}
        />
      </View>
    </QuarvelActionSheet>
  );
}

interface ScannerProps extends ScanSettings {
  onScanned: (code: string) => void;
}

function Scanner({ expectedLength, analytics, onScanned }: ScannerProps) {
  // Height of the camera's view, for scaling a code's position. It starts as the screen's height
  // until the layout is known, and a layout of 0 falls back to it too, so `take` never divides by
  // zero.
  const [height, setHeight] = useState(SCREEN_HEIGHT);
  const [state, setState] = useState<"looking" | "found" | "missing">("looking");

  // Positions come in the view's measure and are scaled to the screen's: in a view 400 high on a
  // screen of 800, a `y` of 200 becomes 400. A code without a position is accepted on its digits
  // alone.
  function take({ text: code, position }: ReadCode) {
    // The pattern refuses letters and dashes outright instead of stripping them. With an
    // `expectedLength` of 15, a serial number such as "A1234" is passed over and the search goes
    // on.
    const isWanted = /^\d+$/.test(code) && digitsOf(code).length === expectedLength;
    const isMeant = !position || isBarcodeInCenterFrame({ y: (position.y * SCREEN_HEIGHT) / height });
    // The camera goes on reading until the sheet has gone.
    if (!isWanted || !isMeant || state !== "looking") return;
    // Leaves "looking" before the code is handed on, so that later readings are ignored while the
    // sheet closes.
    setState("found");
    AnalyticsManager.sendRNSystemEvent(getSystemEventData({}, analytics.systemEventCode ?? ""));
    onScanned(code);
  }

  // Takes the place of the camera only. The header and footer belong to the sheet, so closing and
  // typing by hand still work.
  if (state === "missing")
    return (
      <View accessibilityLiveRegion="assertive" style={[StyleSheet.absoluteFill, styles.missing]}>
        <TextWithStyle
          styleName="bodyMedium"
          text={text("buyingDeviceId.cameraMissing")}
          customStyle={styles.words}
        />
      </View>
    );
  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || SCREEN_HEIGHT)}
    >
      <CameraView
        accessibilityLabel={text("buyingDeviceId.cameraPicture")}
        codeTypes={["code128"]}
        onCode={take}
        onError={() => setState("missing")}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: "black" },
  view: { flexGrow: 1, justifyContent: "space-between" },
  missing: { alignItems: "center", justifyContent: "center", padding: Spacing["3XL"] },
  words: { color: "white", textAlign: "center" },
});
