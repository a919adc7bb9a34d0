/*
 * Computes a value on the first request for its key and returns the kept one afterwards. Setup has
 * to run before the first Get, as the physics is null until then, and again after each change of
 * the table, or old cones are returned.
 */
using Billiard.Physics;
using Quelnum;

namespace Client.Core.Ai.Shots;

/// <summary>Asks the physics for each cone once, as long as the table doesn't change.</summary>
public abstract class ConesCache<TKey, TCones>(int capacity) where TKey : struct
{
    private readonly Dictionary<TKey, TCones> _cones = new(capacity);

    protected BilliardPhysics physics { get; private set; } = null!;
    protected quelnum obstacleRadiusModifier { get; private set; }

    /// <summary>Starts anew.</summary>
    public void Setup(BilliardPhysics physics, quelnum obstacleRadiusModifier)
    {
        (this.physics, this.obstacleRadiusModifier) = (physics, obstacleRadiusModifier);
        _cones.Clear();
    }

    protected TCones Get(TKey key)
    {
        // Asks for the key and not for the value, so a kept null isn't computed again.
        if (!_cones.TryGetValue(key, out var cones))
            _cones.Add(key, cones = GetNewCones(key));
        return cones;
    }

    protected abstract TCones GetNewCones(TKey key);
}
