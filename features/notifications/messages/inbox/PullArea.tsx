import { useAppSelector } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import { LoadingIndicator, LoadingIndicatorVariations } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useRef, useState } from "react";
import type { LayoutChangeEvent } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from "react-native-reanimated";
import { selectInboxTexts, selectLastUpdated } from "../state";
import { formatTimestamp } from "../times";

const BASE_PULL_ANIMATION_HEIGHT = 150;
const PULL_TO_REFRESH_THRESHOLD_RATIO = 0.65;
const SPRING_CONFIG = { damping: 10, stiffness: 100, mass: 1 };
const RESET_TIMING_CONFIG = { duration: 100, easing: Easing.linear };
const THRESHOLD = BASE_PULL_ANIMATION_HEIGHT * PULL_TO_REFRESH_THRESHOLD_RATIO;

/** The list follows the finger down; let go far enough, it stays below the pull area until the reload has ended. */
export function usePullToReload(reload: () => Promise<void>) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const pulled = useRef(0);
  const offset = useSharedValue(0);
  /** It grows with the text. */
  const areaHeight = useRef(0);

  async function refresh() {
    if (isRefreshing) return;
    setIsRefreshing(true);
    offset.value = withSpring(areaHeight.current, SPRING_CONFIG);
    await reload();
    offset.value = withTiming(0, RESET_TIMING_CONFIG);
    setIsRefreshing(false);
  }

  return {
    isRefreshing,
    refresh,
    onPull(distance: number) {
      pulled.current = Math.min(BASE_PULL_ANIMATION_HEIGHT, Math.max(0, distance));
      offset.value = pulled.current;
    },
    onRelease() {
      if (pulled.current >= THRESHOLD) void refresh();
      else offset.value = withTiming(0, RESET_TIMING_CONFIG);
      pulled.current = 0;
    },
    onAreaLayout({ nativeEvent }: LayoutChangeEvent) {
      areaHeight.current = nativeEvent.layout.height;
    },
    listStyle: useAnimatedStyle(() => ({ transform: [{ translateY: offset.value }] })),
    areaStyle: useAnimatedStyle(() => ({ opacity: Math.min(1, offset.value / Space._3Xl) })),
    arrowStyle: useAnimatedStyle(() => ({
      transform: [{ rotate: `${Math.min(1, offset.value / THRESHOLD) * 180}deg` }],
    })),
  };
}

export type Pull = ReturnType<typeof usePullToReload>;

/** Lies behind the list's top, and tells how old the list is. */
export function PullArea({ pull }: { pull: Pull }) {
  const styles = useStyles();
  const lastUpdated = useAppSelector(selectLastUpdated);
  const template = useAppSelector(selectInboxTexts)?.pullToRefreshTextLastUpdated;
  const lastUpdateLabel = lastUpdated
    ? template?.replace("[[LAST_UPDATE]]", formatTimestamp(lastUpdated, Tempo.today()))
    : "";
  return (
    <Animated.View
      aria-hidden={!pull.isRefreshing}
      onLayout={pull.onAreaLayout}
      style={[styles.area, pull.areaStyle]}
    >
      {pull.isRefreshing ? (
        <LoadingIndicator size={IconSize._MD} variation={LoadingIndicatorVariations.SPINNER} />
      ) : (
        <Animated.View style={pull.arrowStyle}>
          <MyQuarvelIcons.Sync size={IconSize._MD} colorKey="iconNeutralSubtle" />
        </Animated.View>
      )}
      <Text styleName="bodyXsRegular" text={lastUpdateLabel} customStyle={styles.label} />
    </Animated.View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  area: { position: "absolute", width: "100%", alignItems: "center", gap: Space._2Xs, padding: Space.xs },
  label: { color: colors.textBodySubtle, textAlign: "center" },
}));
