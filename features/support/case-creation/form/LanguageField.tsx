/*
 * Lets the customer pick one of several languages from a sheet that a row opens. The chosen id is
 * owned by the parent and comes back as a prop after onChange; only whether the sheet is open is
 * kept here.
 */
import { DetailRow } from "@quarvel/features/support/case-service";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { OptionBox } from "../step/OptionBox";
import { languageModalTestIds as ids } from "../testIds";

interface LanguageFieldProps {
  title: string;
  languageOptions: { id: string; title: string }[];
  /**
   * The id of an option, not its title. If no option has it, the row shows no value and nothing in
   * the sheet is marked.
   */
  language: string;
  onChange: (language: string) => void;
}

/** The language in which the agent is to answer: a row, and the sheet that it opens. */
export function LanguageField({ title, languageOptions, language, onChange }: LanguageFieldProps) {
  const [isVisible, setIsVisible] = useState(false);

  // One tap both chooses and closes, so there is no separate confirmation. Closing the sheet in
  // any other way leaves the language as it was.
  function handleOptionClick(id: string) {
    onChange(id);
    setIsVisible(false);
  }

  return (
    <View>
      <DetailRow
        title={title}
        value={languageOptions.find(({ id }) => id === language)?.title}
        onPress={() => setIsVisible(true)}
      />
      <Sheet isVisible={isVisible} headerText={title} onCloseModal={() => setIsVisible(false)}>
        <View testID={ids.languageOptionContainer} style={styles.options}>
          {languageOptions.map((option) => (
            <OptionBox
              key={option.id}
              testID={`${ids.languageOption}-${option.title}`}
              title={option.title}
              selected={option.id === language}
              onPress={() => handleOptionClick(option.id)}
            />
          ))}
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({ options: { gap: Space.sm } });
