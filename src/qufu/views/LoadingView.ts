// The picture, the bar and the advice while something is fetched.
import { gameVars } from '../../host/gameVars.ts';
import { group, image, label, progressBar, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { cover } from '../../ui/cover.ts';
import { Scene } from '../Scene.ts';

const WORDS = [
  '战士是三职业中HP最厚的职业，抗首领无压力！',
  '法师是三职业中杀怪效率最快的，群攻魔法刷刷刷！',
  '首领正在复活...请耐心等待！',
  '个人首领会掉高级装备，记得每日都要挑战完成！',
  '正在打磨武器，练级打怪事半功倍！',
  '正在确认首领存活数量，请耐心等待！',
  '提升转生等级可以解锁更高级的装备哦！',
  '首领复活了，赶紧召集帮会小伙伴前去挑战！',
  '正在前往翠谷大陆，请系好你的披风！',
];
const ADVICE = '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。';

const LoadingViewSkin = skin(
  { width: 1136, height: 640 },
  {
    bgImg: image(''),
    txt_tip: label('', { width: 800, align: 'center', color: 0xffe4c7 }),
    group_jindu: group(
      { width: 600, height: 40 },
      { txt: label('', { width: 600, align: 'center' }), bar: progressBar({ y: 26, width: 600, height: 12 }) },
    ),
    txtLoadingWords: label(ADVICE, { width: 1100, align: 'center', size: 12, color: 0xc7a56d }),
  },
);

export class LoadingView extends skinned(Scene, LoadingViewSkin) {
  protected override created(): void {
    this.bgImg.source = gameVars.bgImg || 'img/bg.png';
    this.nextWords();
    this.every(4000, () => this.nextWords());
  }
  private nextWords(): void {
    this.txt_tip.text = WORDS[Math.floor(Math.random() * WORDS.length)];
  }
  setText(text: string): void {
    this.txt.text = text;
  }
  showPregress(loaded: number, total: number): void {
    this.bar.maximum = total;
    this.bar.value = loaded;
  }
  override onResize(width: number, height: number): void {
    cover(this.bgImg, width, height);
    this.group_jindu.position.set((width - 600) >> 1, height - 100);
    this.txt_tip.position.set((width - 800) >> 1, height - 140);
    this.txtLoadingWords.position.set((width - 1100) >> 1, height - 36);
  }
}
