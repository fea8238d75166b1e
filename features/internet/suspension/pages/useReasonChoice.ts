import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import { toCents } from "@quarvel/core/utils/pure";
import { selectInternetInFocus } from "@quarvel/features/internet/details";
import { SuspensionStackScreens as Screens } from "@quarvel/features/internet/names";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useFetchAll, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { useEffect, useState } from "react";
import { getSuspensionReasonsList } from "../state";
import type { AccountBalance, Reason } from "../suspension";
import { getDravielAccountBalance } from "../suspensionService";

export type ReasonPageProps = ScreenProps<"SuspensionReasonCodePage">;

type DatesPage =
  typeof Screens.SELF_SERVICE_SUSPENSION_PAGE | typeof Screens.SELF_SERVICE_SUSPENSION_NATIVE_PAGE;

/** The reasons of the account in focus, and where the chosen one leads once the balance is known. */
export function useReasonChoice(navigation: ReasonPageProps["navigation"], datesPage: DatesPage) {
  const accountNumber = useAppSelector(selectInternetInFocus)?.accountNumber ?? "";
  const { data, hasError } = useFetchAll(
    [(signal) => getSuspensionReasonsList(accountNumber, signal)],
    [accountNumber],
  );
  const [list] = data ?? [];
  const [reason, setReason] = useState<Reason>();
  usePageLoad(list?.analytics?.pageLoad);

  // In its place: going back must not lead to a loader that never ends.
  useEffect(() => {
    if (hasError) navigation.replace(Screens.CALL_US_ERROR_PAGE);
  }, [hasError, navigation]);

  function goOn({ totalPastDueAmount }: AccountBalance) {
    if (!reason) return;
    if ((toCents(totalPastDueAmount) ?? 0) > 0)
      navigation.navigate(Screens.OVER_DUE_PAYMENT_PAGE, { ...list?.overdue, totalPastDueAmount });
    else if (reason.isSelfService === false)
      navigation.navigate(Screens.NON_SELF_SERVICE_SUSPENSION_PAGE, { ...list?.nonSelfService });
    else navigation.navigate(datesPage, { accountNumber, reasonCode: reason.id });
  }

  const ownPage = useOwnPage();
  const { send, state } = useSend(() => getDravielAccountBalance(accountNumber), {
    // Whoever comes back later may have paid by then: the next press asks for the balance anew.
    onSent: (balance) => ownPage.goOn(() => goOn(balance)),
  });
  return { list, reason, setReason, checkBalance: () => send(), state };
}
