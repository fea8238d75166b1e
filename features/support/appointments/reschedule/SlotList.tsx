import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import type { AppointmentSlot, ScheduleLabels } from "../appointment";

interface SlotListProps {
  slots: AppointmentSlot[];
  isLoading: boolean;
  selectedId?: string;
  labels: ScheduleLabels;
  onSelect: (id: string) => void;
}

const SLOT_HEIGHT = 76;

export function SlotList({ slots, isLoading, selectedId, labels, onSelect }: SlotListProps) {
  if (isLoading)
    return [1, 2, 3].map((row) => (
      <LoaderSkeletonElement key={row} fixedHeight={SLOT_HEIGHT} cornerRadius={BorderRadius._16} />
    ));
  if (slots.length === 0)
    return <Words styleName="bodyBaseRegular" color="textBodySubtle" text={labels.noSlotsText} />;

  return slots.map((slot, position) => (
    <AppointmentListItem
      key={`${slot.id}-${position}`}
      slot={slot}
      isSelected={!!selectedId && slot.id === selectedId}
      accessibilityHint={labels.doubleTapSelect ?? ""}
      onPress={() => onSelect(slot.id)}
    />
  ));
}

interface AppointmentListItemProps {
  slot: AppointmentSlot;
  isSelected: boolean;
  accessibilityHint: string;
  onPress: () => void;
}

const AppointmentListItem = ({
  slot: { dateStr, timeStr },
  isSelected,
  ...press
}: AppointmentListItemProps) => (
  <ChoiceCard
    testID="appointmentListItem"
    accessibilityLabel={`${dateStr}, ${timeStr}`}
    isChosen={isSelected}
    {...press}
  >
    <Words styleName="bodySmRegular" color="textBodySubtle" text={dateStr} />
    <Words styleName="headingXsMedium" text={timeStr} />
  </ChoiceCard>
);
