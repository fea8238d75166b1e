import type { LinkClickData } from "@quarvel/frame/navigation/root";
import type { ComponentType } from "react";
import type { ViewStyle } from "react-native";

/** Pieces of headers that belong to features standing above the frame. */
export interface HeaderParts {
  /** A press on the title, in builds for testers. */
  openDebugRuntime: () => void;
  /** The analytics address of a home-network screen; of the internet page when none is named. */
  getHomeNetworkPageUrl: (screen?: string) => string | undefined;
  /** The link click that the internet page wants reported for the way back from its usage pages. */
  getInternetLanderBackClick: () => LinkClickData | undefined;
  /** The save button of the payment-method forms. */
  SavePaymentMethodSection: ComponentType<{
    saveButtonLabel?: string;
    saveButtonPressed?: () => void;
    saveButtonDisabled?: boolean;
    saveButtonDisablePressed?: () => void;
    showSpinner?: boolean;
    maxFontSizeMultiplier?: number;
  }>;
  /** A flow's progress with a way to cancel it. */
  ProgressBarHeader: ComponentType<{
    progress: number;
    onCancel?: () => void;
    headerText?: string;
    cancelDisabled?: boolean;
    customProgressBarStyle?: ViewStyle;
  }>;
}

const parts: Partial<HeaderParts> = {};

export function registerHeaderParts(given: Partial<HeaderParts>) {
  Object.assign(parts, given);
}

export const headerPart = <Name extends keyof HeaderParts>(name: Name): Partial<HeaderParts>[Name] =>
  parts[name];
