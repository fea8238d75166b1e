import { MoveToCheckoutLoadingState } from "@quarvel/features/wbb/names";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";

/** Spins until the checkout covers the page, and is gone when the customer comes back. */
export function useCheckoutLoadSpinner(loadingState: MoveToCheckoutLoadingState): boolean {
  const [isSpinning, setIsSpinning] = useState(false);
  useEffect(() => {
    if (loadingState === MoveToCheckoutLoadingState.LOADING) setIsSpinning(true);
    if (loadingState === MoveToCheckoutLoadingState.FAILURE) setIsSpinning(false);
  }, [loadingState]);
  useFocusEffect(useCallback(() => setIsSpinning(false), []));
  return isSpinning;
}
