/*
 * Shows what a plan costs as a rounded list, with the legal text beneath it. Theme colors and the
 * page's line are read from hooks here and passed on, because buildListData is a plain function
 * that is no place for hooks. It returns finished rows, press handlers included, which go to the
 * list as they are.
 */
import { plainText } from "@quarvel/core/utils/pure";
import { usePageLine } from "@quarvel/features/wireless/line";
import { List } from "@quarvel/ui/design-system/list";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { buildListData, type CostDetailsData } from "./buildListData";
import { legalTextTestId } from "./testIds";

/**
 * Without rows the list is left out and the legal text still shows. initialNumToRender equals the
 * number of rows, which asks for the whole list in the first render.
 */
export function DevicePlanOverviewCostDetailsCard(costDetailsData: CostDetailsData) {
  const { textSuccess, textBody, textBodySubtle, uiButtonsLinkIcon } = useColors();
  const colors = { priceGreen: textSuccess, priceDefault: textBody, chevronColor: uiButtonsLinkIcon };
  const rows = buildListData({ costDetailsData, colors, params: usePageLine() });
  return (
    <View style={styles.card}>
      {rows.length > 0 && <List variant="rounded" data={rows} initialNumToRender={rows.length} />}
      <Text
        testID={legalTextTestId}
        styleName="legalRegular"
        text={plainText(costDetailsData.legalText)}
        customStyle={{ color: textBodySubtle }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: Space.lg, marginBottom: Space.lg, gap: Space.sm },
});
