/*
 * Lays out the upload parts on one page to look at: both icons of `ThumbnailImage`, a row with a
 * remove button, and the sheet over them. The sheet opens once, after the first render, and the
 * callbacks do nothing.
 */
import { SheetManager } from "@quarvel/ui/library/sheet";
import { useColors } from "@quarvel/ui/theme";
import { useEffect } from "react";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { DocumentThumbnail } from "./DocumentThumbnail";
import { DocumentUploadActionSheet } from "./DocumentUploadActionSheet";
import { DOCUMENT_UPLOAD_ACTION_SHEET, DocumentType } from "./documentTypes";
import { ThumbnailImage } from "./ThumbnailImage";

/**
 * With a frame and insets given up front, the provider can draw its children at once instead of
 * waiting for a measurement.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, left: 0, right: 0, bottom: 34 },
};

export default function DocumentUploadSheet() {
  const { BACKGROUND } = useColors();
  useEffect(() => {
    // React runs the effects of children before those of their parent, so the sheet's own effects
    // have run by this call.
    SheetManager.show(DOCUMENT_UPLOAD_ACTION_SHEET);
  }, []);
  return (
    <SafeAreaProvider initialMetrics={METRICS}>
      <View style={{ flexDirection: "row", gap: 24, padding: 24 }}>
        <ThumbnailImage type={DocumentType.DOCUMENT} uri="file://bill.pdf" />
        <ThumbnailImage type={DocumentType.IMAGE} />
      </View>
      <View style={{ padding: 24, backgroundColor: BACKGROUND }}>
        <DocumentThumbnail
          type={DocumentType.DOCUMENT}
          file={{ name: "March bill.pdf", size: 245_000 }}
          onRemove={() => {}}
        />
      </View>
      <DocumentUploadActionSheet onFileChosen={() => {}} />
    </SafeAreaProvider>
  );
}
