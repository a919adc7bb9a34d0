/*
 * Runs one pooled effect from start to return. After Initialize, the owner calls SetPosition or
 * SetTransformForTracing and then Play; OnLateUpdate follows the traced object and calls Finish
 * when the effect is over. Subclasses supply only how to start and whether it still plays.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.SoundHolder;
using QuarnMobile.SoundManager;

namespace Common.Core.Visualizers.Effects;

/// <summary>Plays at a place or along with something that moves, and goes back to its pool by itself.</summary>
public abstract class BilliardEffect : KelvoBehavior
{
    private string _key = null!;
    private BilliardEffects _effectsPool = null!;
    private BaseSoundHolder? _soundHolder;
    private Transform? _traceableTransform;
    private bool _isTransformTracing;
    /// <summary>
    /// True while the effect rests in its pool, which keeps OnLateUpdate from finishing it before
    /// Play or a second time.
    /// </summary>
    private bool _released = true;

    public string? effectSoundName => _soundHolder?.soundKey;

    public void Initialize(string key, BilliardEffects owner)
    {
        _key = key;
        _effectsPool = owner;
        _soundHolder = GetComponent<BaseSoundHolder>();
        _released = true;
    }

    public void SetPosition(Vector3 position)
    {
        _isTransformTracing = false;
        transform.position = position;
    }

    public void SetTransformForTracing(Transform traced)
    {
        _isTransformTracing = true;
        _traceableTransform = traced;
        // Placed at once, so that it doesn't show at its last place until the next late update.
        transform.position = traced.position;
    }

    public void Play()
    {
        _released = false;
        PlayInternal();
        if (effectSoundName is { } sound)
            SoundManagerStaticContainer.instance?.PlaySound(sound, 0);
    }

    public void Finish()
    {
        _isTransformTracing = false;
        // Dropped so that an idle effect doesn't keep the followed object in memory.
        _traceableTransform = null;
        _released = true;
        _effectsPool.ReleaseEffect(_key, this);
    }

    protected abstract bool IsPlaying();

    protected abstract void PlayInternal();

    /// <summary>After everything that moves balls.</summary>
    protected override void OnLateUpdate()
    {
        if (_released)
            return;
        // Ends when playing stops, or when the followed transform is null or destroyed. The second
        // check is also what makes the access in the branch below valid.
        if (!IsPlaying() || _isTransformTracing && _traceableTransform is not { isDestroyed: false })
            Finish();
        else if (_isTransformTracing)
            transform.position = _traceableTransform!.position;
    }
}
