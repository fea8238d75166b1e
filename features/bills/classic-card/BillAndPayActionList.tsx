/*
 * Lists the actions of a bill and decides what a press on each one does. The service's autopay
 * state picks one of two delivered lists, which is then filtered and drawn as rows. A row takes
 * its press handler from one of three places: a toast when autopay is unavailable, the links it
 * shares with the footer, or its own opener, which reports the click and then follows the action.
 * Following goes by the action's url first, then by its type and icon, and ends in a web link.
 */
import { AnalyticsManager, LinkPosition, PageName, PageUrl } from "@quarvel/core/analytics";
import { NativeUrl } from "@quarvel/core/types";
import { BILLING_SUPPORT, openWebLink, useOpener } from "@quarvel/features/bills/links";
import type { ActionLists, BillAction, BillService } from "@quarvel/features/bills/model";
import {
  type BillLabels,
  getBanInFocusServiceName,
  isAutoPayAccount,
  isCombinedUnlinked,
} from "@quarvel/features/bills/wording";
import {
  BillAndPayActionIcon,
  BillAndPayCustomUrls,
  NavigationTypes,
  PaymentHistoryScreenName,
} from "@quarvel/features/payments/model";
import {
  handleGenericGetDataError,
  openManagePaymentMethods,
  openPaymentHistory,
} from "@quarvel/features/payments/openers";
import { BillAndPayActionImage, showPaymentToast } from "@quarvel/features/payments/parts";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ActionButtonWithIcon } from "@quarvel/ui/library/buttons/analytics";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { billAndPaymentTestIds as ids } from "./testIds";
import type { BillLinks } from "./useBillLinks";

interface ActionListProps {
  service: BillService;
  lists: ActionLists | undefined;
  labels: BillLabels;
  links: BillLinks;
  /**
   * Lets the caller hide further actions by returning true for them; without it nothing more is
   * dropped.
   */
  isLeftOut?: (action: BillAction) => boolean;
  style?: StyleProp<ViewStyle>;
}

export function BillAndPayActionList({ lists, isLeftOut, style, ...context }: ActionListProps) {
  const { service, links } = context;
  // A payment row without a payment link would have no press handler, so it is left out of the
  // list.
  const leadsOn = ({ url }: BillAction) =>
    url !== BillAndPayCustomUrls.MAKE_PAYMENT || links.paymentLink !== undefined;
  const listed = isAutoPayAccount(service)
    ? lists?.billAndPayAutopayActionsList
    : lists?.billAndPayActionsList;
  // Filtering comes before drawing because the rows get their position from the filtered list. If
  // the first of four actions is dropped, the second gets index 0 and is drawn as the first, and
  // the last has index 2.
  const actions = listed?.filter((action) => leadsOn(action) && !isLeftOut?.(action));
  // Covers a missing list, an empty one and one that the filter has emptied. An unlinked service
  // of a combined bill gets no actions at all.
  if (!actions?.length || isCombinedUnlinked(service)) return null;
  return (
    <View style={style}>
      {actions.map((action, index) => (
        <ActionRow
          key={action.url}
          {...context}
          action={action}
          index={index}
          isLast={index === actions.length - 1}
        />
      ))}
    </View>
  );
}

interface RowProps extends Pick<ActionListProps, "service" | "labels" | "links"> {
  action: BillAction;
  index: number;
  isLast: boolean;
}

function ActionRow({ action, service, labels, links, index, isLast }: RowProps) {
  const { BLUE, DISABLED } = useColors();
  // The icon marks an autopay row here, not its url. The row stays visible without an autopay
  // link, but greyed out.
  const isDisabled = action.icon === BillAndPayActionIcon.AUTOPAY_ICON && !links.autoPayLink;
  // Called on every render, even when its result is not used, because hooks must run in the same
  // order each time.
  const own = useOpener(() => {
    report(action, service);
    return follow(action, service);
  });
  // The disabled case has to come first: an autopay url would otherwise match the shared links and
  // yield an undefined handler instead of the toast.
  const { open, isOpening } = isDisabled
    ? { open: () => showPaymentToast("warning", { title: labels.autopayIneligibleToast }), isOpening: false }
    : (sharedWithFooter(action, service, links) ?? own);

  return (
    <ActionButtonWithIcon
      text={action.text}
      textID={`${ids.bPActionButtonText}${index}`}
      buttonID={`${ids.bPActionButtonID}${index}`}
      isFirst={index === 0}
      isLast={isLast}
      leftIcon={
        <BillAndPayActionImage icon={isDisabled ? BillAndPayActionIcon.AUTOPAY_ICON_DISABLED : action.icon} />
      }
      rightIcon={<MyQuarvelIcons.ChevronRight size={Spacing.M} color={isDisabled ? DISABLED : BLUE} />}
      customStyles={{ textCustom: isDisabled && { color: DISABLED } }}
      showSpinner={isOpening}
      onPress={open}
    />
  );
}

/** A row and the footer's button that lead to the same page have one lock and show their spinners together. */
function sharedWithFooter(action: BillAction, service: BillService, links: BillLinks) {
  // Payment and autopay rows run the link's own onPress as it stands; only the bill details row
  // adds a report here.
  switch (action.url) {
    case BillAndPayCustomUrls.MAKE_PAYMENT:
      return { open: links.paymentLink?.onPress, isOpening: links.isPaymentLoading };
    case BillAndPayCustomUrls.SETUP_AUTOPAY:
    case BillAndPayCustomUrls.MANAGE_AUTOPAY:
      return { open: links.autoPayLink?.onPress, isOpening: links.isManageAutoPayLoading };
    case BillAndPayCustomUrls.BILL_DETAILS: {
      const open = () => {
        report(action, service);
        links.billDetails.open();
      };
      // The new open must follow the spread to replace the link's own, which it still calls after
      // reporting. The loading state is passed on unchanged.
      return { ...links.billDetails, open };
    }
    default:
      return undefined;
  }
}

/**
 * The known urls are tested before the type, so they work for custom actions too. A custom action
 * with any other url does nothing.
 */
function follow({ type, url, icon }: BillAction, service: BillService): unknown {
  const { accountNumber, serviceName, autoPayCTA, billingSupport } = service;
  if (url === PaymentHistoryScreenName.PAYMENT_HISTORY) {
    return openPaymentHistory({ accountNumber, headerTitle: serviceName, isClassic: true });
  }
  if (url === BillAndPayCustomUrls.MANAGE_PAYMENT_METHODS) {
    // When the service has a web address for autopay, it is the fallback if the payment methods
    // cannot be opened; otherwise the general error handler takes over.
    const onTheWeb = autoPayCTA?.defaultDomainUrl;
    return openManagePaymentMethods(accountNumber, undefined, {
      serviceName,
      linkClickData: {
        linkName: "Back_Arrow",
        linkPosition: LinkPosition.HEADER,
        linkDestinationUrl: PageUrl[PageName.HOME_PAGE],
      },
      onFailed: onTheWeb
        ? () => openWebLink({ handoffType: autoPayCTA.handoffType, ...onTheWeb }, accountNumber)
        : handleGenericGetDataError,
    });
  }
  if (url === BillAndPayCustomUrls.ZELVO_VA) return urlNavigationHandler.navigateToURL(NativeUrl.ZELVO_CHAT);
  if (type === NavigationTypes.CUSTOM) return undefined;
  // Ordinary links use nothing but their own url; only the billing support row takes in the
  // service's support settings.
  if (icon !== BillAndPayActionIcon.BILLING_SUPPORT_ICON) return openWebLink({ url }, accountNumber);
  // The || also passes over empty strings: with an empty url in the support settings the action's
  // own url is used, and if that is empty too, BILLING_SUPPORT.
  return openWebLink(
    { ...billingSupport, url: billingSupport?.url || url || BILLING_SUPPORT },
    accountNumber,
  );
}

const report = ({ text, url }: BillAction, service: BillService) =>
  AnalyticsManager.sendRNLinkClick({
    linkName: text,
    linkDestinationUrl: url,
    linkPosition: LinkPosition.BODY,
    optionalData: { banInFocusServiceName: getBanInFocusServiceName(service) },
  });
