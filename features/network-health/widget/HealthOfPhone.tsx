/*
 * Draws the tabs, the rating below them and, after a failure, a message that may come with a
 * button to try again. useRating supplies the rating and its state; this component adds which tab
 * is shown and which tab's refusal is open. A press on a tab goes through choose, which either
 * switches the tab or opens a tooltip on it, and NetworkHealthContent gets the resulting tab along
 * with the health.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ScrollModeOptions, Tabs } from "@quarvel/ui/library/tabs";
import { CoachingTooltipContent, CommonTooltip } from "@quarvel/ui/library/tooltip";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { type ReactElement, useState } from "react";
import { View } from "react-native";
import { HEALTH_TABS, type HealthTab } from "../rating";
import type { Situation } from "../state";
import { text } from "../texts";
import { useRating } from "../useRating";
import { NetworkHealthContent } from "./NetworkHealthContent";

interface HealthOfPhoneProps {
  situation?: Situation;
  expanded?: boolean;
  onHeartPress?: () => void;
}

/** The two tabs over the rating. Only the connection that the phone is on has a score. */
export function HealthOfPhone({ situation, expanded = false, onHeartPress }: HealthOfPhoneProps) {
  const styles = useStyles();
  const health = useRating(situation);
  const { rating, state } = health;
  // Until a first rating has come, the internet tab counts as the rated one.
  const ratedTab = rating?.tab ?? "internet";
  // A choice holds for as long as the phone stays on that connection.
  const [choice, setChoice] = useState<{ tab: HealthTab; ratedTab: HealthTab }>();
  // For example, pressing internet while cellular is rated stores both; when the phone moves to
  // Wi-Fi and ratedTab becomes internet, the stored pair no longer matches and the rated tab is
  // shown.
  const tab = choice?.ratedTab === ratedTab ? choice.tab : ratedTab;
  const [refusal, setRefusal] = useState<{ tab: HealthTab; text?: string }>();

  function choose({ itemName }: { itemName: HealthTab }) {
    // When expanded, a tab marked as having no score explains itself in a tooltip, and the shown
    // tab stays as it was. The widget, with expanded false, switches at once.
    const noScore = rating?.noScore?.[itemName];
    if (expanded && noScore?.displayNoScore) setRefusal({ tab: itemName, text: noScore.displayText });
    else setChoice({ tab: itemName, ratedTab });
  }

  // Finds the tab by its index, so the items below must keep the order of HEALTH_TABS. The refusal
  // names a single tab, so no more than one tooltip is open at a time.
  const withRefusal = (pressed: ReactElement, index: number) => (
    <CommonTooltip
      isVisible={refusal?.tab === HEALTH_TABS[index]}
      placement="bottom"
      onClose={() => setRefusal(undefined)}
      content={
        <CoachingTooltipContent
          text={refusal?.text}
          buttonLabel={text("networkHealth.gotIt")}
          onPressButton={() => setRefusal(undefined)}
        />
      }
    >
      {pressed}
    </CommonTooltip>
  );

  return (
    <View style={styles.column}>
      <Tabs
        scrollMode={ScrollModeOptions.FIXED}
        items={HEALTH_TABS.map((itemName) => ({
          itemName,
          itemLabel: text(`networkHealth.tabs.${itemName}`),
        }))}
        activeIndex={HEALTH_TABS.indexOf(tab)}
        onTabPressCallback={choose}
        wrapTab={withRefusal}
      />
      <NetworkHealthContent
        {...{ health, tab, expanded, onHeartPress }}
        isLocationsEnabled={situation?.isLocationsEnabled ?? false}
      />
      {(state === "failed" || state === "disabled") && (
        <SpokenText
          styleName="bodyBaseRegular"
          text={text(state === "failed" ? "networkHealth.failed" : "networkHealth.unavailable")}
          customStyle={styles.failure}
        />
      )}
      {state === "failed" && (
        <Button variant="secondary" label={text("networkHealth.tryAgain")} onPress={health.retry} />
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  column: { gap: Space.sm },
  failure: { textAlign: "center", color: colors.textHeading },
}));
