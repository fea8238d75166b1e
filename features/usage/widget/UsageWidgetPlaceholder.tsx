import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";

export const WIDGET_GRAPH_HEIGHT = 320;

/** As high as the card with its dots and the space around them. */
export const UsageWidgetPlaceholder = () => (
  <View style={styles.place}>
    <ShimmerEffect>
      <Block height={WIDGET_GRAPH_HEIGHT} colorKey="GRAY_300" radius="L" />
    </ShimmerEffect>
  </View>
);

const styles = StyleSheet.create({
  place: { height: WIDGET_GRAPH_HEIGHT + 60, padding: Space.lg },
});
