/*
 * Puts two number port-in cards into the same frame: a divider above, the page's product key, and
 * a wrapper that shuts the card off while a trade-in answer is awaited. The factory builds one
 * component for each kit. Both read the shared page state, and an effect clears the port-in
 * selection when the answer changes in a way that shuts the card.
 */
import { clearNumberPortInSelection } from "@quarvel/features/buying/choice";
import { ScreenName, SelectedInstallment } from "@quarvel/features/buying/names";
import {
  AGNOSTIC_NUMBER_PORT_IN_TEST_ID,
  NumberPortInCard,
  type NumberPortInCardProps,
  NumberPortInFSCardNew,
} from "@quarvel/features/buying/number";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { outOfReach } from "@quarvel/platform/accessibility";
import { LineDivider } from "@quarvel/ui/library/layout";
import { Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { type ComponentType, useEffect } from "react";
import { View } from "react-native";
import type { DevicePageState } from "../devicePage";

/** A phone in installments may be cheaper with a trade-in: that is settled before the number is asked for. */
const isNumberAwaiting = ({
  selectedInstallment,
  isTradeInOffered,
  isAnyTradeInOptionSelected,
}: DevicePageState): boolean =>
  selectedInstallment === SelectedInstallment.MONTHLY && !!isTradeInOffered && !isAnyTradeInOptionSelected;

/**
 * Call this at module level only: each call makes a new component type, so calling it during a
 * render would remount the card and lose its state.
 */
const numberCard = (Card: ComponentType<NumberPortInCardProps>, inset = 0) =>
  function AgnosticNumberPortInCard(card: NumberPortInCardProps) {
    const line = useColors("NESTED_CARD_STROKE");
    const isDisabled = useSkeletonSelector(isNumberAwaiting);
    // Reduced to a boolean so that the effect below reruns only when the answer appears or
    // disappears, not when one option replaces another.
    const isAnswered = useSkeletonSelector((page: DevicePageState) => !!page.isAnyTradeInOptionSelected);
    const productKey = useSkeletonSelector((page: DevicePageState) => page.productKey);
    // biome-ignore lint/correctness/useExhaustiveDependencies: a trade-in that loads late takes no typed number away
    useEffect(() => {
      // Runs on mount and when isAnswered flips. With monthly payments and a trade-in offered,
      // withdrawing the answer turns isAnswered false and isDisabled true, so the selection is
      // cleared. If the offer only arrives later, isAnswered stays false, the effect does not run
      // and the number is kept.
      if (isDisabled) clearNumberPortInSelection(ScreenName.AGNOSTIC_PDP_PAGE);
    }, [isAnswered]);
    // The page's productKey comes after the spread, so it replaces one passed in the card's own
    // props.
    return (
      <>
        <LineDivider width="100%" color={line} />
        <View
          testID={AGNOSTIC_NUMBER_PORT_IN_TEST_ID}
          {...outOfReach(isDisabled)}
          pointerEvents={isDisabled ? "none" : "auto"}
          style={{ paddingHorizontal: inset, opacity: isDisabled ? Opacity.M : 1 }}
        >
          <Card {...card} productKey={productKey} />
        </View>
      </>
    );
  };

/** Its own inset is smaller than that of the page's other cards. */
export const AgnosticNumberPortInCard = numberCard(NumberPortInCard, Spacing.XS);
/**
 * No inset is passed, so this wrapper adds no side padding.
 */
export const AgnosticNumberPortInFSCard = numberCard(NumberPortInFSCardNew);
