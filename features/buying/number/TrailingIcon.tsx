import { LoadingIndicator, LoadingIndicatorVariations } from "@quarvel/ui/design-system/animation";
import { IconSize, Motion } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";

export const TrailingIconState = { Idle: "Idle", Fetching: "Fetching", Error: "Error" } as const;
export type TrailingIconState = (typeof TrailingIconState)[keyof typeof TrailingIconState];

/** At the end of a field: whether something is being looked up, or went wrong. */
export function TrailingIcon({ state }: { state: TrailingIconState }) {
  if (state === TrailingIconState.Idle) return null;
  if (state === TrailingIconState.Error)
    return <MyQuarvelIcons.ExclamationCircle size={IconSize._LG} colorKey="uiFormsStrokeUrgent" />;
  return (
    <Animated.View entering={FadeIn.duration(Motion.dur200)} exiting={FadeOut.duration(Motion.dur200)}>
      <LoadingIndicator variation={LoadingIndicatorVariations.SPINNER} size={IconSize._LG} />
    </Animated.View>
  );
}
