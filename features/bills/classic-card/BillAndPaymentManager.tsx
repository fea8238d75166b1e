/*
 * Holds the state of the bill card: which account is chosen and which one is rolling out. From
 * these it shows either a list of all accounts or a single service with its header, content,
 * footer and actions. Choosing in the list or the switcher goes through one function, which also
 * sets up the roll. The roll's end clears the previous service, and clearing the chosen account
 * leads back to the list where there is one.
 */
import { accountOverviewModel } from "@quarvel/features/account-overview/analytics";
import { openAutopayOf, useParkedLink } from "@quarvel/features/bills/links";
import type { BillCardData, BillService } from "@quarvel/features/bills/model";
import {
  type BillLabels,
  billLabels,
  isCombinedUnlinked,
  isMainUnifiedCard,
  useCurrentServices,
} from "@quarvel/features/bills/wording";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { RoundCard } from "@quarvel/ui/library/choice/cards";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { BillAndPayActionList } from "./BillAndPayActionList";
import { BillAndPaymentContent } from "./BillAndPaymentContent";
import { BillAndPaymentFooter } from "./BillAndPaymentFooter";
import { BillAndPaymentHeader } from "./BillAndPaymentHeader";
import { ServiceSwitcher } from "./ServiceSwitcher";
import { billAndPaymentsListIds } from "./testIds";
import { useBillLinks } from "./useBillLinks";
import { useSharedCardData } from "./useSharedCardData";

/** The classic home's bill card: one service at a time. With a combined bill all accounts come first, in a list. */
export default function BillAndPaymentManager(delivered: BillCardData) {
  // From here on the card carries the services that the hook returns, so that the shared data, the
  // links and the list all work on the same ones.
  const card = { ...delivered, services: useCurrentServices(delivered.services) };
  const { services = [] } = card;
  const labels = billLabels(card.labels, card.redesignLabels, card.cardLabels, card.cardRuduLabels);
  // Keeps the account number rather than the service, so the choice is looked up afresh when the
  // services are replaced by newer objects.
  const [chosenBan, setChosenBan] = useState<string>();
  // Set only while an amount rolls; undefined means that the balance stands still.
  const [previous, setPrevious] = useState<BillService>();
  useSharedCardData(card);
  // A parked link first brings its service into view, then opens that service's autopay. It does
  // not set a previous service, so it starts no roll.
  useParkedLink("home", services, (service) => {
    setChosenBan(service.accountNumber);
    void openAutopayOf(service);
  });

  // The list needs at least two services, one or more of them combined.
  const hasList =
    services.length > 1 && services.some(({ combinedAccountType }) => combinedAccountType === "Combined");
  // With no choice, or one that is no longer among the services, two accounts with a combined one
  // give undefined and so the list; two without give the first.
  const current =
    services.find(({ accountNumber }) => accountNumber === chosenBan) ?? (hasList ? undefined : services[0]);
  // Choosing the service already shown starts no roll. Coming from the list there is no current
  // service, so previous becomes undefined and the balance simply appears.
  const changeService = (service: BillService) => {
    if (service !== current) setPrevious(current);
    setChosenBan(service.accountNumber);
  };

  // The early returns must stay below all the hooks above, which have to run on every render.
  if (services.length === 0) return null;
  if (!current) return <BillAndPaymentList {...{ card, labels, changeService }} />;
  return (
    <Frame title={card.cardTitle}>
      <BillAndPayment
        card={card}
        service={current}
        labels={labels}
        roll={previous && { previous, onEnd: () => setPrevious(undefined) }}
      />
      {hasList && <TextLink title={labels.allAccountsLabel} onPress={() => setChosenBan(undefined)} />}
      <ServiceSwitcher {...{ services, changeService, labels }} currentService={current} />
    </Frame>
  );
}

interface ServiceProps {
  card: BillCardData;
  service: BillService;
  labels: BillLabels;
  roll?: { previous: BillService; onEnd: () => void };
  isListed?: boolean;
}

function BillAndPayment({ card, service, labels, roll, isListed = false }: ServiceProps) {
  // Each service shown gets its own links, so in the list the loading states belong to one card
  // each.
  const links = useBillLinks(card, service, { pageVisit: accountOverviewModel({}) });
  // Cards in the list never offer the switcher; a single card does so only when there is another
  // service to go to.
  const canSwitch = !isListed && (card.services?.length ?? 0) > 1;
  return (
    <View style={styles.service}>
      <BillAndPaymentHeader {...{ service, labels, canSwitch }} tooltip={card.tooltip} />
      <BillAndPaymentContent {...{ service, labels, links, roll }} />
      <BillAndPaymentFooter service={service} links={links} />
      {!isListed && !isMainUnifiedCard(service) && (
        <BillAndPayActionList
          {...{ service, labels, links }}
          lists={card.redesignLabels}
          style={styles.actions}
        />
      )}
    </View>
  );
}

/**
 * Needs no roll or links from above: each listed card makes its own links and stands still.
 */
interface ListProps extends Pick<ServiceProps, "card" | "labels"> {
  changeService: (service: BillService) => void;
}

/**
 * Only the first card carries the title, so it reads as the heading of the whole list. The link
 * below a card opens that service alone, where its actions are; an unlinked service has none and
 * gets no link.
 */
const BillAndPaymentList = ({ card, labels, changeService }: ListProps) => (
  <View testID={billAndPaymentsListIds.rootView}>
    {card.services?.map((service, index) => (
      <Frame key={service.accountNumber} title={index === 0 ? card.cardTitle : undefined}>
        <BillAndPayment {...{ card, service, labels }} isListed />
        {!isCombinedUnlinked(service) && (
          <TextLink title={labels.moreActionsLabel} onPress={() => changeService(service)} />
        )}
      </Frame>
    ))}
  </View>
);

/**
 * The title and children reach RoundCard through the spread, so a new prop here would be passed on
 * as well.
 */
function Frame(card: { title: string | undefined; children: ReactNode }) {
  const hasDarkBackground = useSkeletonSelector<boolean | undefined>((state) => state.hasDarkBackground);
  return <RoundCard {...card} hasDarkBackground={hasDarkBackground} containerCustomStyle={styles.place} />;
}

function TextLink({ title, onPress }: { title: string; onPress: () => void }) {
  const { BLUE } = useColors();
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <TextWithStyle text={title} styleName="bodyMedium" customStyle={{ color: BLUE, textAlign: "center" }} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: Spacing.L, marginVertical: Spacing.S / 2 },
  service: { gap: Spacing.M },
  // The rows bring the card's inset themselves.
  actions: { marginHorizontal: -Spacing.M, marginTop: -Spacing.XS, marginBottom: -Spacing.M },
  link: { marginTop: Spacing.XS, marginBottom: -Spacing.XS, paddingVertical: Spacing.S },
});
