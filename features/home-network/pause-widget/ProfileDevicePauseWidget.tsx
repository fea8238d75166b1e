/*
 * Draws the home page card in one of two forms: a carousel of items that can be paused, or an
 * invitation for a customer who has none. The delivered items are first reduced to the kinds that
 * the app knows, and what is left decides the form, the row at the bottom and whether there is a
 * card at all. A press on that row goes to `runWidgetAction`, while pausing happens inside the
 * carousel's pages.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { PauseType } from "@quarvel/features/home-network/names";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { RoundCard } from "@quarvel/ui/library/choice/cards";
import { Pressable, StyleSheet, View } from "react-native";
import { runWidgetAction } from "./navigation";
import { ProfileDevicePauseCarousel } from "./ProfileDevicePauseCarousel";
import { useProfileWidgetColor } from "./useProfileWidgetColor";
import {
  type PauseWidgetData,
  ProfileDevicePauseWidgetTestId as testIds,
  type WidgetAction,
  type ZeroState,
} from "./widget";

/**
 * An item of another kind would have no id to pause by and no details page in this widget, so it
 * is filtered out.
 */
const KNOWN_TYPES = Object.values(PauseType);

/** Pauses and resumes profiles, devices and lines from the home page. */
export default function ProfileDevicePauseWidget(card: CmsCard<PauseWidgetData> & PauseWidgetData) {
  const isEnabled = useFeatureFlagEnabled("SVC_PROFILE_OR_DEVICE_WIDGET_ENABLED");
  const { backgroundColor, textOrIconColor: color } = useProfileWidgetColor();
  // Stands after the hooks, since React needs the same hooks in the same order on each render,
  // also when the flag changes.
  if (!isEnabled) return null;
  // The widget's fields may come under `data` or directly on the card.
  const widget: PauseWidgetData = card.data ?? card;
  const { title } = widget;
  // Who has only what the app doesn't know is not asked to begin.
  const zeroState = widget.items?.length ? undefined : widget.zeroState;
  const items = (widget.items ?? []).filter(({ pauseType }) => KNOWN_TYPES.includes(pauseType));
  // With no items, a zero state gives the invitation. One item of an unknown kind gives no card,
  // even if a zero state came along. One known item among unknown ones gives a carousel of a
  // single page.
  if (items.length === 0 && !zeroState) return null;
  // The row belongs to the form that is shown; if that form has no action, the row is left out.
  const action = items.length > 0 ? widget.manageDevices : zeroState?.action;

  return (
    <RoundCard
      testID={testIds.container}
      containerCustomStyle={styles.place}
      cardContentCustomStyle={[styles.card, { backgroundColor }]}
    >
      {items.length > 0 ? (
        <>
          {!!title && (
            <Text
              accessibilityRole="header"
              styleName="headingLgMedium"
              maxFontSizeMultiplier={1.5}
              customStyle={[styles.title, { color }]}
              text={title}
            />
          )}
          <ProfileDevicePauseCarousel items={items} widget={widget} />
        </>
      ) : (
        <ProfileWidgetZeroState {...zeroState} />
      )}
      {action && <ActionRow {...action} />}
    </RoundCard>
  );
}

/**
 * Leaves out the title or the description when it is empty. The zero state's `action` is not drawn
 * here, as the card adds it as its bottom row.
 */
function ProfileWidgetZeroState({ title, description }: ZeroState) {
  const { circleColor, textOrIconColor: color, includedDeviceColor } = useProfileWidgetColor();
  return (
    <View testID={testIds.zeroStateContainer} style={styles.zero}>
      <View testID={testIds.routerIcon} style={[styles.circle, { backgroundColor: circleColor }]}>
        <MyQuarvelIcons.Gateway size={IconSize._2XL} color={color} />
      </View>
      {!!title && (
        <Text
          accessibilityRole="header"
          styleName="headingLgBold"
          customStyle={[styles.centred, { color }]}
          text={title}
        />
      )}
      {!!description && (
        <Text
          styleName="bodyBaseRegular"
          customStyle={[styles.centred, { color: includedDeviceColor }]}
          text={description}
        />
      )}
    </View>
  );
}

function ActionRow(action: WidgetAction) {
  const { textOrIconColor: color } = useProfileWidgetColor();
  const borderTopColor = useColors("graysWhite20");
  return (
    <Pressable
      role="button"
      testID={testIds.manageDevice}
      onPress={() => runWidgetAction(action)}
      style={[styles.action, { borderTopColor }]}
    >
      <Text styleName="bodyBaseMedium" customStyle={[styles.label, { color }]} text={action.label} />
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} color={color} />
    </Pressable>
  );
}

/**
 * The card's side and bottom padding are set to 0 so that the pages and the line above the action
 * row can span its full width.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: Space.lg, marginVertical: Space.sm / 2 },
  card: { paddingHorizontal: 0, paddingBottom: 0 },
  title: { marginHorizontal: Space.md },
  zero: { alignItems: "center", gap: Space.xs, padding: Space.lg },
  circle: { padding: Space.lg, marginBottom: Space.xs, borderRadius: BorderRadius.full },
  centred: { textAlign: "center" },
  action: { flexDirection: "row", alignItems: "center", padding: Space.md, borderTopWidth: BorderWidth.md },
  label: { flex: 1 },
});
