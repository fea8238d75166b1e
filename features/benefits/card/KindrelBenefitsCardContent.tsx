/*
 * Lists the customer's memberships as cards and reports them to analytics. An effect sends one
 * impression for each row, and a press sends a click and then opens the benefits page for that
 * membership's account. Both reports are built alike, from a template passed in and the values of
 * the row, so a view and a click can be matched by place and title.
 */
import { AnalyticsManager, type Impression, type ImpressionClick } from "@quarvel/core/analytics";
import { type FanDetail, programmeIconName } from "@quarvel/features/benefits/membership";
import { openBenefitsPage } from "@quarvel/features/benefits/page";
import { Card, type CardContentItem, GraphicShape } from "@quarvel/ui/design-system/card";
import { BaseColor, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";

export interface Memberships {
  fanDetails?: FanDetail[];
  /** Templates: each row adds its place and its title. */
  analytics?: { impressionView?: Impression; impressionClick?: ImpressionClick };
}

/**
 * Spread after the template, so these values win over any it already has. Places count from 1: the
 * row at index 0 is reported as 1.
 */
const ofRow = ({ title }: FanDetail, index: number) => ({
  componentOrder: index + 1,
  contentFriendlyName: title,
});

/**
 * The programme's text goes in small type above the title. Where it is missing or empty the title
 * stands alone, without a blank line over it.
 */
function getCardContent({ programText, title }: FanDetail): CardContentItem[] {
  const name: CardContentItem = {
    inputType: "text",
    styleName: "headingSmMedium",
    text: title,
    numberOfLines: 2,
    ellipsizeMode: "tail",
  };
  return programText ? [{ inputType: "text", styleName: "bodySmRegular", text: programText }, name] : [name];
}

/** One row for each membership, which leads to its benefits. */
export function KindrelBenefitsCardContent({ fanDetails, analytics }: Memberships) {
  const { iconLink, fixedGraysWhite } = useColors();

  // Runs again whenever either prop is a new object, even one with equal contents, and then
  // reports every row again. Callers should therefore keep both props stable between renders.
  useEffect(() => {
    if (!analytics?.impressionView) return;
    for (const [index, fan] of (fanDetails ?? []).entries())
      AnalyticsManager.sendRNImpression({ ...analytics.impressionView, ...ofRow(fan, index) });
  }, [analytics, fanDetails]);

  function onPressKindrelBenefitsCard(fan: FanDetail, index: number) {
    // A missing template silences the report alone; the page opens all the same.
    if (analytics?.impressionClick)
      AnalyticsManager.sendRNImpressionClick({ ...analytics.impressionClick, ...ofRow(fan, index) });
    // The first account stands for the whole membership. With none listed the page is opened with
    // an undefined account number.
    openBenefitsPage({ accountNumber: fan.associatedBans?.[0] });
  }

  return (
    <View style={styles.list}>
      {fanDetails?.map((fan, index) => (
        <Card
          key={fan.fanId}
          variation="horizontal"
          graphic={{
            variation: "icon",
            iconName: programmeIconName(fan.kindrelSubscriptionType),
            graphicShape: GraphicShape.FULL,
            backgroundColor: BaseColor.fixedBrandBlue,
            color: fixedGraysWhite,
          }}
          content={{ items: getCardContent(fan) }}
          trailing={{ variation: "chevronRight", color: iconLink, size: Space.lg }}
          onPress={() => onPressKindrelBenefitsCard(fan, index)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: Space.md, paddingBottom: 2 * Space.md } });
