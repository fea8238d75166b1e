/*
 * Draws an extra in the classic design, from the picture and the texts down to the button and
 * whatever the caller adds below. `useFiberAddonChoice` tells whether the extra is included,
 * selected or not, and takes the customer's change; the card keeps no choice of its own. Its only
 * state is the address of a picture that failed to load.
 */
import {
  BroadbandAddonButton,
  BroadbandAddonButtonMode,
  BuyflowImage,
} from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type ReactNode, useState } from "react";
import { View } from "react-native";
import { FiberAddonButtonNonSelectableContent, FiberAddonButtonSelectableContent } from "../pieces/contents";
import type { FiberAddonRecord } from "../records";
import { text } from "../texts";
import { type AddonMode, useFiberAddonChoice } from "../useFiberAddonChoice";

interface AddonOfferProps {
  record: FiberAddonRecord;
  /**
   * The link needs both this handler and the record's `descriptionCta`; if either is missing, it
   * isn't drawn.
   */
  onDetailsPress?: () => void;
  testIDs?: { imageAndTextsContainer?: string; descriptionLink?: string; buttonContainer?: string };
  /**
   * Placed under the button, inside the card's padding and with the same gap as the other parts.
   */
  children?: ReactNode;
}

/**
 * Translates the choice's modes into those of the shared button. As a `Record` over `AddonMode`,
 * it stops compiling when a mode is added without an entry here.
 */
const MODES: Record<AddonMode, BroadbandAddonButtonMode> = {
  included: BroadbandAddonButtonMode.NON_SELECTABLE,
  selected: BroadbandAddonButtonMode.SELECTED,
  notSelected: BroadbandAddonButtonMode.NOT_SELECTED,
};

/** An extra in the classic design: what it does, and the button that adds it. */
export function AddonOffer({ record, onDetailsPress, testIDs = {}, children }: AddonOfferProps) {
  // `included` may be missing; spreading it into the content below then adds nothing.
  const { title, description, image, descriptionCta, button, included } = record;
  // Both kinds of content are handed to the button on each render, and `mode` decides which kind
  // applies.
  const { mode, choose } = useFiberAddonChoice(record);
  // Remembers which address failed, so a different picture in a later record is tried again. A
  // broken picture is dropped without a substitute, and the texts move up.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  const styles = useStyles();
  const imageUrl = image?.imageUrl;
  return (
    <View style={styles.card}>
      <View testID={testIDs.imageAndTextsContainer} style={styles.texts}>
        {!!imageUrl && imageUrl !== brokenUrl && (
          <BuyflowImage
            remoteImageUrl={imageUrl}
            accessibilityLabel={image?.imageAccessibility}
            aspectRatio={4 / 3}
            resizeMode="cover"
            customStyle={styles.picture}
            onError={() => setBrokenUrl(imageUrl)}
          />
        )}
        <TextWithStyle
          styleName="headingMdBold"
          accessibilityRole="header"
          text={title}
          customStyle={styles.title}
        />
        <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.title} />
        {descriptionCta && onDetailsPress && (
          <Touchable testID={testIDs.descriptionLink} accessibilityRole="link" onPress={onDetailsPress}>
            <View style={styles.link}>
              <TextWithStyle
                styleName="bodyMedium"
                text={descriptionCta.text || text("fiberAddOns.details")}
                customStyle={styles.linkText}
              />
            </View>
          </Touchable>
        )}
      </View>
      <View testID={testIDs.buttonContainer}>
        <BroadbandAddonButton
          mode={MODES[mode]}
          onSelectionChange={choose}
          selectableContent={<FiberAddonButtonSelectableContent {...button} />}
          nonSelectableContent={
            <FiberAddonButtonNonSelectableContent addonName={button.addonName} {...included} />
          }
        />
      </View>
      {children}
    </View>
  );
}

/**
 * The link's height of 44 makes a one-line text large enough to hit with a finger. It sits on the
 * view inside the touchable, which therefore grows with it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Spacing.M, padding: Spacing.M, backgroundColor: colors.BACKGROUND },
  texts: { gap: Spacing.S },
  picture: { borderRadius: BorderRadius.L },
  title: { color: colors.HIGH_EMPHASIS },
  link: { minHeight: 44, justifyContent: "center" },
  linkText: { color: colors.BLUE },
}));
