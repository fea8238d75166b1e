/*
 * Renders a card with a title, the phone's health and a details bar, provided its feature flag is
 * on. WidgetFrame tells whether the card is in sight, the monitoring hook takes that and yields
 * the situation, and HealthOfPhone draws it. The heart and the bar share one handler, which leads
 * to the full page.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { useNetworkHealthMonitoring } from "../monitoring";
import { NETWORK_HEALTH_PAGE } from "../names";
import { text } from "../texts";
import { WidgetBar, WidgetFrame } from "../WidgetFrame";
import { HealthOfPhone } from "./HealthOfPhone";

interface WidgetData {
  title?: string;
  analytics?: { linkClick?: LinkClick };
}

export default function NetworkHealthWrapperWidget({ data = {} }: CmsCard<WidgetData>) {
  // The flag is read here and the rest sits in Widget, so that its monitoring hook does not run
  // while the flag is off: within one component, hooks may not follow an early return.
  if (!useFeatureFlagEnabled("SVC_ENABLE_NETWORK_HEALTH_WIDGET")) return null;
  return <WidgetFrame>{(isInSight) => <Widget {...data} isInSight={isInSight} />}</WidgetFrame>;
}

function Widget({ title, analytics, isInSight }: WidgetData & { isInSight: boolean }) {
  const styles = useStyles();
  const { situation } = useNetworkHealthMonitoring(isInSight);

  function open() {
    // The click is reported before the navigation, and only if the card's data describes one.
    if (analytics?.linkClick) AnalyticsManager.sendRNLinkClick(analytics.linkClick);
    rootNavigation.navigate(NETWORK_HEALTH_PAGE);
  }

  return (
    <>
      <View style={styles.content}>
        <Text
          styleName="headingLgMedium"
          role="heading"
          text={title}
          maxFontSizeMultiplier={1.5}
          customStyle={styles.title}
        />
        <HealthOfPhone situation={situation} onHeartPress={open} />
      </View>
      <WidgetBar label={text("networkHealth.details")} onPress={open} />
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  content: { padding: Space.md },
  title: { color: colors.textHeading },
}));
