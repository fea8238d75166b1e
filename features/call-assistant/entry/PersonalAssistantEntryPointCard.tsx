import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import {
  PersonalAssistantScreens,
  personalAssistantEntryPointCardTestId,
} from "@quarvel/features/call-assistant/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Pages } from "@quarvel/frame/pages/card-factory/names";
import { SlimCard } from "@quarvel/frame/pages/card-factory/slim-card";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { title } from "./titles";

export interface EntryPointCardRecord {
  name?: string;
  data?: {
    title?: string;
    subtitle?: string;
    /** The address of a picture. */
    icon?: string;
    /** The page that shows the card. */
    pageName?: string;
  };
  analytics?: { linkClick?: ImpressionClick };
}

/** Opens the call assistant, whatever its state: the lander knows what comes next. */
export default function PersonalAssistantEntryPointCard({
  name,
  data = {},
  analytics,
}: EntryPointCardRecord) {
  const { iconLink } = useColors();
  const isOnServices = data.pageName === Pages.SERVICES;
  // Where it stands at the end, it takes the chevron's place and is the picture of the card.
  const side = isOnServices ? IconSize._2XL : IconSize._MD;
  const size = { width: side, height: side };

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
        title={data.title || title("callAssistantTitles.lander")}
        subtitle={data.subtitle}
        icon={data.icon && <SvgUriSupportFallbackMemoized uri={data.icon} fill={iconLink} {...size} />}
        destLink=""
        isLeftImage={!isOnServices}
        testID={personalAssistantEntryPointCardTestId}
        onPress={open}
      />
    </View>
  );
}
