/*
 * Runs the guest book: ratings and reviews, the grid of guests, and the page of a single guest.
 * `onLoad` wires the events and the cell renderer, `start` takes the list of guests, and
 * `refreshEvalute` brings the main board up to date. A tap on a cell comes back through
 * `showGuest`, which swaps the board for the page. `close` goes back one level at a time, and
 * closing the book itself may set off the first event.
 */
import type { SaveGuest } from '../../account/save/restaurant';
import { smc } from '../../account/smc';
import { AudioType } from '../../core/enums/AudioType';
import { GameEvent } from '../../core/GameEvent';
import { guide } from '../../core/guide/guide';
import { Step } from '../../core/guide/Step';
import { AvatarFaceType, AvatarSpineType, talkData } from '../../core/guide/talkData';
import { Screen } from '../../core/screens/Screen';
import { services } from '../../core/services';
import type { Node } from '../../engine/scene/Node';
import type { Label } from '../../engine/scene/ui/Label';
import type { ListView } from '../../engine/scene/ui/ListView';
import type { Sprite } from '../../engine/scene/ui/Sprite';
import { isRegular } from '../../restaurant/guests/isRegular';
import { GlobalConfigData } from '../../tables/GlobalConfigData';
import { byId } from '../../tables/lists';
import { scrollOn } from '../book/scrollOn';
import type { EvaluateItem } from './EvaluateItem';
import type { GuestInfo } from './GuestInfo';
import { GuestItem } from './GuestItem';

const { avatar, jinyu } = AvatarSpineType;
/** The guest who brings the first event, and the friendship at which she speaks of it. */
const patron = { id: 3, level: 2 };

/** The guest book: what guests say, and who they are. */
export class GuestView extends Screen {
  mainNode!: Node;
  infoNode!: GuestInfo;
  satisfProgress!: Sprite;
  satisfValue!: Label;
  priceBuff!: Label;
  noReviews!: Node;
  evalueItem1!: EvaluateItem;
  evalueItem2!: EvaluateItem;
  memberList!: ListView;

  private allGuestData: SaveGuest[] = [];
  /** Opened for one guest, the book closes with his page. */
  private isClose = false;

  /**
   * An id without a saved guest opens the book on its main board; with one, his page shows at
   * once.
   */
  onAdded(guestId: number): void {
    const guest = byId(smc.account.AccountModel.map.guests, guestId);
    this.isClose = !!guest;
    if (guest) this.showGuest(guest);
  }

  override onLoad(): void {
    this.hear(GameEvent.RefreshEvaluate, () => this.refreshEvalute());
    // The renderer must be in place before `refreshEvalute` sets the number of items, and it reads
    // `allGuestData` by the cell's index.
    this.memberList.onRender = (cell, index) =>
      cell.getComponent(GuestItem)!.SetData(this.allGuestData[index], (guest) => this.showGuest(guest));
  }

  override start(): void {
    // The filter makes a new array but keeps the same guest objects, so later changes to a guest's
    // level are seen here without filtering again.
    this.allGuestData = smc.account.AccountModel.map.guests.filter(isRegular);
    this.refreshEvalute();
  }

  private showGuest(guest: SaveGuest): void {
    this.mainNode.active = false;
    this.infoNode.node.active = true;
    this.infoNode.SetData(guest);
  }

  refreshEvalute(): void {
    const account = smc.account.AccountModel;
    const share = account.getEvaGoodPer();
    const buff = GlobalConfigData.getEvaBuff(share);
    this.satisfValue.text = services.language.getLangByID('guest.tips3', share);
    // `share` is a percentage while the fill runs from 0 to 1: 85 gives 0.85.
    this.satisfProgress.fillRange = share / 100;
    // A negative number brings its own sign, so only the plus is added: 10 reads '+10%', -5 reads
    // '-5%', and 0 reads '+0%' in green.
    this.priceBuff.text = `${buff < 0 ? '' : '+'}${buff}%`;
    this.priceBuff.color = buff < 0 ? '#d0452f' : '#4c8f22';
    const { evaluateInfo } = account.map;
    this.noReviews.active = !evaluateInfo.length;
    // The reviews are read from the end of the list. With a single review the second item receives
    // undefined, and with none both do.
    this.evalueItem1.SetData(evaluateInfo.at(-1));
    this.evalueItem2.SetData(evaluateInfo.at(-2));
    this.memberList.numItems = this.allGuestData.length;
  }

  onBtnDownClick(): void {
    services.audio.playEffect(AudioType.Sound_2);
    scrollOn(this.memberList, 250);
  }

  override close(): void {
    // From a page reached through the grid, closing leads back to the board. A book opened for one
    // guest skips this and closes altogether.
    if (this.infoNode.node.active && !this.isClose) {
      services.audio.playEffect(AudioType.Sound_2);
      this.infoNode.node.active = false;
      this.mainNode.active = true;
      // The friendship that has grown may have brought a new guest.
      this.refreshEvalute();
      return;
    }
    super.close();
    this.offerEvent();
  }

  private offerEvent(): void {
    const account = smc.account.AccountModel;
    const { usr, map } = account;
    // A patron who is missing from the save has no level, which also ends it here. The level must
    // match exactly: 2 passes, 1 and 3 do not.
    if (usr.isEventGuideFinish || byId(map.guests, patron.id)?.level !== patron.level) return;
    // Marked before the talk starts, so closing the book again does not offer it twice.
    usr.isEventGuideFinish = true;
    account.guideStep = Step.eventNews;
    // Six lines with the text ids 870101 to 870106, the two speakers taking turns.
    guide.talk(
      ...[jinyu, avatar, jinyu, avatar, jinyu, avatar].map(
        (speaker, i) => new talkData(speaker, 870101 + i, AvatarFaceType.idle),
      ),
    );
  }
}
