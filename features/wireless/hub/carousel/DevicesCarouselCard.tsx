import { FloatingCard } from "@quarvel/features/wireless/hub-parts";
import { Carousel, PageControls } from "@quarvel/ui/library/carousel";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type CarouselDevice, DeviceDetailsView } from "./DeviceDetailsView";

export interface DevicesCarouselData {
  /** The page's own line stands first. */
  devices?: CarouselDevice[];
}

const MAX_DOTS = 7;

export default function DevicesCarouselCard({ devices = [] }: DevicesCarouselData) {
  const [width, setWidth] = useState(0);
  const [shown, setShown] = useState(0);
  const views = devices.map((device, index) => (
    <View key={device.subscriberNumber} style={[styles.page, width > 0 && { width }]}>
      <DeviceDetailsView {...device} index={index} />
    </View>
  ));

  if (devices.length === 0) return null;
  return (
    <FloatingCard style={styles.card}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {/* Until the width is known the first device alone keeps the card's height. */}
        {devices.length > 1 && width > 0 ? (
          <Carousel
            cards={devices}
            cardWidth={width}
            currentIndex={shown}
            onCardIndexChange={setShown}
            contentContainerStyle={styles.pages}
            ignoreAccessibilityFocus
          >
            {views}
          </Carousel>
        ) : (
          views[0]
        )}
      </View>
      {devices.length > 1 && (
        <PageControls maxDots={MAX_DOTS} dotCount={devices.length} selectedPage={shown} />
      )}
    </FloatingCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacing.M, marginTop: Spacing.M, paddingHorizontal: 0 },
  pages: { alignItems: "stretch" },
  page: { alignSelf: "stretch" },
});
