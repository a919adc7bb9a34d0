/*
 * Takes the sound key from the assigned unit's name, or null without one.
 */
using QuarnMobile.SoundManager;

namespace QuarnMobile.SoundHolder;

public sealed class SerializableSoundHolder : BaseSoundHolder
{
    public SMAudioUnit? sound { get; set; }

    public override string? soundKey => sound?.name;
}
