/*
 * Draws the heading above the list of lines, in a newer and an older look, with an optional sale
 * countdown over it. Both looks take their words from useTitles, which reads them from the upgrade
 * state, so they differ in components, colours and spacing but not in text. The words come with
 * the loaded lines; until then the title is left out, while whatever stands above it is shown
 * already. The two list headers wrap these titles and put the banner in as their child.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { selectChooseCurrentDeviceParams } from "@quarvel/features/upgrade/state";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors as useDesignColors } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { CountdownBannerCard, type CountdownBannerCardProps } from "./saleEvent";
import { chooseCurrentDeviceIds as ids } from "./testIds";
import { text } from "./texts";

interface TitleProps {
  /** Stands above the title. */
  children?: ReactNode;
  titleContainerStyle?: StyleProp<ViewStyle>;
}

/** The page's own words; who cannot add a line here reads no second one. */
function useTitles() {
  // Undefined until the lines have been loaded into the state.
  const texts = useAppSelector(selectChooseCurrentDeviceParams)?.texts;
  const hasSubtitle = useFeatureFlagEnabled("SVC_ICONIC_DEVICE_SELECTION_AAL");
  // Must stay below both hooks: returning before one of them would change the number of hooks
  // between renders, which React does not allow.
  if (!texts) return undefined;
  const { title, iconicTitle, subtitle } = texts;
  // An empty string counts as missing, so with iconicTitle "" and title "Pick a line" the title is
  // "Pick a line". The app's own text comes last. The subtitle has no such fallback.
  return {
    title: iconicTitle || title || text("upgradeEntry.title"),
    subtitle: hasSubtitle ? subtitle : undefined,
  };
}

/**
 * The caller's titleContainerStyle comes after the gap and can override it. An empty subtitle is
 * turned into false, so no empty header is left for a screen reader to stop at.
 */
export function ChooseCurrentDeviceFSTitle({ children, titleContainerStyle }: TitleProps) {
  const titles = useTitles();
  const color = useDesignColors("textBody");
  return (
    <>
      {children}
      {titles && (
        <View style={[{ gap: Space._3Xs }, titleContainerStyle]}>
          <Text
            testID={ids.iconicAllOnTitle}
            accessibilityRole="header"
            styleName="headingLgBold"
            text={titles.title}
            customStyle={{ color }}
          />
          {!!titles.subtitle && (
            <Text
              testID={ids.iconicAllOnSubTitle}
              accessibilityRole="header"
              styleName="bodySmRegular"
              text={titles.subtitle}
              customStyle={{ color }}
            />
          )}
        </View>
      )}
    </>
  );
}

/** The same in the older look. */
export function ChooseCurrentDeviceTitle({ children, titleContainerStyle }: TitleProps) {
  // Uses the same test ids as the newer look, so a test finds the title in either one.
  const titles = useTitles();
  const { HIGH_EMPHASIS: color } = useColors();
  return (
    <>
      {children}
      {titles && (
        <View style={titleContainerStyle}>
          <TextWithStyle
            testID={ids.iconicAllOnTitle}
            accessibilityRole="header"
            styleName="headingLgBold"
            text={titles.title}
            customStyle={{ color }}
          />
          {!!titles.subtitle && (
            <TextWithStyle
              testID={ids.iconicAllOnSubTitle}
              accessibilityRole="header"
              styleName="bodyRegular"
              text={titles.subtitle}
              customStyle={{ color }}
            />
          )}
        </View>
      )}
    </>
  );
}

interface HeaderProps {
  countdownBannerCardProps?: CountdownBannerCardProps;
}

/**
 * Without props this gives undefined, which React draws as nothing, so the title then stands
 * alone.
 */
const banner = (props: CountdownBannerCardProps | undefined) => props && <CountdownBannerCard {...props} />;

/**
 * Takes no titleContainerStyle, unlike the older header below, so the newer title keeps its own
 * spacing here.
 */
export const ChooseCurrentDeviceListFSHeader = ({ countdownBannerCardProps }: HeaderProps) => (
  <ChooseCurrentDeviceFSTitle>{banner(countdownBannerCardProps)}</ChooseCurrentDeviceFSTitle>
);

export const ChooseCurrentDeviceListHeader = ({
  countdownBannerCardProps,
  titleContainerStyle,
}: HeaderProps & Pick<TitleProps, "titleContainerStyle">) => (
  <ChooseCurrentDeviceTitle titleContainerStyle={titleContainerStyle}>
    {banner(countdownBannerCardProps)}
  </ChooseCurrentDeviceTitle>
);
