import { BroadbandBottomRoundedImage } from "@quarvel/features/broadband/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { DetailsPicture } from "./records";

/** The picture reaches under the close button. Without one, the words begin below that. */
const CLOSE_BUTTON_ROOM = Spacing["7XL"];

interface DetailsFrameProps {
  image?: DetailsPicture;
  children: ReactNode;
}

/** An add-on's details: its picture, which ends in a curve, and what there is to say. */
export function DetailsFrame({ image, children }: DetailsFrameProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + Spacing.L }]}>
      <View style={styles.picture}>
        <BroadbandBottomRoundedImage
          imageProps={{
            remoteImageUrl: image?.imageUrl,
            accessibilityLabel: image?.accessibilityLabel,
            aspectRatio: 1,
            resizeMode: "cover",
          }}
          bottomConcavedBackgroundColor={styles.page.backgroundColor}
        />
      </View>
      {children}
    </View>
  );
}

/** A part of the details on a ground of its own, from which cards stand out. */
export function DetailsSection({ title, children }: { title?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      <TextWithStyle
        styleName="headingLgBold"
        accessibilityRole="header"
        text={title}
        customStyle={styles.title}
      />
      {children}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  page: { backgroundColor: colors.FULL_WIDTH_CARD },
  picture: { minHeight: CLOSE_BUTTON_ROOM },
  section: { paddingTop: Spacing.L, backgroundColor: colors.BACKGROUND },
  title: { marginHorizontal: Spacing.M, color: colors.HIGH_EMPHASIS },
}));
