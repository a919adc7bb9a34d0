namespace Common.Sounds.Synthesis;

/// <summary>
/// Plays a piece that goes round and round. All parts are written in eighths, eight to a bar, with a swing and the small
/// faults of players.
/// </summary>
internal sealed class Band(float beatsPerMinute, int bars, float swing)
{
    private const int StepsPerBar = 8;
    private const float Late = 0.012f;
    private const float Weak = 0.25f;
    private const int OtherEar = 23;

    private readonly float _step = 30 / beatsPerMinute;
    private readonly Wave _left = new(bars * StepsPerBar * 30 / beatsPerMinute, isLoop: true);
    private readonly Wave _right = new(bars * StepsPerBar * 30 / beatsPerMinute, isLoop: true);
    private int _parts;

    /// <summary>From the left, -1, to the right, 1. A part that is shorter than the piece begins again.</summary>
    public Band Play(Instrument instrument, float gain, float place, params string[] part)
    {
        var random = new Random(++_parts);
        var notes = Notes.Read(string.Join(' ', part));
        var length = part.Sum(static bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Length);
        var played = new Dictionary<(float, int), Wave>();
        for (var start = 0; start < bars * StepsPerBar; start += length)
        {
            foreach (var note in notes)
            {
                if (!played.TryGetValue((note.pitch, note.length), out var sound))
                    played.Add((note.pitch, note.length), sound = instrument(note.pitch, note.length * _step));
                var step = start + note.start;
                var at = (step + (step % 2 == 1 ? swing : 0)) * _step + Late * random.NextSingle();
                var strength = gain * (1 - Weak * random.NextSingle());
                _left.Add(sound, at, strength * MathF.Sqrt((1 - place) / 2));
                _right.Add(sound, at, strength * MathF.Sqrt((1 + place) / 2));
            }
        }
        return this;
    }

    /// <summary>What has been played so far wanders from side to side.</summary>
    public Band Sway(float depth, int timesPerBar)
    {
        var turns = MathF.Tau * bars * timesPerBar;
        _left.Shape(part => 1 - depth * (0.5f + 0.5f * MathF.Sin(part * turns)));
        _right.Shape(part => 1 - depth * (0.5f - 0.5f * MathF.Sin(part * turns)));
        return this;
    }

    public Band Room(float share, float seconds)
    {
        _left.Room(share, seconds);
        _right.Room(share, seconds, OtherEar);
        return this;
    }

    public float[] Master() => Mastering.Master(_left, _right);
}
