/*
 * Shows the shared options page for the board called "Noticias".
 */
import { OptionsPage } from '@/ui/publications/OptionsPage';

export const NewsSettingsScreen = () => <OptionsPage board="Noticias" />;
