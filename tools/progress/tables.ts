/** The design tables that the restaurant's pace hangs on. */
export const tables = [
  ...[
    'Global',
    'Ware',
    'WareSummary',
    'Food',
    'Facilities',
    'Consume',
    'Att',
    'ShopLevel',
    'Market',
    'Godown',
  ],
  ...['Chef', 'ChefSummary', 'Guest', 'CatSummary', 'Task', 'Treasure'],
] as const;
