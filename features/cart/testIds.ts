/*
 * Builds the test ids for the parts of the cart button once, at load, through the header buttons'
 * shared generator, so that views and tests can import the same constants.
 */
import { generateHeaderButtonTestID } from "@quarvel/frame/navigation/headers/buttons";

export const cartButtonTestId = generateHeaderButtonTestID("cartButton");
export const badgeTestId = generateHeaderButtonTestID("badge");
export const cartIconTestId = generateHeaderButtonTestID("cartIcon");
export const animatedWrapperTestId = generateHeaderButtonTestID("animatedWrapper");
export const badgeContainerTestId = generateHeaderButtonTestID("badgeContainer");
export const cartWithBadgeWrapperTestId = generateHeaderButtonTestID("cartWithBadgeWrapper");
export const badgeAnimatedWrapperTestId = generateHeaderButtonTestID("badgeAnimatedWrapper");
