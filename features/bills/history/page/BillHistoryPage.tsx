/*
 * Shows an account's bill history in two bands: the graph on top, the chosen bill's charges and
 * the links below. The page queries the history for the account in its route and shows a skeleton,
 * an error page or Bills. Bills keeps just the ID of the chosen statement; a press in the graph
 * sets it, and the graph and the breakdown are both rendered from the bill it resolves to.
 */
import {
  AnalyticsManager,
  FriendlyName,
  LineOfBusinessValues,
  PageFunctionCategoryName,
  PageName,
  PageUrl,
  useReportPageOnFocus,
} from "@quarvel/core/analytics";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { BackgroundType, CAP_HEIGHT, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { skipToken } from "@reduxjs/toolkit/query";
import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { BillHistoryParams } from "../names";
import { type BillHistory, useHistoryQuery } from "../state";
import { text } from "../texts";
import { BillHistoryErrorPage } from "./BillHistoryErrorPage";
import { BillHistoryGraph } from "./BillHistoryGraph";
import { BillHistoryLinks } from "./BillHistoryLinks";
import { BillHistoryBreakdownSkeleton, ChosenBillBreakdown } from "./ChosenBillBreakdown";

const sendBillHistoryPageLoad = () =>
  AnalyticsManager.sendRNPageLoad({
    friendlyPageName: FriendlyName[PageName.BILL_HISTORY_PAGE],
    locationUrl: PageUrl[PageName.BILL_HISTORY_PAGE],
    lineOfBusiness: LineOfBusinessValues.WIRELESS,
    flowCode: "BILLPAY~History",
    pageFunction: PageFunctionCategoryName.SERVICE,
  });

export default function BillHistoryPage({ route: { params } }: ScreenProps<"billHistoryPage">) {
  // currentData holds only the answer for the present account, where data would go on showing the
  // last account's bills while a new one loads.
  const {
    currentData: history,
    error,
    isFetching,
    refetch,
  } = useHistoryQuery(params?.accountNumber ?? skipToken);
  useReportPageOnFocus(sendBillHistoryPageLoad);

  // Keyed by account, so that a change of account mounts Bills anew and drops the chosen
  // statement.
  if (history) return <Bills key={params.accountNumber} history={history} account={params} />;
  // Without params the query is skipped, and refetch throws on a query that was never started, so
  // no retry is handed over.
  if (!isFetching)
    return <PageError title={text("billHistory.notLoaded")} error={error} onRetry={params && refetch} />;
  return (
    <Bands top={<LoaderSkeletonElement shimmer fixedHeight={210} />}>
      <BillHistoryBreakdownSkeleton />
    </Bands>
  );
}

function Bills({ history, account }: { history: BillHistory; account: BillHistoryParams }) {
  const [chosenId, setChosenId] = useState<string>();
  // Before a press, or when the chosen statement is not among the loaded bills, the newest bill
  // stands in. With no bills at all this is undefined, and the page shows the empty notice with
  // the links alone.
  const chosen = history.bills.find(({ statementId }) => statementId === chosenId) ?? history.bills[0];

  const top = chosen ? (
    <BillHistoryGraph {...history} chosen={chosen} onChoose={({ statementId }) => setChosenId(statementId)} />
  ) : (
    <BillHistoryErrorPage
      icon={<MyQuarvelPictograms.Bill size={Space._5Xl} />}
      title={text("billHistory.emptyTitle")}
      description={text("billHistory.emptyText")}
    />
  );
  return (
    <Bands top={top}>
      {chosen && (
        <ChosenBillBreakdown
          accountNumber={account.accountNumber}
          bill={chosen}
          known={history.newestBreakdown}
        />
      )}
      <BillHistoryLinks {...account} />
    </Bands>
  );
}

function Bands({ top, children }: { top: ReactNode; children: ReactNode }) {
  const [gray, white] = useColors("uiRibbonBackgroundGray", "uiRibbonBackgroundWhite");
  return (
    <ScrollView style={{ backgroundColor: white }}>
      <View style={[styles.top, { backgroundColor: gray }]}>{top}</View>
      <RibbonContainer
        type={BackgroundType.Solid}
        backgroundColor={white}
        hasBottomCap={false}
        style={styles.lower}
      >
        <View style={styles.content}>{children}</View>
      </RibbonContainer>
    </ScrollView>
  );
}

/**
 * The lower band is pulled up over the top one by two cap heights, and the extra bottom padding
 * gives one of them back, so the two values need changing together.
 */
const styles = StyleSheet.create({
  top: { padding: Space.lg, paddingBottom: Space.lg + CAP_HEIGHT },
  lower: { marginTop: -2 * CAP_HEIGHT },
  content: { gap: Space.lg, padding: Space.lg, paddingBottom: Space._3Xl },
});
