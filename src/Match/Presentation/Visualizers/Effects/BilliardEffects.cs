/*
 * Fires effects by key from one pool per key. OnCreated fills the pools, so it must run before
 * FireEffect, which throws for a key that has none. FireEffect takes an instance, places it and
 * plays it; the effect later calls ReleaseEffect from its own Finish, which returns it to the pool
 * and takes it off the active list.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Effects;

/// <summary>Short effects by key, each with a pool of its own.</summary>
public sealed class BilliardEffects(IReadOnlyList<Effect> effects) : KelvoBehavior, IBilliardEffects
{
    private const int MostIdle = 10000;

    private readonly Dictionary<string, ObjectPool<BilliardEffect>> _pools = [];
    private readonly Dictionary<string, float> _effectLengthMap = [];
    /// <summary>
    /// Holds what was fired and has not finished yet; IsPlaying and Clear rely on it.
    /// </summary>
    private readonly List<BilliardEffect> _activeEffects = [];

    public IReadOnlyList<Effect> effects { get; } = effects;
    public IReadOnlyDictionary<string, float> effectLengthMap => _effectLengthMap;

    public bool IsPlaying() => _activeEffects.Count > 0;

    public void FireEffect(string effectKey, Vector3 position)
    {
        var effect = _pools[effectKey].Get();
        effect.SetPosition(position);
        Play(effect);
    }

    public void FireEffect(string effectKey, Transform followed)
    {
        var effect = _pools[effectKey].Get();
        effect.SetTransformForTracing(followed);
        Play(effect);
    }

    /// <summary>
    /// Called by an effect's Finish, which first resets its own state. Calling this directly would
    /// skip that reset.
    /// </summary>
    public void ReleaseEffect(string effectKey, BilliardEffect effect)
    {
        _pools[effectKey].Release(effect);
        _activeEffects.Remove(effect);
    }

    public void Clear()
    {
        // Finish removes the effect from this list through ReleaseEffect, so the loop needs a
        // copy; changing a list while enumerating it throws.
        foreach (var effect in _activeEffects.ToArray())
            effect.Finish();
    }

    protected override void OnCreated()
    {
        foreach (var effect in effects)
        {
            // Add throws on a repeated key, so keys must be unique within the list.
            _effectLengthMap.Add(effect.key, effect.secondsLength);
            var pool = new ObjectPool<BilliardEffect>(
                () => Create(effect), onRelease: static played => played.sceneObject.SetActive(false),
                onDestroy: static spare => spare.sceneObject.Destroy(), maxFree: MostIdle);
            // ToArray takes all instances before the first goes back. Releasing one by one would
            // hand out the same instance again, and a count of 3 could make just one.
            var prewarmed = Enumerable.Range(0, effect.poolPrewarmCount).Select(_ => pool.Get()).ToArray();
            foreach (var made in prewarmed)
                pool.Release(made);
            _pools.Add(effect.key, pool);
        }
    }

    private BilliardEffect Create(Effect effect)
    {
        var created = effect.template.Instantiate(transform);
        created.Initialize(effect.key, this);
        // Stays hidden until Play, since the pool may create it well before it is fired.
        created.sceneObject.SetActive(false);
        return created;
    }

    private void Play(BilliardEffect effect)
    {
        // Releasing switched the object off, so it has to be on again before it plays.
        effect.sceneObject.SetActive(true);
        effect.Play();
        _activeEffects.Add(effect);
    }
}
