/*
 * Puts a fact sheet in a bordered card, with an optional header above it and a full-screen button
 * over its lower right corner. The provider encloses all three, because the content writes the
 * loading state that the button depends on. Labels and analytics are not touched here: they travel
 * as the rest props to both content and button, so the two work from the same url.
 */
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import type { Ref } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { ServiceFactSheetHeader } from "./header/ServiceFactSheetHeader";
import { getSfsCardContentViewWrapperTestId } from "./ids";
import { ServiceFactSheetCardContent } from "./ServiceFactSheetCardContent";
import { ServiceFactSheetProvider, type UpdateServiceFactSheetState } from "./ServiceFactSheetContext";
import { ServiceFactSheetFullScreenButtonFs } from "./sheet/ServiceFactSheetFullScreenButtonFs";
import type { ServiceFactSheetAnalytics, ServiceFactSheetHeaderProps, ServiceFactSheetLabels } from "./types";

/**
 * The Fs card builds its props on these, without the header's, so a prop added here reaches that
 * card too.
 */
export interface ServiceFactSheetCardProps {
  serviceFactSheetLabels?: ServiceFactSheetLabels;
  /**
   * Has to differ between cards on one page: the wrapper's test id is made from it, and the
   * provider hands it on.
   */
  sfsBaseId: string;
  /** Told of every change of the card's state. */
  sfsExternalUpdater?: UpdateServiceFactSheetState;
  serviceFactSheetAnalytics?: ServiceFactSheetAnalytics;
  customContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Its presence decides two things at once: the header is drawn, and the content is told to give
   * up height for it. With the content's defaults that leaves 342 - 42 = 300 for the page.
   */
  serviceFactSheetHeaderProps?: ServiceFactSheetHeaderProps;
  /**
   * Points at the bordered view, not at the provider around it.
   */
  ref?: Ref<View>;
}

/** A service's prices and fees as the law has them listed. */
export function ServiceFactSheetCard({
  sfsBaseId,
  sfsExternalUpdater,
  customContainerStyle,
  serviceFactSheetHeaderProps,
  ref,
  ...content
}: ServiceFactSheetCardProps) {
  const styles = useStyles();
  return (
    <ServiceFactSheetProvider sfsBaseId={sfsBaseId} sfsExternalUpdater={sfsExternalUpdater}>
      <View
        ref={ref}
        testID={getSfsCardContentViewWrapperTestId(sfsBaseId)}
        style={[styles.card, customContainerStyle]}
      >
        {serviceFactSheetHeaderProps && <ServiceFactSheetHeader {...serviceFactSheetHeaderProps} />}
        <ServiceFactSheetCardContent {...content} isRenderHeader={!!serviceFactSheetHeaderProps} />
        <View style={styles.button}>
          <ServiceFactSheetFullScreenButtonFs {...content} />
        </View>
      </View>
    </ServiceFactSheetProvider>
  );
}

/**
 * Hiding the overflow cuts the page off at the rounded corners. The button is placed against the
 * card, so it stays put whatever the content's height.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: {
    overflow: "hidden",
    borderWidth: 1,
    borderRadius: BorderRadius.L,
    borderColor: colors.NESTED_CARD_STROKE,
    backgroundColor: colors.FLOATING_CARD,
  },
  button: { position: "absolute", right: Spacing.M, bottom: Spacing.M },
}));
