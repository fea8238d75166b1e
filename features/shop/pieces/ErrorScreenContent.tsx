/*
 * Fills a screen with a warning icon, two lines of text, and optional close and retry buttons. It
 * holds no state: the texts come from the caller, and both buttons only call back, so loading
 * again or leaving is up to the owner.
 */
import { translate } from "@quarvel/core/i18n";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { ExclamationTriangleSvg, MyQuarvelIcons, SyncSvg } from "@quarvel/ui/icons/ds";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { errorScreenButtonTestId, errorScreenContainerTestId } from "./testIds";

/**
 * The texts sit under an `errorScreen` key, so a caller can pass a larger group of texts that
 * contains it.
 */
interface ErrorScreenContentProps {
  texts: { errorScreen: { title: string; action: string; cta: string } };
  onScreenRetry?: () => void;
  allowRetry?: boolean;
  onClose?: () => void;
  customStyle?: StyleProp<ViewStyle>;
}

export function ErrorScreenContent(props: ErrorScreenContentProps) {
  // Retrying is on unless the caller passes false. This flag alone decides whether the button is
  // drawn, so leaving out `onScreenRetry` doesn't hide it, whereas the close button appears only
  // with its handler.
  const { texts, onScreenRetry, allowRetry = true, onClose, customStyle } = props;
  const { title, action, cta } = texts.errorScreen;
  const { textHeading, surfaceInverseWarning, uiButtonsPrimaryBg } = useColors();
  const line = [styles.line, { color: textHeading }];
  // `customStyle` comes after the screen's own style, so a caller can replace the padding or the
  // centring.
  return (
    <View testID={errorScreenContainerTestId} style={[styles.screen, customStyle]}>
      {onClose && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate("genericTexts.closeText")}
          onPress={onClose}
          style={styles.close}
        >
          <MyQuarvelIcons.Close size={IconSize._LG} color={textHeading} />
        </Pressable>
      )}
      <View style={styles.icon}>
        <ExclamationTriangleSvg fill={surfaceInverseWarning} />
      </View>
      <Text styleName="bodyBaseMedium" text={title} accessibilityRole="header" customStyle={line} />
      <Text styleName="bodyBaseMedium" text={action} customStyle={line} />
      {!!allowRetry && (
        <Button
          variant="secondary"
          testID={errorScreenButtonTestId}
          icon={<SyncSvg size={IconSize._MD} color={uiButtonsPrimaryBg} />}
          label={cta}
          onPress={onScreenRetry}
          style={styles.retry}
        />
      )}
    </View>
  );
}

/**
 * The close button is placed absolutely, so the centred content doesn't shift when it is there.
 * Its zIndex keeps it above the siblings drawn after it, and 44 by 44 gives a smaller icon a
 * comfortable touch area.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", padding: Space.lg },
  close: {
    position: "absolute",
    top: Space._5Xl,
    right: Space._2Xl,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: "center",
    justifyContent: "center",
  },
  icon: { marginBottom: Space.md },
  line: { textAlign: "center" },
  retry: { marginTop: Space._4Xl },
});
