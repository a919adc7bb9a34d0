/*
 * The clock cheats run into one another: SetServerTime turns a date into a shift, ShiftServerTime
 * turns the shift into a total offset, and SetServerTimeOffset moves the calendar that all players
 * share and lets each connected one catch up. The rest lists box keys for the cheat menu, matches
 * typed names to keys and offers a call that takes a chosen time.
 */
using System.Collections;

namespace LocalServer.Features;

/// <summary>Tells whether cheats are allowed, and serves those that belong to no feature.</summary>
public sealed class Cheats(LootBoxes.Config lootBoxes, SlotLootBoxes.Config slots) : Feature
{
    private const int MaxYearsOff = 10;

    public override void Fill(Snapshot snapshot) => snapshot.cheats = server.options.allowsCheats
        ? new() { areAllowed = true, lootBoxKeys = [.. lootBoxes.boxes.Keys], slotRewardPresetKeys = [.. slots.presets.Keys] }
        : new() { lootBoxKeys = [], slotRewardPresetKeys = [] };

    [Cheat]
    public void SetServerTime(DateTime dateTime) => ShiftServerTime(dateTime - server.calendar.exactNow);

    [Cheat]
    public void ShiftServerTime(TimeSpan timeOffset)
    {
        // The sum is checked as plain days before the two spans are added, since adding extreme
        // TimeSpans would overflow. From 6 years ahead, 5 more are refused, but 5 back are fine.
        RequireNearby(timeOffset.TotalDays + server.calendar.offset.TotalDays);
        SetServerTimeOffset(server.calendar.offset + timeOffset);
    }

    /// <summary>For all players.</summary>
    [Cheat]
    public void SetServerTimeOffset(TimeSpan timeOffset)
    {
        RequireNearby(timeOffset.TotalDays);
        server.calendar.SetOffset(timeOffset);
        foreach (var player in server.accounts.connected)
            player.CatchUp();
    }

    [Cheat]
    public IEnumerator ExecuteTestRpc(TimeSpan executionTime)
    {
        // Time is measured on the timer and not the calendar, so moving the clock does not cut the
        // wait short. A zero span ends without a single yield.
        var start = server.timer.timestamp;
        while (server.timer.timestamp - start < executionTime)
            yield return null;
    }

    /// <summary>The menu suggests a box by its long name: "SlotBronze" and "LootBoxBronze" both mean "bronze".</summary>
    internal static string? FindKey(IEnumerable<string> keys, string? typed, string prefix) =>
        keys.FirstOrDefault(key => key == typed || string.Equals(prefix + key, typed, StringComparison.OrdinalIgnoreCase));

    private static void RequireNearby(double daysOff) =>
        Require(Math.Abs(daysOff) <= MaxYearsOff * 365.25, $"The clock stays within {MaxYearsOff} years of the real one");
}
