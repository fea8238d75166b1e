/*
 * Lays out an icon beside a column of title, description and action, all of it given by the
 * caller. The card holds no state and reads no store, so whoever draws it decides what the
 * service's state is and what a press does.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { Touchable } from "@quarvel/ui/library/touchable";
import type { ReactNode } from "react";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";

interface ServiceStatusCardProps {
  icon?: ReactNode;
  title?: string;
  description?: string;
  /** Draws the description as HTML. */
  renderHtml?: boolean;
  /** Without it there is nothing to press. */
  ctaText?: string;
  /**
   * Belongs to the action's words; the rest of the card does not answer to a press.
   */
  onPress?: () => void;
  /**
   * The container's style, and the description's when drawn as HTML, come after the card's own and
   * win over them.
   */
  customStyles?: {
    container?: StyleProp<ViewStyle>;
    icon?: StyleProp<ViewStyle>;
    description?: StyleProp<TextStyle>;
  };
  testID?: string;
}

/** Says how a service stands, and what can be done about it. */
export function ServiceStatusCard(props: ServiceStatusCardProps) {
  const { icon, title, description, renderHtml, ctaText, onPress, customStyles = {}, testID } = props;
  const styles = useStyles();
  // `!!ctaText` turns an empty string into false, because React Native takes bare strings only
  // inside a text component.
  return (
    <View style={[styles.box, customStyles.container]} testID={testID}>
      {icon && <View style={customStyles.icon}>{icon}</View>}
      <View style={styles.texts}>
        <Text styleName="headingXsMedium" text={title} />
        {renderHtml ? (
          <HtmlRenderContent htmlText={description} customStyle={[styles.html, customStyles.description]} />
        ) : (
          <Text styleName="bodySmRegular" text={description} customStyle={customStyles.description} />
        )}
        {!!ctaText && (
          <Touchable onPress={onPress} style={styles.action}>
            <Text styleName="bodySmMedium" text={ctaText} customStyle={styles.actionText} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

/**
 * `texts` takes the width that the icon leaves, so long words wrap inside the box. The action's
 * bottom margin is the box's padding made negative (`Space.sm`), which lets the touch area end at
 * the box's edge: change the two together.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  box: {
    flexDirection: "row",
    gap: Space.xs,
    padding: Space.sm,
    borderRadius: BorderRadius._12,
    backgroundColor: colors.uiContainersNestedGray,
  },
  texts: { flex: 1, gap: Space._3Xs },
  html: { color: colors.textBody },
  // The touch area reaches into the box's padding.
  action: { minHeight: 44, paddingVertical: Space.sm, marginTop: -Space.xs, marginBottom: -Space.sm },
  actionText: { color: colors.textLink },
}));
