/*
 * Lays out the kitchen screen in three layers: the study page, the chooser for a recipe, and the
 * boards for the result. MenuStudyView switches between them and fills the members named in the
 * bind strings. Within the page, the parts needed before a recipe is chosen and those needed after
 * it overlap, since only one set is active at a time.
 */
import { RoundButton, TextButton } from '../../core/looks/Button';
import { InnerBoard } from '../../core/looks/InnerBoard';
import { lang } from '../../core/looks/lang';
import { soft } from '../../core/looks/letters';
import { Panel } from '../../core/looks/Panel';
import { PopUpScreen } from '../../core/looks/PopUpScreen';
import { SoftCut } from '../../core/looks/SoftCut';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { StudyItemPrefab } from './MenuStudyItem';
import { MenuStudyView } from './MenuStudyView';
import { MaterialItemPrefab } from './materialItemCtr';
import { ResultBoards } from './StudyResult';

/**
 * The chooser and the result boards stand beside studyNode, not inside it, because the page is
 * switched off while a result shows. The cooking figure is inside the panel and starts inactive,
 * to be woken for an attempt.
 */
export function MenuStudyPrefab(): Element {
  return (
    <PopUpScreen name="MenuStudyView" use={MenuStudyView} close="close">
      <node name="studyNode" y={-20} bindNode="studyNode">
        <Panel title="menu.tips11" w={716} h={1060} close="close">
          <Kitchen />
          <Controls />
          <Materials />
          <skeleton
            name="cooking"
            y={-250}
            scale={1.15}
            figure="spine/am_loadingIcon/am_loadingIcon"
            use={SoftCut}
            bindNode="cooking"
            active={false}
          />
        </Panel>
      </node>
      <Chooser />
      <ResultBoards />
    </PopUpScreen>
  );
}

/**
 * The four slots bind to one name and reach the screen as the array pickedIcons, from left to
 * right. Their number has to match mostIngredients in MenuStudyView. They stand 88 apart and are
 * 80 wide, which leaves gaps of 8.
 */
function Kitchen(): Element {
  return (
    <node y={262}>
      <sprite picture="texture/MenuStudyView/kitchen" />
      <skeleton
        name="spineWomen"
        x={-130}
        y={-128}
        scale={2.3}
        figure="spine/role/scholar/scholar"
        animation="idle"
        bind="spineWomen"
      />
      <sprite picture="texture/MenuStudyView/table" y={-135} />
      <node name="menuNode" x={130} y={-20} w={260} h={260} bindNode="menuNode" click="onBtnChooseMenuClick">
        <sprite picture="texture/ui/price" y={118} w={260} h={50}>
          <label x={14} w={206} h={36} fit="shrink" size={27} bind="labelMenuName" />
        </sprite>
        <sprite name="icon" type="contained" w={190} h={190} bindNode="icon" />
        <RoundButton icon="texture/icon/pencil" x={96} y={-52} w={60} />
      </node>
      {[-132, -44, 44, 132].map((x) => (
        <sprite picture="texture/ui/inset" x={x} y={-152} w={80} h={80}>
          <sprite name="picked" type="contained" w={62} h={62} bindNode="pickedIcons" active={false} />
        </sprite>
      ))}
    </node>
  );
}

/**
 * All of this is under UINode so that one switch hides it during cooking. The large button for
 * choosing a dish lies where the ingredient list appears later; the first shows only without a
 * recipe, the second only with one.
 */
function Controls(): Element {
  return (
    <node name="UINode" y={10} bindNode="UINode">
      <sprite picture="texture/ui/inset" x={-218} w={220} h={72}>
        <label y={15} w={200} h={28} fit="shrink" size={21} color={soft} use={lang('menuInfo.tips11')} />
        <label y={-15} w={200} h={34} fit="shrink" size={29} color="#b4572f" bind="labelSuccessPer" />
      </sprite>
      <Price x={14} w={232} icon="texture/common/item/ic_igold" value="copperNum" />
      <Price x={234} w={194} icon="texture/common/item/shishengganxiang" value="inspirationNum" />
      <sprite
        name="btnChooseMenu"
        picture="texture/ui/cell"
        y={-240}
        w={270}
        h={270}
        click="onBtnChooseMenuClick"
        bindNode="btnChooseMenu"
      >
        <sprite picture="texture/icon/plus" y={30} w={110} h={110} />
        <label y={-78} w={230} h={44} fit="shrink" size={30} use={lang('menuInfo.tips13')} />
      </sprite>
      <TextButton
        name="btnStudy"
        label="menuInfo.tips4"
        accent="red"
        size={38}
        y={-464}
        w={340}
        h={100}
        click="OnBtnStudyClick"
        single
        bindNode="btnStudy"
      />
    </node>
  );
}

/**
 * The icon keeps its distance from the left edge at any width. For w 232 its centre is at 36 - 116
 * = -80 and the text is 156 wide; for w 194 they are -61 and 118. In both cases 3 remain between
 * icon and text, and 12 at the right edge.
 */
function Price({ x, w, icon, value }: { x: number; w: number; icon: string; value: string }): Element {
  // A rich text and not a plain label, since the view fills it with a language text that combines
  // the amount held and the price.
  return (
    <sprite picture="texture/ui/inset" x={x} w={w} h={72}>
      <sprite picture={icon} type="contained" x={36 - w / 2} w={50} h={50} />
      <rich x={26} w={w - 76} h={40} fit="shrink" size={27} bind={value} />
    </sprite>
  );
}

/**
 * Six cells of 102 with gaps of 9 need 657 of the 660 width, so a wider cell or gap would no
 * longer fit six in a row. The list is filled from the screen's onRender.
 */
function Materials(): Element {
  return (
    <node name="materialNode" y={-254} bindNode="materialNode">
      <label y={198} w={600} h={36} fit="shrink" size={25} use={lang('menuInfo.tips18')} />
      <list
        name="materialList"
        y={28}
        w={660}
        h={296}
        columns={6}
        cell={[102, 122]}
        gap={9}
        template={MaterialItemPrefab}
        bind="materialList"
      />
    </node>
  );
}

/**
 * The dark sheet is 3000 by 3000 so that it reaches past the panel on all sides, and a tap on it
 * closes the chooser like the panel's own button. Three cells of 182 with gaps of 14 take 574 of
 * the list's 580.
 */
function Chooser(): Element {
  return (
    <node name="menuChooseNode" bindNode="menuChooseNode" use={InnerBoard} active={false}>
      <sprite
        picture="texture/common/white"
        color="#2e1710"
        opacity={0.6}
        w={3000}
        h={3000}
        click="onMenuChooseNodeClose"
        leaves
      />
      <Panel title="menuInfo.tips10" w={660} h={800} close="onMenuChooseNodeClose">
        <list
          name="memberList"
          y={-14}
          w={580}
          h={660}
          columns={3}
          cell={[182, 200]}
          gap={14}
          template={StudyItemPrefab}
          bind="memberList"
        />
      </Panel>
    </node>
  );
}
