import { useAfterReturn, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { LoadingAction, selectWelcomeCenter } from "@quarvel/features/account-overview/state";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import {
  deleteWelcomeCenterCard,
  getWelcomeCenterCards,
} from "@quarvel/frame/pages/skeleton-page/account-overview";
import { dismissCard, useDismissedCards } from "@quarvel/frame/pages/skeleton-page/api";
import { useEffect, useState } from "react";
import type { WelcomeMessage } from "./WelcomeCenterCard";

export type Update = { state: "loading" } | { state: "failed" } | { state: "done"; at: number };

/** A message comes under the same name with other words, such as those of the next phone that can be upgraded. */
const markOf = ({ name, message }: WelcomeMessage) => `${name} ${message}`;

/** The short messages below the greeting, loaded anew after each change that they may tell of. */
export function useWelcomeMessages() {
  const dispatch = useAppDispatch();
  const { cards, phase } = useAppSelector(selectWelcomeCenter);
  const dismissed = useDismissedCards();
  const shown = cards.filter(
    (card: WelcomeMessage) => card.isDismissible === false || !dismissed.includes(markOf(card)),
  );
  const [last, setLast] = useState<Update>({ state: "loading" });

  async function load() {
    const haveCome = await dispatch(getWelcomeCenterCards());
    setLast(haveCome ? { state: "done", at: Date.now() } : { state: "failed" });
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: with the page, and then after each change
  useEffect(() => {
    void load();
    return realTimeUpdateService.subscribeToInvokeRefresh(() => void load());
  }, []);
  useAfterReturn(load);

  function dismiss(message: WelcomeMessage) {
    dispatch(deleteWelcomeCenterCard(message));
    void dismissCard(markOf(message));
  }

  const update: Update = phase === LoadingAction.LOADING ? { state: "loading" } : last;
  return { cards: shown, update, isAwaited: last.state === "loading", load, dismiss };
}
