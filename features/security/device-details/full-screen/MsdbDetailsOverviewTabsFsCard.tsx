/*
 * Heads the full-screen details with the phone's name and number and, from two tabs up, a control
 * to switch between them. The chosen tab is kept in the page's state as `detailsTab`, not in this
 * card. The control writes it there, and the `InTab` around the other cards reads it to show or
 * hide them.
 */
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useEffect } from "react";
import { View } from "react-native";
import type { OverviewTabsData } from "../cardData";
import { useDetailsTab } from "./InTab";

/** Whose phone it is, over a choice of what to see of it. */
export default function MsdbDetailsOverviewTabsFsCard({ nickname, lineNumber, tabs = [] }: OverviewTabsData) {
  const styles = useStyles();
  const updatePage = useUpdateSkeletonState();
  const tab = useDetailsTab();
  // A single tab offers no choice. `first` is then undefined, so the effect below sets nothing and
  // this card hides none of the others.
  const first = tabs.length > 1 ? tabs[0]?.id : undefined;
  useEffect(() => {
    // Sets the first tab only where none is chosen yet, so drawing the card anew does not undo the
    // customer's choice.
    if (first && !tab) updatePage({ detailsTab: first });
  }, [first, tab, updatePage]);
  return (
    <View style={styles.head}>
      <Text
        styleName="headingLgBold"
        text={nickname}
        accessibilityRole="header"
        customStyle={styles.nickname}
      />
      <Text styleName="bodyBaseRegular" text={lineNumber} customStyle={styles.number} />
      {tabs.length > 1 && (
        <View style={styles.tabs}>
          <SegmentedControl
            segments={tabs}
            startSegmentById={tab}
            onChange={({ id }) => updatePage({ detailsTab: id })}
            shouldFitContentWidth
          />
        </View>
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  head: { padding: Space.lg, paddingBottom: Space.sm },
  nickname: { color: colors.textHeading },
  number: { color: colors.textBodySubtle },
  tabs: { marginTop: Space.md },
}));
