import { NavigationContainer } from "@react-navigation/native";
import { createStackNavigator } from "@react-navigation/stack";
import { Text } from "react-native";
import Animated, { FadeIn } from "react-native-reanimated";
import Svg, { Circle } from "react-native-svg";

const Stack = createStackNavigator();

/** The least that an app on the same libraries can draw: what the welcome page is compared with. */
export default function Bare() {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Bare" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}

function Page() {
  return (
    <Animated.View entering={FadeIn}>
      <Svg width={24} height={24}>
        <Circle cx={12} cy={12} r={8} />
      </Svg>
      <Text>A bare page</Text>
    </Animated.View>
  );
}
