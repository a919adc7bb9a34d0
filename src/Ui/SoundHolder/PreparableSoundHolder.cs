/*
 * Holds a sound key that is set at run time, from a text or from the name of a sound or preset.
 */
using QuarnMobile.SoundManager;

namespace QuarnMobile.SoundHolder;

public sealed class PreparableSoundHolder : BaseSoundHolder
{
    private string? _soundKey;

    public override string? soundKey => _soundKey;

    /// <summary>
    /// Null clears the key, as before the first Prepare.
    /// </summary>
    public void Prepare(string? soundKey) => _soundKey = soundKey;

    public void Prepare(SMAudioUnit sound) => _soundKey = sound.name;

    public void Prepare(SMSoundVariationsPreset soundPreset) => _soundKey = soundPreset.name;
}
