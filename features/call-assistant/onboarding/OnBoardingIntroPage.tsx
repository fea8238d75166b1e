/*
 * Shows the opening page of the onboarding, with the assistant's figure, a few words and the
 * button that leads to the swipeable pages. What is drawn hangs on the intro part of the
 * onboarding data: the content if it is there, a spinner while it is being fetched, and otherwise
 * an error with a retry. The panel and its close button stay in all three cases, so the customer
 * can leave at any time.
 */
import { useFailureReport } from "@quarvel/features/call-assistant/common";
import { PersonalAssistantIcon } from "@quarvel/features/call-assistant/figure";
import { PersonalAssistantOnBoardingStackScreenName as Screen } from "@quarvel/features/call-assistant/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { usePageLoad } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { useIsDarkMode } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { Filling } from "./Filling";
import { OnBoardingFooter } from "./OnBoardingFooter";
import { OnBoardingPanel } from "./OnBoardingPanel";
import { useGetOnBoardingDataQuery } from "./state";
import { text } from "./texts";

/**
 * The gradient runs from the bottom (`y1` is 1) to the top (`y2` is 0). `#fcf5f2` lies at the foot
 * and blends into `#d7ebfc` by the middle; above that the colour stays even, as the last two stops
 * are equal. Without `preserveAspectRatio="none"` the drawing would keep its proportion of 430 to
 * 932 and not stretch to other screens.
 */
const IntroBackgroundSVG = ({ customStyle }: { customStyle?: StyleProp<ViewStyle> }) => (
  <Svg testID="IntroBackground" viewBox="0 0 430 932" preserveAspectRatio="none" style={customStyle}>
    <Defs>
      <LinearGradient id="sky" x1="0" y1="1" x2="0" y2="0">
        <Stop offset="0" stopColor="#fcf5f2" />
        <Stop offset="0.5" stopColor="#d7ebfc" />
        <Stop offset="1" stopColor="#d7ebfc" />
      </LinearGradient>
    </Defs>
    <Rect width={430} height={932} fill="url(#sky)" />
  </Svg>
);

/** The first page: what the assistant is. */
export function OnBoardingIntroPage({ navigation }: ScreenProps<"OnBoardingPageIntro">) {
  const { data, error, isError, isFetching, refetch } = useGetOnBoardingDataQuery();
  const isDark = useIsDarkMode();
  // Checked before the fetch and the error, so a page that is already there stays in view while a
  // refetch runs or if it fails. An answer without this part leads to the error view, even though
  // `isError` is false then.
  const page = data?.introPage;
  usePageLoad(page?.analyticsPageLoad);
  useFailureReport(isError, error);
  // In dark mode `background` is `false`, which React draws as nothing, so the panel's own colour
  // shows.
  return (
    <OnBoardingPanel background={!isDark && <IntroBackgroundSVG customStyle={StyleSheet.absoluteFill} />}>
      {page && (
        <Filling>
          <View style={styles.figure}>
            <PersonalAssistantIcon size={200} />
          </View>
          <OnBoardingFooter
            {...page.data}
            nextButton={page.continueCta}
            onPress={() => navigation.navigate(Screen.ON_BOARDING_PAGE)}
          />
        </Filling>
      )}
      {!page && isFetching && <LoadingSpinner />}
      {!page && !isFetching && (
        <PageError title={text("callAssistantOnboarding.notLoaded")} error={error} onRetry={refetch} />
      )}
    </OnBoardingPanel>
  );
}

const styles = StyleSheet.create({ figure: { flexGrow: 1, alignItems: "center", justifyContent: "center" } });
