import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { ButtonRecord, FormTemplate } from "@quarvel/features/call-assistant/common";
import type { IMenuButtonTypes } from "@quarvel/features/call-assistant/names";

export interface DailyReportData {
  /** Addresses of small pictures, here and below. */
  icon?: string;
  totalScannedCallsLabel: string;
  viewReportButton?: { buttonId?: number | string; title: string; linkClick?: LinkClick };
  lastUpdatedLabel: string;
}

export interface MenuButton {
  buttonId: IMenuButtonTypes;
  title: string;
  icon?: string;
  analytics?: { linkClick?: LinkClick };
}

export interface ActionButton extends MenuButton {
  /** Told with the outcome of the press. */
  formResponse?: FormTemplate;
}

/** What stands in the cards' place while the assistant is off. */
export interface LanderNotice {
  title: string;
  description: string;
  /** Leads to the onboarding; missing where there is no line that the assistant could answer. */
  button?: ButtonRecord;
}

/** The back end names the fields that hold its parts; `readLander` finds them by what they hold. */
export interface LanderPageData {
  /** "Your assistant is paused", while it is. */
  statusLabel?: string;
  dailyReport?: DailyReportData;
  /** An ISO moment. */
  lastUpdated?: string;
  menuButtons?: MenuButton[];
  actionButtons?: ActionButton[];
  notice?: LanderNotice;
  analytics?: { pageLoad?: PageLoad };
}

/** "OFF" asks for the onboarding again; the preferences stay. */
export type AssistantState = "ACTIVE" | "PAUSED" | "OFF";

export interface UpdateAssistantBody {
  state: AssistantState;
}
