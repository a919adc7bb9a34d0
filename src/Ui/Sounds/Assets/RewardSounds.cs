/*
 * Makes the sounds of cards, boxes, counters and unlocked things. The single cards start from
 * Card, the sound of a card sliding in and landing, and add their own notes or coins around the
 * landing. The two larger unlocks go through Fanfare, which sets a tune and chords to one step,
 * while the counter and the new item share Pop. Times within a method depend on one another, so
 * that runs of notes end where a thump, chord or sparkle begins.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

/// <summary>What is won, opened and unlocked: the rarer, the richer.</summary>
internal static class RewardSounds
{
    public static Wave CommonCard() => Card().Play(Chime, "C5 F5", 0.08f, 0.14f, 0.7f).Room(0.1f, 0.4f);

    public static Wave RareCard() => Card().Play(Chime, "A4 C5 F5+A5", 0.08f, 0.14f).Add(Sparkle(0.35f, 3), 0.3f, 0.25f)
        .Room(0.13f, 0.5f);

    /// <summary>
    /// Notes and strings start at 0.14, just after the knock that Card places at 0.13. The thump
    /// comes at 0.14 too, so it gives weight to the landing.
    /// </summary>
    public static Wave EpicCard() => Card().Add(Thump(0.6f), 0.14f, 0.8f)
        .Play(Strings, "F3+C4+A4 - - - - - - - - - - -", 0.1f, 0.14f, 0.6f)
        .Play(Chime, "F4+A4 C5 F5 A5+C6", 0.09f, 0.14f).Add(Sparkle(0.9f, 5), 0.4f, 0.35f).Room(0.17f, 0.8f);

    public static Wave SoftCurrencyCard() => Card().Add(Coins(0.35f, 9, 2), 0.12f, 0.7f).Play(Chime, "F5", 1, 0.16f, 0.4f)
        .Room(0.08f, 0.35f);

    public static Wave HardCurrencyCard() => Card().Play(Gem, "C6 F6 A6 C7", 0.06f, 0.13f, 0.8f).Room(0.13f, 0.5f);

    /// <summary>Goes on for as long as cards keep coming.</summary>
    public static Wave ResultCards()
    {
        // Sets the loop, the whooshes and the tune at once: 8 * 0.16 = 1.28 seconds, with eight
        // whooshes and eight notes. A change in the number of notes needs the same change in both
        // eights, or the tune no longer fits the loop.
        const float Step = 0.16f;
        var wave = new Wave(8 * Step, isLoop: true);
        for (var card = 0; card < 8; card++)
            wave.Add(Whoosh(0.12f, 900, 2600), card * Step, 0.35f);
        return wave.Play(Marimba, "F4 A4 C5 A4 D5 C5 A4 C5", Step, 0.05f, 0.6f).Room(0.08f, 0.3f);
    }

    public static Wave ItemCounter() => new Wave().Play(Marimba, "C6", 1, gain: 0.6f).Add(TableSounds.Knock(2, 2.2f), gain: 0.5f);

    public static Wave CounterAppear() => new Wave().Add(Pop()).Play(Celesta, "F6", 1, 0.04f, 0.4f).Room(0.08f, 0.3f);

    public static Wave New() => new Wave().Add(Pop(), gain: 0.7f).Play(Celesta, "F5+C6 . A5+F6", 0.08f, 0.04f)
        .Add(Sparkle(0.3f, 7), 0.2f, 0.25f).Room(0.12f, 0.5f);

    /// <summary>
    /// The whoosh falls and the box lands at 0.28, with thump and knock together. The weaker knock
    /// at 0.4 is the box settling.
    /// </summary>
    public static Wave BoxAppear() => new Wave()
        .Add(Whoosh(0.3f, 1500, 350, 0.8f), gain: 0.5f).Add(Thump(0.4f, 120), 0.28f, 1.1f).Add(TableSounds.Knock(1, 0.55f), 0.28f, 0.9f)
        .Add(TableSounds.Knock(2, 0.6f), 0.4f, 0.35f).Play(Chime, "F4+C5", 1, 0.34f, 0.4f).Room(0.12f, 0.5f);

    public static Wave BoxOpening()
    {
        // The moment the lid gives. Eight marimba notes, Opens / 8 apart, climb towards it: the
        // last starts at about 0.83, and the next step would be 0.95, where thump, chord and
        // sparkle come in together.
        const float Opens = 0.95f;
        return new Wave()
            .Add(TableSounds.Knock(1, 1.4f), gain: 0.6f).Add(TableSounds.Knock(2, 0.9f), 0.09f, 0.5f)
            .Add(Whoosh(Opens, 250, 3200, 0.97f), gain: 0.55f).Play(Marimba, "F3 A3 C4 F4 A4 C5 F5 A5", Opens / 8, gain: 0.4f)
            .Add(Thump(0.6f), Opens, 0.9f).Play(Chime, "F4+A4+C5+F5+A5", 1, Opens, 0.7f).Add(Sparkle(1, 8), Opens, 0.4f)
            .Room(0.17f, 0.8f);
    }

    /// <summary>
    /// Six notes, 0.06 apart, end with one at 0.3, so the chime at 0.36 falls on the next step of
    /// the run.
    /// </summary>
    public static Wave CueParameter() => new Wave()
        .Add(Wave.Glide(0.4f, 220, 700).Swell(0.8f), gain: 0.25f).Play(Marimba, "F4 G4 A4 C5 D5 F5", 0.06f)
        .Play(Chime, "F5+A5", 1, 0.36f, 0.6f).Room(0.1f, 0.4f);

    public static Wave UnlockClub() => Fanfare("F4+A4 . C5 F5 - A5 - F5+A5+C6 - - -", "F3+C4 - - Bb3+D4 - C4+G4 - F3+C4+F4+A4 - - - - -", 10);

    public static Wave UnlockCue() => new Wave()
        .Add(Whoosh(0.4f, 500, 3000, 0.9f), gain: 0.5f).Add(Thump(0.4f, 140), 0.36f, 0.7f)
        .Play(Chime, "D5+F5 A5+D6", 0.12f, 0.36f).Add(Sparkle(0.5f, 11), 0.45f, 0.3f).Room(0.14f, 0.6f);

    public static Wave UnlockPass() => Fanfare("C5 C5 C5+F5 - A5 - C6+F6 - - - -", "F3+A3 - - D4+F4 - Bb3+D4 - C4+F4+A4 - - - - -", 12);

    public static Wave CollectionRank() => new Wave().Add(Thump(0.4f), gain: 0.6f)
        .Play(Chime, "F4+C5 A4+D5 C5+F5 F5+A5", 0.11f).Add(Sparkle(0.6f, 13), 0.4f, 0.3f).Room(0.14f, 0.6f);

    public static Wave EnergyRecharge() => new Wave()
        .Add(Wave.Glide(0.6f, 150, 900).Drive(2).LowPass(1800).Swell(0.9f), gain: 0.25f).Play(Celesta, "F5 A5 C6 F6", 0.13f, 0.12f)
        .Room(0.12f, 0.5f);

    /// <summary>
    /// The second thump and the sparkle come at 7 * 0.15 = 1.05, the eighth step. The chords passed
    /// in must reach their last chord on that step, as both callers' do; take only picks the
    /// sparkle.
    /// </summary>
    private static Wave Fanfare(string tune, string chords, int take)
    {
        const float Step = 0.15f;
        return new Wave().Add(Thump(0.6f), gain: 0.9f)
            .Play(Chime, tune, Step).Play(Celesta, tune, Step, gain: 0.4f).Play(Strings, chords, Step, gain: 0.7f)
            .Add(Thump(0.7f), 7 * Step, 0.8f).Add(Sparkle(1.3f, take), 7 * Step, 0.3f).Room(0.17f, 0.9f);
    }

    /// <summary>
    /// The knock at 0.13 comes before the 0.18 seconds of the whoosh are over, so slide and landing
    /// run into each other.
    /// </summary>
    private static Wave Card() => new Wave().Add(Whoosh(0.18f, 700, 2800, 0.7f), gain: 0.5f).Add(TableSounds.Knock(5, 1.3f), 0.13f, 0.3f);

    private static Wave Pop() => Wave.Glide(0.06f, 300, 820).Swell(0.5f);
}
