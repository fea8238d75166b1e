/*
 * Draws one app of the list as a picture, its words and a button that opens it. A press hands the
 * whole `MoreApp` to `openApp`, which tries the app's own address and then the phone's store.
 * Success is reported to analytics with the address that opened, and if nothing opens, a toast
 * tells the user.
 */
import { until } from "@quarvel/core/utils/pure";
import { isIos } from "@quarvel/platform/device";
import { open } from "@quarvel/platform/links";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  Opacity,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { showToast } from "@quarvel/ui/library/toast";
import { ToastIconType } from "@quarvel/ui/library/toast-model";
import { Pressable, View } from "react-native";
import { sendAppClick } from "../analytics";
import type { MoreApp } from "../moreData";
import { moreTabTestIds as ids } from "../testIds";
import { text } from "../texts";
import { MoreTabImages } from "./MoreTabImages";

const PICTURE_SIZE = 48;

/** Opens the app, or its page in the store where it is missing. */
async function openApp({ title, appUrl, storeUrls }: MoreApp) {
  // The `?.` lets an app without `storeUrls` through: the store address is then undefined and the
  // loop skips it.
  const storeUrl = isIos ? storeUrls?.ios : storeUrls?.android;
  // Tried and not asked about: phones say "no" of every app that this build has not declared.
  for (const url of [appUrl, storeUrl]) {
    if (!url) continue;
    const [error] = await until(open(url));
    // Returning here ends the loop, so the store does not open on top of the app. With a rejected
    // `appUrl` and a working store address, the click is reported with the store's address.
    if (!error) return sendAppClick(title, url);
  }
  // Reached when both addresses are missing or have failed.
  showToast({
    title: text("more.appNotOpened"),
    text: text("more.appNotOpenedAdvice"),
    iconType: ToastIconType.ERROR,
  });
}

export function AppItem({ appItem, buttonText }: { appItem: MoreApp; buttonText: string }) {
  const styles = useStyles();
  const { title, description, image } = appItem;
  return (
    <View
      testID={ids.exploreApp(title)}
      style={[styles.item, useIsTextLarge() ? styles.stacked : styles.row]}
    >
      <MoreTabImages icon={image} size={PICTURE_SIZE} testID={ids.exploreAppImg(title)} />
      <View style={styles.words}>
        <Text
          styleName="headingXsMedium"
          text={title}
          testID={ids.exploreAppTitle(title)}
          customStyle={styles.title}
        />
        <Text
          styleName="bodySmRegular"
          text={description}
          testID={ids.exploreAppSubTitle(title)}
          customStyle={styles.description}
        />
      </View>
      <AppLinkButton
        buttonText={buttonText}
        accessibilityLabel={`${buttonText} ${title}`}
        testID={ids.exploreAppBtn(title)}
        onPress={() => openApp(appItem)}
      />
    </View>
  );
}

interface AppLinkButtonProps {
  buttonText: string;
  accessibilityLabel: string;
  onPress: () => void;
  testID: string;
}

/**
 * The button's own role, touch margin and style come after the spread, so a caller cannot override
 * them. The least height of 32 and a `hitSlop` of 6 above and below give a touch height of at
 * least 32 + 6 + 6 = 44.
 */
function AppLinkButton({ buttonText, ...button }: AppLinkButtonProps) {
  const styles = useStyles();
  return (
    <Pressable
      {...button}
      accessibilityRole="button"
      hitSlop={6}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <Text
        styleName="bodySmMedium"
        text={buttonText}
        testID="buttonText_testID"
        customStyle={styles.label}
      />
    </Pressable>
  );
}

/**
 * `words` both grows and shrinks: it fills the row up to the button, yet long text wraps within it
 * instead of pushing the button out.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  item: {
    gap: Space.sm,
    paddingVertical: Space.md,
    borderTopWidth: BorderWidth.md,
    borderTopColor: colors.uiContainersStroke,
  },
  row: { flexDirection: "row", alignItems: "center" },
  stacked: { alignItems: "flex-start" },
  words: { flexGrow: 1, flexShrink: 1, gap: Space._3Xs },
  title: { color: colors.textHeading },
  description: { color: colors.textBodySubtle },
  button: {
    minWidth: 72,
    minHeight: 32,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Space.xs,
    borderWidth: BorderWidth.md,
    borderRadius: 3,
    borderColor: colors.textLink,
  },
  pressed: { opacity: Opacity._80 },
  label: { color: colors.textLink },
}));
