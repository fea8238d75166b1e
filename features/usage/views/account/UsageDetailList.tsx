/*
 * Lists the numbers behind an account's calls or texts, under tabs for the direction.
 * UsageDetailTabs holds the chosen tab and passes it down with the records, and UsageDetailList
 * filters them by it and draws the rows or an empty message. The same code serves calls and texts,
 * with the type settling the icons and the message.
 */
import {
  type CallTextDetail,
  filterCallTextDetails,
  UsageTabKeyEnum,
  WirelessUsageType,
} from "@quarvel/features/usage/calculations";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { useMemo, useState } from "react";
import { View } from "react-native";
import { DataUsageEmpty } from "../parts/DataUsageEmpty";
import { text } from "../texts";

interface DetailsProps {
  items: CallTextDetail[];
  type: WirelessUsageType;
}

/**
 * The tabs stand in the enum's own order. Each value also ends a text key, so a new one needs a
 * label under dataUsage.detailTabs as well as an icon below.
 */
const TABS = Object.values(UsageTabKeyEnum);
const MESSAGE_ICON = "Message2";
/**
 * The icon follows the tab and not the record: under TOP an incoming call has the phone, not the
 * arrow. Texts have the same icon under each tab.
 */
const VOICE_ICONS: Record<UsageTabKeyEnum, IconName> = {
  TOP: "Phone",
  INCOMING: "ArrowDown",
  OUTGOING: "ArrowUp",
};

/** Whom the lines called or texted most, by direction. */
export function UsageDetailTabs(details: DetailsProps) {
  const styles = useStyles();
  // Each accordion mounts its own tabs, so calls and texts keep separate choices.
  const [tabKey, setTabKey] = useState<UsageTabKeyEnum>(UsageTabKeyEnum.TOP);
  return (
    <View style={styles.tabs}>
      <SegmentedControl
        shouldFitContentWidth
        segments={TABS.map((id) => ({ id, label: text(`dataUsage.detailTabs.${id}`) }))}
        startSegmentById={tabKey}
        onChange={({ id }) => setTabKey(id as UsageTabKeyEnum)}
      />
      <UsageDetailList {...details} tabKey={tabKey} />
    </View>
  );
}

function UsageDetailList({ items, type, tabKey }: DetailsProps & { tabKey: UsageTabKeyEnum }) {
  const styles = useStyles();
  // The items keep their identity while the usage and the range stay the same, so the filter runs
  // again just for new data or another tab.
  const listed = useMemo(() => filterCallTextDetails(items, tabKey), [items, tabKey]);
  const isVoice = type === WirelessUsageType.VOICE;
  // Tested after filtering, so one tab can be empty while another has rows.
  if (listed.length === 0) {
    const label = isVoice ? "noCallDataForTimeframeLabel" : "noTextDataForTimeframeLabel";
    return <DataUsageEmpty description={text(`dataUsage.${label}`)} />;
  }
  // One party can turn up for several lines and in both directions, so the key joins line,
  // direction and party. Each row is a single accessible element, which a screen reader takes as a
  // whole. The dividing line is left off the first row, and an empty party number is shown as
  // unknown.
  return (
    <View>
      {listed.map(({ phoneNumber, direction, partyNumber, lineNickName, count }, index) => (
        <View
          key={phoneNumber + direction + partyNumber}
          accessible
          style={[styles.row, index > 0 && styles.parted]}
        >
          <View style={styles.tile}>
            <MyQuarvelIconByName
              name={isVoice ? VOICE_ICONS[tabKey] : MESSAGE_ICON}
              size={IconSize._MD}
              colorKey="fixedIconsInverseNeutral"
            />
          </View>
          <View style={styles.names}>
            <Text
              styleName="bodySmMedium"
              text={partyNumber || text("dataUsage.unknownNumber")}
              customStyle={styles.party}
            />
            <Text styleName="bodyXsRegular" text={lineNickName} customStyle={styles.line} />
          </View>
          <Text styleName="bodySmRegular" text={String(count)} />
        </View>
      ))}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  tabs: { gap: Space.xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, paddingVertical: Space.xs },
  parted: { borderTopWidth: BorderWidth.md, borderColor: colors.uiGenericStrokeOpaque },
  tile: { padding: Space.xs, borderRadius: BorderRadius._8, backgroundColor: colors.fixedSurfaceInverseInfo },
  names: { flex: 1 },
  party: { color: colors.textHeading },
  line: { color: colors.textBodySubtle },
}));
