import type { ReactNode } from "react";
import type { EasingFunction } from "react-native";
import Animated from "react-native-reanimated";
import { type FoldMotion, useFold } from "./useFold";

type AnimatedCollapsibleViewProps = {
  show?: boolean;
  /** In milliseconds. */
  animationDuration?: number;
  easing?: EasingFunction;
  /** Begins each move anew, also when it interrupts the one before. */
  resetAnimationValue?: boolean;
  testID?: string;
  children?: ReactNode;
};

/** Slides its content open and shut. */
export const AnimatedCollapsibleView = (props: AnimatedCollapsibleViewProps) => <Fold {...props} />;

/** The same for content that changes its height while it is shown. */
export const AnimatedCollapsibleDynamicView = (props: AnimatedCollapsibleViewProps) => (
  <Fold {...props} followsContent />
);

function Fold({
  show = false,
  animationDuration,
  easing,
  resetAnimationValue,
  followsContent,
  testID,
  children,
}: AnimatedCollapsibleViewProps & Pick<FoldMotion, "followsContent">) {
  const { windowStyle, contentStyle, onContentLayout } = useFold(show, {
    duration: animationDuration,
    easing,
    startsAnew: resetAnimationValue,
    followsContent,
  });
  return (
    <Animated.View testID={testID} style={windowStyle}>
      <Animated.View onLayout={onContentLayout} style={contentStyle}>
        {children}
      </Animated.View>
    </Animated.View>
  );
}
