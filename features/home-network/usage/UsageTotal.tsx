/*
 * Shows one amount of data above the name of the range that it belongs to. While the context is
 * loading, a grey block holds the place of the amount; after that comes either the formatted size
 * with its unit or a dash. The range's name stays in view in each of these states.
 */
import { formatFileSize } from "@quarvel/core/utils/pure";
import { useUsage } from "@quarvel/features/home-network/usage-data";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { Text, textStyles } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { NetworkUsageGraphHeaderTestId as ids } from "./testIds";
import { useRangeLabel, useTotalDataUsed } from "./useRangeWords";

interface UsageTotalProps {
  /** On a page it is the one big thing; on a card it is an amount among others. */
  isHero?: boolean;
  /**
   * Goes on the outer view; the texts inside have fixed ids of their own.
   */
  testID?: string;
}

/** The total of the range in view, over the range's name. */
export function UsageTotal({ isHero, testID }: UsageTotalProps) {
  const styles = useStyles();
  const { status } = useUsage();
  const bytes = useTotalDataUsed();
  // Compared with undefined and not tested for truth, so that 0 bytes is shown as an amount. After
  // a failure the dash appears even if there are bytes.
  const isKnown = status === "ready" && bytes !== undefined;
  // The 0 only gives the formatter a number to work on; when the bytes are unknown its result is
  // not drawn.
  const { size, unitType } = formatFileSize(bytes ?? 0);
  // Also sets the height of the loading block, through the style's line height, so the text below
  // does not jump when the amount arrives.
  const styleName = isHero ? "heading3XlBold" : "heading2XlMedium";

  return (
    <View testID={testID} style={styles.total}>
      {status === "loading" ? (
        <Block width={120} height={textStyles[styleName].lineHeight} colorKey="GRAY_300" radius="S" />
      ) : (
        <Text testID={ids.totalUsage} styleName={styleName} customStyle={styles.amount}>
          {isKnown ? size : "–"}
          {isKnown && <Text testID={ids.usageLabel} styleName="bodyLgRegular" text={` ${unitType}`} />}
        </Text>
      )}
      <Text
        testID={ids.description}
        styleName="bodySmRegular"
        customStyle={styles.range}
        text={useRangeLabel()}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  total: { gap: Space._3Xs },
  amount: { color: colors.textHeading },
  range: { color: colors.textBodySubtle },
}));
