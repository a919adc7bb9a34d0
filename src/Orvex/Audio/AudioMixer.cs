namespace Orvex;

/// <summary>Sounds that are made louder or softer together. Volumes are in decibels: 0 as it is, -80 silent.</summary>
public sealed class AudioGroup(string name, AudioGroup? parent = null)
{
    private const float Silence = -80;

    public string name { get; } = name;

    /// <summary>What the last snapshot set; a parameter set by hand goes before it.</summary>
    internal float volume { get; set; }
    internal float? parameter { get; set; }

    internal float gain
    {
        get
        {
            var own = parameter ?? volume;
            return own <= Silence ? 0 : MathF.Pow(10, own / 20) * (parent?.gain ?? 1);
        }
    }
}

/// <summary>Volumes of some groups, by their names.</summary>
public sealed record AudioSnapshot(string name, IReadOnlyDictionary<string, float> volumes);

/// <summary>Groups of sounds, parameters that set a group's volume by name, and snapshots of all volumes to move between.</summary>
public sealed class AudioMixer
{
    private readonly Dictionary<string, AudioGroup> _groups = [];
    private readonly Dictionary<string, AudioGroup> _parameters = [];
    private readonly Dictionary<AudioGroup, float> _from = [];
    private AudioSnapshot? _target;
    private float _seconds;
    private float _passed;

    public AudioGroup AddGroup(string name, AudioGroup? parent = null, string? parameter = null)
    {
        var group = new AudioGroup(name, parent);
        _groups.Add(name, group);
        if (parameter != null)
            _parameters.Add(parameter, group);
        return group;
    }

    public void SetParameter(string name, float value) => _parameters[name].parameter = value;

    /// <summary>The mixer's own value holds again.</summary>
    public void ClearParameter(string name) => _parameters[name].parameter = null;

    public void MoveTo(AudioSnapshot snapshot, float seconds)
    {
        _target = snapshot;
        (_seconds, _passed) = (seconds, 0);
        foreach (var group in _groups.Values)
            _from[group] = group.volume;
        if (seconds <= 0)
            Update(0);
    }

    internal void Update(float seconds)
    {
        if (_target == null)
            return;
        _passed += seconds;
        var share = _passed >= _seconds ? 1 : _passed / _seconds;
        foreach (var (name, volume) in _target.volumes)
            if (_groups.TryGetValue(name, out var group))
                group.volume = float.Lerp(_from[group], volume, share);
        if (share == 1)
            _target = null;
    }
}
