namespace Orvex;

/// <summary>How a clip stands in its player.</summary>
public sealed class ClipState
{
    internal ClipState(Clip clip) => this.clip = clip;

    public Clip clip { get; }
    public string name => clip.name;
    public float length => clip.length;

    /// <summary>1 is the clip's own pace, below 0 it runs backward, at 0 its time is moved by hand.</summary>
    public float speed { get; set; } = 1;

    /// <summary>In seconds.</summary>
    public float time { get; set; }

    public float normalizedTime
    {
        get => length > 0 ? time / length : 0;
        set => time = value * length;
    }
}
