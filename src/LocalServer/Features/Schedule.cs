namespace LocalServer.Features;

/// <summary>Something that recurs for ever. Each occurrence has an index, and ends a pause before the next one starts.</summary>
/// <param name="firstStartUtc">Of the occurrence 0; there are earlier ones too.</param>
public sealed record Schedule(DateTime firstStartUtc, TimeSpan period, TimeSpan pause)
{
    public bool isSound => firstStartUtc.Kind == DateTimeKind.Utc && pause >= TimeSpan.Zero && pause < period;

    public DateTime GetStart(int index) => firstStartUtc + index * period;

    public DateTime GetFinish(int index) => GetStart(index + 1) - pause;

    /// <summary>The one that started last.</summary>
    public int GetIndex(DateTime time) => (int)Math.Floor((time - firstStartUtc) / period);

    public int? FindRunning(DateTime time) => GetIndex(time) is var index && time < GetFinish(index) ? index : null;
}

/// <summary>Keeps a feature from opening for now, whatever the player has reached.</summary>
public interface IHoldsBack<TFeature>
{
    bool isHoldingBack { get; }
}
