import { AnalyticsManager, type ImpressionClick } from "@quarvel/core/analytics";
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { type NativeFlowRequest, nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { Card, type CardContentItem, GraphicShape } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";

export interface MoreService {
  ban?: string;
  planName?: string;
  ctaData?: NativeFlowRequest & { icon?: string; analytics?: { impressionLinkClick?: ImpressionClick } };
}

export function MoreServicesDetailsCard({ service }: { service: MoreService }) {
  const backgroundColor = useColors("uiButtonsPrimaryBg");
  const { ban, planName, ctaData = {} } = service;
  const { title = "", icon = "Internet", analytics } = ctaData;

  const addsSomething = planName && planName.toLowerCase() !== title.toLowerCase();
  // One text, so that both lines share their middle.
  const words: CardContentItem = {
    inputType: "text",
    text: title,
    styleName: "bodySmMedium",
    customStyle: { textAlign: "center" },
    children: addsSomething ? <Text styleName="bodySmRegular" text={`\n${planName}`} /> : undefined,
  };

  function open() {
    if (analytics?.impressionLinkClick) AnalyticsManager.sendRNImpressionClick(analytics.impressionLinkClick);
    nativeFlowNavigationHandler.navigate({ accountNumber: ban, ...ctaData });
  }

  return (
    <Card
      variation="verticalTile"
      isStretched
      testID={getGeneratedTestID("MoreServicesDetailsCard")}
      graphic={{
        variation: "icon",
        iconName: icon,
        colorKey: "iconInverseNeutral",
        graphicShape: GraphicShape.ROUND,
        backgroundColor,
      }}
      content={{ items: [words] }}
      onPress={open}
    />
  );
}
