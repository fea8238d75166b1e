/*
 * Draws one page of the device carousel: name, number, picture, device, plan, status and a button
 * to manage the device. The device's name goes through filterHtmlTags and the plan's through
 * plainText before they are shown. A press on the button goes to manageDevice, which opens the
 * native flow with this device's account and number and then reports the click. ONE_LINE and QUIET
 * hold the text props that the parts share.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { createIdsMap, filterHtmlTags, getGeneratedTestID, plainText } from "@quarvel/core/utils/pure";
import { DevicePicture, type HubLink, HubText } from "@quarvel/features/wireless/hub-parts";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { Gradient } from "@quarvel/platform/gradient";
import { Badge } from "@quarvel/ui/library/badge";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, getStylesWithColorsHook, gradientColors, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";

export interface CarouselDevice {
  subscriberName?: string;
  /** May hold HTML. */
  deviceName?: string;
  imageUrl?: string;
  planName?: string;
  /** As it is shown. */
  subscriberNumber: string;
  subscriberNumberLabel?: string;
  accountNumber?: string;
  /**
   * Shown on a ribbon of its own, independently of text and deviceProfileMsg, which share one
   * place.
   */
  upgradeEligibleBanner?: string;
  /** A badge, in the profile message's place. */
  text?: string;
  deviceProfileMsg?: string;
  manageDeviceButton?: HubLink;
}

const deviceCarouselTestIds = createIdsMap(
  ["phoneNumber", "supportPlanName", "supportManageBtn", "wrapper", "deviceName", "deviceImage"],
  "DeviceDetailsView",
);
const getDeviceWrapperIndexTestIds = (index = 0) => getGeneratedTestID("DeviceDetailsView", String(index));

/**
 * Keeps a text on one line and stops its growth with the system's font size at 1.5 times.
 */
const ONE_LINE = { numberOfLines: 1, maxFontSizeMultiplier: 1.5 };
/**
 * Spread first wherever it is used, so that props written after it win: the profile message
 * replaces bodySmRegular with bodyMedium.
 */
const QUIET = { ...ONE_LINE, styleName: "bodySmRegular", colorKey: "MEDIUM_EMPHASIS" } as const;

export function DeviceDetailsView({ index, ...device }: CarouselDevice & { index: number }) {
  const styles = useStyles();
  // The default for subscriberNumber also guards the label below, where spreading undefined into
  // an array would throw.
  const {
    subscriberNumber = "",
    subscriberNumberLabel = "",
    upgradeEligibleBanner,
    manageDeviceButton,
  } = device;
  return (
    <View testID={getDeviceWrapperIndexTestIds(index)} style={styles.device}>
      <HubText
        {...ONE_LINE}
        testID="deviceSupportSubscriberName"
        text={device.subscriberName}
        styleName="headingXlBold"
        accessibilityRole="header"
      />
      <HubText
        {...QUIET}
        testID={deviceCarouselTestIds.phoneNumber}
        text={subscriberNumber}
        accessibilityLabel={[subscriberNumberLabel, ...subscriberNumber].join(" ")}
      />
      <View style={styles.tint}>
        <DevicePicture
          testID={deviceCarouselTestIds.deviceImage}
          uri={device.imageUrl}
          width={90}
          height={90}
        />
      </View>
      <HubText
        {...QUIET}
        testID={deviceCarouselTestIds.deviceName}
        text={filterHtmlTags(device.deviceName)[0]}
      />
      <HubText {...QUIET} testID={deviceCarouselTestIds.supportPlanName} text={plainText(device.planName)} />
      <View style={styles.status}>
        {!!upgradeEligibleBanner && (
          <Gradient
            testID={`deviceDetailsStatusBadge_${index}`}
            colors={gradientColors.ALWAYS_COBALT_TO_PURPLE}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.ribbon}
          >
            <HubText
              {...ONE_LINE}
              text={upgradeEligibleBanner}
              styleName="legalMedium"
              colorKey="ALWAYS_WHITE"
            />
          </Gradient>
        )}
        {device.text ? (
          <View>
            <Badge {...ONE_LINE} variant="badgeBorderNeutral" text={device.text} upperCase={false} />
          </View>
        ) : (
          <HubText
            {...QUIET}
            testID={`deviceProfileMsg_${index}`}
            text={device.deviceProfileMsg}
            styleName="bodyMedium"
          />
        )}
      </View>
      {manageDeviceButton && (
        <Touchable
          testID={deviceCarouselTestIds.supportManageBtn}
          onPress={() => manageDevice(manageDeviceButton, device)}
          style={styles.button}
        >
          <HubText {...ONE_LINE} text={manageDeviceButton.title} styleName="bodyMedium" colorKey="BLUE" />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The account and the line are written after the button's own fields and so override them, even
 * when accountNumber is undefined. In followLink it is the other way round: there the link's
 * fields win.
 */
function manageDevice(button: HubLink, { accountNumber, subscriberNumber }: CarouselDevice) {
  nativeFlowNavigationHandler.navigate({ ...button, accountNumber, lineNumber: subscriberNumber });
  // A button without reporting data still navigates; it just sends no click.
  if (!button.adb_reporting) return;
  const { linkName = "", linkDestinationUrl = "", linkPosition = "" } = button.adb_reporting;
  AnalyticsManager.sendRNLinkClick({ linkName, linkDestinationUrl, linkPosition });
}

/**
 * The status grows into the spare height, which keeps the button at the bottom when a page is
 * stretched to match a taller one.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  device: { flexGrow: 1, alignItems: "center", paddingHorizontal: Spacing.M },
  tint: {
    marginVertical: Spacing.S,
    padding: Spacing.S,
    borderRadius: BorderRadius.L,
    backgroundColor: colors.UTILITY_BLUE,
  },
  status: { flexGrow: 1, alignItems: "center", gap: Spacing.XS, marginVertical: Spacing.S },
  ribbon: { paddingHorizontal: Spacing.S, paddingVertical: Spacing["2XS"], borderRadius: BorderRadius.M },
  button: {
    minHeight: 44,
    maxWidth: "100%",
    justifyContent: "center",
    paddingHorizontal: Spacing.L,
    borderRadius: BorderRadius.XL,
    backgroundColor: colors.UTILITY_BLUE,
  },
}));
