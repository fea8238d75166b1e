import { useColors } from "@quarvel/ui/design-system/tokens";
import { ScrollView } from "react-native";
import { WelcomeCards } from "./WelcomeCards";
import { WelcomeHero } from "./WelcomeHero";

export function NewWelcomePage() {
  const { uiRibbonBackgroundGray } = useColors();
  return (
    <ScrollView style={{ backgroundColor: uiRibbonBackgroundGray }}>
      <WelcomeHero />
      <WelcomeCards />
    </ScrollView>
  );
}
