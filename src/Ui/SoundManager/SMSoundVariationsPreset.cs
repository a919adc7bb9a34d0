namespace QuarnMobile.SoundManager;

/// <summary>A name that stands for several sounds: each play picks one of them.</summary>
public sealed class SMSoundVariationsPreset(string name, List<SMAudioUnit> unitVariations)
{
    public string name { get; } = name;
    public List<SMAudioUnit> unitVariations { get; } = unitVariations;
}
