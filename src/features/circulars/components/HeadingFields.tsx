import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { DayField } from '@/ui/publishing/DayField';

/** How a circular's moment is sent. */
export const MOMENT = 'YYYY-MM-DD HH:mm';
const DAY = 'YYYY-MM-DD'.length;

interface Heading {
  title: string;
  date: string;
}

interface Props {
  heading: Heading;
  change: (heading: Heading) => void;
}

/** The day and the title of a circular; the time stays when another day is chosen. */
export const HeadingFields = ({ heading: { title, date }, change }: Props) => (
  <>
    <DayField
      label="Fecha"
      day={date}
      pattern="dddd DD [de] MMMM [del] YYYY"
      onPick={(day) => change({ title, date: day + date.slice(DAY) })}
    />
    <TextInputLabel
      multiline
      label="Agrega un título"
      value={title}
      changeValue={(typed) => change({ title: typed, date })}
    />
  </>
);
