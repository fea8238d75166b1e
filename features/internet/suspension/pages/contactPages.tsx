/*
 * Draws the pages on which the flow stops: when a reason can't be handled by the customer alone,
 * when a suspension was refused or could not be started, and when a balance is overdue. The three
 * pages take their wording from the route params or from fixed texts and hand it to `DeadEnd`,
 * which adds the contact footer and reports the page load together with the subtitle shown. Phone
 * number and analytics come from the reason list in the store, so both have to cope with there
 * being no list.
 */
import { AnalyticsManager, OptionalDataFields } from "@quarvel/core/analytics";
import { settings } from "@quarvel/core/config";
import { getAppSelector, useAppSelector } from "@quarvel/core/store";
import { selectInternetInFocus } from "@quarvel/features/internet/details";
import { SuspensionStackScreens as Screens } from "@quarvel/features/internet/names";
import { HelpOptions } from "@quarvel/features/internet/page";
import { NATIVE_FLOW_ID, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { type ComponentProps, useEffect, useState } from "react";
import { View } from "react-native";
import { selectReasonCodeList } from "../state";
import { overdueHtml } from "../suspension";
import { text, wordsOf } from "../texts";
import { ProgressBarModal } from "./ProgressBarModal";

/**
 * Reads the store inside the effect instead of subscribing, so the report goes out on mount and
 * again when `message` changes, but not when a reason list arrives later. Without a list or its
 * analytics nothing is sent.
 */
function useSendPageLoadAnalytics(message: string | undefined): void {
  useEffect(() => {
    const pageLoad = getAppSelector(selectReasonCodeList)?.analytics?.contactSupportPageLoadAnalytics;
    if (!pageLoad) return;
    // Copies instead of assigning, because `pageLoad` belongs to the store. The message is spread
    // last and so wins over a value the list may carry under the same key.
    const optionalData = { ...pageLoad.optionalData, [OptionalDataFields.DISPLAYED_MESSAGE]: message };
    AnalyticsManager.sendRNPageLoad({ ...pageLoad, optionalData });
  }, [message]);
}

/**
 * The carrier's number wins, and `careNumber` steps in when the list or its number is null or
 * undefined. An empty string would be kept, since `??` lets it through.
 */
export const ContactQuarvelFooter = () => (
  <HelpOptions
    title={text("suspension.needHelp")}
    chatMessage={text("suspension.chat")}
    callUsMessage={text("suspension.call")}
    phoneNumber={useAppSelector(selectReasonCodeList)?.phoneNumber ?? settings.careNumber}
  />
);

/** A page on which the flow ends without a suspension. */
function DeadEnd({ children, ...frame }: ComponentProps<typeof ProgressBarModal>) {
  useSendPageLoadAnalytics(frame.subTitle);
  return (
    <ProgressBarModal {...frame}>
      {children}
      <ContactQuarvelFooter />
    </ProgressBarModal>
  );
}

export const NonSelfServicePage = ({ route, navigation }: ScreenProps<"NonSelfServiceSuspensionPage">) => (
  <DeadEnd
    testID="NonSelfServiceSuspensionPage"
    {...wordsOf("nonSelfService", route.params)}
    footer={<Button variant="secondary" label={text("suspension.back")} onPress={navigation.goBack} />}
  />
);

const CALL_US_IDS = {
  testID: "CallUsErrorModal",
  subTitleIds: { view: "CallUsErrorBody", text: "CallUsErrorBodyText" },
};

export function CallUsErrorModal({ route: { params }, navigation }: ScreenProps<"CallUsErrorPage">) {
  // The presence of params tells the two cases apart. `useReview` passes an object even when it
  // has no words for the refusal, and `{}` is truthy, while `useReasonChoice` passes nothing when
  // the reasons could not be loaded.
  if (params) return <DeadEnd {...CALL_US_IDS} {...wordsOf("refused", params)} />;
  // Resetting leaves the reason page as the sole route, so going back can't return to this error.
  const startAgain = () => navigation.reset({ routes: [{ name: Screens.SUSPENSION_REASON_CODE_PAGE }] });
  return (
    <DeadEnd
      {...CALL_US_IDS}
      headerText={text("suspension.notStarted")}
      subTitle={text("suspension.notStartedHelp")}
      footer={<Button label={text("suspension.tryAgain")} onPress={startAgain} />}
    />
  );
}

export function OverduePaymentModal({ route, navigation }: ScreenProps<"OverDuePaymentPage">) {
  const page = wordsOf("overdue", route.params);
  const home = useAppSelector(selectInternetInFocus);
  // A list without this home, which may come meanwhile, must not have another account paid.
  const [accountNumber] = useState(home?.accountNumber);

  function makePayment() {
    // Whoever comes back from paying has the balance checked anew.
    navigation.popToTop();
    nativeFlowNavigationHandler.navigate({
      nativeFlowId: NATIVE_FLOW_ID.oneClickPayment,
      url: "/acctmgmt/passthrough/makepayment",
      accountNumber,
      requiresAuth: true,
    });
  }

  return (
    <DeadEnd
      testID="OverduePaymentModal"
      subTitleIds={{ view: "OverdueAmountBodyView", text: "OverdueAmountBodySubtitle" }}
      headerText={page.headerText}
      subTitle={page.subTitle}
      footer={<Button label={text("suspension.makePayment")} onPress={makePayment} />}
    >
      <View testID="OverdueAmountBodyPastDueView">
        <HtmlRenderContent htmlText={overdueHtml(page)} />
      </View>
    </DeadEnd>
  );
}
