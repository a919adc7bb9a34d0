namespace Common.Sounds.Synthesis;

/// <summary>The band. Music and chimes share it, so that they sound like one game.</summary>
internal static class Instruments
{
    private const float Release = 0.12f;

    private static readonly Body _electricPiano = new(new(1, 0.5f, 7), new(1.0015f, 0.35f, 6), new(2, 0.4f, 3.5f),
        new(3, 0.2f, 1.7f), new(4, 0.14f, 1.2f), new(5, 0.08f, 0.8f), new(7.2f, 0.14f, 0.24f), new(14.1f, 0.05f, 0.1f));
    private static readonly Body _vibraphone = new(new(1, 0.5f, 2.2f), new(1.002f, 0.2f, 2.4f), new(2, 0.08f, 1.4f), new(3, 0.07f, 0.8f),
        new(4, 0.2f, 0.9f), new(6, 0.05f, 0.3f), new(10.1f, 0.08f, 0.14f));
    private static readonly Body _celesta = new(new(1, 0.5f, 1.4f), new(1.003f, 0.15f, 1.4f), new(2, 0.2f, 1), new(3, 0.08f, 0.5f),
        new(4.1f, 0.14f, 0.3f), new(8.6f, 0.06f, 0.1f));
    private static readonly Body _marimba = new(new(1, 0.7f, 0.55f), new(2, 0.08f, 0.3f), new(3.95f, 0.25f, 0.16f), new(9.5f, 0.14f, 0.05f));
    private static readonly Body _bass = new(new(1, 0.5f, 2.6f), new(2, 0.45f, 1.8f), new(3, 0.25f, 1), new(4, 0.14f, 0.6f), new(5, 0.07f, 0.35f));

    // three players, never quite together
    private static readonly Body _strings = new([.. new[] { 0.9965f, 1, 1.0035f }.SelectMany(static player =>
        new Mode[] { new(player, 0.2f, 60), new(2 * player, 0.09f, 60), new(3 * player, 0.05f, 60), new(4 * player, 0.025f, 60) })]);

    /// <summary>Warm, with a short bright tine at the start of each note.</summary>
    public static Wave ElectricPiano(float pitch, float seconds) => Hold(_electricPiano, pitch, seconds).Drive(1.5f);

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
