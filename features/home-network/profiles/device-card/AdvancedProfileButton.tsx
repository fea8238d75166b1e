import type { Profile } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, type StyleProp, View, type ViewStyle } from "react-native";
import { ProfileInitial } from "../ProfileInitial";
import { profileSummary } from "../profileSummary";
import { useProfileStyles } from "../styles";

interface AdvancedProfileButtonProps {
  profile: Profile;
  /** Tells what a press does. */
  icon?: "ChevronRight" | "Plus";
  showSpinner?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress(): void;
}

export function AdvancedProfileButton({
  profile,
  icon = "ChevronRight",
  showSpinner,
  style,
  onPress,
}: AdvancedProfileButtonProps) {
  const styles = useProfileStyles();
  const { iconLink } = useColors();
  const Icon = MyQuarvelIcons[icon];
  return (
    <Pressable role="button" aria-busy={showSpinner} onPress={onPress} style={[styles.row, style]}>
      <ProfileInitial initial={profile.initial} />
      <View style={styles.words}>
        <Text styleName="bodyBaseMedium" text={profile.name} />
        <Text styleName="bodySmRegular" customStyle={styles.subtle} text={profileSummary(profile)} />
      </View>
      {showSpinner ? (
        <LoadingIndicator variation="spinner" size={IconSize._MD} />
      ) : (
        <Icon size={IconSize._MD} color={iconLink} />
      )}
    </Pressable>
  );
}
