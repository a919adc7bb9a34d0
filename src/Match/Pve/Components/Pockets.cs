using Common.Core.Pve.Api;

namespace Common.Core.Pve.Rules;

/// <summary>At most one on a pocket; the first object ball that falls there takes it.</summary>
public sealed class ActivePocketBuffs
{
    private readonly Dictionary<int, MatchContext.PocketBuff> _buffsOnPockets = [];

    public event Action? onActiveBuffsChanged;
    public event Action<BuffType>? onBuffConsumed;

    public bool HasBuffOnPocket(int pocketId) => _buffsOnPockets.ContainsKey(pocketId);

    public BuffType GetBuffOnPocket(int pocketId) => _buffsOnPockets[pocketId].type;

    public BuffType[] GetActiveBuffs() => [.. _buffsOnPockets.Values.Select(buff => buff.type)];

    public void SetBuffToPocket(int pocketId, MatchContext.PocketBuff buff)
    {
        if (!_buffsOnPockets.TryAdd(pocketId, buff))
            throw new InvalidOperationException("Pocket is already occupied");
        onActiveBuffsChanged?.Invoke();
    }

    public BuffType ConsumeBuff(int pocketId)
    {
        var type = GetBuffOnPocket(pocketId);
        Remove(pocketId);
        onBuffConsumed?.Invoke(type);
        return type;
    }

    /// <summary>Those whose time is up go without any effect.</summary>
    public void ConsumeAttempt()
    {
        foreach (var (pocketId, buff) in _buffsOnPockets.ToArray())
        {
            if (buff.attemptsActive <= 1)
                Remove(pocketId);
            else
                _buffsOnPockets[pocketId] = buff with { attemptsActive = buff.attemptsActive - 1 };
        }
    }

    private void Remove(int pocketId)
    {
        _buffsOnPockets.Remove(pocketId);
        onActiveBuffsChanged?.Invoke();
    }
}

public sealed class ClosedPockets
{
    private Dictionary<int, int?> _attemptsTillOpenPockets = [];

    /// <summary>After every change, whichever of the other events tells how it is to be shown.</summary>
    public event Action? onClosedPocketsChanged;
    public event Action<int>? onPocketClosed;
    public event Action<int>? onPocketAutoOpened;
    public event Action<int>? onPocketManualOpened;
    public event Action? onClosedPocketsChangedImmediate;

    /// <summary>For each closed pocket; none where it doesn't open by itself.</summary>
    public IReadOnlyDictionary<int, int?> attemptsTillOpenPockets => _attemptsTillOpenPockets;

    public bool IsClosed(int pocketId) => _attemptsTillOpenPockets.ContainsKey(pocketId);

    public void ClosePocket(int pocketId, int? attemptsDuration)
    {
        if (!_attemptsTillOpenPockets.TryAdd(pocketId, attemptsDuration))
            throw new InvalidOperationException("Pocket requested to close is already closed");
        onPocketClosed?.Invoke(pocketId);
        onClosedPocketsChanged?.Invoke();
    }

    public void OpenPocket(int pocketId) => Open(pocketId, onPocketManualOpened);

    public void SetClosedPocketsImmediate(IEnumerable<KeyValuePair<int, int?>> attemptsTillOpen)
    {
        _attemptsTillOpenPockets = new(attemptsTillOpen);
        onClosedPocketsChangedImmediate?.Invoke();
        onClosedPocketsChanged?.Invoke();
    }

    public void ConsumeAttempt()
    {
        foreach (var (pocketId, attempts) in _attemptsTillOpenPockets.ToArray())
        {
            if (attempts <= 1)
                Open(pocketId, onPocketAutoOpened);
            else
                _attemptsTillOpenPockets[pocketId] = attempts - 1;
        }
    }

    private void Open(int pocketId, Action<int>? opened)
    {
        if (!_attemptsTillOpenPockets.Remove(pocketId))
            throw new InvalidOperationException("Pocket requested to open is not closed");
        opened?.Invoke(pocketId);
        onClosedPocketsChanged?.Invoke();
    }
}
