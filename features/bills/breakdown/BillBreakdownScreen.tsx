/*
 * Shows a customer's recent bills, one card for each period, followed by the charges of each
 * person on the account. The screen checks a feature flag and passes the record from sampleBill to
 * BillBreakdown. A period that differs from the one before gets a NuanceSection, whose link
 * scrolls down to the charges. That jump depends on two refs: the scroll view, and the position
 * recorded when the charges are laid out.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { fill } from "@quarvel/features/bills/wording";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { RoundCard } from "@quarvel/ui/library/choice/cards";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { useRef } from "react";
import { ScrollView, View } from "react-native";
import { CustomerCharges } from "./CustomerCharges";
import { type BillActivity, type BillPeriod, sampleBill } from "./sampleBill";
import { billBreakdownTestIds as ids } from "./testIds";
import { text } from "./texts";

export default function BillBreakdownScreen() {
  // With the flag off the screen renders nothing, and the record isn't built.
  return useFeatureFlagEnabled("SVC_ENABLE_BILL_BREAKDOWN_PAGE_SKELETON") ? (
    <BillBreakdown {...sampleBill()} />
  ) : null;
}

function BillBreakdown({ billPeriods, customers }: BillActivity) {
  const styles = useStyles();
  const page = useRef<ScrollView>(null);
  // A ref and not state, since storing the position needs no new render. It starts at 0, so a
  // press before the first layout scrolls to the top.
  const chargesTop = useRef(0);
  // The position is read at the moment of the press, so a layout that has changed in the meantime
  // is taken into account.
  const showCharges = () => page.current?.scrollTo({ y: chargesTop.current });

  // The period's text is the key of its card, so no two periods may share it.
  return (
    <ScrollView
      ref={page}
      testID={ids.billBreakdownModal}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <View testID={ids.headerCard}>
        <TextWithStyle
          accessibilityRole="header"
          text={text("billBreakdown.billActivity")}
          styleName="headingXlBold"
          customStyle={styles.words}
        />
        <ArrowLink title={text("billBreakdown.linkText")} />
      </View>
      {billPeriods.map((period) => (
        <RoundCard key={period.period}>
          <TextWithStyle
            testID={ids.whatChanged}
            text={period.period}
            styleName="bodySmRegular"
            customStyle={styles.words}
          />
          <TextWithStyle
            testID={ids.whatChanged}
            text={fill(text("billBreakdown.billTotal"), { X: period.amount })}
            styleName="headingBold"
            customStyle={styles.words}
          />
          <NuanceSection {...period} onPress={showCharges} />
        </RoundCard>
      ))}
      <View
        style={styles.customers}
        onLayout={({ nativeEvent }) => {
          // The y is relative to the parent, here the scroll view's content, which is also what
          // scrollTo counts from. The charges must therefore stay a direct child of the scroll
          // view; in a further wrapper the y would count from that wrapper.
          chargesTop.current = nativeEvent.layout.y;
        }}
      >
        {customers.map((customer) => (
          <CustomerCharges key={customer.ctn} {...customer} />
        ))}
      </View>
    </ScrollView>
  );
}

function NuanceSection({ nuance, amountChange, onPress }: BillPeriod & { onPress: () => void }) {
  const styles = useStyles();
  // Both values are needed for the sentence. The oldest period in the sample has neither, so its
  // card shows only the dates and the total.
  if (!nuance || !amountChange) return null;

  // A lower bill gets the success color and a falling arrow; the only other nuance, "higher", gets
  // the urgent color and a rising one.
  const isLower = nuance === "lower";
  const Icon = isLower ? MyQuarvelIcons.TrendingDown : MyQuarvelIcons.TrendingUp;
  // The nuance doubles as a text key, so a new one needs a text in each language. With "$10.00"
  // and "lower" the English line reads "This month's bill is $10.00 lower than the previous bill
  // from last month".
  const comparison = fill(text("billBreakdown.billNuanceText"), {
    X: amountChange,
    Y: text(`billBreakdown.${nuance}`),
  });
  return (
    <View style={styles.nuance}>
      <Icon size={Spacing.L} colorKey={isLower ? "iconSuccess" : "iconUrgent"} />
      <View style={styles.shrinking}>
        <TextWithStyle
          testID={ids.whatChanged}
          text={comparison}
          styleName="bodyRegular"
          customStyle={styles.words}
        />
        <ArrowLink title={text("billBreakdown.whatChanged")} onPress={onPress} />
      </View>
    </View>
  );
}

function ArrowLink({ title, onPress }: { title: string; onPress?: () => void }) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <TextWithStyle text={title} styleName="bodyMedium" customStyle={styles.linkWords} />
      <MyQuarvelIcons.ArrowRight size={Spacing.M} color={styles.linkWords.color} />
    </Touchable>
  );
}

/**
 * The minimum height of 44 keeps a one-line link easy to press, and the negative margin of the
 * nuance row takes back some of the space this adds below. ArrowLink also reads the color of
 * linkWords for its icon, so the two stay alike.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.BACKGROUND },
  content: { gap: Spacing.S, padding: Spacing.L },
  customers: { gap: Spacing.S, paddingTop: Spacing.S },
  words: { color: colors.HIGH_EMPHASIS },
  nuance: { flexDirection: "row", gap: Spacing.XS, marginTop: Spacing.S, marginBottom: -Spacing.XS },
  shrinking: { flexShrink: 1 },
  link: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: Spacing.XS,
    minHeight: 44,
  },
  linkWords: { flexShrink: 1, color: colors.BLUE },
}));
