/*
 * Shows the shared options page for the board it knows as "Coffeeshopos".
 */
import { OptionsPage } from '@/ui/publications/OptionsPage';

export const CoffeeshopSettingsScreen = () => <OptionsPage board="Coffeeshopos" />;
