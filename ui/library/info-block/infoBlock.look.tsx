/*
 * Lays sample blocks on one sheet so that their looks can be compared: both grounds, each retry
 * position, a title alone, and a link with legal text and a copy control. A highlighted icon on a
 * coloured ground closes the sheet. Nothing here reacts to a press except the copy control, which
 * really writes to the clipboard.
 */
import { ErrorAlertIcon, ToastWarningIcon, TrashIcon } from "@quarvel/ui/icons/toast";
import { RetryPositions } from "@quarvel/ui/library/toast-model";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { CircleHighlight } from "./CircleHighlight";
import { InfoBlock } from "./InfoBlock";
import { InfoBlockClipboard } from "./InfoBlockClipboard";

/**
 * The retry and link buttons are drawn only when they have a handler, so the samples need one even
 * though it does nothing.
 */
const noop = () => {};

export default function InfoBlockSheet() {
  const { FULL_WIDTH_CARD, ALWAYS_COBALT, ALWAYS_WHITE } = useColors();
  // Shared by the first two blocks, which differ only in having a close or a retry button.
  const failed = { title: "Something went wrong", text: "Please try again in a little while." };
  return (
    <View style={{ padding: Spacing.M, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      <InfoBlock {...failed} icon={ErrorAlertIcon({})} errorAlertStyle showCloseButton />
      <InfoBlock {...failed} icon={ErrorAlertIcon({})} errorAlertStyle retry={noop} />
      {Object.values(RetryPositions).map((position) => (
        <InfoBlock
          key={position}
          icon={ToastWarningIcon()}
          title="Your payment didn't go through"
          text={position}
          retry={noop}
          retryPosition={position}
          showCloseButton
        />
      ))}
      <InfoBlock title="Saved" errorAlertStyle isTextCentered />
      <InfoBlock
        title="Trade in your phone"
        text="Get up to $800."
        linkText="See how"
        onLinkPress={noop}
        isLinkBelow
        withLegalText
        legalText="Limits apply."
        clipBoardComponent={<InfoBlockClipboard clipboardMessage={1} icon={TrashIcon()} />}
      />
      <View style={{ height: 120, padding: 10, backgroundColor: ALWAYS_COBALT }}>
        <CircleHighlight>{TrashIcon(ALWAYS_WHITE)}</CircleHighlight>
      </View>
    </View>
  );
}
