import { featureFlagsManager } from "@quarvel/core/flags";
import { registerTexts } from "@quarvel/core/i18n";
import { NativeUrl } from "@quarvel/core/types";
import { flatBackground } from "@quarvel/frame/navigation/headers/builders";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { SupportStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    supportAppointmentDetails: { ban?: string } | undefined;
    supportAppointmentReschedule: { ban?: string } | undefined;
  }
}

const title = registerTexts({
  en: { appointmentTitle: "Your visit" },
  es: { appointmentTitle: "Tu visita" },
});

const ApptInfoHeaderBackground = flatBackground("FLOATING_CARD", { elevation: 0, borderBottomWidth: 0 });

const scheduleApptHeaderOptions = (): HeaderOptions => ({
  title: title("appointmentTitle"),
  headerShown: true,
  headerRightShown: false,
  headerBackTitleVisible: false,
  headerBackButtonOptions: { labelVisible: false },
});

const apptInfoHeaderOptions = (): HeaderOptions => ({
  ...scheduleApptHeaderOptions(),
  ...(featureFlagsManager.getFeatureFlag("SVC_SUPPORT_SHOW_TECH_APPOINTMENT_REDESIGN") && {
    title: "",
    headerBackground: ApptInfoHeaderBackground,
  }),
});

export default {
  init() {
    register.screen(SupportStackScreenName.TECH_APPT_DETAILS, {
      at: ["root", "tabs"],
      load: () => import("./details/AppointmentDetails"),
      header: apptInfoHeaderOptions,
    });
    register.screen(SupportStackScreenName.TECH_APPT_RESCHEDULE, {
      at: ["root", "tabs"],
      load: () => import("./reschedule/ScheduleAppointment"),
      header: scheduleApptHeaderOptions,
    });
    register.nativeUrl(NativeUrl.TECHNICIAN_APPOINTMENT, () => import("./openAppointmentLink"));
  },
};
