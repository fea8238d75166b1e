/*
 * Lays out the onboarding card and two popup bubbles with fixed properties, so the bubbles can be
 * looked at without starting a journey.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { PopupBubble } from "./PopupBubble";
import { SlimOnboardingCard } from "./SlimOnboardingCard";

const nothing = () => {};
/**
 * Both bubbles share this step and differ in place, tip and side. Indexes count from 0, so of 3
 * steps index 0 is the first and index 2 the last.
 */
const tooltip = {
  location: "HomePage",
  title: "Everything about your lines",
  description: "Data, plans and devices are one tap away.",
};

export default function WalkthroughSheet() {
  const background = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ padding: Space.md, gap: Space._2Xl, backgroundColor: background }}>
      <SlimOnboardingCard />
      <PopupBubble
        index={0}
        total={3}
        tooltip={tooltip}
        tipX={180}
        isBelow
        onNext={nothing}
        onSkip={nothing}
      />
      <PopupBubble
        index={2}
        total={3}
        tooltip={tooltip}
        tipX={60}
        isBelow={false}
        onNext={nothing}
        onSkip={nothing}
      />
    </View>
  );
}
