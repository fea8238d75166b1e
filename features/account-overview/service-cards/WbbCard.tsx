/*
 * Shows a row for each internet service, with a status box where there is a notice, and the card's
 * links at the bottom. The services are also put in the store, in the same order as the rows,
 * because presses pass on a service's index. rowOf translates a service into the generic row of
 * ImageLeftButtonCardList, and StatusBox works out what to show from the service's notice and
 * details.
 */
import { useAppDispatch } from "@quarvel/core/store";
import {
  type InternetService,
  noticeOf,
  replaceDates,
  setAccountServicesList,
} from "@quarvel/features/internet/details";
import { ServiceStatusCard } from "@quarvel/features/security/service-status";
import { internetCardTestIds } from "@quarvel/features/wbb/card-links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { useColors, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { infoIconRound } from "@quarvel/ui/icons/info";
import { internetIcon } from "@quarvel/ui/icons/support";
import { ToastWarningIcon } from "@quarvel/ui/icons/toast";
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { BottomLinksContainer } from "./BottomLinksContainer";
import type { CardLink } from "./cardLinks";
import { ImageLeftButtonCardList, type RowItem } from "./ImageLeftButtonCardList";
import { followStatusAction, openInternetService, sendImpressionAnalytics } from "./internetPresses";
import { canBeOpened, isReactiveServiceEnabled, textWithSpacedNumbers } from "./internetService";
import { text } from "./texts";

export interface WbbCardData {
  eyebrow?: string;
  services?: InternetService[];
  links?: CardLink[];
}

/** The customer's internet services, a row for each home. */
export default function WbbCard({ data = {}, positionIndex }: CmsCard<WbbCardData>) {
  // data defaults to an empty object, so a card without content gets past this line and draws
  // nothing.
  const { eyebrow, services, links } = data;
  const dispatch = useAppDispatch();
  // The hub finds its service by the row's index in this list.
  useEffect(() => {
    if (services) dispatch(setAccountServicesList(services));
  }, [services, dispatch]);
  // Comes after the effect, since hooks must run before any return. An empty list is thus still
  // dispatched, whereas an undefined one leaves the store as it is.
  if (!services?.length) return null;

  return (
    <PageCard style={styles.card} testID={internetCardTestIds.container}>
      <ImageLeftButtonCardList
        eyeBrowText={eyebrow}
        cardsList={services.map(rowOf)}
        accessibilityId="WbbCard"
      />
      <BottomLinksContainer links={links} templateIndex={positionIndex} />
    </PageCard>
  );
}

/**
 * index has to be the service's place in the dispatched list, as the press handlers pass it on.
 */
function rowOf(service: InternetService, index: number): RowItem {
  const { accountName = "", accountNumber, serviceAddress, statusDetails } = service;
  // A cancelled service shows the title from its status details if there is one; the spoken label
  // keeps the account name even then. Both numbers and address are spaced for the labels only, not
  // for the visible texts.
  return {
    index,
    Icon: InternetGlobeIcon,
    titleText: (statusDetails?.status === "CANCELLED" && statusDetails.title) || accountName,
    subText1: accountNumber,
    subText2: serviceAddress,
    onPress: canBeOpened(service) ? () => openInternetService(service, index) : undefined,
    sendAnalytics: () => sendImpressionAnalytics(service, index),
    accessibilityLabels: {
      accessiblityTitleText: text("serviceCards.cardButton", { name: accountName }),
      accessiblitySubText1: text("serviceCards.accountNumber", {
        number: textWithSpacedNumbers(accountNumber),
      }),
      accessiblitySubText2: text("serviceCards.serviceAddress", {
        address: textWithSpacedNumbers(serviceAddress),
      }),
    },
    subContent: <StatusBox service={service} index={index} />,
  };
}

/**
 * A component and not a ready element, because the hook has to run while the row renders for the
 * icon to follow dark mode.
 */
const InternetGlobeIcon = () => internetIcon(false, useIsDarkMode());

const RedAlertIcon = () => <MyQuarvelIcons.ExclamationCircleFilled colorKey="iconUrgent" size={22} />;

function StatusBox({ service, index }: { service: InternetService; index: number }) {
  const infoColor = useColors("iconInfo");
  const notice = noticeOf(service);
  const details = service.statusDetails;
  // Both are needed: the notice picks the look, the details supply the text.
  if (!notice || !details) return null;

  // A canceled service gets its action text only along with a ctaLink, a suspended one only if
  // isReactiveServiceEnabled agrees, and a scheduled one has none.
  const looks = {
    canceled: { icon: <RedAlertIcon />, ctaText: details.ctaLink && details.ctaText },
    suspended: {
      icon: ToastWarningIcon({}, text("serviceCards.warningIcon"), 19, 22),
      ctaText: isReactiveServiceEnabled(details) ? details.ctaText : "",
    },
    scheduled: { icon: infoIconRound(infoColor, styles.infoIcon) },
  };
  // The look is spread first, so the props written after it hold for each kind of notice. The
  // description is rendered as HTML once replaceDates has worked on it.
  return (
    <ServiceStatusCard
      {...looks[notice]}
      renderHtml
      description={replaceDates(details)}
      onPress={() => followStatusAction(service, index)}
      testID={`${notice}ServiceStatusCard`}
    />
  );
}

/**
 * The card drops its own vertical padding because the heading, the rows and the links each bring
 * their spacing.
 */
const styles = StyleSheet.create({ card: { paddingVertical: 0 }, infoIcon: { width: 22, height: 22 } });
