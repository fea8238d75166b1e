/*
 * Renders the add-ons pieces with sample data, as one scene for the classic design and one for the
 * newer. Both scenes draw the same two installation texts, so the designs can be compared side by
 * side.
 */
import { BroadbandAddonsInternetItemType, InstallationMode } from "@quarvel/features/broadband/names";
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import {
  BroadbandAddonsInstallationCard,
  BroadbandAddonsInstallationCardFs,
  BroadbandAddonsServiceAddressCard,
  BroadbandCostSummary,
} from ".";

const nothing = () => {};

/**
 * No mode is given here, so the card's logic falls back to self-install and picks that
 * illustration.
 */
const selfInstall = {
  title: "Set it up yourself",
  description: "Your equipment comes by mail. Plug it in, and the app shows you the rest.",
  disclaimer: "If you need help, a technician comes for free.",
};
/**
 * The mode is what brings the technician's picture; the words have no say in it.
 */
const techInstall = {
  installationMode: InstallationMode.TECH,
  title: "A technician sets it up",
  description: "Somebody over 18 must be at home. It takes two to four hours.",
  disclaimer: "You choose the day at the checkout.",
};

/**
 * The cost summary appears twice: once with both prices and the note, and once loading, with
 * neither today's price nor a note, to show how the bar looks with those left out.
 */
function Classic() {
  return (
    <View style={{ backgroundColor: useColors("BACKGROUND") }}>
      <BroadbandAddonsServiceAddressCard
        planName="Fiber 500"
        address="88 Maple Row, Raleigh, NC 27608"
        itemType={BroadbandAddonsInternetItemType.ROUTER}
      />
      <BroadbandAddonsInstallationCard {...selfInstall} />
      <BroadbandAddonsInstallationCard {...techInstall} />
      <BroadbandCostSummary
        monthlyPriceData={{ label: "Monthly total", price: "$75.00" }}
        todayPriceData={{ label: "Due today", price: "$0.00" }}
        subLabel="Plus taxes and fees."
        buttonText="Continue"
        onButtonPressed={nothing}
      />
      <BroadbandCostSummary
        monthlyPriceData={{ label: "Monthly total", price: "$75.00" }}
        buttonText="Continue"
        onButtonPressed={nothing}
        isLoading
      />
    </View>
  );
}

/**
 * The newer cards have a negative top margin, the first one included. The padding gives that first
 * card room, or it would be pulled above the top of the view.
 */
const Newer = () => (
  <View style={{ paddingTop: 66 }}>
    <BroadbandAddonsInstallationCardFs {...selfInstall} />
    <BroadbandAddonsInstallationCardFs {...techInstall} />
  </View>
);

/**
 * Each scene is a function, so nothing is rendered until it is called.
 */
export default {
  classic: () => renderInApp(<Classic />),
  newer: () => renderInApp(<Newer />),
} satisfies Scenes;
