/*
 * Shows the shared options page for the 'Noticias' board.
 */
import { OptionsPage } from '@/ui/publications/OptionsPage';

export const WorkOfferSettingsScreen = () => <OptionsPage board="Noticias" />;
