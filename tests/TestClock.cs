/// <summary>Stands still until it is moved.</summary>
public sealed class TestClock : TimeProvider
{
    /// <summary>A Wednesday, far from the turn of any day or week.</summary>
    private DateTimeOffset _now = new(2027, 1, 6, 10, 0, 0, TimeSpan.Zero);

    private long _timestamp;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => _now;

    public override long GetTimestamp() => _timestamp;

    public void Advance(TimeSpan time)
    {
        _timestamp += time.Ticks;
        _now += time;
    }

    /// <summary>Sets the date alone, so that no connection times out.</summary>
    public void Jump(TimeSpan time) => _now += time;
}
