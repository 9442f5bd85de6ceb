import type { ReactNode } from 'react';
import { View } from 'react-native';

import { GlobalStyles } from '../base/GlobalStyles';
import { TextInputLabel } from '../fields/TextInputLabel';

import { DayField } from './DayField';

/** How the moment is sent. */
export const MOMENT = 'YYYY-MM-DD HH:mm';
const DAY = 'YYYY-MM-DD'.length;

interface Heading {
  title: string;
  date: string;
}

interface Props {
  heading: Heading;
  change: (heading: Heading) => void;
  /** How the day is shown. */
  pattern?: string;
  /** A control beside the day. */
  control?: ReactNode;
}

/** The day and the title of a text; the time stays when another day is chosen. */
export const HeadingFields = ({
  heading: { title, date },
  change,
  pattern = 'dddd DD [de] MMMM [del] YYYY',
  control,
}: Props) => (
  <>
    <View style={[GlobalStyles.fd_row, { alignItems: 'flex-end' }]}>
      <View style={GlobalStyles.container}>
        <DayField
          label="Fecha"
          day={date}
          pattern={pattern}
          onPick={(day) => change({ title, date: day + date.slice(DAY) })}
        />
      </View>
      {control}
    </View>
    <TextInputLabel
      multiline
      label="Agrega un título"
      value={title}
      changeValue={(typed) => change({ title: typed, date })}
    />
  </>
);
