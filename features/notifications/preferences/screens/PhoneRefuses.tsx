/*
 * Warns the customer when the phone itself holds notifications back, and offers a way to allow
 * them. It follows the permission by a subscription, whose return value React gets as the cleanup.
 */
import {
  notificationPermissionRequest,
  type PermissionStatus,
  subscribeNotificationPermissionStatusChanges,
} from "@quarvel/frame/prompts/permissions";
import { isWeb } from "@quarvel/platform/device";
import { openAppSettings } from "@quarvel/platform/links";
import { Row, Rows } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { text } from "../texts";

/** Whatever is on below, nothing arrives until the phone allows it. Browsers get no notifications at all. */
export function PhoneRefuses() {
  // Undefined until the subscription first reports, and nothing is shown until then.
  const [status, setStatus] = useState<PermissionStatus>();
  useEffect(
    () =>
      subscribeNotificationPermissionStatusChanges(({ current }) => setStatus(current), {
        fireImmediately: true,
      }),
    [],
  );
  if (isWeb || (status !== "denied" && status !== "blocked")) return null;

  // After "denied" the app asks again; for "blocked" it opens the phone's settings for the app
  // instead.
  const allow = () => void (status === "denied" ? notificationPermissionRequest() : openAppSettings());
  return (
    <Rows>
      <Row
        title={text("notificationSettings.off")}
        description={text("notificationSettings.turnOn")}
        onPress={allow}
      />
    </Rows>
  );
}
