import { CoinInfo, type SaveFacilites } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { BundleManager } from '../../core/BundleManager';
import type { Node } from '../../engine/scene/Node';
import { instantiate } from '../../engine/scene/prefab/Prefab';
import { Entity } from '../../engine/services/entities/Entity';
import { savedFacility } from '../facilities/saved';
import { GameMgr } from '../game/GameMgr';
import { StallModelComp } from './StallModelComp';
import { StallState } from './StallState';
import { StallViewComp } from './StallViewComp';

/** Piles of coins that fit on a stall's table. */
const tablePiles = 30;
/** The shopkeeper clears a table with more piles than this. */
const keeperPiles = 10;

/** A stall that cooks on the street. */
export class Stall extends Entity {
  StallModel!: StallModelComp;
  StallView: StallViewComp | null = null;

  protected override init(): void {
    this.add(StallModelComp);
  }

  async load(parent: Node): Promise<boolean> {
    const node = instantiate(await BundleManager.loadPrefab('maps', this.StallModel.getResName()));
    // The street may have been torn down while the prefab loaded.
    if (!this.isValid || !parent.isValid) return false;
    this.add(node.getComponent(StallViewComp)!);
    parent.addChild(node);
    this.StallView!.initData();
    return true;
  }

  /** The stall as it is saved. */
  get record(): SaveFacilites | undefined {
    return savedFacility(this.StallModel.id);
  }

  /** A guest leaves its money on the table; what no longer fits is lost. */
  getTempCoins(n: number): void {
    const { record } = this;
    if (!record) return;
    const { shopBenefitMult, isKeeperWorking } = GameMgr.Instance;
    if (record.coinSaveList.length < tablePiles) {
      record.coinSaveList.push(new CoinInfo(shopBenefitMult, n));
      if (shopBenefitMult === 2) smc.account.AccountModel.usr.catGetGoldNum += 2 * n;
      void this.StallView?.dropCoins();
    }
    if (isKeeperWorking && record.coinSaveList.length > keeperPiles) this.StallView?.btn_tableClick();
  }

  /** The guest at the head leaves. */
  queueListMove(): void {
    if (this.StallModel.queueTfList.length) this.StallView?.queueMove();
  }

  setMaterialState(has: boolean): void {
    this.StallModel.hasMaterialChance = has;
    if (!has) this.StallView?.changeState(StallState.sleep);
  }

  setMaterialTransformState(isOnItsWay: boolean): void {
    this.StallModel.isMaterialTransfer = isOnItsWay;
    if (isOnItsWay && !this.StallModel.hasMaterialChance) this.StallView?.changeTfformerStata();
  }
}
