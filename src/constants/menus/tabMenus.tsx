import {frozen} from '@/core/frozen';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import type {TabMenuItem} from '@/core/types/tables';
import {Glyph, type GlyphName, type GlyphSet} from '@/platform/Glyph';

const glyph =
  <Set extends GlyphSet>(set: Set, name: GlyphName<Set>) =>
  (active: boolean) => (
    <Glyph set={set} name={name} size={normalize(active ? 30 : 20)} color={active ? color.red_main : color.gray} />
  );

/**
 * Creates the items of a tab bar. `id` is the index of the tab that an item opens. The chat item opens a screen instead
 * of a tab, so it is never active.
 */
const tabs = (entries: readonly TabMenuItem[]) => frozen(entries);

export const menu_tab = tabs([
  {id: 0, label: 'หน้าหลัก', routeName: 'HomeTab', icon: glyph('Feather', 'home')},
  {id: 1, label: 'แจ้งเตือน', routeName: 'NotificationTab', icon: glyph('Feather', 'inbox')},
  {
    id: 3,
    label: 'แชท',
    routeName: 'ChatRoom',
    showBadge: true,
    icon: glyph('Ionicons', 'chatbubble-ellipses-outline'),
  },
  {id: 2, label: 'โปรไฟล์', routeName: 'ProfileTab', icon: glyph('Feather', 'user')},
]);

/** The tabs of referrers. */
export const menu_tab_team = tabs([
  {id: 0, label: 'โปรไฟล์', routeName: 'ProfileTab', icon: glyph('Feather', 'user')},
  {id: 1, label: 'แจ้งเตือน', routeName: 'NotificationTab', icon: glyph('Feather', 'inbox')},
]);
