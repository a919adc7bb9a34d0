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

    public void SetBuffToPocket(int pocketId, MatchContext.PocketBuff buff) => SetBuffsToPockets(new() { [pocketId] = buff });

    public void SetBuffsToPockets(Dictionary<int, MatchContext.PocketBuff> buffs)
    {
        foreach (var (pocketId, buff) in buffs)
        {
            if (!_buffsOnPockets.TryAdd(pocketId, buff))
                throw new InvalidOperationException("Pocket is already occupied");
        }
        onActiveBuffsChanged?.Invoke();
    }

    public BuffType ConsumeBuff(int pocketId)
    {
        var type = GetBuffOnPocket(pocketId);
        _buffsOnPockets.Remove(pocketId);
        onActiveBuffsChanged?.Invoke();
        onBuffConsumed?.Invoke(type);
        return type;
    }

    /// <summary>Those whose time is up go without any effect.</summary>
    public void ConsumeAttempt()
    {
        var count = _buffsOnPockets.Count;
        foreach (var (pocketId, buff) in _buffsOnPockets.ToArray())
        {
            if (buff.attemptsActive <= 1)
                _buffsOnPockets.Remove(pocketId);
            else
                _buffsOnPockets[pocketId] = buff with { attemptsActive = buff.attemptsActive - 1 };
        }
        if (_buffsOnPockets.Count < count)
            onActiveBuffsChanged?.Invoke();
    }
}

public sealed class ClosedPockets
{
    private Dictionary<int, int?> _attemptsTillOpenPockets = [];

    /// <summary>Follows the events of the single pockets, once for all of them.</summary>
    public event Action? onClosedPocketsChanged;
    public event Action<int>? onPocketClosed;
    public event Action<int>? onPocketAutoOpened;
    public event Action<int>? onPocketManualOpened;

    /// <summary>Comes alone, as nothing is to be animated.</summary>
    public event Action? onClosedPocketsChangedImmediate;

    /// <summary>For each closed pocket; none where it doesn't open by itself.</summary>
    public IReadOnlyDictionary<int, int?> attemptsTillOpenPockets => _attemptsTillOpenPockets;

    public bool IsClosed(int pocketId) => _attemptsTillOpenPockets.ContainsKey(pocketId);

    public void AddClosedPockets(IEnumerable<KeyValuePair<int, int?>> attemptsTillOpen)
    {
        foreach (var (pocketId, attempts) in attemptsTillOpen)
        {
            if (!_attemptsTillOpenPockets.TryAdd(pocketId, attempts))
                throw new InvalidOperationException("Pocket requested to close is already closed");
            onPocketClosed?.Invoke(pocketId);
        }
        onClosedPocketsChanged?.Invoke();
    }

    public void OpenPocket(int pocketId)
    {
        if (!_attemptsTillOpenPockets.Remove(pocketId))
            throw new InvalidOperationException("Pocket requested to open is not closed");
        onPocketManualOpened?.Invoke(pocketId);
        onClosedPocketsChanged?.Invoke();
    }

    public void SetClosedPocketsImmediate(IEnumerable<KeyValuePair<int, int?>> attemptsTillOpen)
    {
        _attemptsTillOpenPockets = new(attemptsTillOpen);
        onClosedPocketsChangedImmediate?.Invoke();
    }

    public void ConsumeAttempt()
    {
        var closedCount = _attemptsTillOpenPockets.Count;
        foreach (var (pocketId, attempts) in _attemptsTillOpenPockets.ToArray())
        {
            if (attempts <= 1)
            {
                _attemptsTillOpenPockets.Remove(pocketId);
                onPocketAutoOpened?.Invoke(pocketId);
            }
            else
                _attemptsTillOpenPockets[pocketId] = attempts - 1;
        }
        if (_attemptsTillOpenPockets.Count < closedCount)
            onClosedPocketsChanged?.Invoke();
    }
}
