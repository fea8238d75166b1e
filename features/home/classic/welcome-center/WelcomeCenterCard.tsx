/*
 * Shows one welcome message as a card: icon, counter, a badge if it is new, text, and optional
 * buttons to dismiss it or follow its action. Dismissing runs in a fixed order: the button is
 * locked, the click is reported, the card fades to 0, and only then does onDismissed tell the
 * parent. WelcomeCenterSwiper passes that on to useWelcomeMessages, which deletes the card and
 * stores the dismissal. The card itself does not change the list.
 */
import { AnalyticsManager, LinkPosition } from "@quarvel/core/analytics";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import { Touchable } from "@quarvel/ui/library/touchable";
import { customEasing, Durations, launchTimingAnimation } from "@quarvel/ui/theme";
import { useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { type CallToAction, follow } from "../callToAction";
import { text } from "../texts";
import { welcomeCenterTestIds as testIds } from "./testIds";

export interface WelcomeMessage extends CmsCard {
  /**
   * Also part of the mark under which a dismissal is stored, so a card of the same name with other
   * words shows up again.
   */
  message?: string;
  /** The name of an icon; `iconUrl` goes before it. */
  icon?: string;
  isNew?: boolean;
  /** What must not be missed says `false`. */
  isDismissible?: boolean;
  action?: CallToAction;
}

interface WelcomeCenterCardProps {
  card: WelcomeMessage;
  /**
   * Counted from 1, as the customer reads it.
   */
  position: number;
  total: number;
  /** Called once the card has faded. */
  onDismissed: () => void;
}

export function WelcomeCenterCard({ card, position, total, onDismissed }: WelcomeCenterCardProps) {
  // A missing isDismissible counts as true. The filter in useWelcomeMessages goes by the same
  // rule: only an explicit false keeps a card in spite of a stored dismissal.
  const { name, message, action, isNew, isDismissible = true } = card;
  const styles = useStyles();
  // The initialiser makes one Animated.Value and keeps it across renders; a new one each time
  // would lose the running fade.
  const [opacity] = useState(() => new Animated.Value(1));
  const [isLeaving, setIsLeaving] = useState(false);

  function dismiss() {
    // Locks the button during the fade, so that a second press cannot report the click or call
    // onDismissed twice.
    setIsLeaving(true);
    AnalyticsManager.sendRNLinkClick({
      linkName: `Dismiss ${name}`,
      linkPosition: LinkPosition.BODY,
      linkDestinationUrl: "",
    });
    // onDismissed waits for the end of the fade, since removing the card at once would cut the
    // animation short.
    launchTimingAnimation(opacity, Durations.S, customEasing.easeOutApp, 0, onDismissed);
  }

  return (
    <Animated.View style={[styles.card, { opacity }]} testID={testIds.getWelcomeCenterCardTestId(name)}>
      <View style={styles.top}>
        <View style={styles.middle} testID={testIds.getWelcomeCenterCardIconTestId(name)}>
          <MessageIcon {...card} />
        </View>
        <Text
          styleName="bodyXsRegular"
          text={text("welcomeCenter.ofCards", { position, total })}
          customStyle={styles.counter}
        />
        {isNew && (
          <Text styleName="bodyXsMedium" text={text("welcomeCenter.isNew")} customStyle={styles.blue} />
        )}
        {isDismissible && (
          <Touchable
            aria-label={`${text("welcomeCenter.dismissRudu")}: ${message}`}
            disabled={isLeaving}
            onPress={dismiss}
            style={styles.dismiss}
            testID={testIds.getWelcomeCenterCardDismissButtonTestId(name)}
          >
            <MyQuarvelIcons.Close colorKey="iconNeutral" size={20} />
          </Touchable>
        )}
      </View>
      <View style={styles.body}>
        <Text styleName="bodyBaseMedium" text={message} customStyle={styles.message} />
      </View>
      {!!action?.title && (
        <Touchable
          onPress={() => follow(action)}
          style={styles.action}
          testID={testIds.getWelcomeCenterCardButtonTestId(name)}
        >
          <Text styleName="bodyBaseMedium" text={action.title} customStyle={[styles.message, styles.blue]} />
        </Touchable>
      )}
    </Animated.View>
  );
}

function MessageIcon({ name, icon, iconUrl }: WelcomeMessage) {
  const fill = useColors("iconLink");
  if (!iconUrl) return <MyQuarvelIconByName name={icon} colorKey="iconLink" size={28} />;
  const testID = testIds.getWelcomeCenterCardFallbackSvgTestId(name);
  return <SvgUriSupportFallback uri={iconUrl} width={25} height={28} {...{ fill, testID }} />;
}

/**
 * middle is laid over the whole top row, which centres the icon whatever stands beside it, and it
 * lets touches through to the close button. That button is 44 high to the touch, but its margins
 * of -6 above and below make it take up 44 - 12 = 32, the row's minHeight.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexGrow: 1,
    padding: Space.md,
    paddingBottom: Space._2Xs,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNested,
  },
  top: { minHeight: 32, flexDirection: "row", alignItems: "center" },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  counter: { flex: 1, color: colors.textBodySubtle },
  dismiss: {
    width: 44,
    height: 44,
    marginVertical: -6,
    marginRight: -Space.sm,
    alignItems: "center",
    justifyContent: "center",
  },
  body: { flexGrow: 1, justifyContent: "center", paddingVertical: Space.sm, paddingHorizontal: Space.xs },
  message: { textAlign: "center", color: colors.textHeading },
  action: {
    minHeight: 48,
    justifyContent: "center",
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  blue: { color: colors.textLink },
}));
