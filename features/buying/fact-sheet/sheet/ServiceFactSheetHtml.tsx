import { parseWebAddress } from "@quarvel/core/utils/urls";
import { WebView, type WebViewRequest } from "@quarvel/platform/web-view";
import { openOutside } from "@quarvel/ui/library/other-apps";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { ServiceFactSheetError } from "../ServiceFactSheetError";
import { text } from "../texts";
import type { FactSheetErrorLabels, ServiceFactSheetAnalytics } from "../types";

interface ServiceFactSheetHtmlProps {
  /** Only a web page is shown. Nothing while the address is not known yet. */
  url?: string;
  errorLabels?: FactSheetErrorLabels;
  errorAnalytics?: ServiceFactSheetAnalytics["errorAnalytics"];
  onLoaded?: () => void;
  onFailed?: () => void;
}

/** The page of a fact sheet. It has no way to talk to the app, and leads to no other page. */
export function ServiceFactSheetHtml({ url, ...page }: ServiceFactSheetHtmlProps) {
  return url ? <FactSheetPage key={url} url={url} {...page} /> : <FactSheetPlaceholder />;
}

function FactSheetPage({
  url,
  errorLabels,
  errorAnalytics,
  onLoaded,
  onFailed,
}: ServiceFactSheetHtmlProps & { url: string }) {
  const isWebPage = !!parseWebAddress(url);
  const [state, setState] = useState<"loading" | "shown" | "failed">(isWebPage ? "loading" : "failed");
  /** The address at which the sheet has arrived: the given one may lead on to it. */
  const shownUrl = useRef<string>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, not per new callback
  useEffect(() => {
    if (state === "shown") onLoaded?.();
    if (state === "failed") onFailed?.();
  }, [state]);
  const fail = () => setState("failed");

  if (state === "failed")
    return <ServiceFactSheetError errorLabels={errorLabels} errorAnalytics={errorAnalytics} />;
  return (
    <View style={{ flex: 1 }}>
      <WebView
        source={{ uri: url }}
        accessibilityLabel={text("buyingFactSheet.name")}
        onShouldStartLoad={(request) => mayLoad(shownUrl.current, request)}
        // A page that says that it failed ends its load, too.
        onLoadEnd={(page) => {
          shownUrl.current ??= page.url || url;
          setState((now) => (now === "loading" ? "shown" : now));
        }}
        onError={fail}
        onHttpError={fail}
        style={{ flex: 1 }}
      />
      {state === "loading" && (
        <View style={StyleSheet.absoluteFill}>
          <FactSheetPlaceholder />
        </View>
      )}
    </View>
  );
}

function mayLoad(shownUrl: string | undefined, request: WebViewRequest): boolean {
  const withoutAnchor = (address: string) => address.split("#", 1)[0];
  if (!request.isTopFrame) return true;
  if (!shownUrl) return !!parseWebAddress(request.url);
  if (withoutAnchor(request.url) === withoutAnchor(shownUrl)) return true;
  if (/^(tel|mailto):/.test(request.url)) void openOutside(request.url);
  return false;
}

function FactSheetPlaceholder() {
  const styles = useStyles();
  return (
    <View style={styles.placeholder}>
      <ShimmerEffect>
        <View style={styles.bars}>
          {["60%", "100%", "100%", "80%", "100%", "70%"].map((width, index) => (
            <View key={`${width}${index}`} style={[styles.bar, { width: width as "60%" }]} />
          ))}
        </View>
      </ShimmerEffect>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  placeholder: { flex: 1, padding: Spacing.M, backgroundColor: colors.FLOATING_CARD },
  bars: { gap: Spacing.M },
  bar: { height: Spacing.L, borderRadius: BorderRadius.S, backgroundColor: colors.GRAY_300 },
}));
