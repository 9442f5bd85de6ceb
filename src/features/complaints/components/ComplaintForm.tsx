/*
 * Draws the fields of a complaint and writes what is typed straight into the form object it is
 * given. Nothing entered is held here; local state covers just the file menu. Text goes through
 * `change`, the day and time through `setMoment`, and the save button calls `sending.start`. While
 * the form's camera is open, the camera view is drawn instead of the fields.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { AppConstants, ComplaintPermissions } from '@/core/constants';
import type { ModuleDisplayName } from '@/core/school/types';
import { ThemeColors } from '@/core/themeColors';
import { FontAwesome } from '@/ui/base/icons';
import { PillButton } from '@/ui/base/PillButton';
import { TextInputLabel } from '@/ui/fields/TextInputLabel';
import { TickRow } from '@/ui/fields/TickRow';
import { useMay } from '@/ui/hooks/useMay';
import { BodyField } from '@/ui/publishing/BodyField';
import { ChoiceRow } from '@/ui/publishing/ChoiceRow';
import { FileSources } from '@/ui/publishing/FileSources';
import { MomentField } from '@/ui/publishing/MomentField';
import { atTime, onDay } from '@/ui/publishing/useSchedule';

import type { WrittenComplaint } from '../useComplaintForm';

import { ComplaintCamera } from './ComplaintCamera';

interface Props {
  form: WrittenComplaint;
  /**
   * `name_singular` goes into the captions, so the wording follows the module's name.
   */
  names: ModuleDisplayName;
  /** The form has a page of its own, where the short fields name themselves. */
  alone?: boolean;
}

/** What a complaint says, where and when it happened, and one file that shows it. */
export function ComplaintForm({ form, names: { name_singular }, alone = false }: Props) {
  const { entries, change, moment, setMoment, anonymous, setAnonymous, sending } = form;
  const mayHide = useMay(ComplaintPermissions.SHOW_OPTION_ANONYMOUS);
  // `FileSources` is anchored to this view. `collapsable={false}` keeps Android from flattening it
  // away, which would leave the ref without a native view.
  const field = useRef<View>(null);
  const [isChoosing, setChoosing] = useState(false);
  // A file still being picked would be missing from a complaint sent now, so saving waits for it
  // as well as for a running send.
  const waits = sending.busy || form.isPicking;

  // Must come after all the hooks: an earlier return would change how many hooks run between
  // renders. The entries are in `form`, so they are still there when the camera closes.
  if (form.camera.open) return <ComplaintCamera form={form} />;

  // Called as a function and not used as a component: a component defined in here would be a new
  // type at each render, and its field would remount and lose focus while typing.
  const shortField = (name: 'title' | 'location', caption: string, placeholder: string) =>
    alone ? (
      <TextInputLabel
        label={caption}
        value={entries[name]}
        changeValue={(text) => change({ [name]: text })}
      />
    ) : (
      <BodyField
        multiline={false}
        caption={caption}
        placeholder={placeholder}
        value={entries[name]}
        onChangeText={(text) => change({ [name]: text })}
      />
    );

  return (
    <>
      {shortField('title', `Título de la ${name_singular.toLowerCase()}`, 'Escribe un Título')}
      <BodyField
        autoCorrect
        caption={name_singular}
        placeholder={alone ? '' : 'Escribe una Descripción'}
        value={entries.description}
        onChangeText={(description) => change({ description })}
      />
      {shortField('location', 'Ubicación', 'Escribe una Ubicación')}
      <MomentField
        caption="Fecha / Hora"
        moment={moment}
        onPickDay={(day) => setMoment(onDay(moment, day))}
        onPickTime={(time) => setMoment(atTime(moment, time))}
      />
      {mayHide && (
        <TickRow
          label={`${name_singular} Anónima`}
          checked={anonymous}
          onPress={() => setAnonymous(!anonymous)}
        />
      )}
      <View ref={field} collapsable={false}>
        <ChoiceRow
          text={entries.file ? 'Adjuntado' : 'Adjuntar'}
          icon={<FontAwesome name="paperclip" size={20} color={ThemeColors.green} />}
          disabled={waits}
          onPress={() => setChoosing(true)}
        />
      </View>
      <FileSources
        visible={isChoosing}
        anchor={field}
        box={AppConstants.IMAGE_DEFAULT_SIZE.gallery}
        onClose={() => setChoosing(false)}
        onPicking={form.setPicking}
        onPick={(file) => change({ file })}
        onCamera={() => form.setCamera((now) => ({ ...now, open: true }))}
      />
      <PillButton
        label="GUARDAR"
        busy={sending.busy}
        disabled={waits}
        onPress={() => void sending.start()}
      />
    </>
  );
}
