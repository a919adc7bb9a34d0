namespace Common.Sounds.Synthesis;

/// <summary>The band. Music and chimes share it, so that they sound like one game.</summary>
internal static class Instruments
{
    private const float Release = 0.12f;

    private static readonly Body _electricPiano = new(new(1, 0.5f, 4.5f), new(1.0015f, 0.35f, 4), new(2, 0.3f, 2.2f),
        new(3, 0.07f, 1.1f), new(4, 0.04f, 0.6f), new(7.2f, 0.05f, 0.16f));
    private static readonly Body _vibraphone = new(new(1, 0.7f, 2.6f), new(4, 0.13f, 0.9f), new(10.1f, 0.03f, 0.12f));
    private static readonly Body _celesta = new(new(1, 0.6f, 1.5f), new(2, 0.12f, 1), new(4.1f, 0.1f, 0.3f), new(8.6f, 0.03f, 0.08f));
    private static readonly Body _marimba = new(new(1, 0.75f, 0.55f), new(3.95f, 0.16f, 0.14f), new(9.5f, 0.06f, 0.04f));
    private static readonly Body _bass = new(new(1, 0.7f, 2.6f), new(2, 0.3f, 1.5f), new(3, 0.12f, 0.7f), new(4, 0.05f, 0.4f));

    // three players, never quite together
    private static readonly Body _strings = new([.. new[] { 0.9965f, 1, 1.0035f }.SelectMany(static player =>
        new Mode[] { new(player, 0.2f, 60), new(2 * player, 0.09f, 60), new(3 * player, 0.05f, 60), new(4 * player, 0.025f, 60) })]);

    /// <summary>Warm, with a short bright tine at the start of each note.</summary>
    public static Wave ElectricPiano(float pitch, float seconds) => Hold(_electricPiano, pitch, seconds);

    public static Wave Vibraphone(float pitch, float seconds) => _vibraphone.Tune(pitch).Ring();

    /// <summary>Small and clear, for what sparkles.</summary>
    public static Wave Celesta(float pitch, float seconds) => _celesta.Tune(pitch).Ring();

    /// <summary>Wooden and dry.</summary>
    public static Wave Marimba(float pitch, float seconds) => _marimba.Tune(pitch).Ring();

    public static Wave Bass(float pitch, float seconds) => Hold(_bass, pitch, seconds);

    /// <summary>Come slowly and lie under everything else.</summary>
    public static Wave Strings(float pitch, float seconds) =>
        _strings.Tune(pitch).Ring(seconds * 1.2f).Edges(seconds * 0.4f, seconds * 0.4f);

    /// <summary>Until the hand lets go.</summary>
    private static Wave Hold(Body body, float pitch, float seconds) =>
        body.Tune(pitch).Ring(seconds + Release).Edges(0.002f, Release);
}
