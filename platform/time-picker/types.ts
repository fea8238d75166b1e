import type { TextStyle } from "react-native";

export interface TimeOfDay {
  /** 0 to 23. */
  hours: number;
  minutes: number;
}

export interface TimePickerProps {
  value: TimeOfDay;
  onChange(time: TimeOfDay): void;
  /** What the time is for, such as "Start time". */
  title: string;
  minuteStep?: 1 | 5 | 10 | 15 | 30;
  disabled?: boolean;
  /** The buttons of Android's dialog; the system's own words when left out. */
  confirmLabel?: string;
  cancelLabel?: string;
  textStyle?: Pick<TextStyle, "fontFamily" | "fontSize"> & { color?: string };
  colorScheme?: "light" | "dark";
  testID?: string;
}
