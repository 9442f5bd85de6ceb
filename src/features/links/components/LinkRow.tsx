/*
 * Draws one link as a row that can be opened, shared, edited and deleted. The stored address is
 * completed once, and both opening and sharing use that result. Editing hands the whole record to
 * the form route, while deleting goes through a store action whose success the links reducer
 * answers, so the row does not remove itself. The permissions decide which menu entries exist.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { openLink, succeeded } from '@/core/alerts';
import { LinkPermissions } from '@/core/constants';
import { navigateTo } from '@/core/navigation';
import { RouteNames } from '@/core/navigation/routeNames';
import type { ModuleDisplayName } from '@/core/school/types';
import { APIRoutes } from '@/core/server/config';
import { useActions } from '@/core/store/actions';
import { ThemeColors } from '@/core/themeColors';
import { GlobalStyles } from '@/ui/base/GlobalStyles';
import { FontAwesome } from '@/ui/base/icons';
import { Spinner } from '@/ui/base/Spinner';
import { Tap } from '@/ui/base/Tap';
import { useBusy } from '@/ui/hooks/useBusy';
import { useMay } from '@/ui/hooks/useMay';
import { MenuTools } from '@/ui/menu/MenuTools';
import { ShareAction } from '@/ui/windows/ShareAction';

import * as LinksActions from '../requests';
import type { LinkRecord } from '../requests';

const { CAN_UPDATE, CAN_DELETE, can_share_outside_links } = LinkPermissions;

/** Authors leave out how an address begins, as they do in a browser. */
const addressOf = (link: string) => (/^[a-z][a-z\d+.-]*:/i.test(link) ? link : `https://${link}`);

interface Props {
  item: LinkRecord;
  names: ModuleDisplayName;
}

/** A link in the list, with what the user may do with it. */
export const LinkRow = memo(function LinkRow({ item, names }: Props) {
  // The defaults replace undefined only; a null from the server would pass through.
  const { id, name = '', link = '', open_link_app } = item;
  const { name_plural, name_singular } = names;
  const address = addressOf(link);
  const open = () => {
    // The record's own flag chooses between handing the address to `openLink` and showing it on
    // the detail screen, which takes the name as its title.
    if (open_link_app) void openLink(address);
    else navigateTo(RouteNames.LINKS_DETAIL, { url_link: address, name });
  };

  const { deleteLinks } = useActions(LinksActions);
  // `deleting` puts a spinner in the place of the menu, so a second delete cannot be started from
  // this row meanwhile. The plural name is passed on to `succeeded` with the answer.
  const [deleting, remove] = useBusy(async () => succeeded(await deleteLinks(id), name_plural));
  const edit = () => navigateTo(RouteNames.LINKS_CREATE, { link: item });
  const mayEdit = useMay(CAN_UPDATE);
  const mayDelete = useMay(CAN_DELETE);
  // Each permission adds its own entry; with neither the array is empty and no menu is drawn. The
  // comparison with 0 in the markup yields false, where a bare length would leave a 0 to be
  // rendered outside a `Text`.
  const options = [
    ...(mayEdit ? [{ title: 'Modificar', onPress: edit }] : []),
    ...(mayDelete ? [{ title: 'Eliminar', onPress: () => void remove() }] : []),
  ];

  // `useMay` is also called within the props of `ShareAction`. That works because this element is
  // rendered unconditionally; under a condition the order of hooks would change between renders.
  return (
    <View style={styles.row}>
      <Tap role="link" onPress={open} style={styles.link}>
        <FontAwesome name="link" size={18} color={ThemeColors.green} />
        <Text style={styles.name}>{name}</Text>
      </Tap>
      <ShareAction
        url={address}
        share_url={`${APIRoutes.HEADQUARTERS}${id}/links-share/`}
        module_name={name_plural}
        message_share={`El ${name_singular} fue compartida`}
        external_share={useMay(can_share_outside_links)}
      />
      {deleting ? (
        <Spinner style={styles.wait} />
      ) : (
        options.length > 0 && <MenuTools items={options} />
      )}
    </View>
  );
});

/**
 * The spinner is 44 wide and `minWidth: 0` lets a long name shrink within the row instead of
 * pushing the actions out.
 */
const styles = StyleSheet.create({
  row: { ...GlobalStyles.list_row, minHeight: 56, marginHorizontal: 15 },
  link: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minWidth: 0,
    minHeight: 44,
  },
  name: {
    ...GlobalStyles.ff_roboto,
    ...GlobalStyles.fz_14,
    flex: 1,
    minWidth: 0,
    paddingVertical: 8,
    color: ThemeColors.grayDark2,
  },
  wait: { width: 44 },
});
