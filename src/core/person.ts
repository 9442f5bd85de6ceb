interface Person {
  first_name?: string;
  last_name?: string;
}

/** Empty for somebody whom the school has deleted. */
export const fullName = (person?: Person | null) =>
  `${person?.first_name ?? ''} ${person?.last_name ?? ''}`.trim();

/** Stand for the picture of whoever has none. */
export const initials = ({ first_name, last_name }: Person) =>
  first_name ? (first_name.charAt(0) + (last_name ?? '').charAt(0)).toUpperCase() : '';
