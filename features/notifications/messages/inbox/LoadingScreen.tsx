import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { BorderWidth, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";
import { testIds } from "../testIds";
import { text } from "../texts";

const loading = () =>
  ({
    accessible: true,
    accessibilityRole: "progressbar",
    accessibilityLabel: text("messageCenter.loading"),
  }) as const;

export function LoadingScreen() {
  const styles = useStyles();
  return (
    <View {...loading()} style={styles.page}>
      <Block height={48} colorKey="GRAY_300" radius="XL" />
      <ShimmerCards />
      <ShimmerCards numberOfCards={2} />
    </View>
  );
}

/** Follows the first messages while the rest is on its way. */
export function BottomMessageLoader() {
  return (
    <View {...loading()} testID={testIds.bottomLoader}>
      <ShimmerEffect>
        <ShimmerCard />
      </ShimmerEffect>
    </View>
  );
}

function ShimmerCards({ numberOfCards = 3 }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <Shimmer width="25%" height={20} />
      <ShimmerEffect>
        <CardContainer>
          {Array.from({ length: numberOfCards }, (_, index) => (
            <View key={index} style={index > 0 && styles.line}>
              <ShimmerCard />
            </View>
          ))}
        </CardContainer>
      </ShimmerEffect>
    </View>
  );
}

function ShimmerCard() {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Shimmer width={8} height={8} />
      <View style={styles.words}>
        <Shimmer width="60%" height={16} />
        <Shimmer width="90%" height={12} />
        <View style={styles.pills}>
          <Shimmer width="25%" height={12} />
          <Shimmer width="25%" height={12} />
        </View>
      </View>
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconNeutralDisabled" />
    </View>
  );
}

function Shimmer(size: { width: number | `${number}%`; height: number }) {
  return <Block {...size} colorKey="GRAY_300" radius="S" />;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { flex: 1, gap: Space.lg, padding: Space.lg, overflow: "hidden" },
  section: { gap: Space.sm },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, padding: Space.md },
  line: { borderTopWidth: BorderWidth.md, borderTopColor: colors.uiContainersStroke },
  words: { flex: 1, gap: Space.xs },
  pills: { flexDirection: "row", gap: Space.xs },
}));
