/*
 * Makes the sounds of a match: turns, fouls, the countdown, streaks, fireworks and the club behind
 * it all. Most methods are a single chain that layers tunes and effects; the private helpers make
 * the parts that repeat, such as ticks, bursts and voices. Countdown, FireworksLoop and Club are
 * loops of fixed length, and what is placed in them is timed against that length. Random
 * generators get fixed seeds, so chance shapes a sound but it comes out alike each time.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Assets.Effects;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

/// <summary>What the match says to the players. Good news rises, bad news falls.</summary>
internal static class MatchSounds
{
    public static Wave PlayerTurn() => new Wave()
        .Play(Chime, "A4 C5 F5", 0.095f).Play(Marimba, "A4 C5 F5", 0.095f, gain: 0.5f).Room(0.12f, 0.5f);

    public static Wave OpponentTurn() => new Wave().Play(Marimba, "C5 A4", 0.12f).Play(ElectricPiano, "C4 A3", 0.12f, gain: 0.5f)
        .LowPass(2200).Room(0.1f, 0.4f);

    public static Wave BallTypeDefined() => new Wave()
        .Add(TableSounds.Knock(1), gain: 0.4f).Play(Chime, "D5+A5 . F5+C6", 0.09f, 0.02f).Room(0.12f, 0.5f);

    public static Wave Foul() => new Wave()
        .Add(Thump(0.3f, 110), gain: 0.5f)
        .Play(ElectricPiano, "F4+A4 . D4+F4 - - -", 0.12f).Play(Marimba, "F3 . D3", 0.12f, gain: 0.9f)
        .LowPass(1700).Room(0.1f, 0.5f);

    /// <summary>A clock for the last seconds of a turn.</summary>
    public static Wave Countdown()
    {
        const int Seconds = 10;
        // The loop is as long as the ticks fill: the last one starts at 9.5, and the next strong
        // tick is the one at 0 when the loop starts over.
        var wave = new Wave(Seconds, isLoop: true);
        // Each second has a strong tick on the beat and a lower one, at 0.55 of the gain, halfway
        // through.
        for (var second = 0; second < Seconds; second++)
            wave.Add(Tick(1), second).Add(Tick(0.78f), second + 0.5f, 0.55f);
        return wave;
    }

    public static Wave InARow() => new Wave()
        .Play(Chime, "F4 A4 C5 F5 A5+C6", 0.07f).Add(Sparkle(0.5f), 0.28f, 0.25f).Room(0.14f, 0.6f);

    public static Wave DenialWinner() => new Wave()
        .Add(Thump(0.6f), gain: 0.9f).Play(Strings, "D3+A3+D4 - - - F3+C4+F4+A4 - - - - - - -", 0.12f, gain: 0.7f)
        .Play(Chime, "D5 . . . A5+C6", 0.12f).Room(0.15f, 0.7f);

    /// <summary>
    /// The glide and the whoosh rise together, and the burst comes at 0.8, just as the whoosh ends.
    /// </summary>
    public static Wave FireworksStart() => new Wave()
        .Add(Wave.Glide(0.75f, 650, 2100).Swell(0.8f), gain: 0.1f)
        .Add(Whoosh(0.8f, 900, 4200, 0.85f), gain: 0.3f)
        .Add(Firework(3), 0.8f).Room(0.1f, 0.7f);

    public static Wave FireworksLoop()
    {
        var wave = new Wave(5, isLoop: true);
        // The start time also picks the take, so the bursts differ: 0.75 gives (int)7.5 = 7 and
        // 2.25 gives 22. Moving a burst can therefore change its sound as well as its place.
        foreach (var (at, gain) in new[] { (0, 1), (0.75f, 0.6f), (1.3f, 0.85f), (2.25f, 0.7f), (2.6f, 1), (3.55f, 0.65f), (4.1f, 0.9f) })
            wave.Add(Firework((int)(at * 10)), at, gain);
        return wave.Room(0.12f, 0.8f);
    }

    public static Wave WrongTap() => new Wave().Play(Marimba, "A2+F3 A2+F3", 0.085f).LowPass(1100);

    public static Wave TokensIntoButton() => new Wave()
        .Add(Coins(0.12f, 3), gain: 0.7f).Play(Celesta, "C6 F6", 0.06f, 0.02f, 0.7f).Room(0.08f, 0.3f);

    public static Wave BullsEyeCircle(int circle)
    {
        // One chord for each circle, rising with it. The index isn't checked, so circle must be 0
        // to 4; SoundAssets asks for five takes to match, and the two counts must change together.
        string[] chords = ["F4+A4", "G4+C5", "A4+D5", "C5+F5", "F5+A5+C6"];
        // The sparkle grows with the circle: 0.05 seconds for circle 0 and 0.15 * 4 + 0.05 = 0.65
        // for circle 4.
        return new Wave().Add(Thump(0.2f, 170), gain: 0.5f).Play(Chime, chords[circle], 1)
            .Add(Sparkle(0.15f * circle + 0.05f, circle), 0.05f, 0.25f).Room(0.12f, 0.5f);
    }

    /// <summary>People far off, glasses, a lamp that hums: an evening in a club.</summary>
    public static Wave Club()
    {
        const float Seconds = 16;
        var wave = new Wave(Seconds, isLoop: true);
        // One generator serves voices, glasses and balls in turn. An extra draw anywhere changes
        // everything drawn after it.
        var random = new Random(1);
        for (var voice = 0; voice < 5; voice++)
            wave.Add(Murmur(Seconds, random), gain: 0.5f);
        for (var glass = 0; glass < 3; glass++)
            wave.Add(Gem(2600 + 900 * random.NextSingle(), 0).LowPass(3500), Seconds * random.NextSingle(), 0.02f);
        for (var ball = 0; ball < 4; ball++)
            wave.Add(TableSounds.HitBall(random.Next()).LowPass(1500), Seconds * random.NextSingle(), 0.12f);
        return wave.Add(Wave.Noise(Seconds, 1, isLoop: true).LowPass(220), gain: 0.12f).LowPass(1700).Room(0.3f, 1.1f);
    }

    /// <summary>
    /// Both ticks of the countdown use the same take, so only pitch tells them apart: 2.1 for the
    /// strong one, about 1.64 for the weak.
    /// </summary>
    private static Wave Tick(float pitch) => TableSounds.Knock(2, 2.1f * pitch);

    private static Wave Firework(int take)
    {
        var wave = new Wave().Add(Explosion(0.9f, take));
        var random = new Random(take);
        // embers crackle on
        for (var ember = 0; ember < 45; ember++)
        {
            // The power crowds the embers towards the burst: a draw of 0.25 gives 0.12 + 1.5 *
            // 0.125 = 0.31, not 0.5. Times stay below 1.62, so the gain of 0.5 * (1.7 - at) fades
            // from 0.79 to 0.04 and never turns negative.
            var at = 0.12f + 1.5f * MathF.Pow(random.NextSingle(), 1.5f);
            wave.Add(Wave.Noise(0.006f, random.Next()).BandPass(2000 + 4000 * random.NextSingle()).Decay(0.006f), at, 0.5f * (1.7f - at));
        }
        return wave;
    }

    /// <summary>Syllables without words.</summary>
    private static Wave Murmur(float seconds, Random random)
    {
        var voice = new Wave(seconds, isLoop: true);
        // Syllables start 0.14 to 0.26 seconds apart. The first one waits for up to a second, so
        // the voices of Club don't all begin at once.
        for (var at = random.NextSingle(); at < seconds; at += 0.14f + 0.12f * random.NextSingle())
        {
            // About three syllables in ten come after a pause for breath of up to 1.2 seconds.
            if (random.NextSingle() < 0.3f)
                at += 1.2f * random.NextSingle();
            // Each syllable is noise in a band centred anywhere from 330 to 660, which gives the
            // voice its changing vowels.
            var throat = Wave.Noise(0.22f, random.Next()).BandPass(330 + 330 * random.NextSingle(), 5);
            voice.Add(throat.Swell(0.3f), at, 0.4f + 0.6f * random.NextSingle());
        }
        return voice;
    }
}
