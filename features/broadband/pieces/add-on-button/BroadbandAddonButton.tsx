/*
 * Shows an add-on's button in one of two forms that lie on top of each other, one that can be
 * chosen and one that cannot. `mode` decides which is seen; the other stays mounted but is faded
 * out and closed to touch and screen readers. Both report their measured height, and the parent
 * takes that of the visible one.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import {
  BroadbandAddonButtonAnimationConsts,
  ContainerType,
  getOpacityForContainerWhenTargetVisibleIs,
  getScaleForContainerWhenTargetVisibleIs,
} from "./animation";
import {
  BroadbandAddonButtonNonSelectableContentContainer,
  BroadbandAddonButtonSelectableContentContainer,
} from "./containers";
import { broadbandAddonButtonParentContainerTestId } from "./testIds";

/**
 * The constant and the type share a name, so `Mode` serves as a value and as the union 0 | 1 | 2.
 */
export const Mode = { SELECTED: 0, NOT_SELECTED: 1, NON_SELECTABLE: 2 } as const;
export type Mode = (typeof Mode)[keyof typeof Mode];

interface BroadbandAddonButtonProps {
  mode: Mode;
  onSelectionChange?: (isSelected: boolean) => void;
  selectableContent: ReactNode;
  /** For an add-on that comes included. */
  nonSelectableContent: ReactNode;
}

/** Adds an add-on to the order, or shows one that cannot be chosen; each fades into the other. */
export function BroadbandAddonButton(props: BroadbandAddonButtonProps) {
  const { mode, onSelectionChange, selectableContent, nonSelectableContent } = props;
  // Selected and not selected are two looks of the same container, so switching between them
  // starts no fade.
  const shown = mode === Mode.NON_SELECTABLE ? ContainerType.NON_SELECTABLE : ContainerType.SELECTABLE;
  // Empty until the first layout. The layers are positioned absolutely and give their parent no
  // height, so without these numbers it would take up no room.
  const [heights, setHeights] = useState<Partial<Record<ContainerType, number>>>({});
  // The update builds on the latest known heights, so two measurements that arrive together do not
  // overwrite each other.
  const measure = (container: ContainerType) => (height: number) =>
    setHeights((known) => ({ ...known, [container]: height }));

  return (
    <View testID={broadbandAddonButtonParentContainerTestId} style={{ height: heights[shown] }}>
      <Layer container={ContainerType.SELECTABLE} shown={shown}>
        <BroadbandAddonButtonSelectableContentContainer
          isSelected={mode === Mode.SELECTED}
          isHidden={mode === Mode.NON_SELECTABLE}
          onSelectionChange={onSelectionChange}
          onHeightMeasure={measure(ContainerType.SELECTABLE)}
        >
          {selectableContent}
        </BroadbandAddonButtonSelectableContentContainer>
      </Layer>
      <Layer container={ContainerType.NON_SELECTABLE} shown={shown}>
        <BroadbandAddonButtonNonSelectableContentContainer
          onHeightMeasure={measure(ContainerType.NON_SELECTABLE)}
        >
          {nonSelectableContent}
        </BroadbandAddonButtonNonSelectableContentContainer>
      </Layer>
    </View>
  );
}

interface LayerProps {
  container: ContainerType;
  shown: ContainerType;
  children: ReactNode;
}

function Layer({ container, shown, children }: LayerProps) {
  const opacity = getOpacityForContainerWhenTargetVisibleIs(container, shown);
  const scale = getScaleForContainerWhenTargetVisibleIs(container, shown);
  // When `mode` goes from selected to non-selectable, the selectable layer moves from opacity 1
  // and scale 1 to 0 and 0.9 within 200 ms, while the other layer goes the opposite way.
  const fade = useAnimatedStyle(() => {
    const timing = { duration: BroadbandAddonButtonAnimationConsts.DURATION_MS };
    return { opacity: withTiming(opacity, timing), transform: [{ scale: withTiming(scale, timing) }] };
  }, [opacity, scale]);
  // Opacity alone would leave the hidden layer open to touches and screen readers.
  // `importantForAccessibility` closes its whole subtree on Android.
  const isHidden = container !== shown;
  return (
    <Animated.View
      pointerEvents={isHidden ? "none" : "auto"}
      aria-hidden={isHidden}
      importantForAccessibility={isHidden ? "no-hide-descendants" : "auto"}
      style={[styles.layer, fade]}
    >
      {children}
    </Animated.View>
  );
}

// Both lie at the top; the button is as high as the one that is seen.
const styles = StyleSheet.create({ layer: { position: "absolute", top: 0, left: 0, right: 0 } });
