import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { receiversForm } from '@/core/audience';
import { navigateTo, navigateToBack, useParams } from '@/core/navigation';
import { RouteNames } from '@/core/routeNames';
import { useAudience } from '@/ui/audience/useAudience';
import { GlobalStyles } from '@/ui/GlobalStyles';
import { KeyboardScroll } from '@/ui/KeyboardScroll';
import { NavbarInternal } from '@/ui/NavbarInternal';
import { AudienceSection } from '@/ui/publishing/AudienceSection';
import { isComplete } from '@/ui/publishing/isComplete';
import { useMenuNames } from '@/ui/useModuleNames';

import { type CoffeeshopEntries, newEntries, newRequirements } from '../coffeeshopForm';
import { CoffeeshopFields } from '../components/CoffeeshopFields';
import { DayField } from '../components/DayField';

const COVER = { width: 950, height: 280 };

/** Writes a menu and hands it to the step that publishes it. */
export function CoffeeshopCreateScreen() {
  const { refresh } = useParams<{ refresh: () => void }>();
  const { name_plural } = useMenuNames(RouteNames.COFFEESHOPS);
  const [form, setForm] = useState(newEntries);
  const change = (entries: Partial<CoffeeshopEntries>) =>
    setForm((now) => ({ ...now, ...entries }));
  const audience = useAudience();

  const goOn = () => {
    if (isComplete(name_plural, newRequirements(form)))
      navigateTo(RouteNames.COFFEESHOPS_CREATE_PUBLISH, {
        form: { ...form, ...receiversForm(audience.chosen) },
        refresh,
      });
  };

  return (
    <View style={[GlobalStyles.container, GlobalStyles.bg_white]}>
      <NavbarInternal
        title={`Crear ${name_plural}`}
        closes
        onPressLeft={navigateToBack}
        item_right="Siguiente"
        onPressRight={goOn}
      />
      <KeyboardScroll contentStyle={styles.content}>
        <DayField
          label="Fecha fin"
          day={form.date_end}
          onPick={(date_end) => change({ date_end })}
        />
        <CoffeeshopFields form={form} box={COVER} change={change} />
        <AudienceSection audience={audience} collaboratorsChooseGroups />
      </KeyboardScroll>
    </View>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 20, paddingBottom: 40 } });
