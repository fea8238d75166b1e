/*
 * Draws a card with a fixed-size picture on the left and two lines of text beside it. The picture
 * props go to BuyflowImage untouched, which shows the local fallback when the remote address is
 * missing or fails. As no aspect ratio is passed, the picture is drawn at once without measuring
 * its width first.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BuyflowImage, type BuyflowImageProps } from "../pictures/BuyflowImage";

export interface BuyflowItemProps
  extends Pick<
    BuyflowImageProps,
    "remoteImageUrl" | "remoteImageBackgroundColor" | "remoteImageFillColor" | "fallbackLocalSource"
  > {
  title: string;
  subtitle?: string;
  /** What a screen reader says in their place. */
  voiceOverTitle?: string;
  voiceOverSubtitle?: string;
}

/**
 * Used for the picture and for the box around a vector one, so that both kinds take up the same 80
 * by 80 square.
 */
const PICTURE_SIZE = 80;

/** Something that is bought: its picture, its name and a line about it. */
export function BuyflowItem(props: BuyflowItemProps) {
  // Whatever is not named here reaches BuyflowImage, so a new text prop must be taken out on this
  // line as well.
  const { title, subtitle, voiceOverTitle, voiceOverSubtitle, ...picture } = props;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <BuyflowImage
        {...picture}
        width={PICTURE_SIZE}
        height={PICTURE_SIZE}
        customStyle={styles.picture}
        svgContainerStyle={styles.pictureBox}
      />
      <View style={styles.words}>
        <TextWithStyle
          styleName="subtitleBold"
          text={title}
          accessibilityLabel={voiceOverTitle}
          customStyle={styles.text}
        />
        <TextWithStyle
          styleName="bodyMedium"
          text={subtitle}
          accessibilityLabel={voiceOverSubtitle}
          customStyle={styles.text}
        />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    flexDirection: "row",
    gap: Spacing.M,
    paddingHorizontal: Spacing.M,
    paddingVertical: Spacing.L,
    borderRadius: BorderRadius.XL,
    backgroundColor: colors.FLOATING_CARD,
  },
  picture: { borderRadius: BorderRadius.M },
  pictureBox: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    borderRadius: BorderRadius.M,
    overflow: "hidden",
  },
  words: { flex: 1, justifyContent: "center", gap: Spacing.S },
  text: { color: colors.HIGH_EMPHASIS },
}));
