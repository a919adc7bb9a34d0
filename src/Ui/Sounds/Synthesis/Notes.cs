namespace Common.Sounds.Synthesis;

/// <summary>Makes one note. Those that can't be held ring for as long as they will.</summary>
internal delegate Wave Instrument(float pitch, float seconds);

/// <summary>A note of a part: where it begins and how long it's held, in steps.</summary>
internal readonly record struct Note(float pitch, int start, int length);

internal static class Notes
{
    private const string Hold = "-";
    private const string Rest = ".";
    private const int OctaveSteps = 12;

    /// <summary>How far each letter lies above C.</summary>
    private static readonly Dictionary<char, int> _letters =
        new() { ['C'] = 0, ['D'] = 2, ['E'] = 4, ['F'] = 5, ['G'] = 7, ['A'] = 9, ['B'] = 11 };

    /// <summary>"F4+A4 - Bb4 ." strikes two notes, holds them for another step, strikes one and rests.</summary>
    public static List<Note> Read(string part)
    {
        var notes = new List<Note>();
        var steps = part.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var start = 0; start < steps.Length; start++)
        {
            if (steps[start] is Hold or Rest)
                continue;
            var end = start + 1;
            while (end < steps.Length && steps[end] == Hold)
                end++;
            foreach (var name in steps[start].Split('+'))
                notes.Add(new Note(GetPitch(name), start, end - start));
        }
        return notes;
    }

    public static float GetPitch(string name)
    {
        var flat = name[1] == 'b' ? 1 : 0;
        var step = (name[^1] - '0') * OctaveSteps + _letters[name[0]] - flat;
        return 440 * MathF.Pow(2, (step - 4 * OctaveSteps - _letters['A']) / (float)OctaveSteps);
    }

    /// <summary>Each step takes that many seconds.</summary>
    public static Wave Play(this Wave wave, Instrument instrument, string part, float step, float at = 0, float gain = 1)
    {
        foreach (var note in Read(part))
            wave.Add(instrument(note.pitch, note.length * step), at + note.start * step, gain);
        return wave;
    }
}
