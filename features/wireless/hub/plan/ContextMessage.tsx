/*
 * Draws a dismissible message with an optional icon, a title, a close button and an expandable
 * text. Whether it is closed is held in the component alone: closing it tells neither the parent
 * nor a server, and a fresh mount shows the message again.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { ExpandableText } from "@quarvel/ui/library/text-price";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing, useDarkModeSelect } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { text } from "../texts";
import { type ContextMessageData, RecommendationIconType } from "./plan";
import { contextMessageIds as ids } from "./testIds";

/**
 * The keys double as the prop type of RecommendationIcon, so a type without an entry here is
 * rejected by the compiler. "as const" keeps the values as literal names instead of widening them
 * to string.
 */
const ICONS = {
  [RecommendationIconType.CUSTOMER]: "Person",
  [RecommendationIconType.KINDREL]: "SavingsKindrel",
  [RecommendationIconType.APPRECIATION]: "SavingsAppreciation",
} as const;

/** A recommendation about the plan, until the customer closes it. */
export function ContextMessage({ title, text: message, recommendationType }: ContextMessageData) {
  // Both hooks run before the early return below, which keeps their order the same once the
  // message is closed.
  const styles = useStyles();
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return null;
  return (
    <View testID={ids.container} style={styles.message}>
      <View style={styles.head}>
        <View testID={ids.icon}>
          {recommendationType && <RecommendationIcon type={recommendationType} />}
        </View>
        <HubText
          testID={ids.expandableTextTitle}
          text={title}
          styleName="bodyMedium"
          customStyle={styles.title}
        />
        <Touchable
          testID={ids.closeButton}
          accessibilityLabel={text("deviceHub.close")}
          onPress={() => setIsClosed(true)}
          style={styles.close}
        >
          <MyQuarvelIcons.Close size={20} colorKey="iconNeutral" />
        </Touchable>
      </View>
      <View testID={ids.expandableTextContainer}>
        <ExpandableText text={message} />
      </View>
    </View>
  );
}

/**
 * The test id is built from the type, so each kind of recommendation can be told apart in tests.
 * The colour is picked by hand for light and dark mode, in that order, and not taken from the
 * theme's palette.
 */
function RecommendationIcon({ type }: { type: keyof typeof ICONS }) {
  const color = useDarkModeSelect("#0057B8", "#009FDB");
  return (
    <View testID={getGeneratedTestID(type, "recommendation_icon")}>
      <MyQuarvelIconByName name={ICONS[type]} size={24} color={color} />
    </View>
  );
}

/**
 * The close button is a 44 by 44 press area around a 20 point icon. Centring leaves 12 points on
 * each side, and the negative right margin moves that empty rim towards the card's edge so the
 * icon does not look indented.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  message: {
    marginBottom: Spacing.M,
    padding: Spacing.M,
    paddingTop: Spacing["2XS"],
    borderRadius: BorderRadius.M,
    backgroundColor: colors.UTILITY_BLUE,
  },
  head: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  title: { flex: 1 },
  close: { width: 44, height: 44, marginRight: -Spacing.S, alignItems: "center", justifyContent: "center" },
}));
