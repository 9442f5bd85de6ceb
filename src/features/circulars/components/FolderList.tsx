/*
 * Draws a row for each folder and the foot of the paging below them. Props other than `folders`
 * and `pages` go on to the rows, so what a row additionally needs must be added here too.
 */
import { View } from 'react-native';

import type { Id } from '@/core/server/http';
import { PagesFoot } from '@/ui/base/PagesFoot';
import type { Pages } from '@/ui/hooks/usePages';

import type { MailshotFolder } from '../requests';

import { FolderRow } from './FolderRow';

interface Props {
  folders: MailshotFolder[];
  pages: Pages;
  name_singular: string;
  open: (id: Id) => void;
}

/** The folders that stand above the circulars of a list. */
export const FolderList = ({ folders, pages, ...row }: Props) => (
  <View>
    {folders.map((folder) => (
      <FolderRow key={folder.id} folder={folder} {...row} />
    ))}
    <PagesFoot pages={pages} more="Cargar Más" />
  </View>
);
