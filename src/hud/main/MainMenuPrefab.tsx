/*
 * Lays out the main screen as a tree of nodes and ties it to its component by name. `bind` and
 * `bindNode` give the field that receives a part, `click` gives the method a tap calls, and `dot`
 * the field for a red dot, so these texts must match the members of the menu classes. The
 * restaurant and the adventure have a part each, and `switchTopBar` shows one of them at a time.
 * Parts that belong to a lesson or a passing moment start out inactive.
 */
import { Feature } from '../../account/features';
import { TextButton } from '../../core/looks/Button';
import { HintHand } from '../../core/looks/PointingHand';
import type { Element } from '../../engine/scene/prefab/Prefab';
import { whole } from '../../engine/scene/ui/Align';
import { TaskBar } from '../../tasks/mainTask/TaskBar';
import { FreshDots } from '../dots/FreshDots';
import { LessonRescue } from '../guide/LessonRescue';
import { MissedLesson } from '../guide/MissedLesson';
import { FeatureButton, Features } from './Features';
import { Iris } from './Iris';
import { MainMenu } from './MainMenu';
import { NavigationBar, NavigationTab } from './NavigationBar';
import { ShortMessages } from './ShortMessages';
import { TopBar } from './TopBar';

/** The main screen lies over the street and leaves it free to be touched. */
export function MainMenuPrefab(): Element {
  // The mask and the iris come after the bars and buttons they have to block. The iris node itself
  // stays active so that its `update` runs; just its cover is switched on and off.
  return (
    <node name="mainMenu" edges={whole} use={[MainMenu, FreshDots, LessonRescue, MissedLesson]}>
      <node name="shopPart" edges={whole} bindNode="shopPart">
        <Features />
        <TaskBar x={-165} edges={{ top: 138 }} bindNode="taskNode" />
        <ShopBar />
      </node>
      <node name="advenPart" edges={whole} bindNode="advenPart" active={false}>
        <AdventureBar />
      </node>
      <sprite name="topBg" picture="texture/hud/roof" w={750} h={130} edges={{ top: 0 }} bindNode="topBg" />
      <TopBar />
      <FeatureButton name="btnDasao" icon="broom" click="btn_dasao" y={-60} active={false} />
      <TrialButtons />
      <Toast />
      <node name="guideMask" edges={whole} blocks bindNode="guideMask" active={false} />
      <HintHand />
      <node name="iris" edges={whole} use={Iris} bind="iris">
        <cover name="mask" w={2600} h={4000} color="#1d0f0a" blocks bind="mask" active={false} />
      </node>
    </node>
  );
}

/**
 * `index` is the tab's place in the bar and reaches `onBtnNavClick` as text. It must agree with
 * the order of `shopTabs`: moving a tab here without moving it there would open the wrong screen.
 */
function ShopBar(): Element {
  const tab = { list: 'btnList', click: 'onBtnNavClick' };
  return (
    <node name="bottom" edges={{ left: 0, right: 0, bottom: 0 }} h={190} bindNode="bottomNode">
      <NavigationBar>
        <NavigationTab
          {...tab}
          index={0}
          icon="recipes"
          label="home.caipu"
          feature={Feature.recipes}
          dot="menuRedPoint"
          bindNode="btnMenu"
        />
        <NavigationTab
          {...tab}
          index={1}
          icon="chef"
          label="home.chushi"
          feature={Feature.chefs}
          dot="chefRedPoint"
        />
        <NavigationTab
          {...tab}
          index={2}
          icon="adventure"
          label="home.maoxian"
          feature={Feature.adventure}
          dot="advRedpoint"
          bindNode="btnAdventure"
          isLarge
        />
        <NavigationTab
          {...tab}
          index={3}
          icon="guest"
          label="home.tips3"
          feature={Feature.guests}
          dot="guestRedPoint"
        />
        <NavigationTab {...tab} index={4} icon="market" label="home.jishi" feature={Feature.market} />
      </NavigationBar>
    </node>
  );
}

/**
 * The way back does not take the shared `tab` settings. It therefore stays out of `advbtnList`, is
 * not highlighted, and calls `onBtnBackToShop` instead. At index 4 it lies where the market is in
 * the other bar.
 */
function AdventureBar(): Element {
  const tab = { list: 'advbtnList', click: 'onAdvBtnNavClick' };
  return (
    <NavigationBar>
      <NavigationTab
        {...tab}
        index={0}
        icon="flag"
        label="home.territory"
        feature={Feature.territory}
        dot="advTerritoryRedpoint"
      />
      <NavigationTab {...tab} index={1} icon="magnifier" label="home.renyimen" dot="adv_drawRedPoint" />
      <NavigationTab {...tab} index={2} icon="tower" label="home.tiaozhan" />
      <NavigationTab {...tab} index={3} icon="people" label="home.lianmeng" />
      <NavigationTab
        name="btnBack"
        index={4}
        icon="home"
        label="home.tips13"
        click="onBtnBackToShop"
        dot="adventureRedPoint"
      />
    </NavigationBar>
  );
}

/**
 * Not hidden here: `onLoad` sets whether the two are active, depending on `isTrial`. At 100 wide
 * and 110 apart they leave a gap of 10.
 */
function TrialButtons(): Element {
  const look = { accent: 'blue', w: 100, h: 80, size: 26 } as const;
  return (
    <node x={-310} edges={{ bottom: 250 }}>
      <TextButton {...look} name="btnGM" text="GM" click="btn_GM" bindNode="btnGM" />
      <TextButton {...look} name="testBtn" x={110} text="UI" click="btn_test" bindNode="testBtn" />
    </node>
  );
}

/** Between the roofs and the stalls, where it hides nothing that one taps. */
function Toast(): Element {
  // `tipsNode` and `labelTips` belong to the ShortMessages component on this node, not to the
  // menu. The label is 560 wide on a picture of 620, which leaves 30 on either side, and longer
  // text shrinks to fit.
  return (
    <node name="shortMessages" edges={{ top: 330 }} use={ShortMessages}>
      <sprite picture="texture/ui/toast" name="tips" w={620} h={84} bindNode="tipsNode" active={false}>
        <label w={560} h={60} fit="shrink" size={28} color="#fff4dd" bind="labelTips" />
      </sprite>
    </node>
  );
}
