/*
 * Shows tabs in three forms: TabsList with fixed tabs, TabsList with scrolling ones, and Tabs,
 * which draws no pages of its own.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Tabs } from "./Tabs";
import { TabsList } from "./TabsList";

const page = (text: string) => (
  <View style={{ padding: Spacing.L }}>
    <TextWithStyle text={text} styleName="bodyRegular" />
  </View>
);
/**
 * Serves both lists: the fixed one takes the first two entries, the scrolling one all five.
 */
const content = ["Cellular", "Internet", "Landline", "Security", "Television"].map((label) => ({
  label,
  component: page(`${label} works well.`),
}));

export default function TabsSheet() {
  const { BACKGROUND } = useColors();
  return (
    <View style={{ gap: Spacing.L, paddingVertical: Spacing.L, backgroundColor: BACKGROUND }}>
      <TabsList tabContent={content.slice(0, 2)} />
      <TabsList tabContent={content} mode="scrollable" />
      <Tabs
        items={[
          { itemLabel: "Internet speed", itemName: "internet" },
          { itemLabel: "Device speed", itemName: "device" },
        ]}
        activeIndex={1}
        onTabPressCallback={() => {}}
      />
    </View>
  );
}
