/*
 * Plays sounds and music by name, within limits, and looks after pausing and muting. A sound
 * passes through Play, which checks the limits, finds a unit, loads its clip and borrows a pooled
 * source; Update later finishes it, unloads the clip and returns the source. Music tracks may
 * overlap while they fade, with at most one that is not fading out. Update has to be called
 * regularly, since fades, automatic pausing and the return of sources happen there.
 */
using Orvex;
using QuarnMobile.PlatformOrvex;

namespace QuarnMobile.SoundManager;

public sealed class SoundManager : ISoundManager
{
    private const string MusicVolumeExposeParam = "MusicVolume";
    private const string SoundVolumeExposeParam = "SoundVolume";
    /// <summary>
    /// Below this time scale the game counts as paused: 0.05 pauses the output, 0.2 does not.
    /// </summary>
    private const float PausedTimeScale = 0.1f;

    private readonly List<SMSound> _sounds = [];
    private readonly List<SMMusic> _musics = [];
    private readonly List<string> _loadedSoundBanks = [];
    private readonly SMAudioClipsLoader _audioClipsLoader = new();
    private readonly SMConfig _config;
    private readonly SMSettings _settings;
    private readonly SceneObject _rootNode;
    private readonly ObjectPool<AudioSource> _pool;

    public SoundManager(SMConfig config, SceneObject rootNodeParent, Preferences preferences)
    {
        _config = config;
        _settings = new SMSettings(preferences);
        // The output and the frame are reached through this node, so it must exist before they are
        // used below.
        _rootNode = new SceneObject("SoundManagerRoot", rootNodeParent);
        _pool = CreatePool(new SceneObject("AudioSources", _rootNode));
        output.mixer = config.audioMixer;
        output.onChanged += OnOutputChanged;
        if (musicMuted)
            SetMuted(MusicVolumeExposeParam, true);
        if (soundMuted)
            SetMuted(SoundVolumeExposeParam, true);
    }

    public event Action? onMusicMuteChanged;
    public event Action? onSoundMuteChanged;

    public bool musicMuted => _settings.musicMuted;
    public bool soundMuted => _settings.soundMuted;

    private AudioOutput output => _rootNode.engine.audio;
    private Frame frame => _rootNode.engine.frame;

    public void Update()
    {
        // Runs backwards so that a removal does not shift entries still to be visited. A sound
        // that a listener starts during Finish is appended, so the index still fits.
        for (var i = _sounds.Count - 1; i >= 0; i--)
        {
            var sound = _sounds[i];
            if (!sound.IsValidAndFinished())
                continue;
            var source = sound.Finish();
            _audioClipsLoader.Unload(sound.unit!.clip);
            _pool.Release(source);
            _sounds.RemoveAt(i);
        }
        if (_config.autoPause)
            output.isPaused = frame.timeScale < PausedTimeScale;
        for (var i = _musics.Count - 1; i >= 0; i--)
        {
            // Advanced before the check, so a track goes in the same call that ends its fade-out.
            // Unscaled time keeps fades moving while the game stands still.
            _musics[i].Update(frame.unscaledDeltaTime);
            if (_musics[i].fadeOut is not { isEnded: true })
                continue;
            _musics[i].node.Destroy();
            _musics.RemoveAt(i);
        }
    }

    public void LoadSoundBank(string bankName)
    {
        using var profiling = SMProfiler.LoadBank();
        // A bank counts once however often it is loaded, so a single unload releases it.
        if (_loadedSoundBanks.Contains(bankName) || FindBank(bankName) is not { } bank)
            return;
        foreach (var unit in bank.units)
            _audioClipsLoader.Load(unit.clip);
        _loadedSoundBanks.Add(bankName);
    }

    public void UnloadSoundBank(string bankName)
    {
        using var profiling = SMProfiler.UnloadBank();
        if (!_loadedSoundBanks.Contains(bankName) || FindBank(bankName) is not { } bank)
            return;
        // Takes back the one count that loading added for each unit, so a clip that a playing
        // sound also holds stays in memory.
        foreach (var unit in bank.units)
            _audioClipsLoader.Unload(unit.clip);
        _loadedSoundBanks.Remove(bankName);
    }

    public void PlayMusic(string musicName)
    {
        using var profiling = SMProfiler.PlayMusic();
        // The track that is not fading out is the current one. Asking for it again leaves it
        // alone; asking for one that is already leaving starts a new track beside it.
        if (string.IsNullOrEmpty(musicName) || _musics.Find(music => music.fadeOut == null)?.name == musicName)
            return;
        // Comes before the lookup, so a name without a unit fades out the old music and starts
        // none.
        StopMusic();
        if (FindUnit(musicName, _config.musicVariationsPresets, _config.musicUnits) is { } unit)
            _musics.Add(new SMMusic(musicName, unit, _rootNode, _config.musicFadeTime));
    }

    public void StopMusic()
    {
        foreach (var music in _musics)
            music.FadeOut(_config.musicFadeTime);
    }

    public ISound PlaySound(string? soundName, float delay) => Play(soundName, delay, ignoresPause: false);

    public ISound PlaySoundUi(string? soundName, float delay) => Play(soundName, delay, ignoresPause: true);

    public void Pause()
    {
        // With autoPause on, Update sets the flag from the time scale, so calls by hand are
        // ignored.
        if (!_config.autoPause)
            output.isPaused = true;
    }

    public void UnPause()
    {
        if (!_config.autoPause)
            output.isPaused = false;
    }

    public void SetMusicMuted(bool mute)
    {
        _settings.SetMusicMuted(mute);
        SetMuted(MusicVolumeExposeParam, mute);
        // Raised last, so listeners already read the new state.
        onMusicMuteChanged?.Invoke();
    }

    public void SetSoundMuted(bool mute)
    {
        _settings.SetSoundMuted(mute);
        SetMuted(SoundVolumeExposeParam, mute);
        onSoundMuteChanged?.Invoke();
    }

    public void SetMusicVolume(float volume)
    {
        // Tracks that are fading out ignore this, so just the current one changes.
        foreach (var music in _musics)
            music.SetVolume(volume, _config.musicFadeTime);
    }

    public void Dispose()
    {
        output.onChanged -= OnOutputChanged;
        foreach (var sound in _sounds)
        {
            // The returned source is not pooled again: it goes with the root node below.
            sound.Finish();
            _audioClipsLoader.Unload(sound.unit!.clip);
        }
        _sounds.Clear();
        _musics.Clear();
        _pool.Clear();
        // Ends because UnloadSoundBank removes the name, which relies on the bank still being
        // found in the config.
        while (_loadedSoundBanks.Count > 0)
            UnloadSoundBank(_loadedSoundBanks[^1]);
        _rootNode.Destroy();
    }

    private ObjectPool<AudioSource> CreatePool(SceneObject node)
    {
        var pool = new ObjectPool<AudioSource>(
            node.AddComponent<AudioSource>,
            static source => source.enabled = true,
            static source =>
            {
                // The loop flag has to be reset here because SMSound.Start does not set it; the
                // next user would inherit it.
                source.enabled = false;
                (source.clip, source.group, source.isLooped) = (null, null, false);
            },
            static source => source.Destroy(),
            _config.maxSources);
        // Takes all voices before giving any back. Released one by one, the same source could be
        // handed out again and the pool would not fill up.
        var voices = new AudioSource[_config.startInstantiatedSources];
        for (var i = 0; i < voices.Length; i++)
            voices[i] = pool.Get();
        foreach (var voice in voices)
            pool.Release(voice);
        return pool;
    }

    private SMSound Play(string? soundName, float delay, bool ignoresPause)
    {
        using var profiling = SMProfiler.PlaySound();
        // Made before the checks, since a refused play returns it as it is, without a source.
        var sound = new SMSound(soundName);
        var startTime = frame.realtimeSinceStartup + delay;
        if (string.IsNullOrEmpty(soundName) || IsTooMuch(soundName, startTime)
            || FindUnit(soundName, _config.soundVariationsPresets, _config.soundUnits) is not { } unit)
            return sound;
        // Balanced by the unload in Update or Dispose, so each started sound holds its clip
        // exactly once.
        _audioClipsLoader.Load(unit.clip);
        sound.Start(_pool.Get(), unit, ignoresPause, startTime, delay);
        _sounds.Add(sound);
        return sound;
    }

    private bool IsTooMuch(string soundName, float startTime)
    {
        var (same, sameInPeriod) = (0, 0);
        foreach (var sound in _sounds)
        {
            if (sound.name != soundName)
                continue;
            same++;
            // Start times include the delay. With a period of 0.1, a new start at 5.05 counts a
            // sound from 5.0 but not one from 4.9; a sound due later than the new one counts as
            // well.
            if (startTime - sound.startTime <= _config.periodInSeconds)
                sameInPeriod++;
        }
        // A limit is the number allowed: with maxSameSoundSources at 3 the fourth is refused, and
        // 0 refuses all. Ended sounds count until Update removes them.
        return _sounds.Count >= _config.maxSources || same >= _config.maxSameSoundSources
            || sameInPeriod >= _config.maxSameSoundSourcesForPeriod;
    }

    private SMAudioUnit? FindUnit(string name, List<SMSoundVariationsPreset> presets, List<SMAudioUnit> units)
    {
        // A preset only swaps the name for that of a random variation. The unit still comes from
        // the list, so a variation missing there gives null and nothing plays.
        if (presets.Find(preset => preset.name == name) is { unitVariations: var variations })
            name = variations[_rootNode.engine.random.Range(0, variations.Count)].name;
        return units.Find(unit => unit.name == name);
    }

    private SMSoundBanks.Bank? FindBank(string name) => _config.soundBanks.banks.Find(bank => bank.name == name);

    private void SetMuted(string parameter, bool mute)
    {
        if (mute)
            _config.audioMixer.SetParameter(parameter, _config.minVolume);
        else
            _config.audioMixer.ClearParameter(parameter);
    }

    /// <summary>What would play on for good does so on the new output.</summary>
    private void OnOutputChanged()
    {
        // Tracks are looped, so one that is not playing was cut off and has to be started again.
        foreach (var music in _musics)
            if (!music.source.isPlaying)
                music.source.Play();
        // One-shot sounds that were cut off are not replayed; a later Update takes them back as
        // finished.
        foreach (var sound in _sounds)
            if (sound is { isValid: true, source: { isLooped: true, isPlaying: false } source })
                source.Play();
    }
}
