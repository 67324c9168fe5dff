import { services } from '../core/services';
import { tableRow, text } from './TableRow';

export class TableUserName extends tableRow('UserName', { ch: text, tw: text }) {}

export class RobotUserNameConfigData extends TableUserName {
  /** Names exist in the two Chinese scripts only; players of other languages see the traditional one. */
  getDesc(): string {
    return services.language.current === 'zh' ? this.ch : this.tw;
  }
}
