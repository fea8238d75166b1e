/*
 * Builds the headers of the add-payment flow: one for the page of options, one for the forms, and
 * one for the steps between. The options page looks different when it manages stored methods than
 * when another page opened it to pick one. For steps, a feature flag chooses between a progress
 * bar with a cancel button and a plain back arrow, whose click is reported with the page it leads
 * to.
 */
import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { featureFlagsManager } from "@quarvel/core/flags";
import { addFlow, type SelectPaymentMethodParams } from "@quarvel/features/payments/add-flow";
import {
  LinkName,
  PaymentPageDestinationUrl,
  routeNameToPageType,
} from "@quarvel/features/payments/analytics";
import { FlowID, AddPaymentMethodStackScreenName as Screen } from "@quarvel/features/payments/model";
import { getHeaderLeftButton, type HeaderOptions } from "@quarvel/frame/navigation/headers/app-header";
import {
  CancelNavigationButton,
  cancelGoingBack,
  flatBackground,
} from "@quarvel/frame/navigation/headers/builders";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { ProgressBarHeader } from "@quarvel/ui/library/progress-header";
import { useIsFocused, useNavigation } from "@react-navigation/native";
import { addPaymentFlowCancelPress, OPENER_URLS, type StepNavigation } from "./leaveAddFlow";
import { text } from "./texts";
import { useLabel } from "./useLabel";

const AddPaymentMethodHeaderBackground = flatBackground("FLOATING_CARD", {});

const PLAIN = {
  headerShown: true,
  headerRightShown: false,
  headerBackground: AddPaymentMethodHeaderBackground,
};

export function selectPaymentMethodOptionsBuilder(
  params: SelectPaymentMethodParams | undefined,
): HeaderOptions {
  // Missing parameters land here too, since undefined is not the managing flow: the page then gets
  // a Cancel button and the title for selecting.
  if (params?.flowID !== FlowID.MANAGE_PAYMENT_METHODS) {
    // The page reports its closing itself, so this is no step back.
    const headerLeft = () => <CancelNavigationButton onPress={rootNavigation.pop} />;
    return { ...PLAIN, title: text("addMethod.selectTitle"), headerLeft };
  }
  // When managing, the back arrow is reported as leading to the account page, as the selection
  // page is then the first of its flow.
  const linkClickData = {
    linkPosition: LinkPosition.BODY,
    linkName: LinkName.BACK_ARROW,
    linkDestinationUrl: PageUrl[PageName.ACCOUNT],
  };
  return {
    ...PLAIN,
    title: text("addMethod.manageTitle"),
    headerLeft: getHeaderLeftButton({ linkClickData }),
  };
}

/** Cancel on the left; the form puts its save button on the right. */
export const formOptionsBuilder = (title: string): HeaderOptions => ({
  title,
  headerShown: true,
  headerBackground: AddPaymentMethodHeaderBackground,
  headerLeft: cancelGoingBack(),
  headerRight: () => null,
});

/** A step shows how far the flow has come, or else a way back. */
export function addPaymentMethodOptionsBuilder(
  progressFill: number,
  stepBefore: string | undefined,
): HeaderOptions {
  // Read at each call and not once at loading, so headers built later follow the flag's value at
  // that time.
  if (featureFlagsManager.getFeatureFlag("SVC_SHOW_ADD_PAYMENT_METHOD_PROGRESS")) {
    return {
      headerShown: true,
      shouldReplaceHeader: true,
      header: () => <ProgressHeader fill={progressFill} />,
    };
  }
  // Falsy in two cases: the step before was the selection page, or its route has no page type. The
  // link is then reported under the opener's address; in the autopay flow, a step after the
  // selection page reports `MANAGE_AUTOPAY`.
  const pageBefore = stepBefore !== Screen.SELECT_PAYMENT_METHOD_PAGE && routeNameToPageType(stepBefore);
  const linkClickData = {
    linkName: LinkName.BACK_ARROW,
    linkPosition: LinkPosition.HEADER,
    linkDestinationUrl: pageBefore
      ? PaymentPageDestinationUrl[pageBefore]
      : OPENER_URLS[addFlow.value.flowID],
  };
  return {
    ...PLAIN,
    title: " ",
    headerBackButtonShown: true,
    headerBackButtonOptions: { labelVisible: false, linkClickData },
  };
}

function ProgressHeader({ fill }: { fill: number }) {
  const navigation = useNavigation();
  // Screens lower in the stack stay mounted with their headers, so only the one in front may
  // render `StatusBarSigns`.
  const isFocused = useIsFocused();
  const label = useLabel();

  function cancel() {
    // With the flag off, cancel goes one step back and reports nothing here. With it on, the click
    // is reported and the whole flow is left through `leaveAddFlow`.
    if (!featureFlagsManager.getFeatureFlag("SVC_SHOW_LINK_BANK_ACCOUNT_TRUSTLY")) return navigation.goBack();
    addPaymentFlowCancelPress(navigation as StepNavigation);
  }

  return (
    <>
      {isFocused && <StatusBarSigns />}
      <ProgressBarHeader
        customProgressBarStyle={{ width: "65%" }}
        headerText={label("addPaymentFailedButtonCancelTitle")}
        onCancel={cancel}
        progress={fill}
      />
    </>
  );
}
