/*
 * Centres a pictogram over a title and a message, both drawn as they are given.
 */
import type { TitleAndMessage } from "@quarvel/features/store-finder/names";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { newFindAStoreTestIds } from "./testIds";

const PICTURE_SIZE = 120;

/** Somebody on the way, where there are no stores to show. */
export const ImageTitleAndMessage = ({ title = "", message = "" }: TitleAndMessage) => (
  <View style={styles.place}>
    <View accessible role="img" accessibilityLabel="image" testID={newFindAStoreTestIds.image}>
      <MyQuarvelPictograms.Hiker size={PICTURE_SIZE} />
    </View>
    <TextWithStyle
      styleName="headingLgBold"
      text={title}
      accessibilityLabel={title}
      customStyle={styles.words}
    />
    <TextWithStyle
      styleName="bodyRegular"
      text={message}
      accessibilityLabel={message}
      customStyle={styles.words}
    />
  </View>
);

/**
 * flexGrow lets the block take the height left in the page, and only then has justifyContent room
 * to centre the contents. The words need textAlign besides alignItems, which centres the text's
 * box but not the lines of a message that wraps.
 */
const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.S,
    padding: Spacing.L,
  },
  words: { textAlign: "center" },
});
