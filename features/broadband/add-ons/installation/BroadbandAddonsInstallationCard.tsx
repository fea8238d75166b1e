/*
 * Stacks a heading, a picture, a description and small print, all of them from the state that the
 * shared logic hook returns. The picture reports a failed load back to the hook, which then has
 * the card drawn without it.
 */
import { BuyflowImage } from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import {
  type BroadbandAddonsInstallationCardProps,
  useBroadbandAddonsInstallationCardLogic,
} from "./useBroadbandAddonsInstallationCardLogic";

/**
 * Width over height, about 1.33: a picture 340 wide stands about 256 high. The newer card takes
 * its ratio from here too, so a change reshapes both.
 */
export const ILLUSTRATION_RATIO = 408 / 307;

/** How the service will be set up, in the classic design. */
export function BroadbandAddonsInstallationCard(record: BroadbandAddonsInstallationCardProps) {
  const { state, actions } = useBroadbandAddonsInstallationCardLogic(record);
  // While shouldShowImage is false the picture is not mounted at all, so the card's gap leaves no
  // empty place for it.
  const { title, description, disclaimer, imageUrl, shouldShowImage } = state.installationState;
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <TextWithStyle
        styleName="headingMdBold"
        accessibilityRole="header"
        text={title}
        customStyle={styles.text}
      />
      {shouldShowImage && (
        <BuyflowImage
          remoteImageUrl={imageUrl}
          aspectRatio={ILLUSTRATION_RATIO}
          resizeMode="cover"
          customStyle={styles.picture}
          onError={actions.onImageLoadError}
        />
      )}
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.text} />
      <TextWithStyle styleName="bodyXxsRegular" text={disclaimer} customStyle={styles.disclaimer} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.M, padding: Spacing.M, backgroundColor: colors.BACKGROUND },
  picture: { borderRadius: BorderRadius.L },
  text: { color: colors.HIGH_EMPHASIS },
  disclaimer: { color: colors.MEDIUM_EMPHASIS },
}));
