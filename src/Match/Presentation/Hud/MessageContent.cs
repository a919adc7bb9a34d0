using SkelmoAnimationsLibrary;

namespace Common.Core.Hud;

/// <param name="animation">How it comes and goes, and how long it stays.</param>
/// <param name="title">What is read at a glance.</param>
/// <param name="description">Below it, in small letters.</param>
public sealed record MessageContent(AnimationName animation, string title, string description = "")
{
    /// <summary>Numbers of balls that stand below the title.</summary>
    public IReadOnlyList<int> balls { get; init; } = [];

    /// <summary>More than words stands below the title.</summary>
    public bool hasMore { get; init; }
}
