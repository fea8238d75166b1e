import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Tabs } from "./Tabs";

const DEVICES = ["Jane's phone", "Leo's tablet with the long name nobody reads", "Watch", "Mia's phone"];

export default function TabsSheet() {
  const background = useColors("uiContainersFullWidth");
  const [active, setActive] = useState(0);
  const strip = { activeIndex: active, onTabSelect: (_: unknown, index: number) => setActive(index) };
  return (
    <SafeAreaProvider>
      <View style={{ gap: Space.lg, paddingBottom: Space.lg, backgroundColor: background }}>
        <Tabs {...strip} tabs={DEVICES.map((label) => ({ id: label, label, type: "device" }))} />
        <Tabs {...strip} tabs={["All", "Calls", "Data"].map((label) => ({ id: label, label }))} />
      </View>
    </SafeAreaProvider>
  );
}
