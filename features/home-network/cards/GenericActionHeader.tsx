/*
 * Draws a page's top bar with a back control, a centred title and an edit control. The edit
 * control needs onEditPress; without it an empty box of the same size takes its place, which keeps
 * the title centred. Control gives both buttons their role, spoken label, size and pressed look.
 */
import { HeaderBackButtonIcon } from "@quarvel/frame/navigation/headers/app-header";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { EditIcon } from "@quarvel/ui/icons/home-network";
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { profileDetailsHeaderTestIds as ids } from "./testIds";
import { text } from "./texts";

/**
 * The side of both controls and of the empty box, which have to stay equal for the title to be
 * centred.
 */
const TOUCH_SIZE = 44;

interface GenericActionHeaderProps {
  onBack: () => void;
  onEditPress?: () => void;
  title?: string;
}

/** The bar of a page whose stack draws none. */
export function GenericActionHeader({ onBack, onEditPress, title }: GenericActionHeaderProps) {
  const styles = useStyles();
  const color = useColors("iconNeutral");
  // The larger of the two, not their sum: an inset of 47 gives 47, and an inset of 0 still leaves
  // Space.xs.
  const paddingTop = Math.max(useSafeAreaInsets().top, Space.xs);
  return (
    <View testID={ids.profileDetailsHeaderContainer} style={[styles.bar, { paddingTop }]}>
      <Control
        label={text("homeNetworkCards.back")}
        testID={ids.profileDetailsHeaderBackButton}
        onPress={onBack}
      >
        <HeaderBackButtonIcon />
      </Control>
      {!!title && (
        <Text
          styleName="headingSmBold"
          accessibilityRole="header"
          text={title}
          numberOfLines={1}
          maxFontSizeMultiplier={1}
          customStyle={styles.title}
        />
      )}
      {onEditPress ? (
        <Control
          label={text("homeNetworkCards.edit")}
          testID={ids.profileDetailsHeaderEditButton}
          onPress={onEditPress}
        >
          <EditIcon color={color} />
        </Control>
      ) : (
        <View style={styles.control} />
      )}
    </View>
  );
}

interface ControlProps {
  label: string;
  testID: string;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The children arrive with the spread props. The style comes after the spread, so the pressed look
 * stays in charge.
 */
function Control({ label, ...pressable }: ControlProps) {
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...pressable}
      style={({ pressed }) => [styles.control, pressed && styles.pressed]}
    />
  );
}

/**
 * The zIndex keeps the bar above siblings that overlap it. The title's flex takes all the width
 * between the controls, and its text is cut to one line there.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: Space.sm,
    paddingBottom: Space._2Xs,
    borderBottomWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.surfaceNeutral,
  },
  control: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: "center", justifyContent: "center" },
  pressed: { opacity: Opacity._60 },
  title: { flex: 1, textAlign: "center", color: colors.textHeading },
}));
