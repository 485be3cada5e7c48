// The handbook for newcomers: titles, entries and their parts in the order of reading.
import { UIType } from '../../../src/ui/uiTypes.ts';
import type { Rows } from '../../tables.ts';

/** A way to a window, on paper. */
const go = (name: string, ...link: number[]) => `<a href='event:${link.join('#')}'><font color='#9a3412'><u>${name}</u></font></a>`;

type Entry = readonly [sub: string, ...pages: string[]];
const book: Record<string, Record<string, readonly Entry[]>> = {
  战斗: {
    初上猎场: [
      [
        '走路与出手',
        '按住地面，人就一直走过去；点野兽，人就打过去。\n手机上还可以推左边的摇杆。',
        `招式按在手边的按键上，亮着就能放。\n想换个顺序，打开${go('技能键位', UIType.skillKeys)}。`,
      ],
      [
        '自动战斗',
        '按下“自动”，你会自己找野兽、放招式、捡东西。\n再按一下，就停下来。',
        `打谁、捡什么、什么时候喝药，都听你的：\n${go('战斗设置', UIType.settings, 2)}\n${go('拾取设置', UIType.settings, 3)}`,
      ],
    ],
    活着回来: [
      [
        '喝药',
        '红的回血，蓝的回蓝。\n镇上的行商有货，野兽身上也会掉。',
        `顾不上喝？在${go('保护设置', UIType.settings, 1)}里定好血量，到了就自己喝。`,
      ],
      ['倒下以后', '倒下不丢人。\n可以回城复活，不花钱；也可以原地复活，接着打。', '打不过的，先绕开。\n它不会跑，你会变强。'],
    ],
    大家伙: [
      [
        '挑战首领',
        `首领站在地图深处，倒下后过一阵才回来。\n谁在、谁不在，看${go('首领名册', UIType.bosses)}。`,
        '选一个与你等级相当的。\n越强的首领，留下的东西越好。',
      ],
    ],
  },
  装备: {
    换上更好的: [
      [
        '穿戴',
        `捡到的装备都在${go('背包', UIType.bag)}里。\n右上角有绿箭头的，比身上的好。`,
        '点它，再点“穿戴”。\n等级不够的先留着，早晚穿得上。',
      ],
      [
        '回收',
        `背包满了，就什么也捡不起来。\n用不上的旧装备，拿去${go('回收', UIType.recycling)}。`,
        '老铁头的炉子吃得下。\n穿在身上的，它不碰。',
      ],
    ],
    越打越亮: [
      [
        '强星',
        `同一件装备，星越多越厉害。\n打开${go('强星', UIType.forge)}，看看谁头上有红点。`,
        '星越高，越容易失手。\n失手只费材料，星不会掉。',
      ],
      [
        '灵石',
        `神器上有孔，孔里能嵌灵石。\n去${go('灵石', UIType.gems)}那一页看看。`,
        '攻击、防御、暴伤，各有各的石头。\n同一件神器，每种只能嵌一颗。',
      ],
    ],
  },
  成长: {
    自己的本事: [
      [
        '等级与转生',
        `打野兽、做任务，都长经验。\n等级到了头，还有${go('转生', UIType.rebirth)}。`,
        '每一转都是一道坎。\n迈过去，能穿的装备也不一样了。',
      ],
      [
        '修炼技能',
        `招式会用还不够，要练。\n${go('技能', UIType.skills)}里可以修炼，也可以突破。`,
        '修炼要武学残页。\n野兽身上会掉，别随手卖了。',
      ],
    ],
    身边的帮手: [
      [
        '英雄',
        `十级以后，可以${go('召唤英雄', UIType.summoning)}。\n他跟着你走，帮你打。`,
        '他也要穿装备、学技能。\n窗口左边写着“英雄”的，就是他那一页。',
      ],
      ['守护', `灵使阿萤站在镇子东边。\n她那里有${go('守护', UIType.guardians)}，能陪你上路。`, '守护也有本事要学。\n常去看看她。'],
    ],
  },
  同行: {
    朋友: [
      [
        '好友与队伍',
        `点别人的名字，可以加好友，也可以组队。\n他们都在${go('社交', UIType.social, 1)}里。`,
        '一个人走得快，两个人能多打一只首领。',
      ],
      [
        '行会',
        `行会里有红包，有神兽，还有人陪你说话。\n先去${go('行会', UIType.guild)}看看谁家在招人。`,
        '有兄弟求援，窗口会告诉你。\n去帮一把，下次轮到他来帮你。',
      ],
    ],
    买卖: [
      [
        '商城与行商',
        `药水问行商，别的去${go('商城', UIType.store)}。\n带“绑定”两个字的钱，只能自己花。`,
        '钱不够，别急。\n做任务、打首领，都来钱。',
      ],
      [
        '拍卖行',
        `自己用不上的好东西，别人也许正缺。\n放到${go('拍卖行', UIType.auction)}去。`,
        '卖出去的钱，会随信寄来。\n买之前，看清价钱再点。',
      ],
    ],
  },
  活动: {
    每天来一趟: [
      [
        '签到与目标',
        `每天先去${go('签到', UIType.welfare)}，再看看${go('今日目标', UIType.guide, 1)}。`,
        `目标做得越多，宝箱开得越多。\n昨天没来？有些奖励还能${go('找回', UIType.guide, 4)}。`,
      ],
      [
        '限时活动',
        `午间围猎、夜猎荒原、福星照矿，各有各的时辰。\n时间都写在${go('活动大厅', UIType.bosses, 9)}里。`,
        '错过了也不要紧。\n太阳明天还会出来。',
      ],
    ],
    值得一去: [
      ['通天魔塔', `塔在镇子东边，由十七守着。\n每过一层，都能带走一件宝藏。`, '打不过就下来。\n塔不会走，宝藏也不会。'],
      ['欢迎信里的心意', `信放在${go('邮件', UIType.social)}里，礼物要自己领。`, '背包留几格空位。\n看完了？合上书，出门去吧。'],
    ],
  },
};
const entries = Object.entries(book).flatMap(([title, menus]) =>
  Object.entries(menus).flatMap(([menu, parts]) => parts.map(([sub, ...pages]) => ({ title, menu, sub, pages: pages.join('@') }))),
);
export const rows: Rows<'newerBook'> = Object.fromEntries(entries.map((entry, i) => [i + 1, entry]));
