/*
 * Draws one promotion and reports how the customer leaves it. With a title the whole window
 * appears: a scrim, a card with the words and buttons, and the ring on top. Without one the ring
 * stands alone, outside a modal. No state is kept here: each way out calls `onClose` with its
 * reason, and the window goes when its parent stops rendering it.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { ModalWindow, Scrim } from "@quarvel/ui/design-system/modal";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons, MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { ScrollView, View } from "react-native";
import { PromotionHighlightedHeaderIcon } from "./PromotionHighlightedHeaderIcon";
import { CloseReason, type PromotionInfo } from "./promotion";
import * as testIds from "./testIds";
import { text } from "./texts";

interface PromotionWindowProps {
  info: PromotionInfo;
  onClose: (reason: CloseReason) => void;
}

/** A promotion's words over the darkened app, with a ring around the header's button that it is about; or the ring alone. */
export default function PromotionWindow({ info, onClose }: PromotionWindowProps) {
  // Called before the return for a missing title, since React needs the same hooks in the same
  // order at each render.
  const styles = useStyles();
  const { title, body, iconName, primaryButton, secondaryButtonText } = info;
  // Shared by the primary button and the ring, so a press on the highlighted icon is reported as
  // `PRIMARY_BUTTON` too.
  const accept = () => onClose(CloseReason.PRIMARY_BUTTON);
  // A tap on the scrim and the modal's own close request, such as Android's back button, both end
  // as `BACKDROP`.
  const leave = () => onClose(CloseReason.BACKDROP);
  const ring = <PromotionHighlightedHeaderIcon promotionInfo={info} onIconClick={accept} />;
  // An empty title counts as missing too; body, picture and buttons are then left out even if
  // `info` has them.
  if (!title) return ring;

  // Order is depth here: the scrim lies beneath the card, and the ring comes last to stand above
  // both. The close button is outside the `ScrollView`, so it keeps its corner while long words
  // scroll.
  return (
    <ModalWindow isVisible animationType="fade" accessibilityLabel={title} onRequestClose={leave}>
      <Scrim onPress={leave} />
      <View style={styles.place}>
        <View testID={testIds.promotionPageTestId} style={styles.card}>
          <ScrollView contentContainerStyle={styles.content}>
            {!!iconName && (
              <View testID={testIds.promotionIconTestId} style={styles.picture}>
                <MyQuarvelPictogramByName name={iconName} size={72} />
              </View>
            )}
            <Text
              testID={testIds.promotionTitleTestId}
              styleName="headingLgBold"
              accessibilityRole="header"
              text={title}
              customStyle={styles.title}
            />
            <Text
              testID={testIds.promotionBodyTestId}
              styleName="bodyBaseRegular"
              text={body}
              customStyle={styles.body}
            />
            {!!primaryButton?.title && (
              <Button
                testID={testIds.promotionPrimaryButtonTextTestId}
                label={primaryButton.title}
                onPress={accept}
              />
            )}
            {!!secondaryButtonText && (
              <Button
                testID={testIds.promotionSecondaryButtonTextTestId}
                variant="secondary"
                label={secondaryButtonText}
                onPress={() => onClose(CloseReason.SECONDARY_BUTTON)}
              />
            )}
          </ScrollView>
          <View style={styles.close}>
            <Button
              type="icon"
              size="small"
              variant="frameless"
              icon={MyQuarvelIcons.Close}
              accessibilityLabel={text("promotion.close")}
              onPress={() => onClose(CloseReason.ICON)}
            />
          </View>
        </View>
      </View>
      {ring}
    </ModalWindow>
  );
}

/**
 * `box-none` lets taps beside the card fall through to the scrim beneath `place`. `flexShrink`
 * holds a long card within the paddings, so that its content scrolls.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  place: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Space.lg,
    // The header stays free for the ring.
    paddingTop: Space._7Xl + Space.xl,
    paddingBottom: Space._5Xl,
    pointerEvents: "box-none",
  },
  card: {
    flexShrink: 1,
    width: "100%",
    maxWidth: 400,
    borderRadius: BorderRadius._24,
    backgroundColor: colors.uiContainersNested,
    ...BoxShadow.shadowMd,
  },
  content: { padding: Space.lg, paddingTop: Space.xl, gap: Space.xs },
  picture: { alignItems: "center", marginBottom: Space.xs },
  title: { color: colors.textHeading, textAlign: "center" },
  body: { color: colors.textBody, textAlign: "center", marginBottom: Space.md },
  close: { position: "absolute", top: Space.sm, right: Space.sm },
}));
