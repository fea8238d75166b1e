import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { type DataPointInfoOptions, useDataPointInfoView } from "./dataPointInfo";
import { InfoViewTestIds } from "./graphTestIds";

type DataPointInfoViewProps = DataPointInfoOptions & {
  text?: string;
  accessibilityDisabled?: boolean;
};

/** What a pressed data point stands for, in a bubble that points at it. */
export function DataPointInfoView({ text, accessibilityDisabled = false, ...place }: DataPointInfoViewProps) {
  const { bubbleStyle, beakStyle, onLayout } = useDataPointInfoView(place);
  const color = useColors("textHeading");
  return (
    <>
      <View
        testID={InfoViewTestIds.container}
        aria-hidden={accessibilityDisabled}
        onLayout={onLayout}
        style={[bubbleStyle, styles.wide]}
      >
        <Text
          testID={InfoViewTestIds.text}
          styleName="bodySmMedium"
          customStyle={{ color }}
          allowFontScaling={false}
          text={text}
        />
      </View>
      <View style={beakStyle} />
    </>
  );
}

// Near the right edge a browser would otherwise break the text into lines.
const styles = StyleSheet.create({ wide: { marginRight: -999 } });
