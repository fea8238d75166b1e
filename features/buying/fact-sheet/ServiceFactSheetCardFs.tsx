/*
 * Puts a fact sheet in a card styled with the design system's tokens, under a header that the
 * caller draws. The content inside is the one ServiceFactSheetCard uses, and the provider again
 * joins it to the full-screen button. Here the header and the button stand outside the bordered
 * view, so the outer view has to hold them together.
 */
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { getSfsCardContentViewWrapperTestId } from "./ids";
import type { ServiceFactSheetCardProps } from "./ServiceFactSheetCard";
import { ServiceFactSheetCardContent } from "./ServiceFactSheetCardContent";
import { ServiceFactSheetProvider } from "./ServiceFactSheetContext";
import { ServiceFactSheetFullScreenButtonFs } from "./sheet/ServiceFactSheetFullScreenButtonFs";

interface ServiceFactSheetCardFsProps extends Omit<ServiceFactSheetCardProps, "serviceFactSheetHeaderProps"> {
  /**
   * Called during the card's own render and placed outside the provider, so what it returns can't
   * read this card's loading state. Its presence also squares the card's upper corners.
   */
  renderHeader?: () => ReactNode;
  /**
   * Left out, the content falls back to 42, which leaves 300 for the page; a header of 60 leaves
   * 282.
   */
  headerHeight?: number;
}

/** A service's prices and fees as the law has them listed. */
export function ServiceFactSheetCardFs({
  sfsBaseId,
  sfsExternalUpdater,
  customContainerStyle,
  renderHeader,
  headerHeight,
  ref,
  ...content
}: ServiceFactSheetCardFsProps) {
  // In the card's style list the caller's style comes last, so it can undo even what underHeader
  // sets.
  const styles = useStyles();
  return (
    <View style={styles.place}>
      {renderHeader?.()}
      <ServiceFactSheetProvider sfsBaseId={sfsBaseId} sfsExternalUpdater={sfsExternalUpdater}>
        <View
          ref={ref}
          testID={getSfsCardContentViewWrapperTestId(sfsBaseId)}
          style={[styles.card, !!renderHeader && styles.underHeader, customContainerStyle]}
        >
          <ServiceFactSheetCardContent
            {...content}
            isRenderHeader={!!renderHeader}
            headerHeight={headerHeight}
          />
        </View>
        <View style={styles.button}>
          <ServiceFactSheetFullScreenButtonFs {...content} />
        </View>
      </ServiceFactSheetProvider>
    </View>
  );
}

/**
 * The button is placed against the outer view, whose padding lies between that view's edge and the
 * card. Its offsets therefore have to span the padding as well: change one and the other must
 * follow. underHeader takes away the upper border and rounding, so that header and card meet as
 * one box.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: { paddingVertical: Space._2Xl, paddingHorizontal: Space.lg },
  card: {
    overflow: "hidden",
    borderWidth: BorderWidth.md,
    borderRadius: BorderRadius._16,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  underHeader: { borderTopWidth: 0, borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  button: { position: "absolute", bottom: Space._3Xl, right: Space.xl },
}));
