namespace Common.Logic.Player.SlotLootBoxes;

public static class Helpers
{
    /// <summary>The gems that open a box at once: one for each stretch of time that is begun, and none for the last moments.</summary>
    public static long GetOpenNowPrice(TimeSpan timePerHardSkip, TimeSpan timeLeft, TimeSpan freeOpenTime) =>
        timeLeft < freeOpenTime ? 0 : (long)Math.Ceiling(timeLeft.TotalMilliseconds / timePerHardSkip.TotalMilliseconds);
}
