import { useEffect, useEffectEvent, useState } from "react";
import { View } from "react-native";
import type { PdfViewProps } from "./types";

/** The browser's own viewer. Many browsers on phones have none, and would leave the frame blank. */
export const PdfView = (props: PdfViewProps) =>
  navigator.pdfViewerEnabled === false ? <NoViewer {...props} /> : <Viewer {...props} />;

function NoViewer({ onError }: PdfViewProps) {
  const report = useEffectEvent(() => onError?.("The browser has no viewer"));
  useEffect(() => {
    report();
  }, []);
  return null;
}

function Viewer({ uri, onError, style, testID, accessibilityLabel }: PdfViewProps) {
  const address = useFrameAddress(uri, onError);
  return (
    <View style={style} testID={testID}>
      {address && (
        <iframe
          src={address}
          title={accessibilityLabel ?? "PDF"}
          style={{ position: "absolute", inset: 0, width: "100%", height: "100%", border: 0 }}
        />
      )}
    </View>
  );
}

/** Browsers refuse long data addresses in frames, so such a document gets a short one. */
function useFrameAddress(uri: string, onError: PdfViewProps["onError"]): string | undefined {
  const isData = uri.startsWith("data:");
  const [address, setAddress] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once per address, not per new callback.
  useEffect(() => {
    if (!isData) return;
    let isWanted = true;
    let short: string | undefined;
    fetch(uri)
      .then((response) => response.blob())
      .then((blob) => {
        if (!isWanted) return;
        // Never as another kind: a page at such an address would be one of our own.
        short = URL.createObjectURL(new Blob([blob], { type: "application/pdf" }));
        setAddress(short);
      })
      .catch((error) => isWanted && onError?.(String(error)));
    return () => {
      isWanted = false;
      if (short) URL.revokeObjectURL(short);
    };
  }, [uri]);
  return isData ? address : uri;
}
