/*
 * Makes the sounds from the search for an opponent to the panels after the match. Most are chains
 * that place a whoosh or thump first and let notes follow it. Searching and the counters use Ticks
 * instead, which calls a function with the index of each tick, so the index can choose pitch, note
 * or take.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

/// <summary>On the way into a match and out of it.</summary>
internal static class SearchSounds
{
    public static Wave Start() => new Wave()
        .Add(Whoosh(0.7f, 300, 2200, 0.7f), gain: 0.6f).Play(ElectricPiano, "F3+C4 - A4 - C5+F5 - - -", 0.14f, 0.1f).Room(0.14f, 0.6f);

    /// <summary>Faces pass by.</summary>
    public static Wave Searching()
    {
        // Loop, ticks and tune share this step: 16 * 0.15 = 2.4 seconds, with sixteen ticks and
        // sixteen steps in the tune, rests included. Keep the three counts equal.
        const float Step = 0.15f;
        var wave = new Wave(16 * Step, isLoop: true);
        // Every fourth knock is lower, 1.5 against 1.9, and marks the beat. The index is also the
        // take, so the knocks vary.
        return wave.Add(Ticks(i => TableSounds.Knock(i, i % 4 == 0 ? 1.5f : 1.9f), 16, Step), gain: 0.5f)
            .Play(Marimba, "F3 . C4 . A3 . C4 . D3 . A3 . F3 . C4 .", Step, gain: 0.55f).Room(0.08f, 0.4f);
    }

    public static Wave Found() => new Wave()
        .Add(Thump(0.3f, 160), gain: 0.7f).Play(Chime, "C5 F5+A5", 0.11f).Play(Marimba, "C4 F4", 0.11f, gain: 0.7f).Room(0.13f, 0.55f);

    public static Wave VersusAppear() => new Wave()
        .Add(Whoosh(0.32f, 400, 2600, 0.95f), gain: 0.7f).Add(Thump(0.8f, 120), 0.3f, 1.2f)
        .Play(Strings, "D3+A3+D4+F4", 1.1f, 0.3f, 0.5f).Play(Chime, "D4+A4+D5", 1, 0.3f, 0.6f).Room(0.16f, 0.7f);

    public static Wave RewardPanelAppear() => new Wave()
        .Add(Whoosh(0.25f, 600, 2400), gain: 0.5f).Add(Coins(0.22f, 5, 5), 0.15f, 0.5f).Play(Chime, "F5", 1, 0.2f, 0.5f).Room(0.1f, 0.4f);

    /// <summary>
    /// The third pair of notes leads to the full chord at 6 * 0.1 = 0.6, where the second chord of
    /// the strings and the sparkle start as well.
    /// </summary>
    public static Wave WinnerAppear() => new Wave()
        .Add(Thump(0.5f), gain: 0.8f).Play(Chime, "F4+C5 . A4+F5 . C5+A5 . F5+A5+C6 - - -", 0.1f)
        .Play(Strings, "F3+C4 - - - - - F3+C4+F4+A4 - - - - - - - - -", 0.1f, gain: 0.6f).Add(Sparkle(0.9f, 4), 0.6f, 0.25f)
        .Room(0.16f, 0.8f);

    public static Wave PanelsAppear() => new Wave()
        .Add(Whoosh(0.22f, 500, 1800), gain: 0.5f).Add(Whoosh(0.22f, 650, 2300), 0.13f, 0.5f)
        .Play(Marimba, "F4 A4 C5", 0.1f, 0.12f, 0.6f).Room(0.08f, 0.3f);

    public static Wave AssistantBonus() => new Wave().Play(Celesta, "A5 C6 D6 F6", 0.065f).Add(Sparkle(0.4f, 6), 0.2f, 0.3f)
        .Room(0.14f, 0.5f);

    /// <summary>
    /// Ticks 0 and 4 play F5 and the rest C5, so the eight ticks fall into two groups of four.
    /// </summary>
    public static Wave RatingCounter() => Ticks(static i => new Wave().Play(Marimba, i % 4 == 0 ? "F5" : "C5", 1).Add(TableSounds.Knock(i, 2.4f), gain: 0.4f), 8, 0.075f);

    public static Wave SoftCurrencyCounter() => Ticks(Coin, 8, 0.07f);

    /// <summary>
    /// The remainder walks through the four notes and starts again: tick 5 gives index 1, A6. Eight
    /// ticks play the figure twice.
    /// </summary>
    public static Wave HardCurrencyCounter() => Ticks(static i => Gem(Notes.GetPitch(new[] { "F6", "A6", "C7", "A6" }[i % 4]), 0), 8, 0.085f);
}
