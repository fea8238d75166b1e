/*
 * Builds a complete accordion out of three parts: a hook that holds the open state, a hook that
 * turns this state into animated styles, and a base component that draws header and content. The
 * default variation is the custom one with a ready-made header, so both share the same state and
 * motion. A press changes the state first, then the styles follow it and the owner's callback is
 * told.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { pickVariation } from "@quarvel/ui/design-system/variations";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactElement, ReactNode } from "react";
import { View } from "react-native";
import Animated from "react-native-reanimated";
import { accordionTestIds } from "./accordionTestIds";
import { BaseAccordion, type BaseAccordionProps } from "./BaseAccordion";
import { useAccordionAnimation } from "./useAccordionAnimation";
import { useAccordionLogic } from "./useAccordionLogic";

type SectionProps = Pick<
  BaseAccordionProps,
  | "showTopDivider"
  | "showBottomDivider"
  | "withHeaderPadding"
  | "withContentPadding"
  | "withBottomContentPadding"
  | "testID"
  | "children"
> & {
  /** Followed whenever it changes; in between the customer opens and closes. */
  expanded?: boolean;
  /**
   * Called after the accordion has asked for its own change, without arguments; it cannot hold the
   * change back.
   */
  onPress?: () => void;
};

type DefaultAccordionProps = SectionProps & { headerText?: string; headerSubText?: string };

type CustomAccordionProps = SectionProps & {
  /** Draws the header and places the chevron in it. */
  headerComponent?: (parts: { ChevronIcon: ReactElement }) => ReactNode;
};

/**
 * Both sets of props are accepted with either variation. The default one replaces a given
 * headerComponent with its own header; the custom one does not draw headerText or headerSubText.
 */
export type AccordionProps = { variation?: "default" | "custom" } & DefaultAccordionProps &
  CustomAccordionProps;

/**
 * This map is built before the two components appear below. That works because function
 * declarations are hoisted; as const arrow functions they would throw here when the module loads.
 */
const accordionVariationsMap = { default: DefaultAccordion, custom: CustomAccordion };

/** A section that one opens and closes by its header. */
export function Accordion(props: AccordionProps) {
  // The variations are different component types, so a change of variation while mounted makes
  // React start afresh and drops what the customer had opened.
  const AccordionVariation = pickVariation(accordionVariationsMap, props.variation, "default");
  return <AccordionVariation {...props} />;
}

function DefaultAccordion({ headerText, headerSubText, ...section }: DefaultAccordionProps) {
  const styles = useStyles();
  return (
    <CustomAccordion
      {...section}
      headerComponent={({ ChevronIcon }) => (
        <>
          <View style={[styles.headerWords, section.withHeaderPadding === false && styles.clearOfDividers]}>
            <Text
              testID={accordionTestIds.headerText}
              text={headerText}
              styleName="headingXsMedium"
              customStyle={styles.headerText}
            />
            <Text
              testID={accordionTestIds.headerSubText}
              text={headerSubText}
              styleName="bodySmRegular"
              customStyle={styles.headerSubText}
            />
          </View>
          {ChevronIcon}
        </>
      )}
    />
  );
}

/**
 * The open state lives here. The chevron's style is taken out for the header, and the remaining
 * styles and the layout handler go on to the base.
 */
function CustomAccordion({ expanded, onPress, headerComponent, ...section }: CustomAccordionProps) {
  const styles = useStyles();
  const { isExpanded, handlePress } = useAccordionLogic(expanded, onPress);
  const { animatedChevronStyle, ...animation } = useAccordionAnimation(isExpanded);
  const chevron = (
    <Animated.View style={[styles.chevron, animatedChevronStyle]}>
      <MyQuarvelIcons.ChevronDown size={IconSize._MD} colorKey="iconLink" />
    </Animated.View>
  );
  // Without a headerComponent the header stays empty, chevron included, but can still be pressed.
  return (
    <BaseAccordion
      {...section}
      {...animation}
      expanded={isExpanded}
      onPress={handlePress}
      headerContent={headerComponent?.({ ChevronIcon: chevron })}
    />
  );
}

/**
 * The words take the free width, which keeps the chevron at the far end. Without header padding
 * they bring their own vertical space.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  headerWords: { flex: 1, gap: Space._3Xs },
  clearOfDividers: { paddingVertical: Space.xs },
  headerText: { color: colors.textHeading },
  headerSubText: { color: colors.textBodySubtle },
  chevron: { alignItems: "center", justifyContent: "center", marginLeft: Space.xs },
}));
