/*
 * Shows the charges of the chosen bill, from the breakdown that came with the history or from a
 * request of its own. ChosenBillBreakdown settles which of the two applies and renders the
 * skeleton, a notice with a retry, or Charges. Charges lists the sections and holds the open state
 * of a bottom sheet, where the same breakdown appears again with each section's items. The total
 * comes from the bill entry, not from adding up the rows.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import type { BillBreakdownData, BillEntry } from "@quarvel/features/bills/model";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { useState } from "react";
import { View } from "react-native";
import { BillChangeLine, hasChanged } from "../BillChangeLine";
import { useBreakdownQuery } from "../state";
import { text } from "../texts";
import { AmountRow } from "./AmountRow";
import { BillHistoryErrorPage } from "./BillHistoryErrorPage";

/**
 * A string, since the queries turn a status into one: a refusal with status 503 arrives here as
 * "503".
 */
const BillHistoryErrorCodes = { TIMEOUT: "503" } as const;

const billHistoryTestIds = createIdsMap(
  ["billHistoryBreakdownSkeleton", "billHistoryBreakdownSkeletonTitle"],
  "BillHistory",
);

interface BreakdownProps {
  accountNumber: string;
  bill: BillEntry;
  /** It came with the history, so its bill needs no request. */
  known: BillBreakdownData | undefined;
}

export function ChosenBillBreakdown({ accountNumber, bill, known }: BreakdownProps) {
  const { statementId } = bill;
  // The history brings one breakdown at most. It counts only when its statement is the chosen one
  // and it has sections; otherwise a request is made.
  const isKnown = known?.statementId === statementId && Boolean(known.sections);
  const { currentData, isFetching, error, refetch } = useBreakdownQuery(
    { accountNumber, statementId },
    { skip: isKnown },
  );
  // currentData belongs to the statement asked for now. With data instead, the charges of the bar
  // pressed before would stand under the new bill until its own answer came.
  const breakdown = isKnown ? known : currentData;

  if (breakdown) return <Charges bill={bill} breakdown={breakdown} />;
  // With neither a breakdown nor an error, no request has settled yet. During a retry, isFetching
  // puts the skeleton in the notice's place.
  if (isFetching || !error) return <BillHistoryBreakdownSkeleton />;

  const isTimeout = error === BillHistoryErrorCodes.TIMEOUT;
  return (
    <BillHistoryErrorPage
      icon={<MyQuarvelIcons.ExclamationTriangleFilled size={IconSize._LG} colorKey="iconWarning" />}
      title={text(isTimeout ? "billHistory.timeoutTitle" : "billHistory.errorTitle")}
      description={text(isTimeout ? "billHistory.timeoutText" : "billHistory.errorText")}
    >
      <Button variant="secondary" label={text("billHistory.tryAgain")} onPress={refetch} />
    </BillHistoryErrorPage>
  );
}

export function BillHistoryBreakdownSkeleton() {
  const styles = useStyles();
  return (
    <View aria-busy testID={billHistoryTestIds.billHistoryBreakdownSkeleton} style={styles.rows}>
      <Text
        testID={billHistoryTestIds.billHistoryBreakdownSkeletonTitle}
        styleName="headingSmBold"
        text={text("billHistory.breakdown")}
        customStyle={styles.title}
      />
      <LoaderSkeletonElement shimmer fixedHeight={180} cornerRadius={BorderRadius._16} />
    </View>
  );
}

interface ChargesProps {
  bill: BillEntry;
  breakdown: BillBreakdownData;
}

/**
 * Sections are keyed by their description, so two sections of one bill must not share one.
 */
function Charges({ bill, breakdown }: ChargesProps) {
  const styles = useStyles();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  return (
    <View style={styles.rows}>
      <Text
        accessibilityRole="header"
        styleName="headingSmBold"
        text={breakdown.period}
        customStyle={styles.title}
      />
      {breakdown.sections.map((section) => (
        <AmountRow key={section.description} {...section} />
      ))}
      <Total bill={bill} />
      <Button
        variant="secondary"
        label={text("billHistory.seeBreakdown")}
        onPress={() => setIsSheetOpen(true)}
      />
      <Modal
        variation="bottomSheet"
        isVisible={isSheetOpen}
        onCloseModal={() => setIsSheetOpen(false)}
        headerText={text("billHistory.breakdown")}
      >
        <BillHistoryBreakdownModal bill={bill} breakdown={breakdown} />
      </Modal>
    </View>
  );
}

/**
 * hasChanged is asked first so that a bill without a change leaves no empty gray box. Items are
 * keyed by their place in the list, so equal descriptions do no harm, and a null list shows the
 * section's row alone.
 */
function BillHistoryBreakdownModal({ bill, breakdown }: ChargesProps) {
  const styles = useStyles();
  return (
    <View style={[styles.rows, styles.sheet]}>
      {hasChanged(bill) && (
        <View style={styles.change}>
          <BillChangeLine change={bill} />
        </View>
      )}
      <Text
        accessibilityRole="header"
        styleName="headingSmBold"
        text={breakdown.period}
        customStyle={styles.title}
      />
      {breakdown.sections.map((section) => (
        <View key={section.description} style={styles.section}>
          <AmountRow {...section} styleName="bodyBaseMedium" />
          {section.items?.map((item, index) => (
            <AmountRow key={index} {...item} />
          ))}
        </View>
      ))}
      <Total bill={bill} />
    </View>
  );
}

function Total({ bill }: { bill: BillEntry }) {
  const styles = useStyles();
  return (
    <View style={styles.total}>
      <AmountRow
        description={text("billHistory.billTotal")}
        amount={bill.totalAmountDue}
        styleName="bodyBaseMedium"
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  rows: { gap: Space.md },
  sheet: { paddingHorizontal: Space.lg },
  section: { gap: Space.xs },
  title: { color: colors.textHeading },
  total: { paddingTop: Space.sm, borderTopWidth: 1, borderColor: colors.uiContainersStroke },
  change: {
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiRibbonBackgroundGray,
  },
}));
