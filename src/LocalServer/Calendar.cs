namespace LocalServer;

/// <summary>The date that features go by. It can be moved; tokens, pings and running matches keep the real clock.</summary>
public sealed class Calendar
{
    private readonly TimeProvider _clock;
    private readonly Database _database;

    internal Calendar(TimeProvider clock, Database database)
    {
        (_clock, _database) = (clock, database);
        database.Execute($"CREATE TABLE IF NOT EXISTS calendar (id INTEGER PRIMARY KEY, offset_ticks INTEGER NOT NULL)");
        ReadOffset();
    }

    public TimeSpan offset { get; private set; }
    public DateTime exactNow => _clock.GetUtcNow().UtcDateTime + offset;

    public DateTime now
    {
        get
        {
            var exact = exactNow;
            return exact.AddTicks(-(exact.Ticks % TimeSpan.TicksPerSecond));
        }
    }

    /// <summary>Periods follow each other without a gap; weeks end on Monday at midnight.</summary>
    public static DateTime GetEndOfPeriod(DateTime time, TimeSpan period) => time.AddTicks(period.Ticks - time.Ticks % period.Ticks);

    public void SetOffset(TimeSpan value)
    {
        _database.Execute($"REPLACE INTO calendar VALUES (1, {value.Ticks})");
        offset = value;
    }

    internal void ReadOffset() => offset = new TimeSpan(_database.Query<long>($"SELECT offset_ticks FROM calendar").FirstOrDefault());
}
