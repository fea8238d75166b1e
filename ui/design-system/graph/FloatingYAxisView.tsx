/*
 * Shows the axis numbers as single-line texts in a layer that lets touches through to the graph.
 * `useFloatingYAxisView` supplies the container's style and, for each label, its text, style and
 * layout handler; the component itself holds no state and computes no positions.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { View } from "react-native";
import { floatingAxisTestIds } from "./graphTestIds";
import { type FloatingYAxisOptions, useFloatingYAxisView } from "./useFloatingYAxisView";

type FloatingYAxisViewProps = FloatingYAxisOptions & { accessibilityDisabled?: boolean };

/** The numbers of the value axis. They stay in place while the graph scrolls under them. */
export function FloatingYAxisView({ accessibilityDisabled = false, ...options }: FloatingYAxisViewProps) {
  const { labelConfigs, containerStyle } = useFloatingYAxisView(options);
  // Stands after the hook, since React needs the same hooks to run on each render. Without labels
  // there is not even an empty container.
  if (labelConfigs.length === 0) return null;
  return (
    <View
      testID={floatingAxisTestIds.container}
      aria-hidden={accessibilityDisabled}
      style={[containerStyle, { pointerEvents: "none" }]}
    >
      {labelConfigs.map(({ key, customStyle, formattedValue, onLayout }, index) => (
        <Text
          key={key}
          testID={floatingAxisTestIds.label(index)}
          styleName="bodySmMedium"
          numberOfLines={1}
          customStyle={customStyle}
          accessibilityRole="text"
          allowFontScaling={false}
          text={formattedValue}
          onLayout={onLayout}
        />
      ))}
    </View>
  );
}
