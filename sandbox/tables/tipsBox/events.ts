import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  10301: { zhushi: '路边埋着半口箱子，锁孔里塞着一张字条：\n「开锁二十灵符，童叟无欺。」', buttons: '不 理#开 箱' },
  10302: { zhushi: '一个蒙面人拦住去路：\n「赌三步，敢不敢？赢了往前三步，输了退后三步。」', buttons: '绕 开#应 战' },
  10303: { zhushi: '茶棚里有人说起你，说得比你做得好听。\n你听完一段，放下茶钱，继续赶路。', buttons: '继续赶路#' },
  10311: { zhushi: '是否花费20灵符打开箱子？' },
  10312: { zhushi: '输了要退后三步，当真要赌？' },
  [QuestionId.joinGodsWar]: { zhushi: '神魔大战在这片战场上开战了，是否加入？\n不参战就不会受到攻击。', buttons: '旁 观#出 战' },
  [QuestionId.openCasketsQuickly]: { zhushi: '是否跳过宝箱的翻转动画？', buttons: '逐个翻转#快速开启' },
  [QuestionId.nextCasketFloor]: { zhushi: '是否登上更高一层？\n本层未开启的宝箱将不再保留。', buttons: '取 消#前 往' },
  [QuestionId.openMoreCaskets]: { zhushi: '已找到通往上层的路，是否继续开启本层宝箱？', buttons: '取 消#继 续' },
};
