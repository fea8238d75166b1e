/*
 * Draws one add-on as a band holding a picture, a title, a description, an optional button to the
 * details and an optional footer. The record's data flows down from the card: the title is an
 * image where one can be shown and plain text otherwise, and the footer is the row of an included
 * item. The only state kept here is the address of a title image that failed to load.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { BuyflowImage } from "@quarvel/features/broadband/pieces";
import { FiberVexlonDetailsNavigationPageName } from "@quarvel/features/fiber/names";
import { Space, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { openDetails } from "../openDetails";
import { FiberAddonBand } from "../pieces/FiberAddonBand";
import { FiberAddonDescriptionButton } from "../pieces/FiberAddonDescriptionButton";
import { IncludedRow } from "../pieces/IncludedRow";
import type { FiberVexlonFooter, FiberVexlonRecord } from "../records";
import { text } from "../texts";

const PICTOGRAM = { type: "pictogram", name: "Vexlon", size: 96, colorKey: "fixedGraysWhite" } as const;
const TITLE_SIZE = { width: 189, height: 36 };
const NO_MARGIN = { marginBottom: 0 };

export function FiberAddonsVexlonCardFs(record: FiberVexlonRecord) {
  const { image, titleImage, fallbackTitleText, description, descriptionCta, footer } = record;
  const isDark = useIsDarkMode();
  // The dark image wins in dark mode if the record has one; otherwise the light image serves both
  // modes. Without a title image this is undefined, and Title writes the fallback text.
  const title = (isDark && titleImage?.darkMode) || titleImage;
  return (
    <FiberAddonBand
      media={{ url: image?.imageUrl ?? "", accessibilityLabel: image?.imageAccessibility }}
      fallback={{ ...PICTOGRAM, accessibilityLabel: image?.imageAccessibility }}
    >
      <View testID={getGeneratedTestID("textContainer")} style={styles.texts}>
        <Title imageUrl={title?.imageUrl} fallback={fallbackTitleText} />
        <Words styleName="bodyBaseRegular" color="textBody" text={description} />
        {descriptionCta && (
          <FiberAddonDescriptionButton
            text={descriptionCta.text || text("fiberAddOns.details")}
            containerStyle={NO_MARGIN}
            onPress={() =>
              openDetails(FiberVexlonDetailsNavigationPageName.FIBER_VEXLON_DETAILS, descriptionCta)
            }
          />
        )}
      </View>
      {footer && <Footer {...footer} />}
    </FiberAddonBand>
  );
}

function Title({ imageUrl, fallback }: { imageUrl: string | undefined; fallback: string }) {
  // Holds the failed address, not just a flag, so another address gets its own try. If the light
  // image fails and the user then switches to dark mode, the dark address differs from the stored
  // one and its image is loaded.
  const [brokenUrl, setBrokenUrl] = useState<string>();
  if (!imageUrl || imageUrl === brokenUrl) return <Words isTitle styleName="headingLgBold" text={fallback} />;
  return (
    <BuyflowImage
      remoteImageUrl={imageUrl}
      accessibilityLabel={fallback}
      {...TITLE_SIZE}
      onError={() => setBrokenUrl(imageUrl)}
    />
  );
}

/**
 * The footer's own text hides the imported text() inside this component, so no translated string
 * can be looked up here without renaming one of them.
 */
const Footer = ({ text, description, modeTitle, modeSubtitle }: FiberVexlonFooter) => (
  <View style={styles.footer}>
    <IncludedRow title={text} description={description} modeLabel={modeTitle} bundleLabel={modeSubtitle} />
  </View>
);

const styles = StyleSheet.create({
  texts: { gap: Space.md },
  footer: { paddingVertical: Space.lg },
});
