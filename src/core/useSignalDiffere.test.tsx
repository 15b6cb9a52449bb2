import { renderHook } from '@testing-library/react';
import { ecouter, REHYDRATE } from './store';
import { useSignalDiffere } from './useSignalDiffere';

describe('a burst of edits', () => {
  const signal = jest.fn();
  let taire = () => {};
  beforeEach(() => {
    jest.useFakeTimers();
    signal.mockClear();
    taire = ecouter(REHYDRATE, signal);
  });
  afterEach(() => {
    taire();
    jest.useRealTimers();
  });

  test('is told once, 400 ms after the last edit', () => {
    const { result } = renderHook(() => useSignalDiffere());
    for (let i = 0; i < 3; i++) {
      result.current();
      jest.advanceTimersByTime(100);
    }
    jest.advanceTimersByTime(299);
    expect(signal).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1000);
    expect(signal).toHaveBeenCalledTimes(1);
  });

  test('is told at once when its editor closes, and not again', () => {
    const { result, unmount } = renderHook(() => useSignalDiffere());
    result.current();
    unmount();
    expect(signal).toHaveBeenCalledTimes(1);
    jest.advanceTimersByTime(1000);
    expect(signal).toHaveBeenCalledTimes(1);
  });
});
