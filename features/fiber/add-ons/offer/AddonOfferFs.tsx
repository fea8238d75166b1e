/*
 * Draws an extra in the newer design inside a `FiberAddonBand`, which takes care of the picture
 * and its fallback. The choice comes from the same hook as in the classic design, so both follow
 * the same rules. The mode decides what stands under the texts: a card for an included extra,
 * otherwise a button that can be switched.
 */
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { FiberAddonsExtendersIncludedWithLumaroProContent } from "../pieces/contents";
import { FiberAddonBand } from "../pieces/FiberAddonBand";
import { FiberAddonButton } from "../pieces/FiberAddonButton";
import { FiberAddonDescriptionButton } from "../pieces/FiberAddonDescriptionButton";
import type { FiberAddonRecord } from "../records";
import { text } from "../texts";
import { useFiberAddonChoice } from "../useFiberAddonChoice";

interface AddonOfferFsProps {
  record: FiberAddonRecord;
  /** Drawn in the place of a picture that does not load. */
  iconName: string;
  /**
   * As in the classic design, the link appears only if the record has a `descriptionCta` as well.
   */
  onDetailsPress?: () => void;
  children?: ReactNode;
}

const ICON_SIZE = 96;

/** An extra in the newer design. */
export function AddonOfferFs({ record, iconName, onDetailsPress, children }: AddonOfferFsProps) {
  const { title, description, image, descriptionCta, button, included } = record;
  // Given to the picture and to the icon that replaces it, so a screen reader gets the same words
  // either way.
  const accessibilityLabel = image?.imageAccessibility;
  // Of the three modes, "included" removes the button altogether, so such an extra can't be taken
  // back here. The other two become the button's `isSelected`: true for "selected", false for
  // "notSelected".
  const { mode, choose } = useFiberAddonChoice(record);
  return (
    <FiberAddonBand
      media={{ url: image?.imageUrl ?? "", accessibilityLabel }}
      fallback={{ name: iconName, size: ICON_SIZE, colorKey: "fixedGraysWhite", accessibilityLabel }}
    >
      <View style={styles.words}>
        <Words isTitle styleName="headingLgBold" text={title} />
        <Words styleName="bodyBaseRegular" color="textBody" text={description} />
        {descriptionCta && onDetailsPress && (
          <FiberAddonDescriptionButton
            text={descriptionCta.text || text("fiberAddOns.details")}
            onPress={onDetailsPress}
          />
        )}
      </View>
      {mode === "included" ? (
        <CardContainer>
          <View style={styles.included}>
            <FiberAddonsExtendersIncludedWithLumaroProContent addonName={button.addonName} {...included} />
          </View>
        </CardContainer>
      ) : (
        <FiberAddonButton
          label={button.addonName}
          formattedPrice={button.formattedPrice}
          isSelected={mode === "selected"}
          onSelectionChange={choose}
        />
      )}
      {children}
    </FiberAddonBand>
  );
}

/**
 * Can be built once, outside the component, because it holds only spacing; colours are passed as
 * keys to the parts that draw them.
 */
const styles = StyleSheet.create({
  words: { gap: Space.xs },
  included: { padding: Space.md },
});
