import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import type { BoosterLabels } from "@quarvel/features/wbb/feed";
import { BOOSTER_SERVICE_ACTION_SHEET } from "@quarvel/features/wbb/names";
import { InformationSheet } from "@quarvel/features/wbb/product";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { IconSize, Opacity, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet } from "react-native";
import { createBoosterServiceInfoLinkClickAnalyticIDs } from "../analyticsIds";

interface BoosterTitleInfoProps {
  headerTitle: string;
  infoSheetLabels?: BoosterLabels["informationSheet"];
}

/** The title opens a sheet that explains boosters. */
export function BoosterTitleInfo({ headerTitle, infoSheetLabels = {} }: BoosterTitleInfoProps) {
  const { linkClick } = useWbbAnalytics();
  const { title, titleDescription, subtitle, subtitleDescription } = infoSheetLabels;

  function explain() {
    linkClick(createBoosterServiceInfoLinkClickAnalyticIDs());
    SheetManager.show(BOOSTER_SERVICE_ACTION_SHEET);
  }

  return (
    <>
      <PressableSurface
        testID="infoIconTestId"
        onPress={explain}
        style={(pressed) => [styles.row, pressed && styles.pressed]}
      >
        <Words styleName="headingMdBold" text={headerTitle} />
        <MyQuarvelIcons.InformationCircle size={IconSize._MD} colorKey="iconLink" />
      </PressableSurface>
      <InformationSheet
        id={BOOSTER_SERVICE_ACTION_SHEET}
        sections={[
          { title, description: titleDescription },
          { title: subtitle, description: subtitleDescription },
        ]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.sm,
    minHeight: 44,
  },
  pressed: { opacity: Opacity._80 },
});
