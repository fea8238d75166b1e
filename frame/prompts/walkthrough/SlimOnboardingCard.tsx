import { storage } from "@quarvel/core/storage";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect, useState } from "react";
import { Pressable, View } from "react-native";
import { PageName } from "./popups";
import { translate } from "./texts";
import { CARD_SEEN_KEY, DEFAULT_TIMES_TO_SHOW, walkthroughManager } from "./walkthroughManager";

interface SlimOnboardingCardProps {
  title?: string;
  description?: string;
  iconName?: string;
  /** The page whose walkthrough the card starts. */
  pageName?: PageName;
  testID?: string;
}

/** Offers the walkthrough, until it was taken or refused. */
export function SlimOnboardingCard({
  title = translate("walkthrough.cardTitle"),
  description = translate("walkthrough.cardDescription"),
  iconName = "Ai",
  pageName = PageName.HOME_PAGE,
  testID = CARD_SEEN_KEY,
}: SlimOnboardingCardProps) {
  const styles = useStyles();
  const [isWanted, setIsWanted] = useState(false);

  useEffect(() => {
    void storage.getNumber(CARD_SEEN_KEY, 0).then((times) => setIsWanted(times < DEFAULT_TIMES_TO_SHOW));
  }, []);

  async function putAway() {
    setIsWanted(false);
    await storage.set(CARD_SEEN_KEY, (await storage.getNumber(CARD_SEEN_KEY, 0)) + 1);
  }

  function start() {
    void walkthroughManager.startJourney(pageName, true);
    void putAway();
  }

  if (!isWanted) return null;
  return (
    <View style={styles.card} testID={testID}>
      <Pressable
        accessibilityRole="button"
        onPress={start}
        style={({ pressed }) => [styles.offer, pressed && { opacity: Opacity._80 }]}
      >
        <MyQuarvelIconByName name={iconName} size={24} colorKey="iconLink" />
        <View style={styles.words}>
          <Text styleName="headingXsMedium" text={title} />
          <Text styleName="bodySmRegular" text={description} />
        </View>
      </Pressable>
      <Button
        type="icon"
        size="small"
        variant="frameless"
        icon={MyQuarvelIcons.Close}
        accessibilityLabel={translate("walkthrough.dismissCard")}
        onPress={() => void putAway()}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexDirection: "row",
    alignItems: "center",
    backgroundColor: colors.uiContainersNested,
    borderColor: colors.uiContainersStroke,
    borderWidth: BorderWidth.md,
    borderRadius: BorderRadius._16,
    paddingRight: Space.xs,
  },
  offer: { flex: 1, flexDirection: "row", alignItems: "center", gap: Space.sm, padding: Space.md },
  words: { flex: 1, gap: Space._3Xs },
}));
