/*
 * Checks the table of screens against the UIID enum: which ids lack a row, and how a row built
 * from the enum's own name looks.
 */
import { expect, it } from 'vitest';
import { LayerType } from './LayerType';
import { UIConfigData } from './UIConfigData';
import { UIID } from './UIID';

it('has a row for every screen but the three that were never made', () => {
  // A numeric enum also maps its numbers back to names, so the strings among its values are
  // dropped.
  const ids = Object.values(UIID).filter((id) => typeof id === 'number');
  expect(ids.filter((id) => !UIConfigData[id])).toEqual([
    UIID.ChefInfoView,
    UIID.PartLevelUpView,
    UIID.GuestInfoView,
  ]);
});

it('names a prefab after its screen', () => {
  expect(UIConfigData[UIID.BaseConfirmVIew]).toEqual({
    layer: LayerType.PopUp,
    prefab: 'prefab/BaseConfirmVIew',
    bundle: 'game',
  });
});
