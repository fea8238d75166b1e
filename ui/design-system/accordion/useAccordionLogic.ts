import { useEffect, useState } from "react";

/** Open or not: as the owner says, and then as the customer presses. */
export function useAccordionLogic(expanded = false, onPress?: () => void) {
  const [isExpanded, setIsExpanded] = useState(expanded);
  useEffect(() => setIsExpanded(expanded), [expanded]);

  const handlePress = () => {
    setIsExpanded(!isExpanded);
    onPress?.();
  };
  return { isExpanded, handlePress };
}
