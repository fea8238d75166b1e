export { registerTabStack, type TabStackName, type TabStackProps, tabStack } from "./tabStacks";
