/*
 * Draws one answer as a pressable box with a title and a subtitle, and for a complex answer also
 * an icon and a band on top. It keeps no state: whether it is chosen or loading is told by the
 * caller. The styles depend on colours that come from a hook, so they are fetched inside the
 * component.
 */
import type { Decoration } from "@quarvel/features/support/case-names";
import { PressableSurface } from "@quarvel/ui/design-system/press";
import {
  BorderRadius,
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
  useColors,
} from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { ActivityIndicator, View } from "react-native";
import { optionCenteredTestIds, optionComplexTestIds } from "../testIds";
import { CaseCreationIcon } from "./CaseCreationIcon";

interface OptionBoxProps extends Decoration {
  /** A complex answer stands to the left, with its icon, under a band with this title. */
  isComplex?: boolean;
  /**
   * Has no effect unless isComplex is set; the same holds for the icon.
   */
  header?: string;
  selected?: boolean;
  /**
   * Only adds the spinner. The box itself stays pressable, so the caller has to turn away further
   * presses, as choose in useOptionStep does through isLeaving.
   */
  isLoading?: boolean;
  /**
   * Like testID, it is not picked out below but reaches the surface with the rest. A prop added
   * here and not picked out goes there too.
   */
  onPress?: () => void;
  testID?: string;
}

export function OptionBox({
  title,
  subtitle,
  icon,
  header,
  isComplex,
  selected,
  isLoading,
  ...press
}: OptionBoxProps) {
  const styles = useStyles();
  const spinnerColor = useColors("iconLink");
  return (
    <PressableSurface
      {...press}
      isChosen={selected}
      style={(pressed) => [styles.box, selected && styles.selected, pressed && styles.pressed]}
    >
      {isComplex && !!header && (
        <View style={styles.band}>
          <Words testID={optionComplexTestIds.optionComplexTitle} styleName="bodySmMedium" text={header} />
        </View>
      )}
      <View style={styles.content}>
        {isComplex && !!icon && <CaseCreationIcon icon={icon} size={IconSize._XL} />}
        <View style={styles.words}>
          <Words
            isCentered={!isComplex}
            testID={optionCenteredTestIds.optionCenteredTitle}
            styleName="headingXsMedium"
            text={title}
          />
          <Words
            isCentered={!isComplex}
            testID={optionCenteredTestIds.optionCenteredSubTitle}
            styleName="bodySmRegular"
            color="textBodySubtle"
            text={subtitle}
          />
        </View>
        {isLoading && <ActivityIndicator aria-hidden color={spinnerColor} style={styles.spinner} />}
      </View>
    </PressableSurface>
  );
}

/**
 * Later styles win, so selected replaces the border and background colours of box, while pressed
 * only adds opacity. The hidden overflow cuts the band to the rounded corners, and the spinner is
 * placed absolutely so that the words do not move when it appears.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  box: {
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersNested,
  },
  selected: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  pressed: { opacity: Opacity._80 },
  band: {
    paddingHorizontal: Space.md,
    paddingVertical: Space._2Xs,
    backgroundColor: colors.uiBadgesSecondaryBgNeutral,
  },
  content: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    minHeight: Space._5Xl,
    padding: Space.md,
  },
  words: { flex: 1, gap: Space._3Xs },
  spinner: { position: "absolute", right: Space.md },
}));
