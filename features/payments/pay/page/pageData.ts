import { getAppSelector, useAfterReturn } from "@quarvel/core/store";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { clearPaymentArrangementDate } from "@quarvel/features/payments/dates";
import type { BillingService, OneClickPaymentData } from "@quarvel/features/payments/model";
import { getOneClickPaymentData } from "@quarvel/features/payments/service";
import {
  billAndPaymentDispatch,
  billAndPaymentOneClickPaymentDataSelector,
  clearRewardPointsData,
  isPaying,
  setOneClickPaymentData,
} from "@quarvel/features/payments/state";
import { loginModule } from "@quarvel/frame/login/module";
import { realTimeUpdateService } from "@quarvel/frame/pages/real-time-updates";
import { onAppState } from "@quarvel/platform/app-state";
import { useNavigation } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef, useState } from "react";

export type PaymentPageData = OneClickPaymentData & { service: BillingService };

const storedData = () => getAppSelector(billAndPaymentOneClickPaymentDataSelector);

const isAbout = (data: OneClickPaymentData | undefined, accountNumber?: string): data is PaymentPageData =>
  accountNumber !== undefined && data?.service?.accountNumber === accountNumber;

/** A card that was put on file meanwhile is noted in the store, and leaves the account's record as it is. */
const isStored = (data: OneClickPaymentData | undefined) => storedData()?.service === data?.service;

/**
 * What the opener left for this page. It is read once, since other pages put other accounts into the store, and it
 * goes with the page: a browser's forward button brings that back without any opener. A newer answer takes its place.
 */
export function usePageData(accountNumber: string | undefined) {
  const [data, setData] = useState(storedData);
  const latest = useRef(data);

  useEffect(
    () => () => {
      const belongsToLaterPage = storedData() !== undefined && !isStored(latest.current);
      if (belongsToLaterPage) return;
      billAndPaymentDispatch(setOneClickPaymentData(undefined));
      billAndPaymentDispatch(clearRewardPointsData());
      clearPaymentArrangementDate();
    },
    [],
  );

  function renew(newer: PaymentPageData) {
    if (isStored(latest.current)) billAndPaymentDispatch(setOneClickPaymentData(newer));
    latest.current = newer;
    setData(newer);
  }

  return { data: isAbout(data, accountNumber) ? data : undefined, renew };
}

/** Whether the page shows what is due now. */
export type Figures = "current" | "asked" | "missing";

/**
 * The bill may have been paid elsewhere while the customer was away: whoever comes back after a while, or after any
 * change, gets new figures. A page that pays, or has paid, asks for none.
 */
export function useFigures(
  accountNumber: string,
  isSpent: boolean,
  onNewer: (data: PaymentPageData) => void,
) {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const [figures, setFigures] = useState<Figures>("current");
  const askedAt = useRef(Date.now());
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
    const longestAge = realTimeUpdateService.longestAge(Date.now() - TimeInMs.MINUTE) ?? 0;
    const isOld = Date.now() - askedAt.current > longestAge * TimeInMs.SECOND || figures === "missing";
    if (isOld && navigation.isFocused() && !isSpent && !isPaying.value) void ask();
  }
  const comeBack = useEffectEvent(askIfOld);
  useEffect(() => onAppState((state) => state === "active" && comeBack()), []);
  // For what was asked without a connection.
  useAfterReturn(askIfOld);
  useEffect(() => navigation.addListener("focus", comeBack), [navigation]);
  // A chat may lie over the page that it has paid the bill of.
  useEffect(() => realTimeUpdateService.subscribeToInvokeRefresh(comeBack), []);

  return { figures, askAgain: ask };
}
