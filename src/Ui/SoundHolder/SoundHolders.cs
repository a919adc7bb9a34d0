/*
 * Gives widgets a key to play a sound by: one holder reads it from its assigned unit at each
 * access, the other keeps the name it was last prepared with, and a separate component plays its
 * own key through the static container when enabled.
 */
using Orvex;
using QuarnMobile.SoundManager;

namespace QuarnMobile.SoundHolder;

/// <summary>Names the sound of a widget.</summary>
public abstract class BaseSoundHolder : KelvoBehavior
{
    public abstract string? soundKey { get; }
}

public sealed class SerializableSoundHolder : BaseSoundHolder
{
    public SMAudioUnit? sound { get; set; }

    public override string? soundKey => sound?.name;
}

public sealed class PreparableSoundHolder : BaseSoundHolder
{
    private string? _soundKey;

    public override string? soundKey => _soundKey;

    public void Prepare(string? soundKey) => _soundKey = soundKey;

    public void Prepare(SMAudioUnit sound) => _soundKey = sound.name;

    /// <summary>
    /// Stores the preset's name, so a variation is picked at each play and not here.
    /// </summary>
    public void Prepare(SMSoundVariationsPreset soundPreset) => _soundKey = soundPreset.name;
}

/// <summary>Is heard each time its object comes on.</summary>
public sealed class SoundOnEnable : KelvoBehavior
{
    public string? soundKey { get; set; }

    protected override void OnEnabled() => SoundManagerStaticContainer.instance?.PlaySoundUi(soundKey, 0);
}
