using Orvex;

namespace QuarnMobile.SoundHolder;

/// <summary>Names the sound of a widget.</summary>
public abstract class BaseSoundHolder : KelvoBehavior
{
    public abstract string? soundKey { get; }
}
