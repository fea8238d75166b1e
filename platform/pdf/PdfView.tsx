import { View } from "react-native";
import Pdf from "react-native-pdf";
import type { PdfViewProps } from "./types";

export function PdfView({ uri, onError, style, testID, accessibilityLabel }: PdfViewProps) {
  return (
    <View style={style} testID={testID} accessibilityLabel={accessibilityLabel}>
      <Pdf
        source={{ uri }}
        style={{ flex: 1 }}
        trustAllCerts={false}
        onError={(error) => onError?.((error as Error).message ?? String(error))}
      />
    </View>
  );
}
