/*
 * Wraps one play of a sound around a borrowed audio source. Volume and pitch are remembered in any
 * state but reach the source only while the sound is valid, so a refused sound takes the same
 * calls without effect. The manager calls Start, polls IsValidAndFinished in its Update and then
 * calls Finish, which returns the source for the pool.
 */
using Orvex;

namespace QuarnMobile.SoundManager;

/// <summary>Has a voice from its start until the manager takes it back; a refused one never gets any.</summary>
public sealed class SMSound(string? name) : ISound
{
    private const int Priority = 128;

    private float _externalVolume = 1;
    private float _externalPitch = 1;
    private float _randomizedPitchCoef = 1;

    public event Action? onSoundFinished;

    public string? name { get; } = name;
    public AudioSource? source { get; private set; }
    public SMAudioUnit? unit { get; private set; }
    public bool isValid { get; private set; }

    /// <summary>Its delay included.</summary>
    public float startTime { get; private set; }

    /// <summary>
    /// Silence alone is not the end: a clip that is still loading, or a source that obeys the
    /// output's pause while it is on, counts as unfinished. No source at all counts as finished,
    /// which is why IsValidAndFinished also asks for validity.
    /// </summary>
    internal bool isFinished => source is not { isPlaying: true }
        && source is not { clip.loadState: AudioLoadState.Loading }
        && source is not { clip: not null, ignoresPause: false, engine.audio.isPaused: true };

    public ISound SetVolume(float volume)
    {
        _externalVolume = volume;
        ApplyVolume();
        return this;
    }

    public ISound SetPitch(float pitch)
    {
        _externalPitch = pitch;
        ApplyPitch();
        return this;
    }

    public ISound SetLooped(bool looped)
    {
        if (isValid)
            source!.isLooped = looped;
        return this;
    }

    public void Stop()
    {
        // Only stops the source; the event and the return of the voice come from a later Update of
        // the manager.
        if (isValid)
            source!.Stop();
    }

    public bool IsValidAndFinished() => isValid && isFinished;

    internal void Start(AudioSource source, SMAudioUnit unit, bool ignoresPause, float startTime, float delay)
    {
        (this.source, this.unit, this.startTime, isValid) = (source, unit, startTime, true);
        source.priority = Priority;
        source.ignoresPause = ignoresPause;
        source.clip = unit.clip;
        source.group = unit.mixerGroup;
        // With a pitchRandom of 0.1 the factor lies between 0.9 and 1.1; with 0 it stays 1.
        if (unit.pitchRandom > 0)
            _randomizedPitchCoef = 1 + source.engine.random.Range(-1f, 1f) * unit.pitchRandom;
        ApplyVolume();
        ApplyPitch();
        source.Play(delay);
    }

    /// <summary>Gives the voice back, after everybody has heard of the end.</summary>
    internal AudioSource Finish()
    {
        // Cleared before the event, so that calls from listeners no longer touch the source, which
        // is let go after them.
        isValid = false;
        onSoundFinished?.Invoke();
        var voice = source!;
        source = null;
        return voice;
    }

    private void ApplyVolume()
    {
        if (isValid)
            source!.volume = unit!.volume * _externalVolume;
    }

    private void ApplyPitch()
    {
        // The factors multiply: 2 asked for, a unit pitch of 0.5 and a random 1.1 give 1.1.
        if (isValid)
            source!.pitch = _externalPitch * unit!.pitch * _randomizedPitchCoef;
    }
}
