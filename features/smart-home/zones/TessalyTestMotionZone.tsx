import { usePoller } from "@quarvel/core/polling";
import { TimeInMs } from "@quarvel/core/utils/pure";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Graph } from "@quarvel/ui/design-system/graph";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useIsFocused } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { CardsPlaceholder } from "../parts/CardsPlaceholder";
import { DeviceGone } from "../parts/DeviceGone";
import { Page } from "../parts/Page";
import { useLiveMotionDataColor } from "../parts/useLiveMotionDataColor";
import { zonesOf } from "../smartHome";
import { useGetLiveMotionQuery } from "../state";
import { text } from "../texts";
import { useSmartHome } from "../useSmartHome";
import { TessalyZoneHeader } from "./ZoneCard";

const GRAPH_HEIGHT = 160;

export function TessalyTestMotionZone({ route, navigation }: ScreenProps<"TessalyTestMotionZone">) {
  const device = zonesOf(useSmartHome().home).find(({ macId }) => macId === route.params?.macId);
  if (!device) return <DeviceGone />;
  return (
    <Page
      title={text("tessaly.zones.test")}
      intro={text("tessaly.test.text", { name: device.name ?? "" })}
      button={<Button label={text("tessaly.done")} onPress={() => navigation.goBack()} />}
    >
      <CardContainer>
        <View style={styles.card}>
          <TessalyZoneHeader device={device} />
          <LiveMotion macId={device.macId} />
        </View>
      </CardContainer>
    </Page>
  );
}

function LiveMotion({ macId }: { macId: string }) {
  const { ban } = useSmartHome();
  const [blue, green] = useLiveMotionDataColor();
  const { currentData: live, error, refetch } = useGetLiveMotionQuery({ ban, macId });
  usePoller({ ask: async () => refetch(), onAnswer() {}, intervalMs: TimeInMs.SECOND }, useIsFocused());

  if (error)
    return <InlineMessage isSpoken preset="warning" showBackplate message={text("tessaly.test.lost")} />;
  if (!live) return <CardsPlaceholder heights={[Space._3Xl, GRAPH_HEIGHT]} />;

  const isMoving = (live.levels.at(-1) ?? 0) >= live.threshold;
  return (
    <>
      <InlineMessage
        isSpoken
        preset={isMoving ? "success" : "informative"}
        showBackplate
        message={text(isMoving ? "tessaly.test.inMotion" : "tessaly.test.noMotion")}
      />
      <Graph
        variation="line"
        datasets={[
          { data: live.levels.map((value) => ({ value })), color: isMoving ? green : blue, fill: true },
        ]}
        reference={{ value: live.threshold, label: text("tessaly.test.threshold") }}
        height={GRAPH_HEIGHT}
        disableTap
      />
    </>
  );
}

const styles = StyleSheet.create({ card: { gap: Space.md, padding: Space.md } });
