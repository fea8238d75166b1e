import { OptionRow } from "@quarvel/features/buying/pieces";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type NumberModalId, portInNumberTestIds } from "../names";
import type { NumberPortInCardProps } from "../numberCard";
import { useNumberCard } from "../useNumberCard";
import { AboutOption, NumberCardFrame } from "./NumberCardFrame";

/** Which number the new line gets, in the rows of the shared product page, each with what it saves. */
export function NumberPortInFSCardNew(card: NumberPortInCardProps) {
  const [openModal, setOpenModal] = useState<NumberModalId>();
  const { options, modal } = useNumberCard(card, setOpenModal);
  return (
    <NumberCardFrame {...{ modal, openModal, setOpenModal }} data={card.data}>
      <View role="radiogroup" style={styles.options}>
        {options.map((option) => (
          <View key={option.id}>
            <OptionRow
              testID={`${portInNumberTestIds.MenuItem}_${option.id}`}
              title={option.menuItemData.body?.title ?? ""}
              subtitle={option.menuItemData.body?.subtitle}
              price={option.saving?.title}
              priceNote={option.saving?.subtitle}
              isSaving
              isChosen={option.isSelected}
              onPress={option.choose}
            />
            <AboutOption option={option} legal={card.data?.legal} setOpenModal={setOpenModal} />
          </View>
        ))}
      </View>
    </NumberCardFrame>
  );
}

const styles = StyleSheet.create({ options: { gap: Space.sm } });
