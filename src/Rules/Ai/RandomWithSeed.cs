namespace Client.Core.Ai;

/// <summary>A generator that remembers its seed, so that what it decided can be repeated.</summary>
public sealed class RandomWithSeed(int seed) : Random(seed)
{
    public int seed { get; } = seed;
}
