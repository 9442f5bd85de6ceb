import type { MenuEntry } from '@/ui/menu/PopoverMenu';

interface Options {
  onlyHighlighted: boolean;
  onHighlighted: (only: boolean) => void;
}

/** The menu in a conversation's header. */
export function useConversationMenu({ onlyHighlighted, onHighlighted }: Options): MenuEntry[] {
  return [
    {
      title: onlyHighlighted ? 'Mostrar Todos los mensajes' : 'Mostrar Destacados',
      onPress: () => onHighlighted(!onlyHighlighted),
    },
  ];
}
