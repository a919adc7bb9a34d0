namespace QuarnMobile.SoundManager;

/// <summary>Sounds that are kept ready together.</summary>
public sealed class SMSoundBanks
{
    public List<Bank> banks { get; init; } = [];

    public sealed record Bank(string name, List<SMAudioUnit> units);
}
