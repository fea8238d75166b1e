/*
 * Shows one coach mark for each direction in a column, to compare them by eye. Without a target
 * they follow the layout and do not cover each other. The steps run from 1 to 5, so the first has
 * no back button and the last has "close".
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { CoachMark, Directions } from "./CoachMark";

const TEXTS = {
  title: "Your apps in one place",
  description: "Open Services to manage your lines, devices and home internet.",
};

export default function CoachMarkSheet() {
  const background = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ padding: Space.md, gap: Space.md, backgroundColor: background }}>
      {Object.values(Directions).map((direction, index) => (
        <CoachMark
          key={direction}
          {...TEXTS}
          direction={direction}
          icon={index % 2 ? <MyQuarvelIcons.Apps size={24} /> : undefined}
          currentStep={index + 1}
          totalSteps={5}
          handleProgress={() => undefined}
        />
      ))}
    </View>
  );
}
