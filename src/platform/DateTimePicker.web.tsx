/*
 * Asks for a day or a time with the browser's own input, inside a form in a queued window. The
 * given date is turned into the text that the input expects, and on submit the text is read back
 * and laid over a copy of that date. React does not follow the entry in between; the form holds
 * it.
 */
import type { CSSProperties, SubmitEvent } from 'react';

import type { DateTimePickerProps } from './DateTimePicker';
import { QueuedModal } from './QueuedModal';

const twoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * The form that a date input needs: 5 March 2024 gives "2024-03-05". Months count from 0, hence
 * the 1. The local parts are used because `toISOString` would give the day in UTC, which can be a
 * neighbouring one.
 */
const dayText = (date: Date) =>
  [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join('-');

/**
 * Five past nine gives "09:05".
 */
const timeText = (date: Date) => [date.getHours(), date.getMinutes()].map(twoDigits).join(':');

/** The moment with another day or time; what was not picked stays. */
function changed(value: Date, mode: DateTimePickerProps['mode'], text: string) {
  // A copy, as the setters below would otherwise change the owner's date.
  const picked = new Date(value);
  // "2024-03-05" gives 2024, 3 and 5; "14:30" gives 14 and 30, and the third stays 0 without being
  // used.
  const [first = 0, second = 0, third = 0] = text.split(/\D/).map(Number);
  // Year, month and day are set in one call. One by one, going from 31 January to 28 February
  // would pass through 31 February and end in March. A new time also sets seconds and milliseconds
  // to 0.
  if (mode === 'date') picked.setFullYear(first, second - 1, third);
  else picked.setHours(first, second, 0, 0);
  return picked;
}

/** The form is sent only with a valid entry; the browser says what is wrong with another. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { mode, value, visible, onConfirm, onCancel } = props;
  const isDate = mode === 'date';
  const name = isDate ? 'Fecha' : 'Hora';

  const confirm = (event: SubmitEvent<HTMLFormElement>) => {
    // Without this the browser would send the form and load the page anew.
    event.preventDefault();
    // `picked` is the input's `name`; the two must stay alike.
    onConfirm(changed(value, mode, String(new FormData(event.currentTarget).get('picked'))));
  };

  return (
    <QueuedModal
      transparent
      aria-label={`Elegir ${name.toLowerCase()}`}
      visible={visible}
      animationType="fade"
      onRequestClose={onCancel}
    >
      <div style={styles.window}>
        <form onSubmit={confirm} style={styles.box}>
          <label style={styles.label}>
            {name}
            <input
              name="picked"
              type={mode}
              required
              defaultValue={isDate ? dayText(value) : timeText(value)}
              max={isDate ? '9999-12-31' : undefined}
              style={styles.input}
            />
          </label>
          <div style={styles.buttons}>
            <button type="button" onClick={onCancel} style={styles.button}>
              Cancelar
            </button>
            <button type="submit" style={styles.button}>
              Aceptar
            </button>
          </div>
        </form>
      </div>
    </QueuedModal>
  );
}

const styles = {
  window: {
    display: 'flex',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    background: '#00000080',
  },
  box: {
    boxSizing: 'border-box',
    width: 'min(340px, calc(100vw - 48px))',
    padding: '22px 22px 12px',
    borderRadius: 14,
    background: '#FFF',
    color: '#333',
    font: '15px/1.45 Roboto-Regular, sans-serif',
    boxShadow: '0 12px 40px #0005',
  },
  label: { display: 'block', fontSize: 17, fontWeight: 700 },
  input: {
    boxSizing: 'border-box',
    width: '100%',
    height: 46,
    margin: '10px 0 14px',
    padding: '0 12px',
    border: '1px solid #BDBDBD',
    borderRadius: 8,
    background: '#FFF',
    color: 'inherit',
    font: '16px Roboto-Regular, sans-serif',
  },
  buttons: { display: 'flex', justifyContent: 'flex-end', gap: 4 },
  button: {
    minHeight: 44,
    padding: '10px 12px',
    border: 0,
    borderRadius: 8,
    background: 'none',
    color: '#B8481C',
    font: 'inherit',
    fontWeight: 700,
    cursor: 'pointer',
  },
} satisfies Record<string, CSSProperties>;
