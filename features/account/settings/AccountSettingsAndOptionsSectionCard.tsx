/*
 * Draws the settings entries that a card receives as a list of rows, and carries out an entry's
 * action when its row is pressed. Entries become rows through rowOf, whose press handler passes
 * the whole entry to open.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { LinkType } from "@quarvel/frame/navigation/links";
import { type NavigationAction, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { List, type ListRow } from "@quarvel/ui/design-system/list";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import { AccountSettingsTestIds as ids } from "./testIds";

interface SettingsEntry {
  id?: string | number;
  title?: string;
  iconType?: string;
  requiresAuth?: boolean;
  cta?: { actions?: NavigationAction[]; url?: string };
  ctaAnalytics?: LinkClick;
}

export default function AccountSettingsAndOptionsSectionCard({ items }: { items?: SettingsEntry[] }) {
  // The rows are rebuilt only when another items array comes in. Missing or empty items draw
  // nothing, not even the margins.
  const rows = useMemo(() => items?.map(rowOf), [items]);
  if (!rows?.length) return null;
  return (
    <View testID={ids.Container} style={{ marginHorizontal: Space.lg }}>
      <List variant="rounded" data={rows} testID={ids.List} />
    </View>
  );
}

function rowOf(entry: SettingsEntry): ListRow {
  // Zero is kept as an ID, since defaults replace undefined alone: 0 becomes "0", and its text's
  // test ID ends in "_0".
  const { id = "", title, iconType = "" } = entry;
  const size = IconSize._MD;
  return {
    id: String(id),
    data: {
      graphic: {
        variation: "icon",
        iconName: iconType,
        size,
        iconWidth: size,
        iconHeight: size,
        testID: `${ids.Image}_${id}`,
      },
      content: {
        items: [
          { inputType: "text", text: title, styleName: "headingXsMedium", testID: `${ids.Text}_${id}` },
        ],
      },
      trailing: { items: [{ variation: "chevronRight", size, testID: `${ids.chevronRight}_${id}` }] },
      onPress: () => open(entry),
    },
  };
}

function open({ cta, title, requiresAuth, ctaAnalytics }: SettingsEntry) {
  if (!cta) return;
  const { actions, url } = cta;
  // Actions win over a URL. An empty list of actions counts as well, so the URL is then not
  // opened.
  if (actions) urlNavigationHandler.handleNavigationActions(actions);
  else if (url) {
    const type = url.startsWith("native://") ? LinkType.NATIVE : LinkType.URL;
    urlNavigationHandler.navigateToURI({ url, type, pageParams: {}, isDeepLink: false, requiresAuth });
  }
  // The title is spread last and so replaces a link name that the analytics bring. An entry
  // without a cta has returned before this and reports nothing.
  if (ctaAnalytics)
    AnalyticsManager.sendRNLinkClick({ ...ctaAnalytics, linkName: title, linkDestinationUrl: url });
}
