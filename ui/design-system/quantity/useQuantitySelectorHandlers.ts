import { useState } from "react";

/** The two handlers, and which way the number went last: true is down. */
export function useQuantitySelectorHandlers(onIncrement: () => void, onDecrement: () => void) {
  const [isDecremented, setIsDecremented] = useState(false);
  const handleIncrement = () => {
    onIncrement();
    setIsDecremented(false);
  };
  const handleDecrement = () => {
    onDecrement();
    setIsDecremented(true);
  };
  return [handleIncrement, handleDecrement, isDecremented, setIsDecremented] as const;
}
