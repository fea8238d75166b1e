/*
 * Connects a panel's button and switch with the permissions for notifications and location. The
 * panel's id picks from two tables, one for what the switch asks and one for what the button does.
 * The answer to a request goes into state, and that state decides whether the button on the two
 * "disabled" panels still has something to do.
 */
import { logger } from "@quarvel/core/logger";
import { PanelIdName } from "@quarvel/core/types";
import { loginModule } from "@quarvel/frame/login/module";
import {
  checkLocationPermissions,
  checkNotificationPermissionStatus,
  notificationPermissionRequest,
  openSettingsPopup,
  requestLocationPermissionIfNeeded,
} from "@quarvel/frame/prompts/permissions";
import { useEffect, useState } from "react";
import type { OnboardingPanel } from "../setup/onboardingData";

/** What a panel's button and switch start, and what they show of the phone's permissions. */
export function usePermissionHandler(
  { panelId }: OnboardingPanel,
  onTakeATour: () => void,
  onNext?: () => void,
) {
  // Only a starting value by the kind of panel. For the push-disabled panel the effect below
  // replaces it with the phone's actual status.
  const [isToggleEnabled, setIsToggleEnabled] = useState(
    panelId === PanelIdName.ONBOARDING_PUSH_ENABLED_PANEL,
  );
  const [isLocationGranted, setIsLocationGranted] = useState(false);

  async function askForNotifications() {
    // A request that fails counts as not granted, so the switch goes back to off.
    const status = await notificationPermissionRequest().catch(() => "unavailable");
    return status === "granted";
  }

  async function askForLocation() {
    // The request has to come first: the check after it reads what the customer has just decided.
    await requestLocationPermissionIfNeeded();
    const isGranted = await checkLocationPermissions();
    setIsLocationGranted(isGranted);
    return isGranted;
  }

  /** Content can put a switch on any panel; one about no permission asks for none. */
  const permissions: Partial<Record<PanelIdName, () => Promise<boolean>>> = {
    [PanelIdName.ONBOARDING_PUSH_ENABLED_PANEL]: askForNotifications,
    [PanelIdName.ONBOARDING_PUSH_DISABLED_PANEL]: askForNotifications,
    [PanelIdName.ONBOARDING_LOCATION_ENABLED_PANEL]: askForLocation,
    [PanelIdName.ONBOARDING_LOCATION_DISABLED_PANEL]: askForLocation,
  };

  // Shows the wish at once, then the real answer. Someone who switches notifications off while the
  // request still answers "granted" sees the switch return to on, and the settings popup opens,
  // because true differs from false.
  async function handleToggleChange(isOn: boolean) {
    const ask = permissions[panelId];
    if (!ask) return;
    setIsToggleEnabled(isOn);
    const isGranted = await ask();
    setIsToggleEnabled(isGranted);
    // What was decided once can be changed in the phone's settings alone. Whoever is asked for the location is led
    // there by the request itself.
    const wasLedThere = isOn && ask === askForLocation;
    if (isGranted !== isOn && !wasLedThere) openSettingsPopup();
  }

  // Built anew with each drawing, so it goes by the latest state. An entry of undefined means
  // there is nothing to do and hides the button through `isButtonVisible`: once the location is
  // granted, its panel has no button.
  const actions: Partial<Record<PanelIdName, () => unknown>> = {
    [PanelIdName.ONBOARDING_WELCOME_PANEL]: onNext,
    [PanelIdName.ONBOARDING_LOCATION_ENABLED_PANEL]: onNext,
    [PanelIdName.ONBOARDING_PUSH_ENABLED_PANEL]: onNext,
    [PanelIdName.ONBOARDING_LOCATION_DISABLED_PANEL]: isLocationGranted ? undefined : askForLocation,
    [PanelIdName.ONBOARDING_PUSH_DISABLED_PANEL]: isToggleEnabled
      ? undefined
      : () => handleToggleChange(true),
    [PanelIdName.ONBOARDING_SIGN_IN_PANEL]: () => loginModule.startLoginSequence(),
    [PanelIdName.ONBOARDING_POST_SIGN_IN_PANEL]: onTakeATour,
  };

  // A status that can't be read is logged, and the switch stays as it was.
  useEffect(() => {
    if (panelId !== PanelIdName.ONBOARDING_PUSH_DISABLED_PANEL) return;
    checkNotificationPermissionStatus().then(
      ({ status }) => setIsToggleEnabled(status === "granted"),
      (error) => logger.error("The notification permission could not be read", error),
    );
  }, [panelId]);

  return {
    // A panel without an action makes the press do nothing.
    handleCtaPress: (panel: OnboardingPanel) => void actions[panel.panelId]?.(),
    isButtonVisible: Boolean(actions[panelId]),
    handleToggleChange,
    isToggleEnabled,
  };
}
