/*
 * Lists the feed's support links that lead somewhere for this account, and follows the one that is
 * pressed. A link may open payment history, another screen of the app or a web address, tried in
 * that order. The filter and the press handler both ask screenOf, so a link is shown by the same
 * test that later decides where it goes. The only state is the link that is still loading.
 */
import { getAppDispatch, useAppSelector } from "@quarvel/core/store";
import { setSelectedAccount } from "@quarvel/features/home-network/household";
import { type InternetService, noticeOf } from "@quarvel/features/internet/details";
import { SuspensionStackScreens } from "@quarvel/features/internet/names";
import { selectIsSuspensionComing } from "@quarvel/features/internet/suspension";
import { PaymentHistoryScreenName } from "@quarvel/features/payments/model";
import { openPaymentHistory } from "@quarvel/features/payments/openers";
import { knownAccount } from "@quarvel/features/payments/service";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { screenFromServer } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import {
  getPageFromAEM,
  type InternetFeed,
  InternetSupportTabs,
  NavigationTypes,
  type SupportLink,
} from "./feed";
import { Section } from "./planSections";

/**
 * Gives a screen only for a native link whose page key is known. A web link gets undefined even if
 * it has a known key, and a native link with an unknown key falls back to its url, if it has one.
 */
function screenOf({ navigationType, pageKey }: SupportLink): string | undefined {
  const page = getPageFromAEM(pageKey);
  return navigationType === NavigationTypes.NATIVE && page !== InternetSupportTabs.UNDEFINED
    ? page
    : undefined;
}

function follow(
  link: SupportLink,
  { accountNumber, accountName, serviceAddress: address = "" }: InternetService,
  setIsLoading: (isLoading: boolean) => void,
) {
  // Settled once, because each branch below depends on it.
  const screen = screenOf(link);
  reportClick(link.analytics);
  if (screen === PaymentHistoryScreenName.PAYMENT_HISTORY && accountNumber) {
    // An empty account name counts as missing, hence || and not ??.
    const headerTitle = accountName || knownAccount(accountNumber).serviceName;
    // Not awaited: progress comes back through setIsLoading, which puts the spinner on the pressed
    // row.
    void openPaymentHistory({ accountNumber, headerTitle, isClassic: true, setIsLoading });
  } else if (screen) {
    // The tab shows the home that was chosen last, in any switcher.
    if (screen === NavigationTabs.DEVICES && accountNumber)
      getAppDispatch()(setSelectedAccount({ ban: accountNumber, address }));
    // The home has to be chosen before this call, so that the Devices tab finds the right one when
    // it opens.
    rootNavigation.navigate(screenFromServer(screen), { accountNumber, headerTitle: link.title });
  } else if (link.url)
    nativeFlowNavigationHandler.navigate({ url: link.url, requiresAuth: true, accountNumber });
}

export function SupportLinks({ feed, account }: { feed: InternetFeed; account: InternetService }) {
  // Holds the link object itself. The filters below keep the feed's objects as they are, so
  // comparing by identity marks just the pressed row.
  const [loading, setLoading] = useState<SupportLink>();
  const isComing = useAppSelector((state) => selectIsSuspensionComing(state, account.accountNumber));
  // False once the account tells of a notice, and also while a suspension is set that the account
  // doesn't show yet. Either one hides the link that starts a suspension; the other links stay.
  const canBeSuspended = !noticeOf(account) && !isComing;
  const links = (feed.supportLinks ?? [])
    .filter((link) => screenOf(link) || link.url)
    .filter(({ pageKey }) => canBeSuspended || pageKey !== SuspensionStackScreens.SUSPENSION_AEM_ENTRY);
  // Leaves out the heading too when no link passes the filters.
  if (links.length === 0) return null;
  return (
    <Section eyebrow={feed.supportEyebrow}>
      <Rows>
        {links.map((link) => (
          <Row
            key={link.title}
            icon={!!link.iconName && <MyQuarvelIconByName name={link.iconName} size={IconSize._MD} />}
            title={link.title}
            description={link.description}
            trailing={link === loading && <LoadingIndicator variation="spinner" size={IconSize._MD} />}
            onPress={() => follow(link, account, (isLoading) => setLoading(isLoading ? link : undefined))}
          />
        ))}
      </Rows>
    </Section>
  );
}
