/*
 * Shows the greeting at the top of the home and reports it as seen. The default export takes the
 * welcome messages from the page and passes them to WelcomeCard, which lets useCyclingText choose
 * the text. That text is wrapped as the tour's first stop and, unless the page itself is dark,
 * laid on a ribbon.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useConst } from "@quarvel/core/utils/hooks";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { createSkeletonSelector, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import { TourStop } from "../TourStop";
import { GreetingText } from "./GreetingText";
import { type Greeting, getDynamicHomeWelcomeCardProps } from "./greetings";
import { useCyclingText } from "./useCyclingText";

const GREETING_MS = 5 * TimeInMs.SECOND;

/**
 * Created once at module level, so the card passes the same selector on every render.
 */
const selectWelcomeMessagesData = createSkeletonSelector<Set<Greeting> | undefined>(
  (page) => page.welcomeMessagesData,
);

export default function DynamicHomeLocalWelcomeCard() {
  return <WelcomeCard welcomeMessages={useSkeletonSelector(selectWelcomeMessagesData)} />;
}

/** The card by itself, for the page builder, whose pages share no welcome messages. */
export function WelcomeCard({ welcomeMessages }: { welcomeMessages?: Iterable<Greeting> }) {
  const hasDarkPage = useFeatureFlagEnabled("SVC_DYNAMIC_HOME_BACKGROUND");
  // Kept for the life of the card: new greeting objects on each render would make the effect below
  // run again and again.
  const { greetings } = useConst(getDynamicHomeWelcomeCardProps);
  const shown = useCyclingText(GREETING_MS, greetings, welcomeMessages);

  // Runs when another greeting comes up, not on every render. The local greetings carry no
  // analytics, so what gets reported are the page's messages.
  useEffect(() => {
    if (shown?.analytics?.impressionView) AnalyticsManager.sendRNImpression(shown.analytics.impressionView);
  }, [shown]);

  const content = (
    <TourStop at="greeting" style={styles.content}>
      <GreetingText text={shown?.message} />
    </TourStop>
  );
  // On a dark page the text stands directly on the ground; without one it needs a ribbon of its
  // own to be readable, as its color is the inverse one.
  return hasDarkPage ? (
    content
  ) : (
    <DynamicHomeWelcomeCardBackground>{content}</DynamicHomeWelcomeCardBackground>
  );
}

function DynamicHomeWelcomeCardBackground({ children }: { children: ReactNode }) {
  const { ALWAYS_COBALT } = useColors();
  return (
    <RibbonContainer
      type={BackgroundType.Solid}
      backgroundColor={ALWAYS_COBALT}
      hasTopCap={false}
      topLeftRadius={0}
    >
      {children}
    </RibbonContainer>
  );
}

const styles = StyleSheet.create({ content: { marginTop: Spacing.XL, marginBottom: Spacing.L } });
