/*
 * Holds the two mute flags in memory and mirrors them in the preferences: they are read once on
 * construction, and written and saved at each change. Applying them to the mixer is left to the
 * sound manager.
 */
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.SoundManager;

/// <summary>What the player wants to hear, kept from one start of the game to the next.</summary>
public sealed class SMSettings
{
    private const string MusicMutePrefKey = "SM_MusicMute";
    private const string SoundMutePrefKey = "SM_SoundMute";

    private readonly Preferences _preferences;

    public SMSettings(Preferences preferences)
    {
        _preferences = preferences;
        // Only 1 counts as muted; any other stored number reads as not muted.
        musicMuted = preferences.GetInt(MusicMutePrefKey) == 1;
        soundMuted = preferences.GetInt(SoundMutePrefKey) == 1;
    }

    public bool musicMuted { get; private set; }
    public bool soundMuted { get; private set; }

    /// <summary>
    /// The argument is an assignment, so the property is up to date before anything is saved.
    /// </summary>
    public void SetMusicMuted(bool mute) => Save(MusicMutePrefKey, musicMuted = mute);

    public void SetSoundMuted(bool mute) => Save(SoundMutePrefKey, soundMuted = mute);

    private void Save(string key, bool mute)
    {
        _preferences.SetInt(key, mute ? 1 : 0);
        _preferences.Save();
    }
}
