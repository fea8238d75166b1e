/*
 * Draws the blocks that make up a plan's description: features, additional plan data, add-ons and
 * underlined links. Each block takes what it shows as props and keeps no state. ModalLinkText is
 * the shared piece: Addons uses it to follow a url, and a caller elsewhere can give it any other
 * action. Layout comes from static styles, and only the link needs the colour hook.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Card, GraphicShape } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import type { AdditionalPlanData, PlanAddOn, PlanFeature } from "../plans";

/** The parts of which a plan's description is made. */

interface ModalLinkTextProps {
  text: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

/**
 * The role follows the handler: with onPress the text is announced as a button, without it the
 * role is none. The caller's style comes last in the array, so it wins over the link style.
 */
export function ModalLinkText({ text, style, onPress }: ModalLinkTextProps) {
  const { link } = useStyles();
  return (
    <Text
      styleName="legalMedium"
      text={text}
      accessibilityRole={onPress ? "button" : "none"}
      onPress={onPress}
      customStyle={[link, style]}
    />
  );
}

/**
 * The icon column has a fixed width, so the words line up from one feature to the next whatever
 * the icon. accessible joins the row into one element for screen readers.
 */
export const PlanFeaturesItem = ({ data: { icon = "", title, description } }: { data: PlanFeature }) => (
  <View accessible style={styles.row}>
    <View style={styles.icon}>
      <MyQuarvelIconByName name={icon} size={IconSize._LG} />
    </View>
    <View style={styles.words}>
      <Words styleName="bodyBaseMedium" text={title} />
      <Words styleName="legalRegular" color="textBodySubtle" text={description} />
    </View>
  </View>
);

export const additionalPlanDataTestIds = {
  title: getGeneratedTestID("additional-plan-data-title", "Text"),
  subTitle: getGeneratedTestID("additional-plan-data-subtitle", "Text"),
};

/**
 * The title and subtitle stand above the card, while displayName and description go inside it,
 * each cut off after two lines. The data object itself has no fallback, so the caller has to check
 * that the plan has one before it renders this.
 */
export const AdditionalPlanDataCard = ({ data }: { data: AdditionalPlanData }) => (
  <View style={styles.section}>
    <Words isTitle testID={additionalPlanDataTestIds.title} styleName="uiHeadingSection" text={data.title} />
    <Words
      testID={additionalPlanDataTestIds.subTitle}
      styleName="bodyBaseRegular"
      color="textBody"
      text={data.subTitle}
    />
    <Card
      variation="horizontal"
      graphic={{
        variation: "image",
        imageProps: { uri: data.imageSource ?? "" },
        imageResizeMode: "cover",
        graphicShape: GraphicShape.FULL,
      }}
      content={{
        items: [
          { inputType: "text", styleName: "uiHeadingCardSm", numberOfLines: 2, text: data.displayName },
          { inputType: "text", styleName: "bodySmRegular", numberOfLines: 2, text: data.description },
        ],
      }}
    />
  </View>
);

/**
 * Without items only the title is left. Each item is keyed by its title, so titles have to differ
 * within one list.
 */
interface AddonsProps {
  style?: StyleProp<ViewStyle>;
  data: { title?: string; items?: PlanAddOn[] };
}

/** What the plan brings besides. */
export const Addons = ({ style, data: { title, items = [] } }: AddonsProps) => (
  <View style={[styles.section, style]}>
    <Words isTitle styleName="headingSmBold" text={title} />
    {items.map((item) => (
      <View key={item.title} style={styles.addon}>
        <Words styleName="bodyBaseMedium" text={item.title} />
        <View style={styles.row}>
          <MyQuarvelIconByName name={item.icon ?? ""} size={IconSize._LG} />
          <View style={styles.words}>
            <Words styleName="bodySmRegular" color="textBodySubtle" text={item.description} />
            {item.urlToNav && (
              <ModalLinkText
                text={item.urlToNav.label ?? ""}
                onPress={() => {
                  // TypeScript drops the outer check of urlToNav inside a callback, hence the
                  // second one. It also covers an entry with a label but no link, where a press
                  // does nothing.
                  if (item.urlToNav?.link) urlNavigationHandler.navigateToURI(item.urlToNav.link);
                }}
              />
            )}
          </View>
        </View>
      </View>
    ))}
  </View>
);

/**
 * Kept apart from the static styles below because the link colour depends on the theme and so can
 * only be read through a hook, during render.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  link: { textDecorationLine: "underline", color: colors.textLink },
}));

/**
 * row serves features and add-ons alike. In it words takes the width that the icon leaves, which
 * makes long text wrap instead of running past the edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  icon: { width: Space.xl, alignItems: "center" },
  words: { flex: 1, gap: Space._3Xs },
  section: { gap: Space.xs },
  addon: { gap: Space._3Xs },
});
