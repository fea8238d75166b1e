/*
 * Sets the running billing cycle's usage beside the mean of the cycles before it. The billing
 * answer is turned into a list of byte counts whose last entry is taken as the running cycle, and
 * from the rest come both the comparison text and the bar. Without a single cycle nothing is
 * rendered, which covers loading and failure too.
 */
import { fileSizeText } from "@quarvel/core/utils/pure";
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import {
  cyclesOf,
  useGetInternetBillingDataQuery,
  useUsageBan,
} from "@quarvel/features/home-network/usage-data";
import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { View } from "react-native";
import { UsageMeterTestId } from "../testIds";
import { text } from "../texts";

interface UsageMeterProps {
  isStandaloneCard?: boolean;
  ban?: string;
}

/** Home internet has no allowance, so the running cycle is measured against the usual one. */
export function UsageMeter({ isStandaloneCard, ...props }: UsageMeterProps) {
  const styles = useStyles();
  const ban = useUsageBan(props.ban);
  const query = useGetInternetBillingDataQuery({ ban }, { skip: !ban });
  useFreshInFront(query);
  // After a change of account this is undefined until the new answer comes, whereas the query's
  // data would still hold the other account's cycles.
  const billing = query.currentData;
  const cycles = cyclesOf(billing).map(({ bytes }) => bytes);
  // An empty list gives undefined and hides the meter, but a running cycle of 0 bytes is still
  // shown.
  const used = cycles.at(-1);
  if (used === undefined) return null;

  // Cycles of 0 bytes count neither in the sum nor in the divisor: 0, 400 and 600 give 200 + 300 =
  // 500. With none left the mean is 0, which selects the wording for a first cycle and leaves out
  // the bar.
  const earlier = cycles.slice(0, -1).filter((bytes) => bytes > 0);
  const usual = earlier.reduce((sum, bytes) => sum + bytes / earlier.length, 0);
  const comparison = usual
    ? text("networkUsage.cycle.usual", { amount: fileSizeText(usual) })
    : text("networkUsage.cycle.first");
  // The bar stops at 100: against a usual 500, a use of 400 gives 80 and one of 650 gives 100,
  // while the heading still tells the full amount.
  const meter = (
    <View testID={UsageMeterTestId.container} style={styles.meter}>
      {isStandaloneCard && (
        <Text styleName="bodySmRegular" customStyle={styles.quiet} text={billing?.billingRange} />
      )}
      <Text
        styleName="headingXsMedium"
        text={text("networkUsage.cycle.soFar", { amount: fileSizeText(used) })}
      />
      {usual > 0 && (
        <UsageIndicator variation="gradient" value={Math.min(100, Math.round((100 * used) / usual))} />
      )}
      <Text styleName="bodySmRegular" customStyle={styles.quiet} text={comparison} />
    </View>
  );
  return isStandaloneCard ? <CommonCardContainer>{meter}</CommonCardContainer> : meter;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  meter: { gap: Space.xs },
  quiet: { color: colors.textBodySubtle },
}));
