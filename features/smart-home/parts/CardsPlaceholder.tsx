import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

export function CardsPlaceholder({ heights = [96, 192, 160] }: { heights?: number[] }) {
  return (
    <View accessible role="progressbar" aria-label={text("tessaly.loading")}>
      <ShimmerEffect>
        <View style={styles.cards}>
          {heights.map((height) => (
            <Block key={height} height={height} colorKey="GRAY_300" radius="L" />
          ))}
        </View>
      </ShimmerEffect>
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: Space.sm } });
