/*
 * Lays out the page body as one FlatList: title and message as its header, payments as rows, the
 * toggle and the help line as its footer. The history object supplies data and handlers, and the
 * list keeps no state of its own. While there are no payments, InPlaceOfRows fills the gap with an
 * error, a skeleton or the empty message, and header and footer stay in place around it.
 */
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import type { ReactNode } from "react";
import { FlatList, Pressable, View } from "react-native";
import { PaymentHistoryButton, ROW_HEIGHT } from "./PaymentHistoryButton";
import { paymentHistoryTestIds as ids } from "./testIds";
import type { History } from "./usePaymentHistory";
import { formatButtonData } from "./wording";

interface PaymentListProps {
  history: History;
  /** The line at the foot of the page. */
  help: ReactNode;
  emptyPicture: ReactNode;
  /**
   * Left out, the toggle is words only.
   */
  hasChevron?: boolean;
}

/** The body of both generations of the page. Only rows near the screen are drawn: a history may be long. */
export function PaymentList({ history, help, emptyPicture, hasChevron }: PaymentListProps) {
  const styles = useStyles();
  // toggle is false when there are no further payments to reveal, and the footer then holds just
  // the help line.
  const { payments, label, toggle } = history;
  // windowSize counts in screen lengths: 5 means the visible one and about two on either side,
  // against a default of 21. A lower number saves drawing, but a fast scroll may meet blank space.
  return (
    <FlatList
      testID={ids.paymentHistoryPage}
      data={payments}
      windowSize={5}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <PaymentHistoryButton
          paymentInfo={formatButtonData(item, label)}
          onPress={() => history.openDetails(item)}
        />
      )}
      ListHeaderComponent={
        <View style={styles.heading}>
          <Text
            testID={ids.paymentHistoryTitle}
            accessibilityRole="header"
            styleName="uiHeadingPage"
            text={label("paymentHistoryTitle")}
          />
          <Text
            testID={ids.paymentHistoryMessage}
            styleName="bodySmRegular"
            text={label("paymentHistoryMessage")}
          />
        </View>
      }
      ListEmptyComponent={<InPlaceOfRows history={history} emptyPicture={emptyPicture} />}
      ListFooterComponent={
        <View style={styles.foot}>
          {toggle && (
            <Pressable
              testID={ids.paymentSeeAllButton}
              accessibilityRole="button"
              aria-expanded={toggle.isExpanded}
              onPress={toggle.onPress}
              style={({ pressed }) => [styles.toggle, pressed && styles.pressed]}
            >
              <Text
                testID={ids.paymentSeeAllText}
                styleName="bodyBaseMedium"
                text={toggle.text}
                customStyle={styles.link}
              />
              {hasChevron && <MyQuarvelIcons.ChevronRight size={IconSize._SM} colorKey="iconLink" />}
            </Pressable>
          )}
          {help}
        </View>
      }
    />
  );
}

/**
 * FlatList draws this whenever its data is empty, which covers three situations, told apart by
 * state alone. In the first two nothing is stored yet, so label has to work without the stored
 * wording.
 */
function InPlaceOfRows({
  history: { state, label, load },
  emptyPicture,
}: Pick<PaymentListProps, "history" | "emptyPicture">) {
  const styles = useStyles();
  // load clears the failure before it asks again, so a retry goes from this error back to the
  // skeleton.
  if (state === "failed") return <PageError title={label("paymentHistoryErrorTitle")} onRetry={load} />;
  if (state === "loading") {
    // Six placeholders stand for the six payments shown at once, SHOWN_AT_ONCE in
    // usePaymentHistory; the two numbers are kept equal by hand. At 72 each they take up 432 of
    // height.
    return [0, 1, 2, 3, 4, 5].map((row) => (
      <View key={row} style={styles.placeholder}>
        <LoaderSkeletonElement fixedHeight={Space._2Xl} cornerRadius={BorderRadius._8} />
      </View>
    ));
  }
  // What remains is a history that did load and holds no payments.
  return (
    <View style={styles.empty}>
      <View style={styles.picture}>{emptyPicture}</View>
      <Text
        testID={ids.paymentErrorMessageTitle}
        styleName="headingLgBold"
        text={label("paymentHistoryEmptyTitle")}
        customStyle={styles.centered}
      />
      <Text
        testID={ids.paymentErrorMessageDescription}
        styleName="bodyBaseRegular"
        text={label("paymentHistoryEmptyText")}
        customStyle={styles.centered}
      />
    </View>
  );
}

/**
 * link may shrink, so that a long wording wraps and leaves the chevron its room.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  content: { padding: Space.lg },
  heading: { gap: Space._2Xs, marginBottom: Space.sm },
  foot: { gap: Space._2Xs, marginTop: Space.xs },
  toggle: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: Space._2Xs,
    minHeight: 48,
  },
  pressed: { opacity: Opacity._60 },
  link: { flexShrink: 1, textAlign: "center", color: colors.textLink },
  placeholder: { height: ROW_HEIGHT, justifyContent: "center" },
  empty: {
    minHeight: 444,
    paddingVertical: Space.md,
    alignItems: "center",
    justifyContent: "center",
    gap: Space.xs,
  },
  picture: { marginBottom: Space.sm },
  centered: { textAlign: "center" },
}));
