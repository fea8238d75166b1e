/*
 * Shows the smart home's main page: the latest motion, the ways to activity, devices and rules,
 * and the zones. The home comes from the context, while MotionStatus asks for the history itself,
 * so the rest of the page doesn't wait for it. The activity page uses the same query, so both
 * share one cache entry per ban.
 */
import { Tempo } from "@quarvel/core/utils/pure";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Rows } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { TessalyStackScreenName as Name } from "../names";
import { CardsPlaceholder } from "../parts/CardsPlaceholder";
import { Page, Section } from "../parts/Page";
import { Row } from "../parts/Row";
import { zonesOf } from "../smartHome";
import { useGetMotionHistoryQuery } from "../state";
import { text } from "../texts";
import { useSmartHome } from "../useSmartHome";
import { Zones } from "../zones/Zones";
import { eventsIn, isUnderWay } from "./motionHistory";
import { dayLabel, timeText, zoneText } from "./motionWords";

/**
 * Used for the placeholder and as the status's minimum height, so the rows below barely move when
 * the history arrives; longer text can still make it taller.
 */
const STATUS_HEIGHT = 136;

export function TessalyDashboard({ navigation }: ScreenProps<"TessalyDashboard">) {
  const { home } = useSmartHome();
  // Without zones the status isn't mounted, and the page then doesn't ask for the history.
  return (
    <Page title={text("tessaly.name")}>
      {zonesOf(home).length > 0 && <MotionStatus />}
      <Rows>
        <Row
          icon="History"
          title={text("tessaly.activity.title")}
          onPress={() => navigation.navigate(Name.TESSALY_ACTIVITY)}
        />
        <Row
          icon="LightsOn"
          title={text("tessaly.smartDevices.title")}
          onPress={() => navigation.navigate(Name.SMART_DEVICES)}
        />
        <Row
          icon="Sync"
          title={text("tessaly.rules.title")}
          onPress={() => navigation.navigate(Name.SMART_RULES)}
        />
      </Rows>
      <Section title={text("tessaly.zones.title")}>
        <Zones />
      </Section>
    </Page>
  );
}

/** Without the history it is left out: "All quiet" would be a guess. */
function MotionStatus() {
  const styles = useStyles();
  const { ban, home } = useSmartHome();
  const { currentData: history, isError } = useGetMotionHistoryQuery(ban);
  // Only a missing history counts here: after a failed refetch the events loaded earlier are still
  // shown.
  if (!history) return isError ? null : <CardsPlaceholder heights={[STATUS_HEIGHT]} />;

  // One moment for the whole render, so that the range, the day's label and the test for motion
  // under way agree.
  const now = Date.now();
  // The events come newest first, so this is the latest one of today and the six days before, or
  // undefined if there was none.
  const [last] = eventsIn(history.events, "week", now);
  const when = last && `${dayLabel(Tempo.localDay(last.at), now)} ${timeText(last)}`;
  // Motion is under way until its start plus its length has passed: 30 seconds of motion that
  // began 20 seconds ago still count, but not if they began 40 seconds ago.
  return (
    <View style={styles.status}>
      <MyQuarvelIcons.Home size={IconSize._LG} colorKey="colorBrandMint" />
      <Text
        styleName="heading2XlMedium"
        customStyle={styles.title}
        text={text(last && isUnderWay(last, now) ? "tessaly.test.inMotion" : "tessaly.test.noMotion")}
      />
      <Text
        styleName="bodySmRegular"
        customStyle={styles.line}
        text={
          last && when
            ? text("tessaly.dashboard.lastMotion", { zone: zoneText(home, last), when })
            : text("tessaly.noMotionHistoryText")
        }
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  status: {
    minHeight: STATUS_HEIGHT,
    justifyContent: "center",
    gap: Space._2Xs,
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.fixedSurfaceInverseInfo,
  },
  title: { color: colors.fixedTextInverseHeading },
  line: { color: colors.fixedTextInverseBodySubtle },
}));
