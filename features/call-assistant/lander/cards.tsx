/*
 * Draws the cards of the assistant's home: the day's report, the list of menu rows and the single
 * action buttons, all framed by `PaCardWrapper`. The components keep no state of their own; data
 * comes in through props and colours from the theme. Menu rows hand their press to
 * `menuButtonsNavigationHandler`, while the report and the action buttons leave it to the caller's
 * `onPress`. A card whose data is missing draws nothing.
 */
import { Spinner } from "@quarvel/features/call-assistant/common";
import { menuButtonsNavigationHandler } from "@quarvel/features/call-assistant/entry";
import { PersonalAssistantIcon } from "@quarvel/features/call-assistant/figure";
import {
  dailyReportTestIds,
  IMenuButtonTypes,
  menuButtonsTestIds,
} from "@quarvel/features/call-assistant/names";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Button } from "@quarvel/ui/library/buttons/analytics";
import { SvgUriSupportFallbackMemoized } from "@quarvel/ui/library/images/remote";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, ButtonType, FontWeight, Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { ActionButton, DailyReportData, MenuButton } from "./records";

interface PaCardWrapperProps {
  children: ReactNode;
  testID?: string;
  customStyles?: StyleProp<ViewStyle>;
}

/**
 * `customStyles` stands last in the list, so a caller can override the card's own padding,
 * alignment or background.
 */
export function PaCardWrapper({ children, testID, customStyles }: PaCardWrapperProps) {
  const { FLOATING_CARD } = useColors();
  return (
    <View testID={testID} style={[styles.card, { backgroundColor: FLOATING_CARD }, customStyles]}>
      {children}
    </View>
  );
}

interface DailyReportsProps {
  data?: DailyReportData;
  /**
   * Formatted by the caller and drawn as it comes, next to `lastUpdatedLabel`.
   */
  lastUpdatedTime: string;
  /**
   * The button's own analytics are switched off, so a click is reported only if this handler does
   * it.
   */
  onPress: () => void;
}

/** How many calls the assistant has taken today. */
export function DailyReports({ data, lastUpdatedTime, onPress }: DailyReportsProps) {
  // The hook runs before the early return, because React needs the same hooks on each render and
  // `data` may arrive only on a later one. The other cards keep this order too.
  const { BLUE, HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  if (!data) return null;
  return (
    <PaCardWrapper testID={dailyReportTestIds.wrapper} customStyles={styles.report}>
      <PersonalAssistantIcon size={108} />
      <View style={styles.headline}>
        {data.icon && (
          <SvgUriSupportFallbackMemoized
            uri={data.icon}
            width={24}
            height={24}
            fill={BLUE}
            testID={dailyReportTestIds.icon}
          />
        )}
        <TextWithStyle
          text={data.totalScannedCallsLabel}
          styleName="headingLgBold"
          accessibilityRole="header"
          customStyle={[styles.count, { color: HIGH_EMPHASIS }]}
        />
      </View>
      {data.viewReportButton && (
        <Button
          buttonType={ButtonType.BIG_BLUE}
          isAnalyticEnabled={false}
          buttonId={String(data.viewReportButton.buttonId ?? "")}
          text={data.viewReportButton.title}
          customStyle={styles.round}
          testID={dailyReportTestIds.viewReportsButton}
          onPress={onPress}
        />
      )}
      <View style={styles.updated}>
        <TextWithStyle
          text={data.lastUpdatedLabel}
          styleName="bodyXsRegular"
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
        <TextWithStyle
          text={lastUpdatedTime}
          styleName="bodyXsMedium"
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
    </PaCardWrapper>
  );
}

/**
 * Only a missing list hides the card; an empty one would still draw the bare frame. `readLander`
 * therefore has to leave the field out when it finds no menu buttons. The `buttonId` serves as the
 * React key, so it must not occur twice in the list.
 */
export function MenuButtons({ data }: { data?: MenuButton[] }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, OUTLINE } = useColors();
  if (!data) return null;
  return (
    <PaCardWrapper testID={menuButtonsTestIds.wrapper}>
      {data.map(({ buttonId, title, icon, analytics }, index) => {
        const testID = menuButtonsTestIds[buttonId];
        // A dividing line goes above each row but the first: three rows get two lines, and none
        // lies on the card's upper edge.
        return (
          <Pressable
            key={buttonId}
            testID={testID}
            accessibilityRole="button"
            onPress={() => menuButtonsNavigationHandler(buttonId, analytics?.linkClick)}
            style={({ pressed }) => [
              styles.row,
              index > 0 && { borderTopWidth: 1, borderColor: OUTLINE },
              pressed && styles.pressed,
            ]}
          >
            {icon && (
              <SvgUriSupportFallbackMemoized
                uri={icon}
                width={25}
                height={25}
                fill={MEDIUM_EMPHASIS}
                testID={`${testID}_${icon}`}
              />
            )}
            <TextWithStyle
              text={title}
              styleName="subtitleMedium"
              customStyle={[styles.title, { color: HIGH_EMPHASIS }]}
            />
            <MyQuarvelIcons.CustomChevronRight size={25} colorKey="iconLink" />
          </Pressable>
        );
      })}
    </PaCardWrapper>
  );
}

interface PersonalAssistantCommonButtonProps {
  data?: ActionButton;
  onPress: () => void;
  customStyles?: StyleProp<ViewStyle>;
  /**
   * While true, the row takes no press and a spinner stands in for the icon. Both are 25 wide, so
   * the title keeps its place where there is an icon.
   */
  isLoading?: boolean;
}

/** Pauses, resumes or switches off the assistant. */
export function PersonalAssistantCommonButton({
  data,
  onPress,
  customStyles,
  isLoading = false,
}: PersonalAssistantCommonButtonProps) {
  // Only the pause icon is orange; resume and switch-off icons are red. A button laid in by
  // `inState` brings no icon, so its row shows the title alone.
  const { HIGH_EMPHASIS, ORANGE, RED } = useColors();
  if (!data) return null;
  const { buttonId, title, icon } = data;
  // The frame has the same test id as the menu card's, so this id of the row is what tells the
  // buttons apart. The icon's id is built from it as well.
  const testID = menuButtonsTestIds[buttonId];
  return (
    <PaCardWrapper testID={menuButtonsTestIds.wrapper} customStyles={customStyles}>
      <Pressable
        testID={testID}
        accessibilityRole="button"
        aria-busy={isLoading}
        disabled={isLoading}
        onPress={onPress}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {isLoading && <Spinner size={25} />}
        {!isLoading && icon && (
          <SvgUriSupportFallbackMemoized
            uri={icon}
            width={25}
            height={25}
            fill={buttonId === IMenuButtonTypes.PAUSE ? ORANGE : RED}
            testID={`${testID}_${icon}`}
          />
        )}
        <TextWithStyle
          text={title}
          styleName="subtitleMedium"
          customStyle={[styles.title, { color: HIGH_EMPHASIS }]}
        />
      </Pressable>
    </PaCardWrapper>
  );
}

/**
 * `card` centres its children, so `row` needs `stretch` to fill the width. In a row, `title` takes
 * the space that is left and pushes the chevron to the far edge. `count` may shrink, which lets a
 * long headline wrap beside its icon instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: { alignItems: "center", borderRadius: BorderRadius.L, paddingHorizontal: Spacing.M },
  report: { gap: Spacing.M, paddingVertical: Spacing.L },
  headline: { flexDirection: "row", alignItems: "center", gap: Spacing.XS },
  count: { flexShrink: 1, textAlign: "center", fontWeight: FontWeight.MEDIUM },
  round: { borderRadius: BorderRadius["5XL"] },
  updated: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: Spacing["2XS"] },
  row: {
    alignSelf: "stretch",
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    minHeight: 56,
    paddingVertical: Spacing.S,
  },
  title: { flex: 1 },
  pressed: { opacity: Opacity.L },
});
