import { View } from "react-native";
import type { PdfViewProps } from "./types";

/** The browser's own viewer. */
export function PdfView({ uri, style, testID, accessibilityLabel }: PdfViewProps) {
  return (
    <View style={style} testID={testID}>
      <iframe
        src={uri}
        title={accessibilityLabel ?? "PDF"}
        style={{ position: "absolute", inset: 0, width: "100%", height: "100%", border: 0 }}
      />
    </View>
  );
}
