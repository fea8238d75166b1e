/*
 * Shows a PDF in the native viewer and hands errors on as text. Its cache file is named within the
 * app's own folder, which deleteOwnFiles clears.
 */
import { OWN_FOLDER } from "@quarvel/platform/own-files";
import { uuid } from "@quarvel/platform/uuid";
import { useMemo } from "react";
import { View } from "react-native";
import Pdf from "react-native-pdf";
import type { PdfViewProps } from "./types";

/**
 * The source is kept while the uri stays the same; otherwise each drawing would bring a new file
 * name and a new source.
 */
export function PdfView({ uri, onError, style, testID, accessibilityLabel }: PdfViewProps) {
  // The viewer writes what it shows into the cache, and leaves it there.
  const source = useMemo(() => ({ uri, cacheFileName: `${OWN_FOLDER}/${uuid()}.pdf` }), [uri]);
  return (
    <View style={style} testID={testID} accessibilityLabel={accessibilityLabel}>
      <Pdf
        source={source}
        style={{ flex: 1 }}
        trustAllCerts={false}
        onError={(error) => onError?.((error as Error).message ?? String(error))}
      />
    </View>
  );
}
