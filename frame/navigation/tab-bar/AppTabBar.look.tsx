/*
 * Draws the three tab bars one above the other with the same five tabs, to compare them by eye.
 * Each bar is handed to a real tab navigator, which supplies the state and descriptors that the
 * bar reads.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useColors, useFonts } from "@quarvel/ui/theme";
import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { NavigationContainer } from "@react-navigation/native";
import { View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { AppTabBar } from "./AppTabBar";
import { AppTabCurvedBar } from "./AppTabCurvedBar";
import { FloatingTabBar } from "./FloatingTabBar";

const Tab = createBottomTabNavigator();

/**
 * Shop alone carries a badge. The name "Chat" matters: the floating bar looks for it to make its
 * round button.
 */
const tabs = [
  { name: "Home", icon: "Home" },
  { name: "Services", icon: "Apps" },
  { name: "Controls", icon: "Gear" },
  { name: "Shop", icon: "ShoppingBag", badge: 1 },
  { name: "Chat", icon: "VozidiChat" },
] as const;

const Page = () => <View style={{ flex: 1, backgroundColor: useColors().FULL_WIDTH_CARD }} />;

/**
 * Each bar has a navigation container of its own, so a press in one leaves the selection in the
 * others alone.
 */
const Bar = ({ tabBar }: { tabBar: (props: BottomTabBarProps) => React.ReactNode }) => (
  <View style={{ height: 150 }}>
    <NavigationContainer>
      <Tab.Navigator tabBar={tabBar} screenOptions={{ headerShown: false }}>
        {tabs.map(({ name, icon, ...tab }) => {
          const Icon = MyQuarvelIcons[icon];
          const options = {
            // The bar picks the colour by focus and passes it in. A badge of 0 counts as none, so
            // no dot is drawn.
            tabBarIcon: ({ color }: { color: string }) => <Icon size={24} color={color} />,
            tabBarBadge: "badge" in tab ? tab.badge : 0,
          };
          return <Tab.Screen key={name} name={name} component={Page} options={options} />;
        })}
      </Tab.Navigator>
    </NavigationContainer>
  </View>
);

/**
 * The insets are fixed, so the bars get the same room at the bottom wherever this is drawn.
 */
export default function AppTabBarLook() {
  useFonts();
  return (
    <SafeAreaInsetsContext value={{ top: 47, right: 0, bottom: 34, left: 0 }}>
      <Bar tabBar={AppTabBar} />
      <Bar tabBar={AppTabCurvedBar} />
      <Bar tabBar={FloatingTabBar} />
    </SafeAreaInsetsContext>
  );
}
