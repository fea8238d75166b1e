import { assistantIconTestID } from "@quarvel/features/call-assistant/names";
import { AppLottiePlayer, useAppLottiePlayerRef } from "@quarvel/ui/design-system/animation";
import { InView } from "@quarvel/ui/library/in-view";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { getColoredAssistantAnimation } from "./animations";
import { useGetPAIconColorQuery } from "./state";

interface PersonalAssistantIconProps {
  size: number;
  /** A colour that is being tried out, in place of the stored one. */
  editStateColor?: string;
}

/** The assistant's figure in the customer's colour. It moves only where it is seen. */
export function PersonalAssistantIcon({ size, editStateColor }: PersonalAssistantIconProps) {
  const { data, isLoading } = useGetPAIconColorQuery(undefined, { refetchOnMountOrArgChange: false });
  const [isInView, setIsInView] = useState(false);
  const isStill = useReducedMotion() || !isInView;
  const player = useAppLottiePlayerRef();
  const animation = getColoredAssistantAnimation(editStateColor ?? data?.colorName);
  const box = { width: size, height: size };

  // biome-ignore lint/correctness/useExhaustiveDependencies: another colour is another animation, which has to start too
  useEffect(() => {
    if (isStill) player.current?.pause();
    else player.current?.play();
  }, [isStill, animation, player]);

  if (isLoading && !editStateColor) {
    return <LoaderSkeletonElement fixedHeight={size} cornerRadius={size / 2} customStyle={box} />;
  }
  return (
    <InView onChange={setIsInView} style={[styles.centred, box]}>
      <AppLottiePlayer
        ref={player}
        source={animation}
        loop
        resizeMode="cover"
        style={box}
        testID={assistantIconTestID.lottie}
      />
    </InView>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center", overflow: "hidden" },
});
