/*
 * Shows the motion in the home as a graph and as a list by day, with filters for range and zone.
 * TessalyActivity loads the history, and MotionHistory cuts it down in memory, so another range or
 * zone needs no request. Graph and list work from the same events, range and moment, and so cover
 * the same span.
 */
import { getCurrentLanguage } from "@quarvel/core/i18n";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Graph } from "@quarvel/ui/design-system/graph";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Notice, Rows } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { CardsPlaceholder } from "../parts/CardsPlaceholder";
import { Choices } from "../parts/Choices";
import { Page, Section } from "../parts/Page";
import { Row } from "../parts/Row";
import { useLiveMotionDataColor } from "../parts/useLiveMotionDataColor";
import { type MotionEvent, zoneNameOf, zonesOf } from "../smartHome";
import { useGetMotionHistoryQuery } from "../state";
import { text } from "../texts";
import { useSmartHome } from "../useSmartHome";
import { eventsIn, groupedByDay, type MotionRange, motionPoints } from "./motionHistory";
import { dayLabel, durationText, timeText, zoneText } from "./motionWords";

const RANGES: MotionRange[] = ["day", "week"];
const ALL_ZONES = "";

export function TessalyActivity() {
  const { currentData: history, error, isFetching, refetch } = useGetMotionHistoryQuery(useSmartHome().ban);
  // The history is checked before the query's state, so events already loaded stay visible during
  // a refetch or after a failed one.
  return (
    <Page title={text("tessaly.activity.title")}>
      {history && <MotionHistory events={history.events} />}
      {!history &&
        (isFetching ? (
          <CardsPlaceholder />
        ) : (
          <PageError title={text("tessaly.activity.notLoaded")} error={error} onRetry={refetch} />
        ))}
    </Page>
  );
}

function MotionHistory({ events }: { events: MotionEvent[] }) {
  const { home } = useSmartHome();
  const colorList = useLiveMotionDataColor();
  // Taken once, so that nothing moves to another day under the customer's eyes.
  const [now] = useState(Date.now);
  const [range, setRange] = useState<MotionRange>("day");
  const [selectedMacId, setSelectedMacId] = useState(ALL_ZONES);

  // Colours are given by position before any filtering, so a zone keeps its colour when it is
  // chosen alone. The remainder starts the list over: with four colours, the fifth zone (index 4)
  // gets the first one again.
  const zones = zonesOf(home).map((device, index) => ({
    id: device.macId,
    name: zoneNameOf(device),
    color: colorList[index % colorList.length],
  }));
  // Feeds the list and also decides whether the graph appears: a choice without events gets the
  // notice and no day sections.
  const shown = eventsIn(events, range, now, selectedMacId);
  // One line for each zone that is shown, in minutes per point: 90 seconds of motion within one
  // hour give Math.round(90 / 6) / 10 = 1.5 in the day's graph.
  const datasets = zones
    .filter(({ id }) => selectedMacId === ALL_ZONES || id === selectedMacId)
    .map(({ id, color }) => ({
      color,
      data: motionPoints(eventsIn(events, range, now, id), range, now, getCurrentLanguage()),
    }));

  // A single zone leaves nothing to choose, so the choice appears from two on. Because shown is
  // newest first and groupedByDay keeps that order, the latest day comes first. Row keys join
  // device and time, since one device has many events and two devices may start at the same
  // moment. Axis labels are rounded to one decimal, so 2.333 reads 2.3 min.
  return (
    <>
      <View style={styles.filters}>
        <SegmentedControl
          shouldFitContentWidth
          startSegmentById={range}
          segments={RANGES.map((id) => ({ id, label: text(`tessaly.activity.${id}`) }))}
          onChange={({ id }) => setRange(id as MotionRange)}
        />
        {zones.length > 1 && (
          <Choices
            label={text("tessaly.zones.title")}
            choices={[{ id: ALL_ZONES, name: text("tessaly.activity.allZones") }, ...zones]}
            chosenId={selectedMacId}
            onChoose={setSelectedMacId}
          />
        )}
      </View>
      {shown.length === 0 ? (
        <Notice
          isCentred
          pictogram="Clock"
          title={text("tessaly.motionHistoryHeader")}
          description={text("tessaly.noMotionHistoryText")}
        />
      ) : (
        <CardContainer>
          <View style={styles.graph}>
            <Graph
              variation="line"
              datasets={datasets}
              numberOfSections={3}
              formatAxisLabel={(value) => `${Math.round(value * 10) / 10} min`}
              disableTap
            />
          </View>
        </CardContainer>
      )}
      {groupedByDay(shown).map(([day, ofDay]) => (
        <Section key={day} title={dayLabel(day, now)}>
          <Rows>
            {ofDay.map((event) => (
              <Row
                key={`${event.macId}${event.at}`}
                icon="Person"
                title={zoneText(home, event)}
                line={`${timeText(event)} · ${durationText(event)}`}
              />
            ))}
          </Rows>
        </Section>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  filters: { gap: Space.sm },
  graph: { padding: Space.md, paddingTop: Space.lg, paddingLeft: Space.xs },
});
