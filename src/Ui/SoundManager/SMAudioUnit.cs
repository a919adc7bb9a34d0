using Orvex;

namespace QuarnMobile.SoundManager;

/// <summary>A clip as it is to be heard, and the name to play it by.</summary>
public sealed class SMAudioUnit(string name)
{
    public string name { get; } = name;
    public required AudioClip clip { get; init; }
    public AudioGroup? mixerGroup { get; init; }
    public float volume { get; init; }
    public float pitch { get; init; } = 0.5f;

    /// <summary>Each play is this much higher or lower at most: 0.1 is a tenth.</summary>
    public float pitchRandom { get; init; }

    public bool IsMatch(string searchString) =>
        name.Contains(searchString, StringComparison.InvariantCultureIgnoreCase)
        || clip.name.Contains(searchString, StringComparison.InvariantCultureIgnoreCase);
}
