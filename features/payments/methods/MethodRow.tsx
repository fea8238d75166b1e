/*
 * Draws one payment method as a radio choice, with its picture, name, extra lines and a mark for
 * its state. The row holds no choice of its own: the parent says whether it is selected, refused
 * or being prepared, and hears of a press through onPress. Two things shape the look
 * independently: a feature flag decides between card and full-width row, and displayStyle decides
 * which name leads.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import type { PaymentProfile } from "@quarvel/features/payments/model";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { ExpiredNote } from "./ExpiredNote";
import { MethodPicture } from "./MethodPicture";
import { listTestIds as ids } from "./testIds";
import { text } from "./texts";

/**
 * The constant and the type share a name, so callers import one word for both the values and the
 * union 0 | 1.
 */
export const PaymentMethodsDisplayStyle = { DEFAULT: 0, AUTOPAY: 1 } as const;
export type PaymentMethodsDisplayStyle =
  (typeof PaymentMethodsDisplayStyle)[keyof typeof PaymentMethodsDisplayStyle];

interface MethodRowProps {
  method: PaymentProfile;
  displayStyle: PaymentMethodsDisplayStyle;
  isSelected: boolean;
  /** It still takes a press, to say why. */
  isRefused: boolean;
  /**
   * The page is getting ready to pay with this method; a spinner then takes the place of the
   * checkmark.
   */
  isPreparing: boolean;
  onPress: () => void;
}

/** A card of its own in the newer look, a full-width row in the older. */
export function MethodRow({
  method,
  displayStyle,
  isSelected,
  isRefused,
  isPreparing,
  onPress,
}: MethodRowProps) {
  const colors = useColors();
  const isCard = useFeatureFlagEnabled("SVC_ENABLE_ACCOUNT_LANDER");
  const arePointsOn = useFeatureFlagEnabled("SVC_ENABLE_REWARDS_POINTS");
  const { methodName, methodSubLabel } = method;
  const isAutopay = displayStyle === PaymentMethodsDisplayStyle.AUTOPAY;
  // An eligible method shows the points line in the DEFAULT style in either look, but in the
  // AUTOPAY style only in the older, full-width look.
  const hasPoints = arePointsOn && method.rewardsInfo?.rewardsEligible && !(isAutopay && isCard);
  const secondLine = { styleName: "bodySmRegular", customStyle: { color: colors.textBodySubtle } } as const;
  // Both branches set the same two colours, so a row that loses its selection goes back fully. An
  // unselected full-width row gets no background and shows what lies behind it.
  const look = isSelected
    ? { backgroundColor: colors.uiListBackplateActive, borderColor: colors.uiBorderActive }
    : {
        backgroundColor: isCard ? colors.uiContainersNested : undefined,
        borderColor: colors.uiContainersStroke,
      };

  // A refused row is only dimmed, never disabled, since its press brings up the reason. Its 0.6
  // wins over the 0.8 of a press, so it doesn't brighten under the finger. In the autopay style
  // the sublabel takes the heading's place and isn't repeated below; without a sublabel the name
  // is the heading there too.
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      aria-busy={isPreparing}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        isCard ? styles.card : styles.fullWidth,
        isSelected && !isCard && styles.marked,
        look,
        { opacity: isRefused ? 0.6 : pressed ? 0.8 : 1 },
      ]}
      testID={ids.selectPaymentMethodTestId}
    >
      {/* The autopay look shows no name, which tells two accounts of one bank apart. */}
      <View {...(isAutopay && methodSubLabel && { role: "img", "aria-label": methodName })}>
        <MethodPicture icon={method.methodIcon} />
      </View>
      <View style={styles.words}>
        <Text
          styleName="headingXsMedium"
          testID={ids.methodNameTestId}
          text={(isAutopay && methodSubLabel) || methodName}
        />
        {!isAutopay && Boolean(methodSubLabel) && (
          <Text {...secondLine} testID={ids.methodSubTestTestId} text={methodSubLabel} />
        )}
        {hasPoints && (
          <Text {...secondLine} testID={ids.withPointsSubtextTestId} text={text("methodChoice.withPoints")} />
        )}
        {method.expired && <ExpiredNote />}
      </View>
      {isPreparing ? (
        <ActivityIndicator aria-hidden color={colors.iconLink} size={25} />
      ) : (
        isSelected && <MyQuarvelIcons.Checkmark color={colors.iconLink} size={24} />
      )}
    </ChoicePressable>
  );
}

/**
 * The full-width row draws only its bottom line, so marked adds the top one to frame a selected
 * row on both sides. A card has all four borders already and goes without it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.sm,
  },
  card: {
    marginBottom: Space.sm,
    paddingHorizontal: Space.md,
    borderWidth: 1,
    borderRadius: BorderRadius._16,
  },
  fullWidth: { paddingHorizontal: Space.lg, borderBottomWidth: 1 },
  marked: { borderTopWidth: 1 },
  words: { flex: 1, gap: Space._3Xs },
});
