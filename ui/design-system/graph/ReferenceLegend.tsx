import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { DASHES } from "./GraphLines";
import { AXIS_TEXT_LINE_HEIGHT } from "./graphConstants";
import { ReferenceLabelView } from "./ReferenceLabelView";

/** What the legend needs over the graph. */
export const LEGEND_ROOM = AXIS_TEXT_LINE_HEIGHT + Space._2Xs;

const SAMPLE_WIDTH = 20;

type ReferenceLegendProps = { label: string; color: string; graphHeight: number };

/** Names the line of a value to compare with. It stands over the graph: on the line it would hide the bars that pass it. */
export function ReferenceLegend({ label, color, graphHeight }: ReferenceLegendProps) {
  return (
    <ReferenceLabelView position={graphHeight + Space._2Xs} rightOffset={0}>
      <View style={styles.row}>
        <Svg width={SAMPLE_WIDTH} height={2}>
          <Path d={`M0 1H${SAMPLE_WIDTH}`} stroke={color} strokeDasharray={DASHES.dashed} />
        </Svg>
        <Text
          styleName="bodySmMedium"
          customStyle={{ color }}
          allowFontScaling={false}
          numberOfLines={1}
          text={label}
        />
      </View>
    </ReferenceLabelView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: Space.xs } });
