/*
 * Shows the questions and answers in an action sheet that is opened and closed by id through the
 * sheet manager, not by a prop. The scroll position is the only state: each scroll event is
 * reduced to one of a few named positions, and these decide which edge lines are visible. Page and
 * click reports are built from the record by `faqReports` and wired to the sheet's show, hide and
 * close handlers. The sheet has to be rendered for `openClassicFaq` to have something to open, so
 * its card mounts it next to the link.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import { translate } from "@quarvel/core/i18n";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/library/buttons/analytics";
import { GroupTemplate } from "@quarvel/ui/library/choice/group";
import { SideContentType } from "@quarvel/ui/library/choice/items";
import { CloseButton } from "@quarvel/ui/library/nav-buttons";
import { QuarvelActionSheet, SheetManager } from "@quarvel/ui/library/sheet";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BulletList } from "@quarvel/ui/library/text-price";
import { ButtonType, FontSize, getStylesWithColorsHook, LineHeight, Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
} from "react-native";
import type { FiberFaq, FiberFaqEntry } from "../records";
import { text } from "../texts";
import { FIBER_ADDONS_FAQ_MODAL_ID, fiberAddonsFaqModalTestId } from "./faqIds";
import { faqReports } from "./faqReports";

/**
 * NOT_SCROLLED is the state before the first scroll event and after each closing; `positionOf`
 * returns just the other three.
 */
export const ScrollPositionState = {
  TOP: "TOP",
  BOTTOM: "BOTTOM",
  MIDDLE: "MIDDLE",
  NOT_SCROLLED: "NOT_SCROLLED",
} as const;
/**
 * Type and constant share a name on purpose of use: the type is the union of the constant's
 * values, so a position added above widens it by itself.
 */
type ScrollPositionState = (typeof ScrollPositionState)[keyof typeof ScrollPositionState];

const { TOP, MIDDLE, BOTTOM, NOT_SCROLLED } = ScrollPositionState;
/** Of the window; the sheet's header and footer take the rest. */
const LIST_SHARE = 0.55;

/**
 * `void` drops the result of the call, so callers can neither wait for the sheet nor see whether
 * it opened.
 */
export const openClassicFaq = () => void SheetManager.show(FIBER_ADDONS_FAQ_MODAL_ID);
const close = () => void SheetManager.hide(FIBER_ADDONS_FAQ_MODAL_ID);

/**
 * Compares the lower edge of the visible part with the height of the content. With content 900
 * high in a list 400 high, an offset of 0 gives TOP, 250 gives MIDDLE (650 is below 899), and
 * 499.4 gives BOTTOM (899.4 reaches 899).
 */
function positionOf({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): ScrollPositionState {
  const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
  // Also covers negative offsets, which iOS reports while the list is pulled past its top.
  if (contentOffset.y <= 0) return TOP;
  // Positions are rounded.
  return contentOffset.y + layoutMeasurement.height >= contentSize.height - 1 ? BOTTOM : MIDDLE;
}

/** The questions in the classic design. Lines at the edges tell that there is more to scroll to. */
export function ClassicFaqSheet({ faq }: { faq: FiberFaq }) {
  // Without `items` the accordion gets an empty list and the sheet still opens with its title and
  // button.
  const { title, items = [], cta, analytics } = faq;
  const styles = useStyles();
  // Follows the window, so turning the device resizes the list: a window 800 high allows it 440,
  // one 400 high 220. It is a maximum, and shorter content takes less.
  const { height } = useWindowDimensions();
  const [position, setPosition] = useState<ScrollPositionState>(NOT_SCROLLED);
  // `close` is handed over as the way to close, and the header's button then goes through
  // `reports.onCloseModal` instead of calling it directly.
  const reports = reportedSheet(faqReports(faq), close);
  return (
    <QuarvelActionSheet
      id={FIBER_ADDONS_FAQ_MODAL_ID}
      accessibilityLabel={title}
      onOpen={reports.onModalShow}
      onClose={() => {
        // The component stays mounted while its sheet is closed, so the state would survive.
        // Without this the next opening would begin with the edge lines of the last scroll
        // position.
        setPosition(NOT_SCROLLED);
        reports.onModalHide();
      }}
    >
      <View testID={fiberAddonsFaqModalTestId.headerContainer} style={styles.header}>
        <TextWithStyle
          styleName="headingMdBold"
          accessibilityRole="header"
          text={title}
          customStyle={styles.title}
        />
        <CloseButton
          accessibilityLabel={translate("genericTexts.closeText")}
          customContainerStyle={styles.close}
          onPress={reports.onCloseModal}
        />
      </View>
      <Line
        isShown={position === MIDDLE || position === BOTTOM}
        testID={fiberAddonsFaqModalTestId.topDivider}
      />
      <ScrollView
        testID={fiberAddonsFaqModalTestId.scrollView}
        scrollEventThrottle={16}
        onScroll={(event) => setPosition(positionOf(event))}
        style={{ maxHeight: height * LIST_SHARE }}
      >
        <View testID={fiberAddonsFaqModalTestId.faqContainer}>
          <GroupTemplate
            templateName="Accordion"
            multiSelect
            data={items.map((entry) => ({
              cardType: { body: { title: entry.title }, rightSide: CHEVRON },
              expandedView: <FiberAddonsFaqItem {...entry} />,
            }))}
            customItemSeparatorStyle={{ height: 1, backgroundColor: "OUTLINE" }}
          />
        </View>
      </ScrollView>
      <Line isShown={position !== BOTTOM} testID={fiberAddonsFaqModalTestId.bottomDivider} />
      <View testID={fiberAddonsFaqModalTestId.footer} style={styles.footer}>
        <Button
          buttonType={ButtonType.BIG_BLUE}
          text={cta || text("fiberAddOns.done")}
          onPress={() => {
            // `faqReports` covers the close button, the swipe and the back button but not this
            // one, so its click is reported here. It then calls `close` itself, past
            // `reports.onCloseModal`.
            reportClick(analytics?.linkClick?.doneButton);
            close();
          }}
        />
      </View>
    </QuarvelActionSheet>
  );
}

/**
 * Kept outside the component, so every row shares one object. `as const` keeps the type name a
 * literal rather than a plain string.
 */
const CHEVRON = {
  type: SideContentType.InputType,
  data: { type: "AnimatedChevron", props: { animationDurationMS: 200 } },
} as const;

/**
 * A hidden line turns transparent but keeps its height of 1, so the list does not jump when a line
 * appears or goes.
 */
function Line({ isShown, testID }: { isShown: boolean; testID: string }) {
  const styles = useStyles();
  return <View testID={testID} style={[styles.line, !isShown && styles.hidden]} />;
}

/**
 * Draws the opened part of one question. A list of points uses the descriptions alone, so a
 * subtitle or footer in such an entry is not shown; any other entry gets a block for each piece of
 * information and then the footer.
 */
function FiberAddonsFaqItem({ isBulletItem, itemInfo = [], footer = "" }: FiberFaqEntry) {
  const styles = useStyles();
  if (isBulletItem) {
    return (
      <View style={styles.bullets}>
        <BulletList items={itemInfo.map(({ description }) => description)} customStyle={styles.bullet} />
      </View>
    );
  }
  return (
    <>
      {itemInfo.map((info, index) => (
        <FiberAddonsFaqItemInfo key={index} {...info} />
      ))}
      <TextWithStyle styleName="bodySmRegular" text={footer} customStyle={styles.footnote} />
    </>
  );
}

/**
 * One subtitle with its description. Both take the `title` style, which here only sets the strong
 * text colour and lets the text shrink.
 */
function FiberAddonsFaqItemInfo({ subtitle = "", description }: { subtitle?: string; description: string }) {
  const styles = useStyles();
  return (
    <View style={styles.info}>
      <TextWithStyle styleName="subtitleSmBold" text={subtitle} customStyle={styles.title} />
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.title} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  header: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.M,
    padding: Spacing.M,
  },
  title: { flexShrink: 1, color: colors.HIGH_EMPHASIS },
  close: { paddingTop: Spacing["2XS"] },
  line: { height: 1, backgroundColor: colors.OUTLINE },
  hidden: { opacity: 0 },
  footer: { padding: Spacing.M },
  bullets: { marginLeft: Spacing.XS, marginBottom: Spacing.L, paddingHorizontal: Spacing.M },
  bullet: { fontSize: FontSize.M, lineHeight: LineHeight.M },
  info: { gap: Spacing["2XS"], paddingLeft: Spacing.L, marginBottom: Spacing.M },
  footnote: { marginLeft: Spacing.L, marginBottom: Spacing.L, color: colors.MEDIUM_EMPHASIS },
}));
