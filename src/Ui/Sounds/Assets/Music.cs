/*
 * Writes out the four pieces of music as text and renders them to samples. Each piece is one
 * chain: a Band is set up, parts are played into it one after another, and Room and Master come
 * last, with Master giving the float array that SoundAssets puts into a clip. A string is one bar
 * of eight steps parted by spaces: notes joined by a plus sound together, a dash takes up a step
 * without a new note, and a dot is a rest. The nested Drums class supplies strokes in the same
 * form as the pitched instruments, so Play takes both.
 */
using Common.Sounds.Synthesis;
using static Common.Sounds.Synthesis.Instruments;

namespace Common.Sounds.Assets;

/// <summary>A late evening in the club. Everything is in F, as all chimes of the game are.</summary>
internal static class Music
{
    /// <summary>
    /// A whole bar of rests, eight steps like any other bar. It keeps a silent bar's place in a
    /// part, so the bars after it still fall on their chords.
    /// </summary>
    private const string Silence = ". . . . . . . .";

    /// <summary>
    /// The 16 given to Band is the number of bars written for each pitched part, so a bar added to
    /// one part has to be added to the others and to that number. Bars at the same place in the
    /// lists belong together: in the first, the piano chord A3+C4+E4+G4 stands over F2 in the bass.
    /// The drum parts are patterns of only one or two bars. The last bass bar ends on E2, a
    /// semitone below the F2 that opens the piece, so it leads back to the start.
    /// </summary>
    public static float[] Lobby() => new Band(84, 16, 0.24f)
        .Play(ElectricPiano, 0.5f, 0,
            "A3+C4+E4+G4 - - E4+G4 - - - .", "A3+C4+E4+G4 - - - - - D4+G4 -",
            "F3+A3+C4+E4 - - C4+E4 - - - .", "F3+A3+C4+E4 - - - - - A3+E4 -",
            "F3+A3+C4+D4 - - C4+D4 - - - .", "F3+A3+C4+D4 - - - - - C4+F4 -",
            "F3+A3+Bb3+D4 - - Bb3+D4 - - - .", "F3+A3+Bb3+D4 - - - G3+Bb3+C4+F4 - - -",
            "G3+C4+E4+A4 - - E4+A4 - - - .", "F3+A3+C4+E4 - - - - - C4+E4 -",
            "F3+A3+Bb3+D4 - - Bb3+D4 - - - .", "G3+Bb3+D4+F4 - - - - - Bb3+F4 -",
            "A3+C4+E4+G4 - - E4+G4 - - - .", "F3+A3+C4+D4 - - - - - A3+D4 -",
            "F3+A3+Bb3+D4 - - Bb3+D4 - - - .", "G3+Bb3+D4+F4 - - - G3+Bb3+C4+E4 - - -")
        .Sway(0.35f, 4)
        .Play(Strings, 0.16f, 0,
            "F3+C4+E4 - - - - - - -", "F3+C4+G4 - - - - - - -", "F3+A3+E4 - - - - - - -", "F3+C4+E4 - - - - - - -",
            "F3+A3+D4 - - - - - - -", "F3+C4+D4 - - - - - - -", "F3+Bb3+D4 - - - - - - -", "F3+Bb3+D4 - - - G3+Bb3+C4 - - -",
            "G3+C4+E4 - - - - - - -", "F3+A3+E4 - - - - - - -", "F3+Bb3+D4 - - - - - - -", "F3+Bb3+D4 - - - - - - -",
            "F3+C4+E4 - - - - - - -", "F3+A3+D4 - - - - - - -", "F3+Bb3+D4 - - - - - - -", "G3+Bb3+D4 - - - G3+Bb3+C4 - - -")
        .Play(Bass, 0.42f, 0,
            "F2 - - - - . C2 -", "F2 - - - - - E2 -", "D2 - - - - . A2 -", "D2 - - - - - C2 -",
            "Bb1 - - - - . F2 -", "Bb1 - - - - - A1 -", "G1 - - - - . D2 -", "C2 - - - C2 - E2 -",
            "A1 - - - - . E2 -", "D2 - - - - - C2 -", "G1 - - - - . D2 -", "C2 - - - - - G2 -",
            "F2 - - - - . C2 -", "Bb1 - - - - - F2 -", "G1 - - - - . D2 -", "C2 - - - C2 - E2 -")
        .Play(Vibraphone, 0.34f, 0.35f,
            "A4 - - C5 - - D5 -", "C5 - - - - . . .", "A4 - - G4 - - F4 -", "A4 - - - - . . .",
            "D5 - - C5 - - A4 -", "F5 - - D5 - - - .", "C5 - D5 - A4 - - -", "G4 - - - . . . .",
            Silence, ". . . . C5 - D5 -", "F5 - - D5 - - C5 -", "D5 - - - - . . .",
            ". . A4 - C5 - G5 -", "F5 - - - D5 - C5 -", "A4 - - Bb4 - - D5 -", "C5 - - - . . . .")
        .Play(Drums.Brush, 0.2f, -0.3f, "C4 . C4 C4 C4 . C4 .", "C4 . C4 C4 C4 . C4 C4")
        .Play(Drums.Tap, 0.14f, -0.2f, ". . C4 . . . C4 .")
        .Play(Drums.Kick, 0.26f, 0, "C4 . . . . C4 . .", "C4 . . . C4 . . .")
        .Room(0.2f, 1.3f).Master();

    /// <summary>Leaves room to think.</summary>
    public static float[] Match() => new Band(70, 16, 0.2f)
        .Play(ElectricPiano, 0.5f, 0,
            "F3+A3+C4+E4 - - - - - - -", "A3+E4 - - - C4+G4 - - -", "F3+A3+C4+D4 - - - - - - -", "A3+D4 - - - C4+F4 - - -",
            "F3+A3+Bb3+D4 - - - - - - -", "Bb3+D4 - - - A3+F4 - - -", "E3+G3+C4+D4 - - - - - - -", "G3+C4 - - - E3+Bb3+D4 - - -",
            "A3+C4+E4+G4 - - - - - - -", "C4+G4 - - - A3+E4 - - -", "F3+A3+C4+E4 - - - - - - -", "A3+E4 - - - C4+F4 - - -",
            "F3+A3+C4+D4 - - - - - - -", "F3+A3+Bb3+D4 - - - - - - -", "G3+Bb3+D4+F4 - - - - - - -", "G3+Bb3+C4+E4 - - - - - - -")
        .Sway(0.4f, 3)
        .Play(Strings, 0.16f, 0,
            "F3+A3+E4 - - - - - - -", "F3+C4+E4 - - - - - - -", "F3+A3+D4 - - - - - - -", "F3+C4+D4 - - - - - - -",
            "F3+Bb3+D4 - - - - - - -", "F3+A3+D4 - - - - - - -", "G3+C4+D4 - - - - - - -", "E3+Bb3+D4 - - - - - - -",
            "F3+C4+E4 - - - - - - -", "A3+C4+G4 - - - - - - -", "F3+A3+E4 - - - - - - -", "F3+C4+E4 - - - - - - -",
            "F3+A3+D4 - - - - - - -", "F3+Bb3+D4 - - - - - - -", "G3+Bb3+D4 - - - - - - -", "G3+Bb3+E4 - - - - - - -")
        .Play(Bass, 0.4f, 0,
            "D2 - - - - - - .", "D2 - - - - - A1 -", "Bb1 - - - - - - .", "Bb1 - - - - - F2 -",
            "G1 - - - - - - .", "G1 - - - - - D2 -", "C2 - - - - - - .", "C2 - - - - - G1 -",
            "F2 - - - - - - .", "F2 - - - - - E2 -", "D2 - - - - - - .", "D2 - - - - - C2 -",
            "Bb1 - - - - - - .", "G1 - - - - - - .", "C2 - - - - - - .", "C2 - - - - - E2 -")
        .Play(Vibraphone, 0.22f, 0.4f,
            Silence, ". . . . A4 - - -", Silence, ". . F5 - D5 - - -", Silence, ". . . . D5 - C5 -", Silence, Silence,
            Silence, ". . . . C5 - G4 -", Silence, ". . A4 - C5 - - -", Silence, ". . . . F5 - D5 -", "C5 - - - - - - -", Silence)
        .Play(Drums.Brush, 0.16f, -0.3f, "C4 . C4 . C4 . C4 C4", "C4 . C4 . C4 . C4 .")
        .Play(Drums.Kick, 0.22f, 0, "C4 . . . . . . .")
        .Room(0.26f, 1.6f).Master();

    /// <summary>
    /// Half as long as Lobby and Match, with eight bars to each pitched part and 8 given to Band to
    /// match. It has no strings. The dots after the piano chords cut them short, which leaves gaps
    /// for the drums, while the bass strikes four or more notes in a bar. Here too E2 at the end
    /// leads up to the F2 of the first bar.
    /// </summary>
    public static float[] Win() => new Band(104, 8, 0.16f)
        .Play(ElectricPiano, 0.5f, 0,
            "A3+C4+E4+G4 - . A3+C4+E4+G4 - . C4+G4 .", "A3+C4+D4+F4 - . A3+C4+D4+F4 - - - .",
            "F3+A3+C4+D4 - . F3+A3+C4+D4 - . C4+F4 .", "G3+Bb3+D4+F4 - . G3+Bb3+D4+E4 - - - .",
            "A3+C4+E4+G4 - . A3+C4+E4+G4 - . C4+G4 .", "F3+A3+C4+E4 - . F3+A3+C4+E4 - - - .",
            "F3+A3+Bb3+D4 - . F3+A3+Bb3+D4 - . Bb3+F4 .", "G3+Bb3+D4+F4 - . G3+Bb3+C4+E4 - - - .")
        .Sway(0.3f, 4)
        .Play(Bass, 0.42f, 0,
            "F2 - - C2 F2 - C2 -", "F2 - - C2 F2 - A1 -", "Bb1 - - F2 Bb1 - F2 -", "C2 - - G2 C2 - E2 -",
            "F2 - - C2 F2 - C2 -", "D2 - - A1 D2 - A1 -", "G1 - - D2 G1 - D2 -", "C2 - - G2 C2 - E2 -")
        .Play(Vibraphone, 0.4f, 0.3f,
            "C5 - A4 C5 - D5 - -", "F5 - - - C5 - - .", "D5 - C5 D5 - F5 - -", "G5 - - - - . . .",
            "A5 - G5 F5 - D5 - -", "C5 - - D5 - - - .", "F5 - D5 C5 - A4 - -", "C5 - - - - - . .")
        .Play(Drums.Brush, 0.2f, -0.3f, "C4 C4 C4 C4 C4 C4 C4 C4")
        .Play(Drums.Tap, 0.18f, -0.2f, ". . C4 . . . C4 .", ". . C4 . . C4 . C4")
        .Play(Drums.Kick, 0.3f, 0, "C4 . . C4 C4 . . .")
        .Room(0.18f, 1.1f).Master();

    /// <summary>
    /// Eight bars as in Win, but thinner: there are no strings, and a brush on two steps of the bar
    /// is all the percussion. The bass holds one note through each bar until the last, where C2
    /// moves to E2 and so closes the phrase. The bars must still have eight steps, rests included,
    /// or the melody slips against the chords.
    /// </summary>
    public static float[] Lose() => new Band(66, 8, 0.2f)
        .Play(ElectricPiano, 0.5f, 0,
            "F3+A3+C4+E4 - - - A3+E4 - - -", "F3+A3+Bb3+D4 - - - Bb3+D4 - - -",
            "F3+A3+C4+D4 - - - C4+F4 - - -", "G3+C4+E4 - - - G3+C4+D4 - - -",
            "F3+A3+C4+E4 - - - A3+E4 - - -", "F3+A3+Bb3+D4 - - - Bb3+F4 - - -",
            "F3+A3+C4+D4 - - - - - - -", "G3+Bb3+D4+F4 - - - G3+Bb3+C4+E4 - - -")
        .Sway(0.4f, 3)
        .Play(Bass, 0.4f, 0,
            "D2 - - - - - - .", "G1 - - - - - - .", "Bb1 - - - - - - .", "A1 - - - - - - .",
            "D2 - - - - - - .", "G1 - - - - - - .", "Bb1 - - - - - - .", "C2 - - - - - E2 -")
        .Play(Vibraphone, 0.3f, 0.3f,
            "A4 - - - C5 - - -", "D5 - - - - - C5 -", "A4 - - - F4 - - -", "G4 - - - - . . .",
            "A4 - - - C5 - - -", "F5 - - - - - D5 -", "C5 - - - A4 - - -", "C5 - - - - . . .")
        .Play(Drums.Brush, 0.13f, -0.3f, "C4 . . . C4 . . .")
        .Room(0.3f, 1.8f).Master();

    /// <summary>They have no pitch: any note is a stroke.</summary>
    private static class Drums
    {
        /// <summary>
        /// The arguments are there only to fit the form of an instrument. Length and seed are
        /// fixed, so a stroke is the same however many dashes follow its note.
        /// </summary>
        public static Wave Brush(float pitch, float seconds) => Wave.Noise(0.2f, 31).BandPass(5200, 0.8f).Swell(0.25f);

        /// <summary>
        /// A band of noise gives the snap and a quiet knock on wood gives it some body. The noise
        /// is set to die away within 0.11 of its 0.12 seconds.
        /// </summary>
        public static Wave Tap(float pitch, float seconds) => new Wave()
            .Add(Wave.Noise(0.12f, 32).BandPass(3000, 0.6f).Decay(0.11f)).Add(TableSounds.Knock(3, 0.9f), gain: 0.3f);

        /// <summary>
        /// The pitch drops from 105 to 46 while the sound decays over the same 0.3 seconds, which
        /// makes a thud and not a note. The C4 written in the patterns has no part in it.
        /// </summary>
        public static Wave Kick(float pitch, float seconds) => Wave.Glide(0.3f, 105, 46).Decay(0.3f).Edges(0.003f, 0.02f);
    }
}
