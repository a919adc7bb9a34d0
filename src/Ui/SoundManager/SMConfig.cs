using Orvex;

namespace QuarnMobile.SoundManager;

/// <summary>Everything that can be heard, and how much of it at once.</summary>
public sealed class SMConfig
{
    public SMSoundBanks soundBanks { get; init; } = new();
    public List<SMAudioUnit> soundUnits { get; init; } = [];
    public List<SMAudioUnit> musicUnits { get; init; } = [];
    public List<SMSoundVariationsPreset> soundVariationsPresets { get; init; } = [];
    public List<SMSoundVariationsPreset> musicVariationsPresets { get; init; } = [];

    /// <summary>Sounds of the game pause when its time stands still.</summary>
    public bool autoPause { get; init; } = true;

    public float musicFadeTime { get; init; } = 2;

    /// <summary>Has the parameters "MusicVolume" and "SoundVolume".</summary>
    public AudioMixer audioMixer { get; init; } = new();

    /// <summary>What mutes such a parameter.</summary>
    public float minVolume { get; init; }

    public int startInstantiatedSources { get; init; }
    public int maxSources { get; init; }
    public int maxSameSoundSources { get; init; }
    public float periodInSeconds { get; init; }

    /// <summary>Sounds of one name that may start within the period.</summary>
    public int maxSameSoundSourcesForPeriod { get; init; }
}
