namespace Orvex;

/// <summary>Sounds that are made louder or softer together. Volumes are in decibels: 0 as it is, -80 silent.</summary>
public sealed class AudioGroup(string name, AudioGroup? parent = null)
{
    private const float Silence = -80;

    public string name { get; } = name;

    internal float volume { get; set; }
    internal float gain => volume <= Silence ? 0 : MathF.Pow(10, volume / 20) * (parent?.gain ?? 1);
}

/// <summary>Volumes of some groups, by their names.</summary>
public sealed record AudioSnapshot(string name, IReadOnlyDictionary<string, float> volumes);

/// <summary>Groups of sounds, and parameters that set a group's volume by name.</summary>
public sealed class AudioMixer
{
    private readonly Dictionary<string, AudioGroup> _parameters = [];

    public AudioGroup AddGroup(string name, AudioGroup? parent = null, string? parameter = null)
    {
        var group = new AudioGroup(name, parent);
        if (parameter != null)
            _parameters.Add(parameter, group);
        return group;
    }

    public void SetParameter(string name, float value) => _parameters[name].volume = value;

    public void ClearParameter(string name) => _parameters[name].volume = 0;
}
