/*
 * Lays out the body that the action cards share: pictogram, title, subtitle and button. The
 * callers supply the card or tab around it and choose the pictogram and variant. The press comes
 * from useNavigateToApp, which reports the click and then opens the address in the way the
 * action's type asks for.
 */
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import type { ActionCardData } from "../cardData";
import { text } from "../texts";
import { useNavigateToApp } from "./useNavigateToApp";

export type ActionCardProps = CmsCard & ActionCardData;

interface ActionContentProps {
  card: ActionCardProps;
  /**
   * A key of the pictogram set, so an unknown name fails at compile time.
   */
  pictogram: keyof typeof MyQuarvelPictograms;
  variant?: "primary" | "secondary";
}

/** A picture, what there is to do, and the button that does it. */
export function ActionContent({ card, pictogram, variant = "primary" }: ActionContentProps) {
  const styles = useStyles();
  // A missing or empty action.text gives the button the translated open label instead.
  const { title, subtitle, action, analytics, positionIndex } = card;
  // Called even when there is no action, because hooks cannot be conditional; the callback then
  // has no button to hang on.
  const press = useNavigateToApp(action, analytics?.impressionClick, positionIndex);
  const Pictogram = MyQuarvelPictograms[pictogram];
  return (
    <View style={styles.column}>
      <Pictogram size={102} />
      <Text styleName="headingMdBold" text={title} customStyle={styles.title} />
      <Text styleName="bodyBaseRegular" text={subtitle} customStyle={styles.subtitle} />
      {action && (
        <Button
          type="text"
          size="default"
          variant={variant}
          label={action.text || text("phoneProtection.openAction")}
          textStyle={styles.label}
          onPress={press}
          style={styles.button}
        />
      )}
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  column: { alignItems: "center", gap: Space.xs, paddingHorizontal: Space.lg, paddingVertical: Space.md },
  title: { color: colors.textHeading, textAlign: "center" },
  subtitle: { color: colors.textBodySubtle, textAlign: "center" },
  button: { alignSelf: "stretch", marginTop: Space.xs },
  label: { textAlign: "center" },
}));
