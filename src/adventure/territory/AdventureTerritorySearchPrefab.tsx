/*
 * Lays out the pop-up that offers opponents and leaves its behaviour to
 * AdventureTerritorySearchView. The names in bind and bindNode tie nodes to fields of that view,
 * and the names in click lead to its methods, so a name has to change on both sides at once. The
 * list builds its entries from Row, which is tied in the same way to an OpponentRow of its own.
 */
import { AdvertButton } from '../../core/looks/AdvertButton';
import { TextButton } from '../../core/looks/Button';
import { lang } from '../../core/looks/lang';
import { bright, soft } from '../../core/looks/letters';
import { NothingHere } from '../../core/looks/NothingHere';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { Cell } from '../../goods/Cell';
import { AdventureTerritorySearchView, OpponentRow } from './AdventureTerritorySearchView';
import { Face } from './looks';

export function AdventureTerritorySearchPrefab(): Element {
  // The refresh button and the advert button lie on the same spot, both 300 by 92 at y -466. The
  // view shows one or the other, by whether searches are left.
  return (
    <PopUpScreen name="AdventureTerritorySearchView" use={AdventureTerritorySearchView} close="close">
      <Panel w={724} h={1130} title="adventure.searchTitle" close="close">
        <label
          y={488}
          w={400}
          h={40}
          fit="shrink"
          size={28}
          color={soft}
          use={lang('adventure.searchTips')}
        />
        <list
          name="normalMemberList"
          y={38}
          w={640}
          h={850}
          template={Row}
          cell={[640, 158]}
          gap={12}
          bind="normalMemberList"
        />
        <NothingHere y={20} />
        <TextButton
          name="refreshBtn"
          y={-466}
          w={300}
          h={92}
          size={30}
          accent="amber"
          icon="refresh"
          label="compound.shuaxin"
          textX={-8}
          textWidth={120}
          bindNode="refreshBtn"
          click="btn_refresh"
          single
        >
          <label x={98} y={4} w={76} h={40} fit="shrink" size={26} {...bright} bind="countNumLable" />
        </TextButton>
        <AdvertButton
          name="btnAd"
          y={-466}
          w={300}
          h={92}
          size={30}
          label="compound.shuaxin"
          bindNode="btnAd"
          click="btn_adRefresh"
        />
      </Panel>
    </PopUpScreen>
  );
}

function Row(): Element {
  // The order of the cells matters, as OpponentRow pairs places with the opponent's slots by
  // index. They stand in two rows of three: cell 4 gets x = 1 * 92 - 92 = 0 and y = -36, the
  // middle of the lower row.
  return (
    <sprite picture="texture/ui/row" w={640} h={158} use={OpponentRow}>
      <Face x={-254} y={16} />
      <label name="nameLabel" x={-254} y={-54} w={122} h={32} fit="shrink" size={22} bind="nameLabel" />
      <node name="root" x={-12}>
        {[0, 1, 2, 3, 4, 5].map((i) => (
          <Cell x={(i % 3) * 92 - 92} y={i < 3 ? 36 : -36} w={70} bind="places" />
        ))}
      </node>
      <TextButton name="goBtn" x={232} w={150} label="guestEvent.tips5" accent="jade" click="goBtnClick" />
    </sprite>
  );
}
