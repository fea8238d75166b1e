/*
 * Shows a title and, under it, one bordered row for each account number, with the same "wireless"
 * wording beside each. The rows come straight from the list in the order given, and only their
 * position and number tell them apart.
 */
import { IS_ANDROID } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { hubTestIds } from "../testIds";
import { text } from "../texts";

/**
 * Without a bansList the title stands alone; an empty list still draws its container, with no rows
 * in it.
 */
export function BenefitsModalAccountsList({ title, bansList }: { title?: string; bansList?: string[] }) {
  const styles = useStyles();
  // The number serves as the row's key, so it must not occur twice in the list. The test ids end
  // in the position instead, counted from 0: the second row's end in "-1". On Android a row is one
  // accessible element, so its name and number are read together.
  return (
    <View style={styles.list}>
      <TextWithStyle
        testID={hubTestIds.bHAccountsListTitleTestId}
        accessibilityRole="header"
        styleName="eyebrowRegular"
        customStyle={styles.quiet}
        text={title}
      />
      {bansList && (
        <View testID={hubTestIds.bHAccountsListTestId} style={styles.list}>
          {bansList.map((ban, index) => (
            <View key={ban} accessible={IS_ANDROID} style={styles.row}>
              <TextWithStyle
                testID={`${hubTestIds.bHAccountsListAccountNameId}-${index}`}
                styleName="subtitleMedium"
                customStyle={styles.name}
                text={text("benefitsHub.wireless")}
              />
              <TextWithStyle
                testID={`${hubTestIds.bHAccountsListAccountNumberId}-${index}`}
                styleName="bodyXsRegular"
                customStyle={styles.quiet}
                text={ban}
              />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The growing name pushes the number to the far edge; wrapping lets the number drop to a second
 * line when both do not fit.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  list: { gap: Spacing.XS },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: Spacing.S,
    padding: Spacing.M,
    borderWidth: 1.5,
    borderColor: colors.GRAY_300,
    borderRadius: BorderRadius.M,
  },
  name: { flexGrow: 1 },
  quiet: { color: colors.MEDIUM_EMPHASIS },
}));
