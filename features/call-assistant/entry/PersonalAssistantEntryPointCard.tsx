import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import {
  PersonalAssistantScreens,
  personalAssistantEntryPointCardTestId,
} from "@quarvel/features/call-assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

export interface EntryPointCardRecord {
  name?: string;
  data: {
    title: string;
    subtitle?: string;
    /** The address of a picture. */
    icon?: string;
    /** The page that shows the card. */
    pageName?: string;
  };
  analytics?: { linkClick?: ImpressionClick };
}

/** Opens the call assistant, whatever its state: the lander knows what comes next. */
export default function PersonalAssistantEntryPointCard({ name, data, analytics }: EntryPointCardRecord) {
  const isOnServices = data.pageName === Pages.SERVICES;

  function open() {
    rootNavigation.navigate(PersonalAssistantScreens.PERSONAL_ASSISTANT, {
      screen: PersonalAssistantScreens.PERSONAL_ASSISTANT_LANDER_PAGE,
    });
    if (analytics?.linkClick) AnalyticsManager.sendRNImpressionClick(analytics.linkClick);
  }

  return (
    <View style={{ marginTop: isOnServices ? 0 : Spacing.M }}>
      <SlimCard
        name={name}
        title={data.title}
        subtitle={data.subtitle}
        iconUrl={data.icon}
        destLink=""
        isLeftImage={!isOnServices}
        testID={personalAssistantEntryPointCardTestId}
        onPress={open}
      />
    </View>
  );
}
