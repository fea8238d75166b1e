/*
 * Shows one web page at a fixed height, with a spinner over it until the first load ends. The
 * address of the page on show is kept so that a tapped link can be judged against it: links within
 * that page load in place, others are handed to the phone.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { addBrenlowBaseUrl, leadsWithin } from "@quarvel/core/utils/urls";
import { open } from "@quarvel/platform/links";
import { WebView } from "@quarvel/platform/web-view";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { useRef, useState } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";

/** The page of the site that holds a long legal text. Its links open outside. */
export function LongLegalPage({ url, label }: { url: string; label?: string }) {
  const [isLoading, setIsLoading] = useState(true);
  // On a window 800 high this gives 560, and it follows rotation.
  const height = useWindowDimensions().height * 0.7;
  const uri = addBrenlowBaseUrl(url);
  /** The given address may lead on to another. */
  const shownUrl = useRef(uri);
  return (
    <View style={{ height }}>
      <WebView
        source={{ uri }}
        accessibilityLabel={label}
        onLoadEnd={(page) => {
          // Kept in a ref, as it is read at tap time and needs no new render.
          shownUrl.current = page.url || uri;
          setIsLoading(false);
        }}
        onShouldStartLoad={(request) => {
          // Loads that no tap began, such as redirects, go through.
          if (!request.isClick || leadsWithin(request.url, shownUrl.current)) return true;
          open(request.url).catch((error) =>
            logger.warn("LongLegalPage: link not opened", getErrorMessage(error)),
          );
          return false;
        }}
        style={styles.page}
      />
      {isLoading && (
        <View style={styles.loading}>
          <LoadingSpinner />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, justifyContent: "center", pointerEvents: "none" },
});
