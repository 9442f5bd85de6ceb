/*
 * Shows the answers of a sent request for reading, one form component at a time. The component
 * number decides everything: day and time components are looked up in their maps, which name the
 * property of the request to read, and the others go through the switch. It mirrors RequestField,
 * which enters the same values, so a component added there needs its counterpart here to become
 * visible.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { clockTime } from '@/core/dates';
import { fullName } from '@/core/person';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { FactLine } from '@/ui/cards/FactLine';

import { daysOf } from '../requestForm';
import { DAY_FIELDS, FORM_COMPONENTS, type HrRequest, TIME_FIELDS } from '../types';

import { requestStyles } from './requestStyles';
import { TotalDays } from './TotalDays';

interface Props {
  /** Which of `FORM_COMPONENTS` it answers. */
  component: number;
  label: string;
  request: HrRequest;
  /**
   * Makes the start day bring the end day along, under a label of its own.
   */
  hasLicence: boolean;
}

/** What the user has entered in one field of a request. */
export function RequestFact({ component, label, request, hasLicence }: Props) {
  // The keys of DAY_FIELDS are component numbers. `in` does not narrow a plain number to them,
  // hence the cast below.
  if (component in DAY_FIELDS) {
    const name = DAY_FIELDS[component as keyof typeof DAY_FIELDS];
    return (
      <>
        <Moment label={label} icon="calendar" text={request[name]} />
        {name === 'init_date' && hasLicence && (
          <Moment label="fecha fin" icon="calendar" text={request.end_date} />
        )}
      </>
    );
  }
  if (component in TIME_FIELDS) {
    const time = request[TIME_FIELDS[component as keyof typeof TIME_FIELDS]];
    // An end hour that was left open disappears with its label, whereas another time without a
    // value keeps its label over an empty panel.
    if (component === FORM_COMPONENTS.END_HOUR && !time) return null;
    // A missing time is passed on as it is, so clockTime is called just for a real one.
    return <Moment label={label} icon="clock-o" text={time && clockTime(time)} />;
  }
  // The empty list lets the clothing case read a first item and map over the rest when the request
  // has none.
  const { license_type_data: licence, implements_size: clothing = [] } = request;
  switch (component) {
    case FORM_COMPONENTS.AUX_TYPE:
      return <FactLine label="Auxilio" value={request.economic_assistance_type_data?.name} />;
    case FORM_COMPONENTS.LICENCE_TYPE:
      return (
        <View>
          <FactLine label="Licencia" value={licence?.name} />
          <FactLine label="Total días" value={String(licence?.day ?? '')} />
        </View>
      );
    // The gender is read from the first item and stands for them all, since the form lets the user
    // choose clothing for one gender at a time.
    case FORM_COMPONENTS.ENDOWMENT:
      return (
        <View style={styles.list}>
          <FactLine label="Genero" value={clothing[0]?.implement?.gender?.name} />
          <Text style={requestStyles.strong}>Dotación</Text>
          {clothing.map(({ implement, size }, index) => (
            <Pair key={index} left={implement?.implement_type?.name} right={`Talla: ${size}`} />
          ))}
        </View>
      );
    // The strong pair is the heading of the two columns; the rows below it use the same component,
    // which keeps them aligned.
    case FORM_COMPONENTS.SUPPLIES:
      return (
        <View style={styles.list}>
          <Text style={requestStyles.strong}>Insumos solicitados</Text>
          <Pair strong left="Insumo" right="Cantidad" />
          {request.supplies_number?.map(({ supply_data, quantity }, index) => (
            <Pair key={index} left={supply_data?.name} right={String(quantity)} />
          ))}
        </View>
      );
    case FORM_COMPONENTS.REASON:
      return <FactLine label="Motivo del Permiso" value={request.reason_permission_data?.name} />;
    // These are children picked from the list of the school's students, with the group left blank
    // when there is none.
    case FORM_COMPONENTS.CHILDREN:
      return (
        <View style={styles.list}>
          <Text style={requestStyles.strong}>Estudiantes:</Text>
          {request.childrens?.map((child) => (
            <Text key={child.id} style={requestStyles.text}>
              {`${fullName(child)}- Grupo ${child.group_info?.name ?? ''}`}
            </Text>
          ))}
        </View>
      );
    // The total is worked out from the two dates by the same daysOf as in the form, so both
    // screens count alike.
    case FORM_COMPONENTS.DIAS:
      return <TotalDays days={daysOf(request.init_date, request.end_date)} />;
    // Children written in by hand are kept in `childrens2`, apart from the picked ones in
    // `childrens`. They are keyed by position, as nothing read here identifies them.
    case FORM_COMPONENTS.ADD_SON:
      return (
        <View style={styles.list}>
          <Text style={requestStyles.caption}>{label}</Text>
          {request.childrens2?.map(({ full_name, date_birth }, index) => (
            <View key={index} style={styles.child}>
              <FactLine label="Nombre y Apellido" value={full_name} />
              <FactLine label="Fecha nacimiento" value={date_birth ?? ''} />
            </View>
          ))}
        </View>
      );
    case FORM_COMPONENTS.OTHER_DATA:
      return (
        <View style={styles.list}>
          <Text style={requestStyles.caption}>{label}</Text>
          <View style={styles.panel}>
            <Text style={requestStyles.text}>{request.another_description}</Text>
          </View>
        </View>
      );
    // Components without a case, such as the description, the boss or the support files, are left
    // out here.
    default:
      return null;
  }
}

interface MomentProps {
  label: string;
  icon: ComponentProps<typeof FontAwesome>['name'];
  text?: string | null;
}

/**
 * A label over a panel with the value and an icon, for days and times alike. Without a text the
 * panel keeps its minimum height of 48.
 */
const Moment = ({ label, icon, text }: MomentProps) => (
  <View style={styles.list}>
    <Text style={requestStyles.caption}>{label}</Text>
    <View style={[styles.panel, styles.moment]}>
      <Text style={requestStyles.strong}>{text}</Text>
      <FontAwesome name={icon} size={18} color={ThemeColors.green} />
    </View>
  </View>
);

interface PairProps {
  left?: string;
  right: string;
  strong?: boolean;
}

/**
 * A table row: the left text takes the free width and wraps, and the right one keeps to its own.
 */
const Pair = ({ left, right, strong = false }: PairProps) => {
  const look = strong ? requestStyles.strong : requestStyles.text;
  return (
    <View style={styles.pair}>
      <Text style={[look, GlobalStyles.container]}>{left}</Text>
      <Text style={look}>{right}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 6 },
  panel: { minHeight: 48, padding: 12, borderRadius: 8, backgroundColor: ThemeColors.grayLight4 },
  moment: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  pair: { ...GlobalStyles.hr_xs, flexDirection: 'row', gap: 10, paddingVertical: 8 },
  child: { ...GlobalStyles.hr_xs, paddingBottom: 8 },
});
