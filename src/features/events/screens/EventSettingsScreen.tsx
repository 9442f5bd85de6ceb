/*
 * Shows the shared options page for the board "Eventos".
 */
import { OptionsPage } from '@/ui/publications/OptionsPage';

export const EventSettingsScreen = () => <OptionsPage board="Eventos" />;
