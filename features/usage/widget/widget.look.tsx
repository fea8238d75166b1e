/*
 * Renders two widget cards one above the other, without the carousel, for a look at the bars and
 * the donut together.
 */
import { renderInApp, type Scenes } from "@quarvel/testing/screens";
import { View } from "react-native";
import { UsageWidgetCard } from "./UsageWidgetCard";

/**
 * Named on the cards, so they don't fall back on the chosen accounts.
 */
const internetBan = "318820417";
const wirelessBan = "004417285";
/**
 * Passed straight to the cards without labelsOf, so kinds not listed here have no words.
 */
const labels = {
  internet: { summary: "Last 7 days: {NN} GB, {date}", firstLabel: "Download", secondLabel: "Upload" },
  converged: { summary: "At home and on the go, {date}", firstLabel: "Internet", secondLabel: "Wireless" },
};

export default {
  cards: () =>
    renderInApp(
      <View style={{ gap: 12, paddingVertical: 24 }}>
        <UsageWidgetCard
          labels={labels}
          item={{ graphType: "internet", title: "Home internet", icon: "Wifi", internetBan }}
        />
        <UsageWidgetCard
          labels={labels}
          item={{ graphType: "converged", title: "All your data", icon: "Usage", internetBan, wirelessBan }}
        />
      </View>,
      { customer: "jane" },
    ),
} satisfies Scenes;
