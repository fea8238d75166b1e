/*
 * Shows the account's devices one at a time and keeps the chosen one as the page's line. The index
 * is not held in state: useShownLine derives it from the page's lineNumber, and a page change or
 * an arrow writes a new lineNumber, which comes back as the new index. The carousel needs a width
 * in numbers, so a single device is drawn first, and the measurement in onLayout then lets the
 * carousel take over.
 */
import { FloatingCard } from "@quarvel/features/wireless/hub-parts";
import { lineDigits } from "@quarvel/features/wireless/line";
import { usePageSubject, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { Carousel } from "@quarvel/ui/library/carousel";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type CarouselDevice, DeviceDetailsView } from "./DeviceDetailsView";
import { LinePager } from "./LinePager";

export interface DevicesCarouselData {
  devices?: CarouselDevice[];
}

/** The account's lines. The one in view is the page's line: the cards below tell of it. */
export default function DevicesCarouselCard({ devices = [] }: DevicesCarouselData) {
  // 0 stands for not measured yet.
  const [width, setWidth] = useState(0);
  const [shown, show] = useShownLine(devices);
  const views = devices.map((device, index) => (
    <View key={device.subscriberNumber} style={[styles.page, width > 0 && { width }]}>
      <DeviceDetailsView {...device} index={index} />
    </View>
  ));

  // Has to stay below the hooks, since React needs them to run in the same order on each render.
  if (devices.length === 0) return null;
  const hasPages = devices.length > 1;
  return (
    <FloatingCard style={[styles.card, hasPages && styles.endsInPager]}>
      {/* A page behind another measures 0 in browsers. */}
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}>
        {/* Until the width is known one device alone keeps the card's height. */}
        {hasPages && width > 0 ? (
          <Carousel
            cards={devices}
            cardWidth={width}
            currentIndex={shown}
            onCardIndexChange={show}
            contentContainerStyle={styles.pages}
            ignoreAccessibilityFocus
          >
            {views}
          </Carousel>
        ) : (
          views[shown]
        )}
      </View>
      {hasPages && <LinePager count={devices.length} shown={shown} onShow={show} />}
    </FloatingCard>
  );
}

/**
 * With lines "5550001" and "5550002" and the page's lineNumber "5550002" the index is 1. A number
 * that is not among them gives -1, which Math.max turns into 0, the first device.
 */
function useShownLine(devices: CarouselDevice[]) {
  const { lineNumber = "" } = usePageSubject();
  const updatePage = useUpdateSkeletonState();
  const lines = devices.map(({ subscriberNumber }) => lineDigits(subscriberNumber));
  // An index outside the list keeps the present line.
  const show = (index: number) => updatePage({ lineNumber: lines[index] ?? lineNumber });
  return [Math.max(0, lines.indexOf(lineNumber)), show] as const;
}

const styles = StyleSheet.create({
  card: { marginTop: Spacing.M, paddingHorizontal: 0 },
  endsInPager: { paddingBottom: 0 },
  pages: { alignItems: "stretch" },
  page: { alignSelf: "stretch" },
});
