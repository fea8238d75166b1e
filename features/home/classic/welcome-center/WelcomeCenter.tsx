/*
 * Draws the greeting block at the top of the classic home and feeds everything inside it.
 * useWelcomeMessages loads the messages and tells how the last load went, while a local clock
 * supplies the current time. That one time picks both the greeting and the background picture, and
 * also goes to LastUpdate. The messages and the dismiss callback go down to WelcomeCenterSwiper,
 * and load serves LastUpdate as its retry.
 */
import { capitalize, type PartOfDay, partOfDay, TimeInMs } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageName, WalkthroughPopup } from "@quarvel/frame/prompts/walkthrough";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";
import { LastUpdate } from "./LastUpdate";
import { welcomeCenterTestIds as testIds } from "./testIds";
import { useWelcomeMessages } from "./useWelcomeMessages";
import { WelcomeCenterGround } from "./WelcomeCenterGround";
import { WelcomeCenterSwiper } from "./WelcomeCenterSwiper";
import { WelcomeCenterTexts } from "./WelcomeCenterTexts";

export interface WelcomeCenterData {
  backgroundImages?: Partial<Record<PartOfDay, string>>;
}

const greetingDefault = {
  morning: "welcomeCenter.goodMorning",
  afternoon: "welcomeCenter.goodAfternoon",
  evening: "welcomeCenter.goodEvening",
  night: "welcomeCenter.goodNight",
} as const satisfies Record<PartOfDay, string>;

/** The top of the classic home: a greeting, and below it today's short messages. */
export default function WelcomeCenter({ data = {} }: CmsCard<WelcomeCenterData>) {
  const styles = useStyles();
  const { cards, update, isAwaited, load, dismiss } = useWelcomeMessages();
  const now = useNow();
  // getHours reads the device's local time. As now ticks, greeting and picture change by
  // themselves when a new part of the day begins.
  const part = partOfDay(new Date(now).getHours());
  // Without a profile this is undefined, and WelcomeCenterTexts then keeps a blank line in its
  // place.
  const firstName = loginModule.getUserProfileAccounts()?.profile?.firstName;

  return (
    <WelcomeCenterGround>
      <View style={StyleSheet.absoluteFill} testID={testIds.getWelcomeCenterBackgroundImageTestId}>
        <RemoteImage uri={data.backgroundImages?.[part] ?? ""} resizeMode="cover" style={styles.picture} />
        <View style={styles.scrim} testID={testIds.backgroundTestId} />
      </View>
      <View style={styles.texts} testID={testIds.textContentTestId}>
        <WalkthroughPopup pageName={PageName.HOME_PAGE} index={0}>
          <WelcomeCenterTexts
            greeting={text(greetingDefault[part])}
            firstName={firstName && capitalize(firstName)}
          />
        </WalkthroughPopup>
        <LastUpdate update={update} now={now} onRetry={load} />
      </View>
      <WelcomeCenterSwiper cards={cards} isAwaited={isAwaited} onDismiss={dismiss} />
    </WelcomeCenterGround>
  );
}

/**
 * Renders the caller anew every half minute, so that what depends on the time does not go stale.
 */
function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), TimeInMs.MINUTE / 2);
    // The interval must end with the component, or it would go on setting state after unmounting.
    return () => clearInterval(timer);
  }, []);
  return now;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  picture: { width: "100%", height: "100%" },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: colors.fixedGraysBlack40, opacity: 0.5 },
  texts: { paddingHorizontal: Space.lg, paddingBottom: Space.lg, gap: Space._2Xs },
}));
