/*
 * Picks the input for one component of the request form. Day and time components find the form
 * property they fill through DAY_FIELDS and TIME_FIELDS; the others are matched in the switch,
 * where the larger ones are handed to components of their own. The form is owned by the caller:
 * values are read from `form` and written back through `change`, or through `pickDay` for days, so
 * nothing is stored here.
 */
import { Text } from 'react-native';

import { AttachmentButtons } from '@/ui/files/AttachmentButtons';
import { AttachmentSlots } from '@/ui/publishing/AttachmentSlots';
import { BodyField } from '@/ui/publishing/BodyField';
import { DayField } from '@/ui/publishing/DayField';
import { TimeField } from '@/ui/publishing/TimeField';

import { daysOf } from '../requestForm';
import { DAY_FIELDS, FORM_COMPONENTS, TIME_FIELDS } from '../types';
import type { FieldProps } from '../useRequestForm';

import { ClothingField } from './ClothingField';
import {
  AssistanceField,
  BossField,
  ChildrenField,
  LicenceField,
  ReasonField,
} from './LookupFields';
import { requestStyles } from './requestStyles';
import { SuppliesField } from './SuppliesField';
import { TotalDays } from './TotalDays';
import { WrittenChildren } from './WrittenChildren';

interface Props extends FieldProps {
  /** Which of `FORM_COMPONENTS` it is. */
  component: number;
  /** The document that tells what the category requires. */
  requirements?: string | null;
  /** A licence says itself when it ends. */
  hasLicence: boolean;
  /**
   * Passed on to the attachment slots, the one field here that reports picking.
   */
  onPicking: (isPicking: boolean) => void;
}

/**
 * Stands both for a day not yet picked and for a licence's end that is not known yet.
 */
const NO_DAY = 'DD/MM/AAAA';
/**
 * Holds for the description; the field for other data sets no limit.
 */
const LONGEST_DESCRIPTION = 100;

/**
 * As type guards, these two let the component index its map without a cast.
 */
const isDay = (component: number): component is keyof typeof DAY_FIELDS => component in DAY_FIELDS;
const isTime = (component: number): component is keyof typeof TIME_FIELDS =>
  component in TIME_FIELDS;

/** One field of a request, as its category lists it. */
export function RequestField({ component, requirements, hasLicence, onPicking, ...field }: Props) {
  // `field` is also kept whole, because the lookup fields and the other larger ones take all of
  // it.
  const { label, form, change, pickDay } = field;
  if (isDay(component)) {
    // The day goes through `pickDay` with the name of its property. For a licence the end is shown
    // as plain text under the start, and as the placeholder until both dates are set.
    const name = DAY_FIELDS[component];
    return (
      <>
        <DayField
          label={label}
          placeholder={NO_DAY}
          day={form[name]}
          onPick={(day) => pickDay(name, day)}
        />
        {name === 'init_date' && hasLicence && (
          <Text style={requestStyles.text}>
            {`fecha fin: ${(form.init_date && form.end_date) || NO_DAY}`}
          </Text>
        )}
      </>
    );
  }
  if (isTime(component)) {
    // The map gives the property to change: the computed key below writes the picked time under
    // that name and leaves the rest of the form to `change`.
    const name = TIME_FIELDS[component];
    return (
      <TimeField
        label={label}
        placeholder="HH:MM"
        pattern="HH:mm"
        time={form[name]}
        onPick={(time) => change({ [name]: time })}
      />
    );
  }
  switch (component) {
    case FORM_COMPONENTS.INMEDIATLY_BOSS:
      return <BossField {...field} />;
    case FORM_COMPONENTS.REASON:
      return <ReasonField {...field} />;
    case FORM_COMPONENTS.LICENCE_TYPE:
      return <LicenceField {...field} />;
    case FORM_COMPONENTS.AUX_TYPE:
      return <AssistanceField {...field} />;
    case FORM_COMPONENTS.CHILDREN:
      return <ChildrenField {...field} />;
    case FORM_COMPONENTS.SUPPLIES:
      return <SuppliesField {...field} />;
    case FORM_COMPONENTS.ENDOWMENT:
      return <ClothingField {...field} />;
    case FORM_COMPONENTS.ADD_SON:
      return <WrittenChildren {...field} />;
    case FORM_COMPONENTS.REQUERIMENT_FILE:
      return (
        <AttachmentButtons
          caption={label}
          label="Consultar Requisitos"
          disabled={!requirements}
          files={[requirements ?? '']}
        />
      );
    // The slots hand over a function instead of a list. It is applied to the files the form holds
    // at that moment, so two updates in a row do not overwrite one another.
    case FORM_COMPONENTS.SUPPORT_FILES:
      return (
        <AttachmentSlots
          caption={label}
          slots={form.files}
          onPicking={onPicking}
          onChange={(update) => change(({ files }) => ({ files: update(files) }))}
        />
      );
    case FORM_COMPONENTS.DESCRIPTION:
      return (
        <BodyField
          short
          counted
          caption={label}
          placeholder="Escribir..."
          maxLength={LONGEST_DESCRIPTION}
          value={form.description}
          onChangeText={(description) => change({ description })}
        />
      );
    case FORM_COMPONENTS.OTHER_DATA:
      return (
        <BodyField
          short
          caption={label}
          placeholder="Escribir..."
          value={form.another_description}
          onChangeText={(another_description) => change({ another_description })}
        />
      );
    // Not an input: the total follows from the two dates and changes as soon as one of them does.
    case FORM_COMPONENTS.DIAS:
      return <TotalDays days={daysOf(form.init_date, form.end_date)} />;
    // A number that no case knows adds nothing to the form.
    default:
      return null;
  }
}
