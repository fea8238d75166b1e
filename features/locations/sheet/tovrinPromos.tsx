/*
 * Draws the Tovrin promo in two forms: a centred block with its own button, and a card cut to a
 * notched outline. Both take their words from the promo record and pass its action to
 * handlePressPromo when pressed. That function acts on one action type only and logs a failure
 * instead of passing it on, so neither component has to handle errors.
 */
import { logger } from "@quarvel/core/logger";
import { getErrorMessage } from "@quarvel/core/utils/pure";
import { deepLinkCallback } from "@quarvel/core/utils/urls";
import { TOVRIN_MASK } from "@quarvel/features/device-groups/outlines";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { NotchedCard } from "../NotchedCard";
import type { TovrinPromo } from "../records";
import { text } from "../texts";

/** Opens the Tovrin app where it is installed, else its page in the store. */
function handlePressPromo({
  actionType = "",
  appStoreUrl = "",
  deepLink = "",
}: TovrinPromo["ctaAction"] = {}) {
  // Case is ignored, so "navigate" passes as well. A promo without an action gets the empty
  // default type and stops here, which makes its button do nothing.
  if (actionType.toUpperCase() !== "NAVIGATE") return;
  // The press handler does not wait for this promise, so a rejection has to be caught here or it
  // would go unhandled.
  deepLinkCallback(appStoreUrl, deepLink).catch((error) =>
    logger.warn("handlePressPromo failed", getErrorMessage(error)),
  );
}

/**
 * The label falls back with || rather than ??, so an empty ctaLabel also gives the translated
 * default and the button never goes without words.
 */
export function TovrinLargePromo({ title, description, ctaLabel, ctaAction }: TovrinPromo) {
  const styles = useStyles();
  return (
    <View style={styles.large}>
      <MyQuarvelPictograms.PinpointArea size={Space._6Xl} />
      <Text styleName="headingSmBold" text={title} customStyle={[styles.title, styles.centred]} />
      <Text styleName="bodySmRegular" text={description} customStyle={styles.centred} />
      <Button
        variant="secondary"
        label={ctaLabel || text("locations.openTovrin")}
        onPress={() => handlePressPromo(ctaAction)}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The whole card answers the press through NotchedCard, which also receives the label and the
 * icon, so there is no separate Button inside.
 */
export function TovrinCardPromo({ title, description, ctaLabel, ctaAction }: TovrinPromo) {
  const styles = useStyles();
  return (
    <NotchedCard
      outline={TOVRIN_MASK}
      label={ctaLabel || text("locations.openTovrin")}
      icon={MyQuarvelIcons.OpenNew}
      onPress={() => handlePressPromo(ctaAction)}
    >
      <View style={styles.card}>
        <Text styleName="headingSmBold" text={title} customStyle={styles.title} />
        <Text styleName="bodySmRegular" text={description} />
      </View>
    </NotchedCard>
  );
}

/**
 * The card is at least as high as the mask, so a short text still fills the outline. Its wider
 * right padding, which overrides the general one, keeps the words away from that side.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  large: {
    alignItems: "center",
    gap: Space.xs,
    padding: Space.lg,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  card: {
    minHeight: TOVRIN_MASK.height,
    justifyContent: "center",
    gap: Space._2Xs,
    padding: Space.md,
    paddingRight: Space._5Xl,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  title: { color: colors.textHeading },
  centred: { textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: Space.xs },
}));
