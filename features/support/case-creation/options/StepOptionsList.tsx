/*
 * Draws a step whose answers are a list of boxes, with a button to unfold a long list and a
 * message below it. useStep supplies the step, and useOptionStep tells which option is marked and
 * handles a press, whether it comes from a box or from a link in the message. The only state kept
 * here is whether the list is unfolded.
 */
import { CaseCreationOptionsTemplate } from "@quarvel/features/support/case-names";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { OptionBox } from "../step/OptionBox";
import { StepMessage } from "../step/StepMessage";
import { StepPage } from "../step/StepPage";
import { stepOptionsListTestIds } from "../testIds";
import { stepLabels } from "../texts";
import { useStep } from "../useStep";
import { useOptionStep } from "./useOptionStep";

export function StepOptionsList() {
  const context = useStep();
  // Without maxOptions the limit is the whole list, so nothing is held back and the button does
  // not appear.
  const { options = [], maxOptions = options.length, footerMessage } = context.step;
  const label = stepLabels(context.step);
  const { selected, isLoading, choose } = useOptionStep(context);
  const [isExpanded, setIsExpanded] = useState(false);

  // Pairs each option with its place in the full list before filtering. The limit is compared with
  // that place, and as the React key it stays the same when the list folds.
  const places = [...options.entries()];
  // With a limit of 2 and five options, places 0 and 1 show, and also a pinned or selected one
  // further down. Folding the list therefore cannot hide the marked answer.
  const inSight = places.filter(
    ([place, option]) => option.isPinned || place < maxOptions || option === selected,
  );

  return (
    <StepPage context={context}>
      <View style={styles.options}>
        {(isExpanded ? places : inSight).map(([place, option]) => (
          <OptionBox
            key={place}
            title={option.title}
            subtitle={option.subtitle}
            icon={option.icon}
            header={option.header}
            isComplex={option.templateID === CaseCreationOptionsTemplate.Option_Complex}
            selected={option === selected}
            isLoading={isLoading && option === selected}
            onPress={() => choose(option)}
          />
        ))}
        {inSight.length < options.length && (
          <Button
            variant="frameless"
            aria-expanded={isExpanded}
            label={label(isExpanded ? "seeFewerPayments" : "seeMorePayments")}
            onPress={() => setIsExpanded(!isExpanded)}
          />
        )}
      </View>
      <StepMessage
        testID={stepOptionsListTestIds.stepOptionsListMessage}
        message={footerMessage}
        callingNumber={context.contactNumber}
        onStep={(destination) => choose({ destination })}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({ options: { gap: Space.sm } });
