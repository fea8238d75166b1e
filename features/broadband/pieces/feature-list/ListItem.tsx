/*
 * Lays out one feature card: a gradient at the back, then the media, then the texts and an
 * optional button. The logic hook resolves colours and texts, and the calling variant supplies the
 * styles. When BuyflowMedia has nothing to show it calls renderFallback; the Fallback mounted
 * there reports back through an effect, and the state it sets brings in the variant's fallback
 * styles on the next render.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useEffect } from "react";
import { type ImageStyle, type TextStyle, View, type ViewStyle } from "react-native";
import { QuarvelLinearGradientBackground } from "../gradient/QuarvelLinearGradientBackground";
import { BuyflowMedia } from "../pictures/BuyflowMedia";
import type { BuyflowMediaRecord } from "../pictures/useBuyflowMediaLogic";
import { ListItemFallbackIcon } from "./ListItemFallbackIcon";
import { type ListItemLogicProps, useListItemLogic } from "./useListItemLogic";

/**
 * Shared by all cards, so a query by this id matches as many elements as the list has features.
 */
export const listItemTestId = getGeneratedTestID("offerMediaFeatureList", "listItem");
export const listItemBodyTestId = getGeneratedTestID("offerMediaFeatureList", "listItem", "body");

interface ListItemStyles {
  wrapper: ViewStyle;
  mediaWrapper: ViewStyle;
  media: ImageStyle;
  body: ViewStyle;
  /**
   * Optional because a variant may leave the button unstyled, as the gradient one does.
   */
  button?: ViewStyle;
  titleText: TextStyle;
  descriptionText: TextStyle;
  disclaimerText: TextStyle;
  fallbackIconWrapper: ViewStyle;
}

interface ListItemProps extends ListItemLogicProps {
  styles: ListItemStyles;
  /** Laid over them where a drawing stands in for the media. */
  mediaFallbackStyles: Partial<ListItemStyles>;
}

/** One feature of an offer. The colours that it names hold in both looks. */
export function ListItem({ styles, mediaFallbackStyles, ...props }: ListItemProps) {
  const { state, actions } = useListItemLogic(props);
  const { titleTextColor, textColor, fallbackSvgXml, button } = state;
  // Only body and titleText are read from these overrides; other keys would have no effect.
  const over = state.shouldRenderMediaFallback ? mediaFallbackStyles : {};

  return (
    <View testID={listItemTestId} style={styles.wrapper}>
      <QuarvelLinearGradientBackground gradientColorsKey={state.gradientColorsKey} />
      <View style={styles.mediaWrapper}>
        <BuyflowMedia
          media={state.media as BuyflowMediaRecord | undefined}
          style={styles.media}
          renderFallback={() => (
            <Fallback onRendered={actions.onMediaFallbackRendered}>
              {fallbackSvgXml && (
                <ListItemFallbackIcon
                  xml={fallbackSvgXml}
                  fillColor={titleTextColor}
                  style={styles.fallbackIconWrapper}
                />
              )}
            </Fallback>
          )}
        />
      </View>
      <View testID={listItemBodyTestId} style={[styles.body, over.body]}>
        <TextWithStyle
          styleName="headingLgBold"
          accessibilityRole="header"
          text={state.titleText}
          customStyle={[{ color: titleTextColor }, styles.titleText, over.titleText]}
        />
        <TextWithStyle
          styleName="bodyRegular"
          text={state.descriptionText}
          customStyle={[{ color: textColor }, styles.descriptionText]}
        />
        <TextWithStyle
          styleName="legalRegular"
          text={state.disclaimerText}
          customStyle={[{ color: textColor }, styles.disclaimerText]}
        />
        {button && (
          <Button
            variant="secondary"
            label={button.text}
            onPress={() => {
              // Reported before the handler runs, so the click is already passed on if the handler
              // throws. A button without a linkClick passes undefined.
              reportClick(button.linkClick);
              button.onPress();
            }}
            style={styles.button}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Reports from an effect because renderFallback runs while BuyflowMedia renders, and setting the
 * card's state at that moment would update one component during the render of another. It mounts
 * even when there is no drawing, so the card's spacing changes then too.
 */
function Fallback({ onRendered, children }: { onRendered: () => void; children: React.ReactNode }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once
  useEffect(onRendered, []);
  return children;
}
