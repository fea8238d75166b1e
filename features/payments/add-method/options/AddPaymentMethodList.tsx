/*
 * Lists the ways to add a payment method and starts the one that is pressed. The flow says which
 * kinds are accepted, and the store says how often the bank link was counted; from both, each row
 * gets an obstacle or none. A press goes through `useSend` to `onChoosePaymentMethodSelect`, which
 * navigates or launches the bank link, and the pressed row shows a spinner meanwhile.
 */
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { addFlow } from "@quarvel/features/payments/add-flow";
import { isPaymentMethodEnabled } from "@quarvel/features/payments/methods";
import { AddMethodId, type AddOption } from "@quarvel/features/payments/model";
import { trustlyFailureCountSelector } from "@quarvel/features/payments/state";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import { MAX_TRUSTLY_FAILURE_COUNT } from "../bank-link/trustly";
import { text } from "../texts";
import { isKnownOption, leadsToBankLink, onChoosePaymentMethodSelect } from "./chooseOption";

interface AddPaymentMethodListProps {
  paymentMethodList: AddOption[];
  displayIcon?: boolean;
}

export function AddPaymentMethodList({ paymentMethodList, displayIcon = false }: AddPaymentMethodListProps) {
  const { acceptCheck, acceptCreditCard } = addFlow.useValue();
  // Blocked from the limit itself on: a count equal to `MAX_TRUSTLY_FAILURE_COUNT` is already
  // enough.
  const isLinkBlocked = useAppSelector(trustlyFailureCountSelector) >= MAX_TRUSTLY_FAILURE_COUNT;
  // Kept because `isSending` is one flag for the whole list. The row compares its option with this
  // one by identity, so the spinner appears on that row alone.
  const [pressed, setPressed] = useState<AddOption>();
  const { send, isSending } = useSend(async (option: AddOption) => {
    setPressed(option);
    await onChoosePaymentMethodSelect(option, paymentMethodList, isLinkBlocked);
    // The empty first place means success: choosing has no service error of its own to hand back,
    // and the pair is the result's usual shape.
    return [undefined, option];
  });

  // Acceptance is checked first, so an option that is both not accepted and blocked is shown as
  // not accepted, and its row is disabled.
  function obstacleOf(option: AddOption) {
    if (!isPaymentMethodEnabled(option.methodId, acceptCheck, acceptCreditCard)) return "notAccepted";
    return isLinkBlocked && leadsToBankLink(option, paymentMethodList) ? "linkBlocked" : undefined;
  }

  // Options that the app cannot handle are filtered out before rows are made. The method's id
  // serves as key, so it has to be unique within the list.
  return (
    <View style={styles.list}>
      {paymentMethodList.filter(isKnownOption).map((option) => (
        <OptionRow
          key={option.methodId}
          hasIcon={displayIcon}
          isBusy={isSending && option === pressed}
          obstacle={obstacleOf(option)}
          onPress={() => send(option)}
          option={option}
        />
      ))}
    </View>
  );
}

interface OptionRowProps {
  option: AddOption;
  hasIcon: boolean;
  isBusy: boolean;
  /**
   * The values double as the ends of text keys, such as `addMethod.linkBlocked`, so renaming one
   * means renaming its text. They also act differently: "notAccepted" disables the row, while
   * "linkBlocked" leaves it pressable, and `onChoosePaymentMethodSelect` then returns without
   * launching the link.
   */
  obstacle?: "notAccepted" | "linkBlocked";
  onPress: () => void;
}

/**
 * Shows one option and its state. An obstacle outweighs a press in the opacity, 0.6 against 0.8,
 * and adds a line of explanation. At the right end a busy row has the spinner, a free one the
 * chevron, and one with an obstacle nothing.
 */
function OptionRow({ option, hasIcon, isBusy, obstacle, onPress }: OptionRowProps) {
  const colors = useColors();
  // Anything but a card gets the bank icon, including options that merely hold a list of further
  // ones.
  const Icon =
    option.methodId === AddMethodId.CREDIT_OR_DEBIT_CARD ? MyQuarvelIcons.CreditCard1 : MyQuarvelIcons.Bank;

  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={obstacle === "notAccepted"}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: colors.uiContainersNested, borderColor: colors.uiContainersStroke },
        { opacity: obstacle ? 0.6 : pressed ? 0.8 : 1 },
      ]}
    >
      {hasIcon && (
        <View style={[styles.square, { backgroundColor: colors.uiRibbonBackgroundGray }]}>
          <Icon color={colors.iconNeutral} size={24} />
        </View>
      )}
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={option.methodName} />
        {obstacle && <Text styleName="bodySmRegular" text={text(`addMethod.${obstacle}`)} />}
      </View>
      {isBusy ? (
        <ActivityIndicator aria-hidden color={colors.iconLink} size={20} />
      ) : (
        !obstacle && <MyQuarvelIcons.ChevronRight color={colors.iconLink} size={20} />
      )}
    </Pressable>
  );
}

/**
 * `flex: 1` on the words takes up the free width, which keeps the spinner or chevron at the right
 * edge.
 */
const styles = StyleSheet.create({
  list: { gap: Space.sm },
  row: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingHorizontal: Space.md,
    paddingVertical: Space.sm,
    borderWidth: 1,
    borderRadius: BorderRadius._8,
  },
  square: { padding: Space.xs, borderRadius: BorderRadius._8 },
  words: { flex: 1, gap: Space._3Xs },
});
