/*
 * Renders the home-network cards with fixed sample data, as scenes with names. Two components lay
 * the cards out on a grey scrolling page, and each scene puts one of them into the app. One scene
 * goes a step further and presses a button after rendering, so that the list of homes is open. The
 * press handlers do nothing, so nothing on the page changes through them.
 */
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { ScrollView, View } from "react-native";
import {
  AssociatedPlanCard,
  BanSwitcher,
  BottomRibbonFooter,
  CommonCardContainer,
  CommonCardContent,
  CommonCardCta,
  DataUsageProgressBar,
  DataUsageTrend,
  DeviceDataUsageCard,
  GenericCardCarousel,
  Graphic,
  Promo,
  UNLIMITED_DATA,
} from ".";

/**
 * There must be at least two, since the switcher shows nothing for a single home.
 */
const homes = [
  { ban: "318851140", address: "907 Larkspur Avenue, Austin" },
  { ban: "318851157", address: "23 Heron Point Road, Wimberley" },
];
/**
 * Goes to the device card beside its own numbers. The share of 33 is typed in by hand to fit: 14.1
 * of 42.7 GB is 33.02 percent.
 */
const share = { totalUsage: "42.7 GB", percentOfTotalMessage: "of total usage", isConnectedDeviceCard: true };

/**
 * The trends cover a rise laid out horizontally and a fall in the default layout. The two content
 * cards differ too: one has a badge and a chevron, the other a spinner over a skeleton.
 */
function Cards() {
  return (
    <ScrollView style={{ backgroundColor: useColors("uiRibbonBackgroundGray") }}>
      <View style={{ margin: Space.md, gap: Space.xs }}>
        <BanSwitcher accounts={homes} onBanChange={() => {}} />
        <DeviceDataUsageCard
          {...share}
          deviceLabel="Living room TV"
          deviceType="tv"
          actualUsage="14.1 GB"
          percentOfTotal={33}
        />
      </View>
      <CommonCardContainer>
        <CommonCardContent
          badge={{ text: "Online", type: "badgeSecondarySuccess" }}
          title="Home internet"
          text="Fiber 1000"
          showChevron
          onPress={() => {}}
        >
          <DataUsageTrend usage="312" unit="GB" change={12} label="Last 7 days" layout="horizontal" />
        </CommonCardContent>
        <CommonCardCta label="[[X]] connected devices" devicesConnected={14} iconName="Devices" />
        <CommonCardCta label="Restart your gateway" iconName="Sync" />
      </CommonCardContainer>
      <CommonCardContainer>
        <CommonCardContent title="Usage" showSpinner>
          <DataUsageTrend usage="4.2" unit="GB" change={-8} label="Today" />
          <LoaderSkeletonElement />
        </CommonCardContent>
      </CommonCardContainer>
    </ScrollView>
  );
}

/**
 * One card for each state: ready, busy with a spinner in place of an icon, and disabled without a
 * description.
 */
const controls = [
  { title: "Wi-Fi", description: "Names and passwords", iconName: "Wifi" },
  { title: "Restart", description: "Takes a few minutes", showSpinner: true },
  { title: "Guests", iconName: "PersonPlus", disabled: true },
];

/**
 * The plan card's empty action names neither screen nor link. The two progress bars show a limited
 * plan with its percentage and an unlimited one without.
 */
function Pieces() {
  return (
    <ScrollView style={{ paddingTop: Space.md, backgroundColor: useColors("uiRibbonBackgroundGray") }}>
      <AssociatedPlanCard eyebrow="Your plan" title="Fiber 1000" text="Up to 1 Gbps" action={{}} />
      <GenericCardCarousel title="Controls" cards={controls} />
      <CommonCardContainer customContainerStyle={{ gap: Space.md }}>
        <DataUsageProgressBar percent={42} maxText="50 GB" deviceName="Slate 8" description=" of your data" />
        <DataUsageProgressBar percent={12} maxText={UNLIMITED_DATA} showPercentLabel={false} />
        <View style={{ flexDirection: "row", gap: Space.sm }}>
          <Graphic graphic={{ iconName: "Gateway", shape: "round" }} />
          <Graphic graphic={{ type: "image", imageName: "DEVICE_PLACEHOLDER" }} size="lg" />
          <Graphic graphic={{ iconName: "Wifi", shape: "full" }} />
        </View>
        <Promo promo={{ iconName: "Tag", text: "Save $10 a month" }} />
      </CommonCardContainer>
      <BottomRibbonFooter useSolidBackground useMirror />
    </ScrollView>
  );
}

export default {
  pieces: () => renderInApp(<Pieces />),
  cards: () => renderInApp(<Cards />),
  // The page has to be rendered before its button can be found. The pattern matches part of the
  // first home's address in `homes`, so the two must change together.
  async homes() {
    const app = await renderInApp(<Cards />);
    await app.getByRole("button", { name: /Larkspur/ }).click();
  },
} satisfies Scenes;
