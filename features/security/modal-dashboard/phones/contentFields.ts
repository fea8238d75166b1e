/*
 * Builds the lines of text for a phone's card from up to three values, and decides which of them
 * are shown together.
 */
import { getFormattedUSSubscriberPhoneNumber } from "@quarvel/core/utils/pure";

interface ContentField {
  label: string;
  displayValue: string;
  accessibilityLabel: string;
}

/**
 * An undefined value becomes an empty string, so the check for completeness below treats both
 * alike.
 */
function getDisplayValueAndLabel(label: string, value = "", isPhone = false): ContentField {
  const displayValue = isPhone ? getFormattedUSSubscriberPhoneNumber(value) : value;
  return { label, displayValue, accessibilityLabel: displayValue };
}

/** What a phone's card shows, the most telling first. */
export function getOrganizedContentFields(
  nickname?: string,
  phoneNumber?: string,
  deviceName?: string,
): ContentField[] {
  const name = getDisplayValueAndLabel("nickname", nickname);
  const number = getDisplayValueAndLabel("phone number", phoneNumber, true);
  const device = getDisplayValueAndLabel("device name", deviceName);
  const all = [name, number, device];
  if (all.every(({ displayValue }) => displayValue)) return all;
  // With a nickname but another value missing the list is empty, which PhoneCard takes as its cue
  // to try again.
  return !nickname && phoneNumber ? [device, number] : [];
}
