import { BorderRadius } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { ChoiceCard, Words } from "@quarvel/ui/page-pieces";
import type { AppointmentSlot } from "../appointment";
import type { ScheduleLabel } from "../texts";

interface SlotListProps {
  slots: AppointmentSlot[];
  isLoading: boolean;
  selectedId?: string;
  label: ScheduleLabel;
  onSelect: (id: string) => void;
}

const SLOT_HEIGHT = 76;

export function SlotList({ slots, isLoading, selectedId, label, onSelect }: SlotListProps) {
  if (isLoading)
    return [1, 2, 3].map((row) => (
      <LoaderSkeletonElement key={row} fixedHeight={SLOT_HEIGHT} cornerRadius={BorderRadius._16} />
    ));
  if (slots.length === 0)
    return <Words styleName="bodyBaseRegular" color="textBodySubtle" text={label("noSlotsText")} />;

  return slots.map((slot, position) => (
    <AppointmentListItem
      key={`${slot.id}-${position}`}
      slot={slot}
      isSelected={!!selectedId && slot.id === selectedId}
      accessibilityHint={label("doubleTapSelect")}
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
