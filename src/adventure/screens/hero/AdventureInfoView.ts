/*
 * Writes the hero's totals into the screen once, when it starts. Power, hit points and the fight
 * values are set directly, while the two long lists get a function that writes a row when the list
 * asks for it. The values come from AdventureMgr and are not followed while the screen is open.
 */
import { FightAttEnum } from '../../../core/enums/FightAttEnum';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { Label, type RichText } from '../../../engine/scene/ui/Label';
import type { ListView } from '../../../engine/scene/ui/ListView';
import { AdventureMgr } from '../../rules/AdventureMgr';

/**
 * The order must match the grid of the prefab, whose labels are filled by index.
 */
const attack = [11, 12, 13, 14, 15, 16, 17];
const specialIdxArray = [21, 22, 24, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44];
const chefArray = [111, 112, 121, 122, 131, 132, 133, 141, 142, 151, 152, 161, 162, 163, 201];

const text = (key: string, ...values: unknown[]): string => services.language.getLangByID(key, ...values);

/** All that makes the hero strong, by name. */
export class AdventureInfoView extends Screen {
  powerLabel!: RichText;
  hpLabel!: RichText;
  readonly attRoot: RichText[] = [];
  memberList!: ListView;
  memberList2!: ListView;

  override start(): void {
    const rules = AdventureMgr.Instance;
    // The name is translated first and then set into a second text together with the amount.
    const line = (key: string, amount: string | number) => text('adventure.infoRich', text(key), amount);
    this.powerLabel.text = line('adventure.power', rules.getTotalPower());
    this.hpLabel.text = line('equipAtt.att2', rules.getTotalAttNumByType(FightAttEnum.hp));
    for (const [i, kind] of attack.entries()) {
      const value = rules.getTotalAttNumByType(kind, false);
      this.attRoot[i].text = line(`equipAtt.att${kind}`, rules.getAttNumDesc({ key: kind, value }));
    }
    fill(this.memberList, specialIdxArray);
    fill(this.memberList2, chefArray);
  }
}

/**
 * Each list keeps its own kinds in the function given to it, and the index of a row picks the
 * kind.
 */
function fill(list: ListView, kinds: readonly number[]): void {
  const rules = AdventureMgr.Instance;
  list.onRender = (row, index) => {
    const key = kinds[index];
    // The row must have children with these names, each with a Label.
    const [title, amount] = ['title', 'numLabel'].map((name) => row.find(name)!.getComponent(Label)!);
    title.text = `${rules.getAttTitle(key)}:`;
    amount.text = rules.getAttNumDesc({ key, value: rules.getChefAttByEnum(key) });
  };
  list.numItems = kinds.length;
}
