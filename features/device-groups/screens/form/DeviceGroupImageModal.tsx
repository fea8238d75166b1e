/*
 * Lets the customer try out pictures for a group in a bottom sheet and hands one back when Save is
 * pressed. The modal passes its remaining props on to a chooser, which holds the pressed picture
 * in its own state, shows it large and lays out the tiles in a grid below. Tiles keep no choice of
 * their own: a press sends the id up, and the new state comes back down as the selected mark.
 * Closing the sheet calls onClose without a picture.
 */
import { deviceGroupTextReplace } from "@quarvel/features/device-groups/actions";
import { AppIllustrationIcon, imageNamesOf } from "@quarvel/features/device-groups/cards";
import type { GroupLabels } from "@quarvel/features/device-groups/names";
import { useWindowSize } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { Modal } from "@quarvel/ui/design-system/modal";
import { chosenState } from "@quarvel/ui/design-system/press";
import { BorderRadius, IconSize, Motion, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";

const COLUMNS = 4;
const TILE_SIZE = 84;
const TILE_GAP = 2;
const FADE = { duration: Motion.dur200 };

interface ChooserProps {
  icon: string;
  labels: GroupLabels;
  /**
   * Receives the picture on Save, even when it is the one the chooser began with. Nothing here
   * closes the sheet afterwards; the caller does that through isVisible.
   */
  onSave(icon: string): void;
}

export function DeviceGroupImageModal({
  isVisible,
  onClose,
  ...chooser
}: ChooserProps & { isVisible: boolean; onClose(): void }) {
  return (
    <Modal
      variation="bottomSheet"
      isVisible={isVisible}
      onCloseModal={onClose}
      headerText={chooser.labels.chooseImageTitle}
      accessibilityCloseButtonLabel={chooser.labels.close}
      customContentViewStyle={styles.content}
    >
      <Chooser {...chooser} />
    </Modal>
  );
}

function Chooser({ icon, labels, onSave }: ChooserProps) {
  // The icon prop is read on mount alone. A later change of it does not replace what the customer
  // has pressed.
  const [chosen, setChosen] = useState(icon);
  const gaps = (COLUMNS - 1) * TILE_GAP;
  // Rounding down keeps four tiles and their three gaps of 2 within the row, and the cap stops
  // them growing on wide windows. If Space.lg were 16, a width of 320 would give floor((320 - 32 -
  // 6) / 4) = 70, while 390 would give 88 and be held to 84.
  const size = Math.min(TILE_SIZE, Math.floor((useWindowSize().width - 2 * Space.lg - gaps) / COLUMNS));

  return (
    <>
      <AppIllustrationIcon iconName={chosen} labels={labels} size={120} style={styles.preview} />
      <View style={[styles.grid, { width: COLUMNS * size + gaps }]}>
        {imageNamesOf(labels).map((id, index) => (
          <IllustrationTile
            key={id}
            {...{ id, index, labels, size }}
            selected={id === chosen}
            onSelect={setChosen}
          />
        ))}
      </View>
      <Button label={labels.save} onPress={() => onSave(chosen)} />
    </>
  );
}

interface IllustrationTileProps {
  id: string;
  /**
   * Counts from 0, so the spoken label adds 1: the first tile is announced as number 1.
   */
  index: number;
  labels: GroupLabels;
  size: number;
  selected: boolean;
  onSelect(id: string): void;
}

function IllustrationTile({ id, index, labels, size, selected, onSelect }: IllustrationTileProps) {
  const backgroundColor = useColors("fixedGraysBlack40");
  // The mark stays mounted on unselected tiles too and changes its opacity alone, which lets it
  // fade out as well as in.
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(selected ? 1 : 0, FADE) }));

  return (
    <Pressable
      testID={`deviceGroupIcon_${id}`}
      role="button"
      aria-label={deviceGroupTextReplace(index + 1, labels.imageName)}
      {...chosenState(selected)}
      onPress={() => onSelect(id)}
    >
      <AppIllustrationIcon iconName={id} labels={labels} size={size} style={styles.tile} />
      <Animated.View style={[styles.mark, { backgroundColor }, fade]}>
        <MyQuarvelIcons.CheckCircleFilled size={IconSize._MD} colorKey="fixedGraysWhite" />
      </Animated.View>
    </Pressable>
  );
}

/**
 * The grid clips its contents to round its outer corners, which is why the tiles themselves have
 * none.
 */
const styles = StyleSheet.create({
  content: { gap: Space.lg, paddingHorizontal: Space.lg },
  preview: { alignSelf: "center", borderRadius: BorderRadius._12 },
  grid: {
    alignSelf: "center",
    flexDirection: "row",
    flexWrap: "wrap",
    gap: TILE_GAP,
    borderRadius: BorderRadius._12,
    overflow: "hidden",
  },
  tile: { borderRadius: BorderRadius.none },
  mark: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
