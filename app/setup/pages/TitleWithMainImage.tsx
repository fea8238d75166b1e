/*
 * Stacks a title, the picture of the news and a message in one scrolling column. It holds no state
 * and no button; the page around it supplies the texts and the way on.
 */
import { pageTitle, Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { ScrollView, View } from "react-native";
import { WhatsNewPicture } from "./WhatsNewPicture";

interface TitleWithMainImageProps {
  title: string;
  message: string;
}

export function TitleWithMainImage({ title, message }: TitleWithMainImageProps) {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Text
        styleName="headingXlBold"
        {...pageTitle}
        accessibilityRole="header"
        text={title}
        customStyle={styles.title}
        testID="TitleWithMainImageTitle"
      />
      <View style={styles.picture} testID="TitleWithMainImageImage">
        <WhatsNewPicture />
      </View>
      <Text
        styleName="bodyBaseRegular"
        text={message}
        customStyle={styles.message}
        testID="TitleWithMainImageMessage"
      />
    </ScrollView>
  );
}

/**
 * The content fills at least the height it is given, so short texts sit in the middle and long
 * ones scroll. The picture's box is 250 high whatever the length of the texts.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  content: { flexGrow: 1, justifyContent: "center", gap: Space.lg, paddingHorizontal: Space.lg },
  title: { color: colors.textHeading, textAlign: "center" },
  picture: { height: 250 },
  message: { textAlign: "center" },
}));
