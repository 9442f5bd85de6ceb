/*
 * Lists the kinds of reports that the user's school takes as tick rows, each with a help button
 * that opens an explanation of the kind. The school's id is read from the store and passed through
 * typesAt, so the rows follow the member's headquarters. The choice is held by the caller: a tap
 * only hands over a code, and the tick moves when the new chosen value comes back. Each Meaning
 * keeps its own open state, apart from the choice.
 */
import { Fragment, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { CoreState } from '@/core/store/store';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { TickRow } from '@/ui/fields/TickRow';
import { FieldCaption } from '@/ui/publishing/FieldCaption';
import { Popover } from '@/ui/windows/Popover';

import { type ReportType, typesAt } from '../reportTypes';

import { HelpButton } from './HelpButton';

interface Props {
  chosen?: number;
  /**
   * Gets undefined when the chosen kind is tapped again, so the caller must be able to hold a
   * report without a kind.
   */
  onChange: (code?: number) => void;
}

/** What kind of report it is; a tap on the chosen kind takes it back. */
export function ReportTypes({ chosen, onChange }: Props) {
  // A gap anywhere in this chain gives undefined, which typesAt turns into NaN; the list then
  // holds only kind 2.
  const school = useSelector(({ user }: CoreState) => user.member?.headquarters?.school?.id);
  return (
    <View>
      <FieldCaption>Tipo de Reporte:</FieldCaption>
      {typesAt(school).map((type) => (
        <Fragment key={type.code}>
          <View style={styles.row}>
            <View style={GlobalStyles.container}>
              <TickRow
                label={type.label}
                checked={type.code === chosen}
                onPress={() => onChange(type.code === chosen ? undefined : type.code)}
              />
            </View>
            <Meaning type={type} />
          </View>
          <View style={GlobalStyles.hr_xs} />
        </Fragment>
      ))}
    </View>
  );
}

function Meaning({ type: { label, heading, meaning } }: { type: ReportType }) {
  // The button and the popover share this ref, which ties the popover to the button of its own
  // row.
  const anchor = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <HelpButton anchor={anchor} about={label} onPress={() => setOpen(true)} />
      <Popover label={label} visible={isOpen} anchor={anchor} onClose={() => setOpen(false)}>
        <View style={styles.meaning}>
          <Text style={[styles.text, GlobalStyles.fw_bold]}>{heading}</Text>
          <Text style={styles.text}>{meaning}</Text>
        </View>
      </Popover>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  meaning: { gap: 6, padding: 15 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_12, color: ThemeColors.grayDark2 },
});
