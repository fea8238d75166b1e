/*
 * Builds header options for choosing, adding, editing and managing payment methods. Screens steer
 * their headers through params(), which the builders read as they run, while a flag picks between
 * two headers for editing. Larger pieces come from headerPart by name and are looked up only when
 * the header is drawn.
 */
import { LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { getHeaderLeftButton } from "@quarvel/frame/navigation/headers/app-header";
import { type HeaderOptions, headerPart } from "@quarvel/frame/navigation/headers/registry";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { cancelGoingBack } from "./cancelButtons";
import { FLAT, params } from "./common";
import { flagAtFirstUse } from "./flagAtFirstUse";
import { AddPaymentMethodHeaderBackground } from "./headerBackgrounds";
import { text } from "./texts";

const MANAGE_PAYMENT_METHODS = "manage_payment_methods";
const BANK_LOADING_PAGE = "makePaymentAddBankAccountLoadingPage";
/**
 * Nothing is read from the flag here, only at the first call of isAccountLanderOn. That answer,
 * false included, then holds for as long as the module stays loaded.
 */
const isAccountLanderOn = flagAtFirstUse("SVC_ENABLE_ACCOUNT_LANDER");

export function selectPaymentMethodOptionsBuilder(): HeaderOptions {
  // Any other flowID, or none, counts as selecting: that gives the selecting title and a plain
  // cancel button, and linkClickData goes unused.
  const isManaging = params().flowID === MANAGE_PAYMENT_METHODS;
  const linkClickData = {
    linkPosition: LinkPosition.BODY,
    linkName: "Back_Arrow",
    linkDestinationUrl: PageUrl[PageName.ACCOUNT],
  };
  return {
    title: text(
      `billAndPaymentZidaruduLabels.${isManaging ? "managePaymentMethods" : "selectPaymentMethod"}`,
    ),
    headerLeft: isManaging ? getHeaderLeftButton({ linkClickData }) : cancelGoingBack(),
    headerShown: true,
    headerTransparent: true,
    headerRightShown: false,
  };
}

/** Cancel on the left, saving on the right; the screen steers the button through its parameters. */
export function addCreditCardOptionsBuilder(): HeaderOptions {
  // These values are copied into the options, so the button changes its label, spinner or disabled
  // state only when the builder runs again with new parameters.
  const { saveButtonLabel, saveButtonPressed, saveButtonDisabled, saveButtonDisablePressed, showSpinner } =
    params();
  const saveSection = {
    saveButtonLabel,
    saveButtonPressed,
    saveButtonDisabled,
    saveButtonDisablePressed,
    showSpinner,
  };
  return {
    headerShown: true,
    headerTransparent: true,
    headerLeft: cancelGoingBack(),
    headerRight: () => {
      // Looking the part up at drawing time lets its feature register after these options were
      // built. Until then the right side stays empty.
      const SavePaymentMethodSection = headerPart("SavePaymentMethodSection");
      return (
        SavePaymentMethodSection && <SavePaymentMethodSection {...saveSection} maxFontSizeMultiplier={1} />
      );
    },
  };
}

export const payWithBankAccountOptionsBuilder = addCreditCardOptionsBuilder;

export const editPaymentMethodsOptionsBuilderZidarudu = addCreditCardOptionsBuilder;

export const editPaymentMethodsOptionsBuilderLegacy = (): HeaderOptions => ({
  headerShown: false,
  headerRightShown: false,
  headerStyle: FLAT,
  headerBackButtonShown: false,
  headerBackButtonOptions: { labelVisible: false },
});

/**
 * Since the flag's answer is kept, the header can't switch between the two forms while the app
 * runs.
 */
export const editPaymentMethodsOptionsBuilder = (): HeaderOptions =>
  isAccountLanderOn() ? editPaymentMethodsOptionsBuilderZidarudu() : editPaymentMethodsOptionsBuilderLegacy();

export const managePaymentMethodsOptionsBuilder = (): HeaderOptions => ({
  headerShown: true,
  headerRightShown: false,
  headerStyle: FLAT,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false, linkClickData: params().linkClickData },
});

export function addPaymentMethodOptionsBuilder(): HeaderOptions {
  // This comes before the parameters are read: while the bank loading page is the current route,
  // the header is gone and none of the options below apply.
  if (rootNavigation.getCurrentRouteName() === BANK_LOADING_PAGE) return { headerShown: false };

  const { linkBackDestinationUrl, backButton, showProgress, progressFill, onPressCancel, cancelText } =
    params();
  return {
    headerShown: true,
    headerRightShown: false,
    headerBackground: AddPaymentMethodHeaderBackground,
    headerBackButtonShown: !showProgress,
    headerBackButtonOptions: {
      labelVisible: false,
      onPress: backButton,
      linkClickData: {
        linkName: "Back_Arrow",
        linkPosition: LinkPosition.HEADER,
        linkDestinationUrl: linkBackDestinationUrl,
        optionalData: {},
      },
    },
    ...(showProgress && {
      // Present only with showProgress; otherwise the spread adds no header key, and the back
      // button shows instead. The two never show together, as headerBackButtonShown is the
      // negation of the same value.
      header: () => {
        const ProgressBarHeader = headerPart("ProgressBarHeader");
        return (
          ProgressBarHeader && (
            <ProgressBarHeader
              progress={progressFill}
              onCancel={onPressCancel}
              headerText={cancelText}
              cancelDisabled={false}
              customProgressBarStyle={{ width: "65%" }}
            />
          )
        );
      },
    }),
  };
}
