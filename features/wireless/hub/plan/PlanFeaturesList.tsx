/*
 * Lists the plan's features and lets those with a description be opened. PlanFeaturesList turns
 * the keys into records through the dictionary, in the order of the keys, and PlanFeature keeps
 * the open state of its own row. Opening the bottom row would put its text out of sight, so that
 * row alone is handed a callback that scrolls the sheet to its end.
 */
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { AnimatedChevron } from "@quarvel/ui/library/collapsible";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { Touchable } from "@quarvel/ui/library/touchable";
import { getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { type RefObject, useState } from "react";
import { Pressable, type ScrollView, View } from "react-native";
import { sendPlanFeatureLinkClick } from "./analytics";
import {
  cleanContent,
  hasDescription,
  type PlanFeatureRecord,
  type PlanFeaturesDictionary,
  plainTitle,
} from "./plan";
import { usePlanFeatures } from "./state";

interface PlanFeaturesListProps {
  featureKeys: string[];
  planFeaturesDictionary?: PlanFeaturesDictionary;
  scrollViewRef: RefObject<ScrollView | null>;
}

export function PlanFeaturesList({
  featureKeys,
  planFeaturesDictionary,
  scrollViewRef,
}: PlanFeaturesListProps) {
  const styles = useStyles();
  const dictionary = usePlanFeatures(planFeaturesDictionary);
  // The ref is read at the moment of the call, not during render, as it is still null before the
  // scroll view is mounted.
  const showEnd = () => scrollViewRef.current?.scrollToEnd({ animated: true });
  return (
    <View testID="planFeaturesList" style={styles.list}>
      {featureKeys.map((key, index) => {
        const feature = dictionary?.[key];
        // With three keys only index 2 gets the callback. The other rows get undefined, which
        // makes both the call in press and onLayout do nothing.
        const bringIntoView = index === featureKeys.length - 1 ? showEnd : undefined;
        // A key without a record, or a dictionary that has not arrived, yields no row.
        return feature && <PlanFeature key={key} feature={feature} bringIntoView={bringIntoView} />;
      })}
    </View>
  );
}

/** `bringIntoView` is asked at a press, and again once the description has its height. */
function PlanFeature({ feature, bringIntoView }: { feature: PlanFeatureRecord; bringIntoView?: () => void }) {
  const styles = useStyles();
  const blue = useColors("BLUE");
  const [isOpen, setIsOpen] = useState(false);
  const title = (
    <HubText text={plainTitle(feature.title)} styleName="bodyMedium" customStyle={styles.title} />
  );

  // Runs for rows with and without a description, and on closing as well as opening, so each press
  // is reported. The scroll asked for here comes before the new state is rendered; for a row being
  // opened, onLayout asks again when the text has taken its place.
  function press() {
    setIsOpen(!isOpen);
    bringIntoView?.();
    sendPlanFeatureLinkClick(feature);
  }

  // Stays below the hooks, so that their order does not depend on the feature.
  if (!hasDescription(feature)) {
    // No button, as nothing opens; that somebody wanted to know more is reported all the same.
    return (
      <Pressable accessible={false} tabIndex={-1} onPress={press} style={styles.row}>
        {title}
      </Pressable>
    );
  }
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={press} style={styles.row}>
        {title}
        <AnimatedChevron iconOnly isOpen={!isOpen} />
      </Touchable>
      {isOpen && (
        <View onLayout={bringIntoView} style={styles.description}>
          <HtmlRenderContent
            htmlText={cleanContent(`<div>${feature.description}</div>`)}
            customTagsStyles={{ p: { marginTop: 0, marginBottom: Spacing.XS }, span: { color: blue } }}
          />
        </View>
      )}
    </>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  list: { marginTop: Spacing.M },
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    paddingVertical: Spacing.S,
    borderTopWidth: 1,
    borderTopColor: colors.OUTLINE,
  },
  title: { flex: 1 },
  description: { paddingBottom: Spacing.M },
}));
