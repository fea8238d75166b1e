/*
 * Shows a card that starts the home page walkthrough or can be closed. On mount it reads from
 * storage how often it was put away, and it stays hidden until that count is known. Starting and
 * closing both end in putAway, which hides the card and raises the count. The steps go to
 * useWalkthroughData whether or not the card is visible.
 */
import { storage } from "@quarvel/core/storage";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { PageName } from "./popups";
import { translate } from "./texts";
import { useWalkthroughData } from "./useWalkthroughData";
import {
  CARD_SEEN_KEY,
  DEFAULT_TIMES_TO_SHOW,
  type DelaysConfig,
  type Tooltip,
  walkthroughManager,
} from "./walkthroughManager";

export interface SlimOnboardingCardProps {
  title?: string;
  subtitle?: string;
  iconName?: string;
  infoToOpenNativeFlow?: { popupsAfterMerge?: Tooltip[] };
  delaysConfig?: DelaysConfig;
  setDismissibleCard?: () => void;
  testID?: string;
}

/**
 * A function, so the texts are translated when a card first renders and not when the module loads.
 */
const ownSteps = (): Tooltip[] => [
  {
    location: PageName.HOME_PAGE,
    title: translate("walkthrough.home.today"),
    description: translate("walkthrough.home.todayText"),
  },
  {
    location: PageName.HOME_PAGE,
    title: translate("walkthrough.home.atHand"),
    description: translate("walkthrough.home.atHandText"),
  },
];

/** Offers the walkthrough of the home page, until it was taken or refused. */
export function SlimOnboardingCard({
  title,
  subtitle,
  iconName = "Ai",
  infoToOpenNativeFlow,
  delaysConfig,
  setDismissibleCard,
  testID = CARD_SEEN_KEY,
}: SlimOnboardingCardProps) {
  // Starts as false so that a card already put away does not flash up while storage is being read.
  const [isWanted, setIsWanted] = useState(false);
  // The initializer runs once per mounted card, which keeps the same array across renders. Calling
  // ownSteps in the render would hand the hook a new array each time.
  const [own] = useState(ownSteps);
  const sent = infoToOpenNativeFlow?.popupsAfterMerge;
  // An empty list of sent steps counts as none, and the card's own two steps are used.
  useWalkthroughData(PageName.HOME_PAGE, sent?.length ? sent : own, delaysConfig);

  useEffect(() => {
    // The comparison is strict: once the count equals DEFAULT_TIMES_TO_SHOW, the card stays away.
    void storage.getNumber(CARD_SEEN_KEY, 0).then((times) => setIsWanted(times < DEFAULT_TIMES_TO_SHOW));
  }, []);

  async function putAway() {
    // The card is hidden and the parent told before storage is awaited, so a slow write does not
    // delay the response to the press.
    setIsWanted(false);
    setDismissibleCard?.();
    // Reads the count again instead of relying on the value from mount, then stores it raised by
    // one.
    await storage.set(CARD_SEEN_KEY, (await storage.getNumber(CARD_SEEN_KEY, 0)) + 1);
  }

  function start() {
    // Not awaited, so the card is put away without waiting for the journey to start.
    void walkthroughManager.startJourney(PageName.HOME_PAGE, true);
    void putAway();
  }

  // Has to come after the hooks, since React needs them to run in the same order on every render.
  if (!isWanted) return null;
  return (
    <PageCard style={styles.card} testID={testID}>
      <Pressable
        accessibilityRole="button"
        onPress={start}
        style={({ pressed }) => [styles.offer, pressed && { opacity: Opacity._80 }]}
      >
        <MyQuarvelIconByName name={iconName} size={24} colorKey="iconLink" />
        <View style={styles.words}>
          <Text styleName="headingXsMedium" text={title || translate("walkthrough.cardTitle")} />
          <Text styleName="bodySmRegular" text={subtitle || translate("walkthrough.cardDescription")} />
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
    </PageCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", padding: 0, paddingRight: Space.xs },
  offer: { flex: 1, flexDirection: "row", alignItems: "center", gap: Space.sm, padding: Space.md },
  words: { flex: 1, gap: Space._3Xs },
});
