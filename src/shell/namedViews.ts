/*
 * Registers components under fixed names for native screens, with loaders that require a
 * component's module on demand. On the web it does nothing.
 */
import { AppRegistry, Platform } from 'react-native';

/** The views that native screens can draw by name; the code of one runs when it is first drawn. */
const views = () => ({
  CardEvent: () => require('@/ui/cards/CardEvent').CardEvent,
  CardEventList: () => require('@/ui/cards/CardEventList').CardEventList,
  CardNew: () => require('@/ui/cards/CardNew').CardNew,
  CardNewList: () => require('@/ui/cards/CardNewList').CardNewList,
  // The key is what native code asks for; here it differs from the component's name, so renaming
  // FormLogin must leave the key alone.
  LoginBox: () => require('@/ui/fields/FormLogin').FormLogin,
  MenuTools: () => require('@/ui/menu/MenuTools').MenuTools,
  NavbarInternal: () => require('@/ui/frame/NavbarInternal').NavbarInternal,
  SelectInputLabel: () => require('@/ui/fields/SelectInputLabel').SelectInputLabel,
  SelectMenuLabel: () => require('@/ui/fields/SelectMenuLabel').SelectMenuLabel,
  TextInputLabel: () => require('@/ui/fields/TextInputLabel').TextInputLabel,
});

export function registerViews() {
  if (Platform.OS === 'web') return;
  // Passes the loader uncalled, which keeps startup free of these modules.
  for (const [name, view] of Object.entries(views())) AppRegistry.registerComponent(name, view);
}
