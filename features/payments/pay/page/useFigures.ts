import { useAfterReturn } from "@quarvel/core/store";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import { isPaying } from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { onAppState } from "@quarvel/platform/app-state";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { isAbout, type PaymentPageData } from "./usePageData";

/** Whether the page shows what is due now. */
export type Figures = "current" | "asked" | "missing";

const { BILL_PAY_STATUS_CHANGED, AUTOPAY_OCCURRED, ORDER_OCCURRED } = UpdateTriggers;
const OF_BILLS: string[] = [BILL_PAY_STATUS_CHANGED, AUTOPAY_OCCURRED, ORDER_OCCURRED];

/** A name that the app doesn't know may be about a bill, too. */
function mayBeOfBills(trigger: string): boolean {
  // Web pages send the name in quotes.
  const name = trigger.replaceAll('"', "");
  return OF_BILLS.includes(name) || !(name in UpdateTriggers);
}

/**
 * The bill may have been paid elsewhere while the customer was away: whoever comes back after a while, or after any
 * change, gets new figures. A page that pays, or has paid, asks for none.
 */
export function useFigures(
  { service: { accountNumber }, askedAt: openedWith = 0 }: PaymentPageData,
  isSpent: boolean,
  onNewer: (data: PaymentPageData) => void,
) {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const [figures, setFigures] = useState<Figures>("current");
  const askedAt = useRef(openedWith);
  const takeIn = useEffectEvent(onNewer);

  async function ask() {
    const now = Date.now();
    askedAt.current = now;
    setFigures("asked");
    // Who comes back may have no session any more, but must not swipe meanwhile, either.
    await loginModule.sessionExpirationHandler.sessionCheckPromise;
    const [, data] = await getOneClickPaymentData(accountNumber);
    if (!isMounted.current || askedAt.current !== now) return;
    const isWhole = isAbout(data, accountNumber) && data.amountToPay !== undefined;
    setFigures(isWhole ? "current" : "missing");
    if (isWhole) takeIn(data);
  }

  function askIfOld() {
    const isOld =
      Date.now() - askedAt.current > TimeInMs.MINUTE ||
      realTimeUpdateService.hasChangedSince(askedAt.current);
    const isWanted = isOld || figures === "missing";
    if (isWanted && navigation.isFocused() && !isSpent && !isPaying.value) void ask();
  }
  const comeBack = useEffectEvent(askIfOld);
  const isFree = !isPaying.useValue() && !isSpent;
  // Another payment may have been answered while the page was loading, or while its own kept it from asking.
  useLayoutEffect(() => {
    if (isFree && realTimeUpdateService.hasChangedSince(askedAt.current)) comeBack();
  }, [isFree]);
  useEffect(() => onAppState((state) => state === "active" && comeBack()), []);
  // For what was asked without a connection.
  useAfterReturn(askIfOld);
  useEffect(() => navigation.addListener("focus", comeBack), [navigation]);
  // A chat may lie over the page that it has paid the bill of.
  useEffect(
    () =>
      realTimeUpdateService.subscribeToInvokeRefresh((trigger, isRepeated) => {
        if (!isRepeated || mayBeOfBills(trigger)) comeBack();
      }),
    [],
  );

  return { figures, askAgain: ask };
}
