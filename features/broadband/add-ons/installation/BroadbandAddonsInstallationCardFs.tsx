/*
 * Draws the installation card of the newer design: a coloured ribbon band with a nested box that
 * holds the picture, the description and the small print. State comes from the same hook as in the
 * classic card, and a failed load goes back to it and takes the picture away. The exported margins
 * let the surrounding page keep to the same overlap of bands.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { RemoteImage } from "@quarvel/ui/design-system/media";
import { BackgroundType, RibbonContainer } from "@quarvel/ui/design-system/ribbon";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { View } from "react-native";
import { ILLUSTRATION_RATIO } from "./BroadbandAddonsInstallationCard";
import {
  type BroadbandAddonsInstallationCardProps,
  isTechInstallationState,
  useBroadbandAddonsInstallationCardLogic,
} from "./useBroadbandAddonsInstallationCardLogic";

/** Bands that overlap by their caps flow into each other; the point more leaves no hair between them. */
export const PAGE_FS_NON_FIRST_CARD_TOP_MARGIN = -((Space.xl + 1) * 2);
/**
 * Tied to the card's margin, so that a change of the overlap moves both together.
 */
export const PAGE_FS_SKELETON_TOP_MARGIN = PAGE_FS_NON_FIRST_CARD_TOP_MARGIN;

/**
 * Found only on a technician's card whose picture is shown. A self-install card leaves the ID
 * undefined, and after a failed load the whole container is gone.
 */
export const fiberAddOnsTechInstallImageContainerTestId = getGeneratedTestID(
  "fiberAddonsInstallationCard",
  "techInstall",
  "imageContainer",
);

/**
 * The negative margin is applied wherever the card stands, first place included. A page that puts
 * it at the top has to leave room above it.
 */
export function BroadbandAddonsInstallationCardFs(record: BroadbandAddonsInstallationCardProps) {
  const { state, actions } = useBroadbandAddonsInstallationCardLogic(record);
  const { installationState } = state;
  // The title is not read here, so one that is passed in has no effect in this design.
  const { description, disclaimer, imageUrl, shouldShowImage } = installationState;
  const styles = useStyles();
  return (
    <RibbonContainer
      mirror
      type={BackgroundType.Solid}
      backgroundColor={styles.band.backgroundColor}
      style={{ marginTop: PAGE_FS_NON_FIRST_CARD_TOP_MARGIN }}
    >
      <View style={styles.card}>
        {shouldShowImage && (
          <View
            testID={
              isTechInstallationState(installationState)
                ? fiberAddOnsTechInstallImageContainerTestId
                : undefined
            }
            style={styles.pictureStrip}
          >
            <RemoteImage
              uri={imageUrl}
              resizeMode="cover"
              onLoadError={actions.onImageLoadError}
              style={styles.picture}
            />
          </View>
        )}
        <Words styleName="bodyBaseRegular" text={description} />
        <Words styleName="bodyXsRegular" color="textBodySubtle" text={disclaimer} />
      </View>
    </RibbonContainer>
  );
}

/**
 * The band's colour is taken out of the styles and passed as a prop, because the ribbon is given
 * its background that way. The strip gets its height from its width and the ratio, and the picture
 * fills it, so the size is settled before anything has loaded.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  band: { backgroundColor: colors.uiRibbonBackgroundBlue },
  card: {
    gap: Space.md,
    marginHorizontal: Space.lg,
    marginVertical: Space.xl,
    paddingHorizontal: Space.lg,
    paddingVertical: Space.xl,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiContainersNested,
  },
  pictureStrip: {
    aspectRatio: ILLUSTRATION_RATIO,
    borderBottomWidth: BorderWidth.md,
    borderBottomColor: colors.uiGenericStrokeOpacity,
  },
  // Vector pictures have a height of their own.
  picture: { width: "100%", height: "100%" },
}));
