/*
 * Shows whether a device is protected, with a claim that is under way and rows for what can be
 * done next. The server's data decides which parts appear, and a pressed row hands its action to
 * `followAction` together with the page's line. One list of item names ties the props, the test
 * ids and the rows to each other.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { followAction, type LineAction, usePageLine } from "@quarvel/features/wireless/line";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Badge } from "@quarvel/ui/design-system/badge";
import { FormattedText } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { ActionRow } from "../ActionRow";
import { GraphicWithDetailsTemplate } from "../DetailsTemplate";
import { createFormattedText } from "./device";

/**
 * The order here is the order of the rows. A name added to this list becomes an optional prop, a
 * test id and a row at once.
 */
const ITEMS = ["manageItem", "fileClaimItem", "learnMoreItem"] as const;

const WirelessDashboardDeviceProtectionCardTestMap = createIdsMap(
  ["container", "text", "badge", ...ITEMS],
  "WirelessDashboardDeviceProtectionCard",
);

export interface ProtectionData extends Partial<Record<(typeof ITEMS)[number], LineAction>> {
  title?: string;
  /**
   * Sets the badge's look alone: true gives the success look, while false or undefined gives the
   * neutral one.
   */
  isProtected?: boolean;
  /**
   * Decides whether there is a badge; without it `isProtected` has no visible effect.
   */
  badgeText?: string;
  description?: string;
  /** One that is under way. */
  claim?: { title: string; text: string };
}

export function DeviceProtectionCard({
  title,
  isProtected,
  badgeText,
  description,
  claim,
  ...items
}: ProtectionData) {
  // Stays above the early return, because React needs the same hooks to run in every render.
  const line = usePageLine();
  const ids = WirelessDashboardDeviceProtectionCardTestMap;
  if (!title) return null;
  return (
    <PageCard testID={ids.container} style={styles.card}>
      <View testID={ids.text} style={styles.summary}>
        <GraphicWithDetailsTemplate
          iconName="MobileSecurity"
          bodyTopText={title}
          bodyCenterText={description}
          bodyRightElement={
            !!badgeText && (
              <Badge
                variation="status"
                testID={ids.badge}
                upperCase={false}
                type={isProtected ? "badgeSecondarySuccess" : "badgeSecondaryNeutral"}
                text={badgeText}
              />
            )
          }
          footerElement={
            claim && (
              <FormattedText
                text={createFormattedText(claim.title, claim.text, true)}
                textStyleKey="bodySmRegular"
                parsedTextBoldStyleKey="bodySmMedium"
              />
            )
          }
        />
      </View>
      {ITEMS.map((name) => {
        // An item that wasn't sent leaves no row, and the others keep their order.
        const item = items[name];
        return (
          item && (
            <ActionRow
              key={name}
              testID={ids[name]}
              title={item.title}
              onPress={() => followAction(item, line)}
            />
          )
        );
      })}
    </PageCard>
  );
}

/**
 * The card gives up its bottom padding for the rows, so the summary brings its own. That keeps a
 * gap below the text even when no row follows.
 */
const styles = StyleSheet.create({ card: { paddingBottom: 0 }, summary: { paddingBottom: Space.md } });
