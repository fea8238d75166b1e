/*
 * Draws 1000 selectable rows in a box of fixed height and keeps the ids of the selected ones in
 * its own state.
 */
import { List } from "@quarvel/ui/design-system/list";
import { useState } from "react";
import { View } from "react-native";

/**
 * Ids count from 0 and texts from 1: `row 0` reads "Device 1", which lists.mts waits for.
 */
const rows = Array.from({ length: 1000 }, (_, index) => ({
  id: `row ${index}`,
  data: { content: { items: [{ inputType: "text" as const, text: `Device ${index + 1}` }] } },
}));

export default function LongList() {
  const [selected, setSelected] = useState<string[]>([]);
  return (
    <View style={{ height: 844 }}>
      <List variant="segmented" data={rows} selectedItemsId={selected} setSelectedItemsId={setSelected} />
    </View>
  );
}
