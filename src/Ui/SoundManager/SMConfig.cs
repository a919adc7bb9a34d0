using Orvex;
using QuarnMobile.PlatformOrvex;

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

/// <summary>What the player wants to hear, kept from one start of the game to the next.</summary>
public sealed class SMSettings
{
    private const string MusicMutePrefKey = "SM_MusicMute";
    private const string SoundMutePrefKey = "SM_SoundMute";

    private readonly Preferences _preferences;

    public SMSettings(Preferences preferences)
    {
        _preferences = preferences;
        musicMuted = preferences.GetInt(MusicMutePrefKey) == 1;
        soundMuted = preferences.GetInt(SoundMutePrefKey) == 1;
    }

    public bool musicMuted { get; private set; }
    public bool soundMuted { get; private set; }

    public void SetMusicMuted(bool mute) => Save(MusicMutePrefKey, musicMuted = mute);

    public void SetSoundMuted(bool mute) => Save(SoundMutePrefKey, soundMuted = mute);

    private void Save(string key, bool mute)
    {
        _preferences.SetInt(key, mute ? 1 : 0);
        _preferences.Save();
    }
}

/// <summary>Sounds that are kept ready together.</summary>
public sealed class SMSoundBanks
{
    public List<Bank> banks { get; init; } = [];

    public sealed record Bank(string name, List<SMAudioUnit> units);
}

/// <summary>A name that stands for several sounds: each play picks one of them.</summary>
public sealed class SMSoundVariationsPreset(string name, List<SMAudioUnit> unitVariations)
{
    public string name { get; } = name;
    public List<SMAudioUnit> unitVariations { get; } = unitVariations;
}
