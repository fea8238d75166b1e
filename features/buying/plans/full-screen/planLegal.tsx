/*
 * Draws the sheet that shows a plan's discounts, its legal text or both. PlanLegalSheet leaves out
 * a part that has no content and puts a divider in only when both are there. ModalLongLegal gives
 * LegalLoader a load function and a placeholder, and renders the payload that comes back as HTML.
 * The smaller pieces are exported too, so they can be used outside the sheet.
 */
import { API_ROUTES } from "@quarvel/core/config";
import { servicePath } from "@quarvel/core/network";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  getStylesWithColorsHook,
  Space,
  useColors,
  WINDOW_HEIGHT,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import {
  fetchGeneralLongLegal,
  LEGAL_PATH_KEY,
  LegalLoader,
  PayloadType,
  RenderLongLegalMessage,
} from "@quarvel/ui/library/legal";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PlanDiscount } from "../plans";

export const legalModalTestId = {
  container: getGeneratedTestID("container", "legal_modal"),
  legalTextWrapper: getGeneratedTestID("legal_text_wrapper", "legal_modal"),
  modalHeader: getGeneratedTestID("modal_header", "legal_modal"),
  modalCloseButton: getGeneratedTestID("modal_close_button", "legal_modal"),
};

/**
 * With neither discounts nor longLegalPath the sheet has just its header and an empty container.
 * Visibility belongs to the caller, who has to answer onClose by making isVisible false.
 */
interface PlanLegalSheetProps {
  title: string;
  isVisible: boolean;
  onClose: () => void;
  discounts?: PlanDiscount[];
  longLegalPath?: string;
}

/** A plan's discounts, and the terms under which it has them. */
export const PlanLegalSheet = ({
  title,
  isVisible,
  onClose,
  discounts = [],
  longLegalPath,
}: PlanLegalSheetProps) => (
  <Sheet isVisible={isVisible} headerText={title} onCloseModal={onClose}>
    <View testID={legalModalTestId.container}>
      <ModalDiscountsList discounts={discounts} />
      {discounts.length > 0 && !!longLegalPath && <LineDivider style={placed.divider} />}
      {!!longLegalPath && <ModalLongLegal path={longLegalPath} />}
    </View>
  </Sheet>
);

/**
 * The index in the key keeps two discounts with the same title apart. An empty list draws nothing.
 */
export const ModalDiscountsList = ({ discounts }: { discounts: PlanDiscount[] }) =>
  discounts.map((discount, index) => (
    <DiscountListItem key={`${discount.title}${index}`} discount={discount} />
  ));

/**
 * Without a discountAmount the amount column stays empty but keeps its width. Sign -, dollar $ and
 * amount 10 give -$10. A discount without an icon gets the one named Offer.
 */
export function DiscountListItem({ discount: { icon, title, discountAmount } }: { discount: PlanDiscount }) {
  const styles = useStyles();
  const { sign = "", dollar = "", amount = "" } = discountAmount ?? {};
  // The columns share the width 1 to 6 to 2.8, together 9.8: in a row 392 wide they get 40, 240
  // and 112.
  return (
    <View accessible style={styles.discount}>
      <View style={{ flex: 1 }}>
        <MyQuarvelIconByName name={icon ?? "Offer"} width={24} />
      </View>
      <View style={{ flex: 6 }}>
        <Words styleName="bodyBaseRegular" text={title} />
      </View>
      <View style={{ flex: 2.8 }}>
        <Text styleName="bodyBaseRegular" text={`${sign}${dollar}${amount}`} customStyle={styles.amount} />
      </View>
    </View>
  );
}

/**
 * The route is the same for any plan; what tells the texts apart is the path, sent under
 * LEGAL_PATH_KEY in the second argument.
 */
export function ModalLongLegal({ path }: { path: string }) {
  const route = servicePath(API_ROUTES.DEVICE_UPGRADE.generalLegal);
  return (
    <View testID={legalModalTestId.legalTextWrapper} style={placed.legal}>
      <LegalLoader
        load={() => fetchGeneralLongLegal(route, { [LEGAL_PATH_KEY]: path })}
        placeholder={<ModalLegalLoader />}
      >
        {(payload) => <RenderLongLegalMessage type={PayloadType.HTML} payload={payload} />}
      </LegalLoader>
    </View>
  );
}

/** Stands in the text's place while it loads. */
export function ModalLegalLoader() {
  // The bars have no content, so without their minHeight they would collapse to nothing. The outer
  // view takes the height of the window, which gives the sheet its size before the text arrives.
  const styles = useStyles();
  return (
    <View style={{ height: WINDOW_HEIGHT }}>
      <ShimmerEffect>
        <View style={styles.bars}>
          <View style={[styles.bar, { minHeight: Space._2Xl }]} />
          <View style={[styles.bar, { minHeight: Space._3Xl }]} />
        </View>
      </ShimmerEffect>
    </View>
  );
}

interface LineDividerProps {
  style?: StyleProp<ViewStyle>;
  color?: string;
  testID?: string;
}

/**
 * A given color wins over the theme's stroke, yet the hook runs either way, because hooks can't be
 * called conditionally. The two accessibility props keep this mere decoration from screen readers.
 * style comes last, so a caller can also override the height of 1.
 */
export function LineDivider({ style, color, testID }: LineDividerProps) {
  const stroke = useColors("uiGenericStrokeOpaque");
  return (
    <View
      testID={testID}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[{ height: 1, backgroundColor: color ?? stroke }, style]}
    />
  );
}

const placed = StyleSheet.create({
  divider: { marginVertical: Space.md },
  // The text brings an inset of its own.
  legal: { marginHorizontal: -Space.lg },
});

const useStyles = getStylesWithColorsHook((colors) => ({
  discount: { flexDirection: "row", alignItems: "center", paddingVertical: Space.xs },
  amount: { textAlign: "right", color: colors.textSuccess },
  bars: { gap: Space.sm, paddingHorizontal: Space.lg },
  bar: { borderRadius: BorderRadius._8, backgroundColor: colors.grays200 },
}));
