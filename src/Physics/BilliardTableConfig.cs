namespace Billiard.Physics;

public sealed class BilliardTableConfig
{
    public BilliardPhysicsWallConfig[] walls = [];
    public BilliardPhysicsPocketConfig[] pockets = [];

    // Pocket id to the id of a wall that closes it; carried for the match, unknown to the physics.
    public IReadOnlyDictionary<int, int> pocketToWallBindings = new Dictionary<int, int>();

    public Hash128 GetHash() => AppendTo(default);

    internal Hash128 AppendTo(Hash128 hash)
    {
        foreach (var wall in walls)
            hash = wall.AppendTo(hash);
        foreach (var pocket in pockets)
            hash = pocket.AppendTo(hash);
        return hash;
    }
}
