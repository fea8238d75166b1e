import { useAppSelector } from "@quarvel/core/store";
import { selectIsGatewayRebooting } from "@quarvel/features/home-network/restart";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";

/** Reads a home whenever its page comes into view and when a restart ends; what a restarting gateway says is soon wrong. */
export function useWhenSettled(ban: string, read: () => unknown) {
  const isRebooting = useAppSelector(selectIsGatewayRebooting(ban));
  useFocusEffect(
    useCallback(() => {
      if (!isRebooting) read();
    }, [isRebooting, read]),
  );
}
