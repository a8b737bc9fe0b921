import { act, renderHook } from '@testing-library/react-native';

import * as Navigation from '@/core/navigation/place';

import type { Answer } from './apiCall';
import { beginSession, leaveSession } from './session/session';
import { askFailedAgain } from './failedLoads';
import { useLoad } from './useLoad';
import { usePagedList } from './usePagedList';
import type { Page } from './usePagedList';
import { useSend } from './useSend';

jest.mock('@/core/logging/Logger');

const refusal = { error: true, statusCode: 500 } as const;

/** A server that answers each request when the test says so, in any order. */
const slowServer = <Body>() => {
  const waiting: ((answer: Answer<Body>) => void)[] = [];
  const request = jest.fn(
    (..._args: unknown[]) => new Promise<Answer<Body>>((resolve) => waiting.push(resolve)),
  );
  const answer = (turn: number, body: Answer<Body>) => act(async () => waiting[turn]?.(body));
  return { request, answer };
};

describe('useLoad', () => {
  const open = (id: string | null) => {
    const { request, answer } = slowServer<string>();
    const hook = renderHook((shown: string | null) => useLoad(request, shown ? [shown] : null), {
      initialProps: id,
    });
    const reload = () => act(() => void hook.result.current.reload());
    return { ...hook, request, answer, reload };
  };

  it.each([refusal, undefined])(
    'fails on %j, and keeps a body once it has one',
    async (failure) => {
      const { result, answer, reload } = open('a');
      await answer(0, failure);
      expect(result.current.status).toBe('failed');
      reload();
      expect(result.current.status).toBe('loading');
      await answer(1, 'first');
      reload();
      expect(result.current).toMatchObject({ status: 'loaded', body: 'first', isReloading: true });
      await answer(2, failure);
      expect(result.current).toMatchObject({ body: 'first', isReloading: false, isStale: true });
    },
  );

  it('drops a reply that a newer request has overtaken', async () => {
    const { result, answer, reload } = open('a');
    reload();
    await answer(1, 'newer');
    await answer(0, 'older');
    expect(result.current.body).toBe('newer');
  });

  it('never shows the body of one subject for another', async () => {
    const { result, request, answer, reload, rerender } = open(null);
    expect(result.current.status).toBe('idle');
    rerender('a');
    await answer(0, 'of a');
    rerender('a');
    reload();
    rerender('b');
    await answer(1, 'of a, late');
    expect(result.current.status).toBe('loading');
    rerender(null);
    await answer(2, 'of b, late');
    expect(result.current.status).toBe('idle');
    expect(request.mock.calls).toEqual([['a'], ['a'], ['b']]);
  });

  it('asks again for all that failed when one is asked for again, or the connection is back', async () => {
    const [one, other] = [open('a'), open('b')];
    await one.answer(0, refusal);
    await other.answer(0, refusal);
    one.reload();
    expect([one, other].map(({ request }) => request.mock.calls.length)).toEqual([2, 2]);
    await one.answer(1, 'of a');
    await other.answer(1, refusal);
    act(() => askFailedAgain());
    expect([one, other].map(({ request }) => request.mock.calls.length)).toEqual([2, 3]);
  });

  it('gives a screen that is gone nothing to go on with', async () => {
    const { result, answer, unmount } = open('a');
    let reloaded;
    act(() => void (reloaded = result.current.reload()));
    unmount();
    await answer(1, 'late');
    expect(await reloaded).toBeUndefined();
  });
});

describe('useSend', () => {
  const open = () => {
    const { request, answer } = slowServer<string>();
    const hook = renderHook(() => useSend<'save'>());
    const handlers = {
      onSuccess: jest.fn(),
      leadOn: jest.fn(),
      tellElsewhere: jest.fn(),
      onFailure: jest.fn(),
    };
    const press = () => void hook.result.current.send(request, { name: 'save', ...handlers });
    return { ...hook, ...handlers, request, answer, press };
  };

  it('sends once for two presses, and is busy until its handler is done', async () => {
    const { result, request, answer, press, onSuccess } = open();
    const handler = slowServer();
    onSuccess.mockImplementation(handler.request);
    act(() => [press, press].forEach((again) => again()));
    await answer(0, 'saved');
    act(press);
    expect(result.current).toMatchObject({ isSending: true, sendingName: 'save' });
    await handler.answer(0, undefined);
    expect(result.current.isSending).toBe(false);
    expect(request).toHaveBeenCalledTimes(1);
    expect(onSuccess.mock.calls).toEqual([['saved']]);
  });

  it('takes an error record, nothing and an exception for failures, and can try again', async () => {
    const { request, answer, press, onSuccess, onFailure } = open();
    act(press);
    await answer(0, refusal);
    act(press);
    await answer(1, undefined);
    request.mockRejectedValueOnce(new Error('broken'));
    await act(async () => press());
    expect(onFailure.mock.calls).toEqual([[refusal], [undefined], [undefined]]);
    expect(onSuccess).not.toHaveBeenCalled();
  });

  it('leads on only from where the press was, and tells everywhere what was done', async () => {
    const front = jest.spyOn(Navigation, 'notePlace');
    const cases: [string, () => void, boolean][] = [
      ['stayed', () => {}, true],
      ['covered the screen', () => front.mockReturnValue(() => false), false],
    ];
    for (const [, meanwhile, leads] of cases) {
      meanwhile();
      const { answer, press, onSuccess, leadOn, tellElsewhere } = open();
      act(press);
      await answer(0, 'saved');
      expect([onSuccess, leadOn, tellElsewhere].map(({ mock }) => mock.calls)).toEqual([
        [['saved']],
        leads ? [['saved']] : [],
        leads ? [] : [['saved']],
      ]);
    }
    front.mockRestore();

    const { answer, press, onSuccess, leadOn, tellElsewhere, unmount } = open();
    act(press);
    unmount();
    await answer(0, 'saved');
    const handlers = [onSuccess, leadOn, tellElsewhere];
    expect(handlers.map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
  });

  it('tells nobody once its person has signed out', async () => {
    await beginSession({ idToken: 'a', refreshToken: 'b' });
    const { answer, press, onSuccess, onFailure } = open();
    act(press);
    leaveSession();
    await answer(0, refusal);
    act(press);
    expect([onSuccess, onFailure].map(({ mock }) => mock.calls)).toEqual([[], []]);
  });
});

describe('usePagedList', () => {
  const open = async () => {
    const { request, answer } = slowServer<Page<string>>();
    const hook = renderHook(
      (search: string) => usePagedList((start, text: string) => request(start, text), [search]),
      { initialProps: 'a' },
    );
    await answer(0, { rows: ['1'], next: 10 });
    const call = (name: 'loadMore' | 'retryMore' | 'reload') =>
      act(() => void hook.result.current[name]());
    const starts = () => request.mock.calls.map(([start]) => start);
    return { ...hook, request, answer, call, starts };
  };

  it('adds each page once, and ends where the server names 0 as the next', async () => {
    const { result, answer, call, starts } = await open();
    const { loadMore } = result.current;
    act(() => [loadMore, loadMore].forEach((again) => again()));
    expect(result.current.more).toBe('loading');
    await answer(1, { rows: ['2'], next: 0 });
    act(loadMore);
    call('loadMore');
    expect(result.current).toMatchObject({ rows: ['1', '2'], more: 'none' });
    call('reload');
    expect(starts()).toEqual([0, 10, 0]);
  });

  it('asks for a failed page again when told to, and not at every scroll', async () => {
    const { result, answer, call, starts } = await open();
    const { loadMore } = result.current;
    act(loadMore);
    await answer(1, refusal);
    call('loadMore');
    act(loadMore);
    expect(result.current).toMatchObject({ rows: ['1'], more: 'failed' });
    call('retryMore');
    await answer(2, { rows: ['2'] });
    expect(result.current.rows).toEqual(['1', '2']);
    expect(starts()).toEqual([0, 10, 10]);
  });

  it.each(['a reload', 'another search'])('drops a page from before %s', async (cause) => {
    const { result, answer, call, rerender } = await open();
    call('loadMore');
    if (cause === 'a reload') call('reload');
    else rerender('b');
    await answer(2, { rows: ['new'], next: 10 });
    await answer(1, { rows: ['late'] });
    expect(result.current).toMatchObject({ rows: ['new'], more: 'waiting' });
  });

  it('keeps its rows and goes on from them after a failed reload', async () => {
    const { result, answer, call } = await open();
    call('reload');
    await answer(1, undefined);
    call('loadMore');
    act(() => result.current.changeRows((rows) => rows.map((row) => `${row} read`)));
    await answer(2, { rows: ['2'] });
    expect(result.current.rows).toEqual(['1 read', '2']);
  });
});
