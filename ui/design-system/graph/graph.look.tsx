/*
 * Lays out sample graphs on one sheet so that their looks can be compared side by side. Fixed
 * figures go through `points` into datasets, and `Card` gives each graph a plain or a coloured
 * surface. Between them the samples cover one and two datasets, a marked column, a reference
 * value, lines, an empty dataset, donuts and loose line pointers.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Graph } from "./Graph";
import { LinePointerView } from "./LinePointerView";

/**
 * The line break puts the weekday above the date.
 */
const DAYS = ["Mon\n8", "Tue\n9", "Wed\n10", "Thu\n11", "Fri\n12", "Sat\n13", "Sun\n14"];
const DOWNLOADED = [2.1, 1.7, 2.4, 1.6, 2.9, 3.5, 3.2];
const UPLOADED = [0.5, 0.4, 0.7, 0.45, 0.55, 0.9, 0.75];
/**
 * Pairs values with labels by index. A value beyond the last label gets `undefined`: the seven
 * downloads shown with the six `MONTHS` leave the seventh without one.
 */
const points = (values: number[], labels = DAYS) =>
  values.map((value, index) => ({ value, label: labels[index], infoText: `${value} GB` }));

const MONTHS = ["Feb", "Mar", "Apr", "May", "Jun", "Jul"];
/**
 * Six bills for six months, so the `selectedIndex` of 5 further down marks the last one, Jul with
 * 184.37.
 */
const BILLS = points([156, 156, 176, 162, 196, 184.37], MONTHS);

/**
 * `isData` picks the coloured surface. What stands on it has to bring light colours of its own, as
 * the card changes only the background.
 */
function Card({ isData = false, children }: { isData?: boolean; children: ReactNode }) {
  const [card, data] = useColors("uiContainersNested", "fixedSurfaceInverseInfo");
  const backgroundColor = isData ? data : card;
  return (
    <View style={{ padding: Space.md, borderRadius: BorderRadius._16, backgroundColor }}>{children}</View>
  );
}

export default function GraphSheet() {
  // `white` and `faint` are for graphs on coloured cards, `active` for the marked column and for
  // pointers.
  const [background, white, faint, active] = useColors(
    "uiRibbonBackgroundGray",
    "fixedTextInverseBody",
    "graysWhite20",
    "surfaceActive",
  );
  // Spread into the bar samples on coloured cards. The donut on such a card takes `white` through
  // its centre view instead.
  const onData = { sectionLineColor: faint, textColor: white };
  // The donuts' centre texts are written by hand and have to be changed along with the data: 315 +
  // 77 is the 392 GB, and 3 of 3 + 1 is the 75 %. The third slice of the last donut is 0 and
  // checks that an empty share leaves no trace.
  return (
    <View style={{ padding: Space.lg, gap: Space.md, backgroundColor: background }}>
      <Card isData>
        <Graph {...onData} datasets={[{ data: points(DOWNLOADED), barWidth: Space.lg }]} />
      </Card>
      <Card isData>
        <Graph
          {...onData}
          height={72}
          datasets={[
            { data: points(DOWNLOADED, MONTHS), barWidth: Space.xs, capRadius: BorderRadius._4 },
            { data: points(UPLOADED), barWidth: Space.xs, capRadius: BorderRadius._4 },
          ]}
        />
      </Card>
      <Card>
        <Graph
          height={56}
          selectedIndex={5}
          onColumnPress={() => undefined}
          datasets={[{ data: BILLS, barWidth: Space.xl, color: active }]}
        />
      </Card>
      <Card>
        <Graph
          formatAxisLabel={(value) => `${value} GB`}
          reference={{ value: 3, label: "Your plan" }}
          sectionLineType="dashed"
          datasets={[{ data: points(DOWNLOADED) }]}
        />
      </Card>
      <Card>
        <Graph variation="line" datasets={[{ data: points(DOWNLOADED) }, { data: points(UPLOADED) }]} />
      </Card>
      <Card>
        <Graph datasets={[{ data: [] }]} />
      </Card>
      <Card isData>
        <Graph
          variation="donut"
          gap={Space.xs}
          diameter={160}
          data={[
            { value: 315, label: "315 GB", icon: "Download" },
            { value: 77, label: "77 GB", icon: "CloudUpload" },
          ]}
          centerLabelView={() => (
            <Text styleName="headingLgMedium" customStyle={{ color: white }} text="392 GB" />
          )}
        />
      </Card>
      <Card>
        <Graph
          variation="donut"
          diameter={120}
          data={[{ value: 3 }, { value: 1 }, { value: 0 }]}
          centerLabelProps={{ text: "75 %", styleName: "headingSmMedium" }}
        />
      </Card>
      <View style={{ flexDirection: "row", gap: Space.xs }}>
        <LinePointerView />
        <LinePointerView color={active} />
        <LinePointerView selected selectedColor={active} diameter={Space.lg} />
      </View>
    </View>
  );
}
