/*
 * Draws a centred row of dots, one of them in the selected colour, and keeps it from screen
 * readers.
 */
import { StyleSheet, View } from "react-native";

interface DotIndicatorProps {
  dotCount: number;
  selectedPage: number;
  dotWidth: number;
  dotHeight: number;
  dotSelectedColor: string;
  dotUnselectedColor: string;
}

export function DotIndicator({ dotCount, selectedPage, dotWidth, dotHeight, ...colors }: DotIndicatorProps) {
  // Half the width serves as the radius and as the margin: a width of 6 gives 3 for both, so
  // neighbouring dots stand 6 apart. Truncating keeps it whole, so 7 gives 3 as well.
  const half = Math.trunc(dotWidth / 2);
  const shape = { width: dotWidth, height: dotHeight, borderRadius: half, margin: half };
  return (
    <View aria-hidden style={styles.row}>
      {Array.from({ length: dotCount }, (_, index) => (
        <View
          key={`promo_indicator_${index}`}
          style={[
            shape,
            { backgroundColor: index === selectedPage ? colors.dotSelectedColor : colors.dotUnselectedColor },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", justifyContent: "center" } });
