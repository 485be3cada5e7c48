// The battles of several servers beside the scene.
import type { Note } from '../../data/notifications.ts';
import { TP } from '../../engine/touch.ts';
import type { Feature } from '../../features.ts';
import { cm, gd, tipsManager } from '../../globals.ts';
import { ROOM } from '../../homeui/side/ScenePage.ts';
import { HomeRightActiveType as T } from '../../homeui/side/scenes.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { TextId } from '../../tables/names/texts.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { Countdown } from '../../utils/Countdown.ts';
import { DateUtil } from '../../utils/DateUtil.ts';
import { Html } from '../../utils/Html.ts';
import { Lang } from '../../utils/Lang.ts';
import { Logic } from '../../utils/Logic.ts';
import { askLeave, bright, explains, instanceEnd, leaveInstance, line, small, WIDTH } from './parts.ts';

const TEXT_TIP = 5;
const battleSkin = { txt_time: line(4), txt_score: line(28), btn_return: small('离 开'), img_help: small('规 则', 102) };
const H5HonourBattleCtrlSkin = skin(ROOM, {
  ...battleSkin,
  img_buff: image('energy-shield', { x: 8, y: 58, width: 40, height: 40, touchEnabled: true }),
});
export class H5HonourBattleCtrl extends skinned(UIBase, H5HonourBattleCtrlSkin) {
  protected readonly rules: TextId = TextId.island;
  protected readonly blessed: boolean = true;
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeLeft(seconds)}`;
  });
  protected override myCreated(): void {
    this.btn_return.on(TP, () => askLeave(leaveInstance));
    explains(this.img_help, () => this.rules);
    this.img_buff.visible = this.blessed;
    this.img_buff.on(TP, (event) => {
      event.stopPropagation();
      tipsManager.showTips(TEXT_TIP, Lang.getId(TextId.islandBlessings), undefined, event.global.x, event.global.y);
    });
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.left.until(instanceEnd());
    this.draw();
  }
  override update(id: Note): void {
    if (id === 'battleScore') this.draw();
  }
  protected draw(): void {
    const { kills, score } = gd.honourbattle.scoreInfo;
    this.txt_score.markup = `击败：${bright(kills)}　积分：${bright(score)}`;
  }
}
export class H5KuafuWzzbCtrl extends H5HonourBattleCtrl {
  protected override readonly rules: TextId = TextId.duels;
  protected override readonly blessed = false;
}
export class H5KuafuQxzlCtrl extends H5KuafuWzzbCtrl {
  protected override readonly rules = TextId.guildDuel;
}

const SITES = [0, 1, 2, 3, 4] as const;
const [OWN, ENEMY, NOBODY] = [71, 68, 46];
/** As high as buttons, and two beside each other: a thumb is wide. */
const LINK = { width: WIDTH / 2, height: 32 };
const site = (i: number) =>
  line(24 + LINK.height * (i >> 1), { ...LINK, x: 8 + LINK.width * (i % 2), valign: 'middle', touchEnabled: true });
const H5CapTureStrongholdCtrlSkin = skin(ROOM, {
  ...battleSkin,
  txt_time: line(6, { size: 13 }),
  txt_score: line(6, { size: 13, align: 'right' }),
  txt_name0: site(0),
  txt_name1: site(1),
  txt_name2: site(2),
  txt_name3: site(3),
  txt_name4: site(4),
});
export class H5CapTureStrongholdCtrl extends skinned(UIBase, H5CapTureStrongholdCtrlSkin) {
  private readonly left = new Countdown(this, (seconds) => {
    this.txt_time.text = `剩余时间：${DateUtil.getTimeLeft(seconds)}`;
  });
  protected override myCreated(): void {
    this.btn_return.on(TP, () => askLeave(leaveInstance));
    explains(this.img_help, () => TextId.canyon);
    for (const i of SITES)
      this[`txt_name${i}`].on(TP, () => {
        const row = cm.kuafuduodian[this.known[i]?.lid ?? 0];
        if (row) Logic.setOutToFight(row.x, row.y);
      });
  }
  protected override refr(): void {
    this.bindSubject(gd.honourbattle);
    this.left.until(instanceEnd());
    this.setjudianinfo();
  }
  override update(id: Note): void {
    if (id === 'battleScore' || id === 'battleRanking') this.setjudianinfo();
  }
  private get known() {
    return gd.honourbattle.strongholdarr.filter(({ lid }) => cm.kuafuduodian[lid]);
  }
  private setjudianinfo(): void {
    const { qzjdmayinfo, scoreInfo } = gd.honourbattle;
    const team = qzjdmayinfo?.team ?? 1;
    const { known } = this;
    this.txt_score.markup = `积分：${bright(scoreInfo.score)}`;
    for (const i of SITES) {
      const one = known[i];
      const [mark, color] = !one?.belong ? ['(中)', NOBODY] : one.belong === team ? ['(我)', OWN] : ['(敌)', ENEMY];
      const name = one && Html.str(cm.kuafuduodian[one.lid]?.txt ?? '', Logic.getCol(46), true);
      this[`txt_name${i}`].markup = name ? name + bright(mark, color) : '';
    }
  }
}

export const scene: Feature = {
  scenePanels: {
    [T.honourbattle]: () => new H5HonourBattleCtrl(),
    [T.kuafuwzzb]: () => new H5KuafuWzzbCtrl(),
    [T.capturettronghold]: () => new H5CapTureStrongholdCtrl(),
    [T.qxzl]: () => new H5KuafuQxzlCtrl(),
  },
};
