/*
 * Shows a popup beside a tapped piece of gear. The caller's arguments have to be stored by onAdded
 * before start runs, because both halves of the drawing read them. One half turns the piece and
 * the chefs' bonuses for its part into a list of title and amount pairs and pours them into the
 * fixed rows. The other half paints the chefs of the stall, grey and locked where the player has
 * none. A tap on the chefs closes this popup and opens their own screen for the same stall.
 */
import { ownedSkin } from '../../../account/chefSkins';
import type { EquipInfo } from '../../../account/save/AdventureInfo';
import { smc } from '../../../account/smc';
import { AudioType } from '../../../core/enums/AudioType';
import { FightAttEnum } from '../../../core/enums/FightAttEnum';
import { Screen } from '../../../core/screens/Screen';
import { services } from '../../../core/services';
import { UIID } from '../../../core/UIID';
import { ViewUtil } from '../../../core/ViewUtil';
import type { Node, Point } from '../../../engine/scene/Node';
import type { Label } from '../../../engine/scene/ui/Label';
import { Sprite } from '../../../engine/scene/ui/Sprite';
import { AdventureEquipConfigData } from '../../../tables/AdventureEquipConfigData';
import { ChefConfigData } from '../../../tables/ChefConfigData';
import { AdventureMgr } from '../../rules/AdventureMgr';
import { secondsText } from '../../rules/texts';
import type { AttributeRow } from './AttributeRow';
import { colourOf, type GearIcon } from './GearIcon';

/**
 * Chef bonuses are counted in ten-thousandths, so 1500 means 15 percent.
 */
const one = 10_000;
const aboveSlot = 50;
const roomBeside = 130;

/** What a worn piece does, and what the chefs of the stall with the same number add to it. */
export class AdventureEquipInfoView extends Screen {
  infoNode!: Node;
  equipTitleBg!: Node;
  gear!: GearIcon;
  nameLabel!: Label;
  readonly rows: AttributeRow[] = [];
  skillLabel!: Label;
  readonly iconList: Node[] = [];
  private info!: EquipInfo;
  private stallId = 0;

  onAdded([{ x, y }, equip, part]: [Point, EquipInfo, number]): void {
    // The popup sits 50 above the tapped point and keeps within 130 of the middle, so a tap at x
    // 200 puts it at 130 and one at -40 leaves it there.
    this.infoNode.setPosition(Math.min(roomBeside, Math.max(-roomBeside, x)), y + aboveSlot);
    this.info = equip;
    this.stallId = part;
  }

  override start(): void {
    this.uiRefersh();
    this.refreshChefNode();
  }

  private uiRefersh(): void {
    const { info } = this;
    const rules = AdventureMgr.Instance;
    const row = AdventureEquipConfigData.getDataById(info.id)!;
    const strip = `texture/adventureViewMain/maoxian_zhu_tc_btd0${colourOf(info.rank)}`;
    ViewUtil.setSingleSpriteFrame(this.equipTitleBg, strip, 'game');
    this.gear.show(info);
    this.nameLabel.text = row.getName();
    this.skillLabel.text = rules.getChefSkillDesc(row.equipType);

    // This relies on the kinds of the parts following one another in FightAttEnum with equipType
    // counting from 1: part 3 reads attackAdd_part1 + 2. A gap in either run would show another
    // part's bonus.
    const strongerKind = FightAttEnum.attackAdd_part1 + row.equipType - 1;
    const fasterKind = FightAttEnum.creatSpeedAdd_part1 + row.equipType - 1;
    const [stronger, faster] = [strongerKind, fasterKind].map((kind) => rules.getChefAttByEnum(kind));
    // Rounded down, so a base of 250 with a bonus of 1500 gives 37 and reads "250+37"; a bonus
    // that comes to less than 1 is left out of this line.
    const attack = Math.floor((info.baseAtt1 * stronger) / one);
    const seconds = (info.creatSpeed * faster) / one;
    const lines: [title: string, amount: string][] = [
      [title(1), `${info.baseAtt1}${attack > 0 ? `+${attack}` : ''}`],
      [title(2), String(info.baseAtt2)],
      [title(3), secondsText(`${info.creatSpeed}${seconds > 0 ? `-${seconds.toFixed(2)}` : ''}`)],
      ...info.secondAttList.map((extra): [string, string] => [title(extra.key), rules.getAttNumDesc(extra)]),
    ];
    // The bonus also gets a line of its own, even where the rounded gain above came to 0.
    if (stronger > 0)
      lines.push([`${title(1)}+`, rules.getAttNumDesc({ key: strongerKind, value: stronger })]);
    if (faster > 0) lines.push([`${title(3)}+`, rules.getAttNumDesc({ key: fasterKind, value: faster })]);
    // The number of rows is fixed by the look: spare rows are hidden, and lines beyond the last
    // row are not drawn.
    for (const [i, line] of this.rows.entries()) {
      line.node.active = i < lines.length;
      if (line.node.active) line.show(...lines[i]);
    }
  }

  private refreshChefNode(): void {
    const skins = ChefConfigData.getAllData().filter(({ facilitieId }) => facilitieId === this.stallId);
    // The table must hold at least as many chefs for this stall as there are heads, since
    // skins[i].id is read for each head.
    for (const [i, head] of this.iconList.entries()) {
      const isOwned = !!ownedSkin(smc.account.AccountModel.map, skins[i]);
      ViewUtil.setSingleSpriteFrame(head, `texture/adventureViewMain/head/${skins[i].id}`, 'game');
      head.getComponent(Sprite)!.grayscale = !isOwned;
      head.find('lock')!.active = !isOwned;
    }
  }

  btn_chef(): void {
    services.audio.playEffect(AudioType.Sound_2);
    this.leave();
    services.gui.open(UIID.ChefView, this.stallId);
  }
}

const title = (kind: number): string => services.language.getLangByID(`equipAtt.att${kind}`);
