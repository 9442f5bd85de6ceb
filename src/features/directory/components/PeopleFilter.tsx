/*
 * Draws the search by name above the list of people, with a foldable panel of areas and roles over
 * it. The ticks and the pages come from the caller and are shared with the list, so a tick made
 * here narrows what the list asks for. The component itself holds only which folds are open.
 * Opening or closing one also hands the current search to the list again.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ThemeColors } from '@/core/themeColors';
import { TickList } from '@/ui/audience/TickList';
import type { Ticks } from '@/ui/audience/useTicks';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { PagesFoot } from '@/ui/base/PagesFoot';
import { Tap } from '@/ui/base/Tap';
import { PagesSearch } from '@/ui/frame/SearchBar';

import type { DirectoryRole } from '../requests';
import type { People } from '../usePeople';

interface FoldProps {
  title: string;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
}

/**
 * The children are mounted only while the fold is open. What must outlast a closed fold, such as
 * ticks or a search among the areas, therefore has to be held by the caller.
 */
const Fold = ({ title, isOpen, onPress, children }: FoldProps) => (
  <View>
    <Tap state={{ expanded: isOpen }} onPress={onPress} style={styles.line}>
      <Text style={[styles.text, GlobalStyles.fw_bold]}>{title}</Text>
      <FontAwesome
        name={isOpen ? 'angle-up' : 'angle-down'}
        size={22}
        color={ThemeColors.grayDark7}
      />
    </Tap>
    {isOpen && children}
  </View>
);

interface Props {
  people: People;
  /** For those who may choose by roles too. */
  roles?: Ticks<DirectoryRole>;
}

/**
 * The folds that open and close on their own; "areas" and "roles" lie inside "panel" and show only
 * while it is open too.
 */
type Part = 'panel' | 'areas' | 'roles';

/** Narrows the list of people, and searches it by name. */
export function PeopleFilter({ people: { pages, areas, areaPages }, roles }: Props) {
  // Closing the panel leaves the inner parts in this array: with "panel" and "areas" open, a press
  // on "panel" leaves "areas", which is open again as soon as the panel is.
  const [open, setOpen] = useState<Part[]>([]);
  const foldOf = (part: Part) => ({
    isOpen: open.includes(part),
    onPress: () => {
      // A part is taken out if it is there and appended if not, so several can be open at once and
      // none is listed twice.
      setOpen(open.includes(part) ? open.filter((one) => one !== part) : [...open, part]);
      // The list is asked for anew whenever its filters come or go.
      pages.change(pages.search);
    },
  });
  // Kept in a constant because two places use it: the heading of the panel and the "Cerrar" button
  // at its end, which closes the panel by the same toggle.
  const panel = foldOf('panel');
  // The field stays when nothing is found, or nobody could search anything else.
  const hasAreas = areas.items.length > 0 || areaPages.search !== '';
  return (
    <View style={styles.filter}>
      <Fold title="Filtrar" {...panel}>
        <View style={styles.panel}>
          {hasAreas && (
            <Fold title="Áreas" {...foldOf('areas')}>
              <PagesSearch label="Buscar áreas" placeholder="Buscar" pages={areaPages} />
              {areaPages.loading && (
                <Text style={styles.text}>Cargando lista, por favor espere</Text>
              )}
              <TickList ticks={areas} />
              {!areaPages.loading && <PagesFoot pages={areaPages} more="Cargar más" />}
            </Fold>
          )}
          {roles && roles.items.length > 0 && (
            <Fold title="Roles" {...foldOf('roles')}>
              <TickList ticks={roles} />
            </Fold>
          )}
          <Tap onPress={panel.onPress} style={styles.close}>
            <Text style={styles.text}>Cerrar</Text>
          </Tap>
        </View>
      </Fold>
      <PagesSearch label="Buscar personas" placeholder="Buscar" pages={pages} />
    </View>
  );
}

const styles = StyleSheet.create({
  filter: { gap: 5, paddingHorizontal: 15 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
  },
  panel: {
    marginBottom: 10,
    paddingLeft: 15,
    borderLeftWidth: 2,
    borderColor: ThemeColors.grayLight1,
  },
  close: { ...GlobalStyles.xy_center, minHeight: 44 },
  text: { ...GlobalStyles.ff_roboto, ...GlobalStyles.fz_13, color: ThemeColors.grayDark2 },
});
