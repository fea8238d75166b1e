/*
 * Shows the fact sheet's page with its optional title and description, and mounts the full-screen
 * sheet for the same url. It reads and writes the state of the nearest provider. A new url sets
 * that state back to loading; a page that loads enables the expand button; a page that fails sets
 * isError and leaves the button disabled.
 */
import { Words } from "@quarvel/ui/page-pieces";
import { useLayoutEffect } from "react";
import { StyleSheet, View } from "react-native";
import { sendCloseAnalyticsSfsModal } from "./analytics";
import { SERVICE_FACT_SHEET_CARD_CONTENT_CONTAINER_TEST_ID } from "./ids";
import { useServiceFactSheet } from "./ServiceFactSheetContext";
import { ServiceFactSheetActionSheet } from "./sheet/ServiceFactSheetActionSheet";
import { ServiceFactSheetHtml } from "./sheet/ServiceFactSheetHtml";
import type { ServiceFactSheetAnalytics, ServiceFactSheetLabels } from "./types";

/**
 * Height of the page and a header together, so that cards with and without a header come out
 * alike. Title and description add to it.
 */
export const SERVICE_FACTS_SHEET_CONTENT_HEIGHT = 342;
export const SERVICE_FACT_SHEET_MOCKED_HEADER_HEIGHT = 42;

interface ServiceFactSheetCardContentProps {
  serviceFactSheetLabels?: ServiceFactSheetLabels;
  serviceFactSheetAnalytics?: ServiceFactSheetAnalytics;
  /** A header above takes its height from the page's. */
  isRenderHeader?: boolean;
  /**
   * Counts only along with isRenderHeader. It is subtracted as given and not measured, so it has
   * to match the header that is really drawn.
   */
  headerHeight?: number;
}

/** The page in its card, and the same over the whole screen. Both generations show it so. */
export function ServiceFactSheetCardContent({
  serviceFactSheetLabels,
  serviceFactSheetAnalytics,
  isRenderHeader = false,
  headerHeight = SERVICE_FACT_SHEET_MOCKED_HEADER_HEIGHT,
}: ServiceFactSheetCardContentProps) {
  // The update function keeps its identity for the life of the provider; otherwise the effect
  // below would run on other renders too and put a loaded sheet back to loading.
  const { isError, updateServiceFactSheetState } = useServiceFactSheet();
  // Without labels the url is undefined, and the page component below still gets it.
  const { htmlContentUrl: url, title, description, error } = serviceFactSheetLabels ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: another plan's sheet begins anew
  useLayoutEffect(() => {
    // A layout effect runs before the screen is painted, so the button is not seen enabled for the
    // former url. It also runs on mounting, which is how the host hears of the first state.
    updateServiceFactSheetState({ isLoading: true, isError: false, isExpandBtnDisabled: true });
  }, [url, updateServiceFactSheetState]);

  // With a header of 42 the page gets 300, with one of 60 it gets 282, and without a header the
  // full 342. After an error the height is dropped altogether, so the message takes the room it
  // needs.
  const height = SERVICE_FACTS_SHEET_CONTENT_HEIGHT - (isRenderHeader ? headerHeight : 0);
  return (
    <View testID={SERVICE_FACT_SHEET_CARD_CONTENT_CONTAINER_TEST_ID}>
      {(!!title || !!description) && (
        <View style={styles.words}>
          <Words isTitle styleName="headingSmBold" text={title} />
          <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
        </View>
      )}
      <View style={!isError && { height }}>
        <ServiceFactSheetHtml
          url={url}
          errorLabels={error}
          errorAnalytics={serviceFactSheetAnalytics?.errorAnalytics}
          onLoaded={() => updateServiceFactSheetState({ isLoading: false, isExpandBtnDisabled: false })}
          onFailed={() => updateServiceFactSheetState({ isLoading: false, isError: true })}
        />
      </View>
      <ServiceFactSheetActionSheet
        url={url}
        onClose={() => sendCloseAnalyticsSfsModal(serviceFactSheetAnalytics?.onCloseSfsLinkClickModal)}
        serviceFactSheetLabels={serviceFactSheetLabels}
        serviceFactSheetAnalytics={serviceFactSheetAnalytics}
        updateServiceFactSheetState={updateServiceFactSheetState}
      />
    </View>
  );
}

const styles = StyleSheet.create({ words: { gap: 4, padding: 16 } });
