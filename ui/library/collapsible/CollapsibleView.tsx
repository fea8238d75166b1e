import { Drawable } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, type StyleProp, View, type ViewStyle } from "react-native";

export type CollapsibleViewProps = {
  /** Always shown; pressed to open and close. */
  label?: ReactNode;
  expandedView?: ReactNode;
  /** Given, the owner changes it in `onPressLabel`. */
  isCollapsed?: boolean;
  isCollapsedOnStart?: boolean;
  onPressLabel?: () => void;
  /** Stays as it is, whatever is pressed. */
  disabled?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A header with content that is there only while it is open. */
export function CollapsibleView({
  label,
  expandedView,
  isCollapsed,
  isCollapsedOnStart = true,
  onPressLabel,
  disabled = false,
  onLayout,
  style,
  testID,
}: CollapsibleViewProps) {
  const [ownState, setOwnState] = useState(isCollapsedOnStart);
  const isClosed = isCollapsed ?? ownState;
  return (
    <View testID={testID} onLayout={onLayout} style={style}>
      <Touchable
        aria-expanded={!isClosed}
        disabled={disabled}
        onPress={() => {
          setOwnState(!isClosed);
          onPressLabel?.();
        }}
      >
        <Drawable content={label} />
      </Touchable>
      {!isClosed && <Drawable content={expandedView} />}
    </View>
  );
}
