/*
 * Plays one looping track on an audio source of its own and moves its volume by linear fades. It
 * starts silent and fades in; SetVolume replaces that fade with one from the current volume.
 * FadeOut is final: from then on volume changes are ignored and only that fade advances. The owner
 * has to call Update with the time spent, and to destroy the node once the fade-out has ended.
 */
using Orvex;

namespace QuarnMobile.SoundManager;

/// <summary>A track on a voice of its own.</summary>
public sealed class SMMusic
{
    private readonly SMAudioUnit _unit;
    private Fade? _fadeIn;
    private Fade? _fadeOut;

    public SMMusic(string name, SMAudioUnit unit, SceneObject root, float fadeTime)
    {
        this.name = name;
        _unit = unit;
        source = new SceneObject("Music: " + name, root).AddComponent<AudioSource>();
        source.isLooped = true;
        source.priority = 0;
        source.ignoresPause = true;
        source.group = unit.mixerGroup;
        source.clip = unit.clip;
        source.pitch = unit.pitch;
        source.volume = 0;
        // The fade starts from the source's volume, so that has to be 0 before this call.
        SetVolume(1, fadeTime);
        source.Play();
    }

    public string name { get; }
    public AudioSource source { get; }
    public SceneObject node => source.sceneObject;
    public Fade? fadeIn => _fadeIn;
    public Fade? fadeOut => _fadeOut;

    /// <summary>Moves to a part of the track's own volume.</summary>
    public void SetVolume(float volume, float fadeTime)
    {
        if (_fadeOut != null)
            return;
        _fadeIn = new Fade(fadeTime, source.volume, _unit.volume * volume);
        source.volume = _fadeIn.GetCurrentVolume();
    }

    /// <summary>
    /// The first fade-out wins, so stopping a track that is already leaving does not restart its
    /// fade.
    /// </summary>
    public void FadeOut(float fadeTime) => _fadeOut ??= new Fade(fadeTime, source.volume, 0);

    public void Update(float spentTime)
    {
        if ((_fadeOut ?? _fadeIn) is not { isEnded: false } fade)
            return;
        fade.AddTime(spentTime);
        source.volume = fade.GetCurrentVolume();
    }

    public sealed class Fade(float fadingTime, float startVolume, float endVolume)
    {
        private float _timer;

        /// <summary>
        /// A fading time of 0 has ended at once, so the division below is not reached with it.
        /// </summary>
        public bool isEnded => _timer >= fadingTime;

        public void AddTime(float spentTime) => _timer += spentTime;

        /// <summary>
        /// From 0.2 to 0.8 over 2 seconds, half a second in gives 0.2 + 0.6 * 0.5 / 2 = 0.35.
        /// </summary>
        public float GetCurrentVolume() =>
            isEnded ? endVolume : startVolume + (endVolume - startVolume) * _timer / fadingTime;
    }
}
