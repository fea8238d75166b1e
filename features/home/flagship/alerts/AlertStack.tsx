/*
 * Shows the first alert as a card, with the edge of a second card behind it and a count of the
 * others where a single alert has its chevron. The edge starts level with the bottom of the stack
 * and slides down by PEEK after the delay. A press on the card calls onPress, with which
 * AlertsCard puts the whole list in place of the stack.
 */
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Motion,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { customEasing, launchTimingAnimationWithDelay } from "@quarvel/ui/theme";
import { useEffect, useState } from "react";
import { Animated, View } from "react-native";
import { text } from "../texts";
import { type Alert, AlertRow } from "./AlertCard";
import { alertCardTestIds } from "./testIds";

/** The cards behind peek out once the page has settled, so that the move is seen. */
const DELAY_MS = 800;
/**
 * Both the way the edge moves and the extra room kept for it below the stack.
 */
const PEEK = Space.xs;
const GRADIENT_CONTAINER_ZINDEX = 2;
const CIRCLE_ICON_ZINDEX = 3;

interface AlertStackProps {
  front: Alert;
  /**
   * Counts the front alert too.
   */
  total: number;
  onPress: () => void;
}

/** Several alerts in the room of one: the first, with the others' edge behind it. */
export function AlertStack({ front, total, onPress }: AlertStackProps) {
  const styles = useStyles();
  // The initializer makes one Value for each mount. AlertsCard mounts the stack anew when the list
  // is collapsed, so the edge slides out again from 0.
  const [peek] = useState(() => new Animated.Value(0));
  useEffect(() => {
    launchTimingAnimationWithDelay(peek, DELAY_MS, Motion.dur300, customEasing.efficientOutApp, PEEK);
    // The stack can be pressed away before the move is over, and the value is then stopped with
    // it.
    return () => peek.stopAnimation();
  }, [peek]);

  // The number leaves out the alert that can be seen, the label doesn't: with a total of 2 it
  // shows +1 and is read as all 2 alerts.
  const more = (
    <View
      testID={alertCardTestIds.circleIcon}
      role="img"
      aria-label={text("alertsCard.showAll", { total })}
      style={styles.count}
    >
      <Text styleName="bodyXsMedium" text={`+${total - 1}`} customStyle={styles.countText} />
    </View>
  );
  return (
    <View style={styles.stack}>
      <Animated.View
        testID={alertCardTestIds.multipleCardsIndicator}
        style={[styles.behind, { transform: [{ translateY: peek }] }]}
      />
      <View style={styles.front}>
        <CardContainer onPress={onPress}>
          <AlertRow alert={front} end={more} />
        </CardContainer>
      </View>
    </View>
  );
}

/**
 * A transform takes no room in the layout. Without PEEK in the bottom margin the moved edge would
 * reach into the space below the stack.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  stack: { marginVertical: Space.md, marginBottom: Space.md + PEEK },
  front: { zIndex: GRADIENT_CONTAINER_ZINDEX },
  behind: {
    position: "absolute",
    left: Space.sm,
    right: Space.sm,
    bottom: 0,
    height: Space.xl,
    borderRadius: BorderRadius._12,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  count: {
    zIndex: CIRCLE_ICON_ZINDEX,
    minWidth: Space.xl,
    minHeight: Space.xl,
    paddingHorizontal: Space._2Xs,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    backgroundColor: colors.iconContainedBackplate,
  },
  countText: { color: colors.iconContained },
}));
