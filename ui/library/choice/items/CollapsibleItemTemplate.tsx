/*
 * Wraps a list row in a collapsible panel that is open while `isSelected` is true. The panel's own
 * props are split off and the rest go to the inner row, which is made untouchable so that the
 * panel takes the press. No selection is kept here: a press reports the index, and the panel opens
 * when the caller passes `isSelected` back as true.
 */
import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { CollapsibleView } from "@quarvel/ui/library/collapsible";
import { Drawable } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DefaultItemTemplate, type DefaultItemTemplateProps } from "./DefaultItemTemplate";

export type CollapsibleItemTemplateProps = DefaultItemTemplateProps & {
  /** In place of the row. */
  label?: ReactNode;
  /** Shown while the row is chosen. */
  expandedView?: ReactNode;
  expandedContainerStyle?: StyleProp<ViewStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
  linkClickAnalytics?: LinkClick;
};

/** A row with more to tell about it, which opens while the row is chosen. */
export function CollapsibleItemTemplate({
  label,
  expandedView,
  expandedContainerStyle,
  onLayout,
  linkClickAnalytics,
  ...row
}: CollapsibleItemTemplateProps) {
  const { FLOATING_CARD } = useColors();
  // Read from `row` without being removed, so the inner row still receives them.
  const { isSelected = false, containerStyles, index = 0, onPress } = row;
  const containerStyle = [styles.plain, containerStyles?.containerStyle];
  // The row applies just one of these two styles, so the selected one repeats the plain base;
  // without it a chosen row would get its border back.
  const rowStyles = {
    containerStyle,
    selectedContainerStyle: [containerStyle, containerStyles?.selectedContainerStyle],
  };
  return (
    <CollapsibleView
      label={label ?? <DefaultItemTemplate {...row} isTouchable={false} containerStyles={rowStyles} />}
      expandedView={
        <View style={[{ backgroundColor: FLOATING_CARD }, expandedContainerStyle]}>
          <Drawable content={expandedView} />
        </View>
      }
      onLayout={onLayout}
      isCollapsed={!isSelected}
      isCollapsedOnStart={!isSelected}
      disabled={row.disabled}
      onPressLabel={() => {
        // Runs on opening and closing presses alike, also when `label` replaces the row.
        onPress?.(index);
        if (linkClickAnalytics) AnalyticsManager.sendRNLinkClick({ ...linkClickAnalytics });
      }}
    />
  );
}

const styles = StyleSheet.create({ plain: { borderWidth: 0, borderRadius: 0 } });
