import { expect, test } from 'vitest';
import { readHostRecord } from './record.ts';

const here = 'https://game.example/play/';
test.each([
  ['nothing', '', {}, []],
  ['known keys', '{"serverid":3,"username":"a","banshu":true}', { serverid: 3, username: 'a', banshu: true }, []],
  ['digits for a text', '{"payType":1,"is_adult":0}', { payType: '1', is_adult: '0' }, []],
  ['another type', '{"serverid":"3","banshu":1,"username":null,"token":{}}', {}, ['serverid', 'banshu', 'username', 'token']],
  ['strange keys', '{"__proto__":{"debug":true},"createRoleMsg":{},"x":1}', {}, ['__proto__', 'createRoleMsg', 'x']],
  [
    'addresses',
    '{"payPage":"javascript:alert(1)","erweiurl":"pay","cdnServer":"https://cdn.example/a/","APIlocation":"../lists"}',
    { erweiurl: `${here}pay`, cdnServer: 'https://cdn.example/a/', APIlocation: 'https://game.example/lists/' },
    ['payPage'],
  ],
  ['texts by channel', '{"privacyProtect":{"7":"x"},"MLocalResource":["a"]}', { privacyProtect: { 7: 'x' }, MLocalResource: ['a'] }, []],
  ['no record', '[1]', {}, ['the whole record: it is no JSON object']],
  ['no JSON', '{', {}, ['the whole record: it is no JSON object']],
])('%s', (_name, json, values, refused) => {
  expect(readHostRecord(json, here)).toEqual({ values, refused });
});
