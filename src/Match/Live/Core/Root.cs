using Client.Core;
using Common.Core.Configuration;
using Common.Core.Pool8.Scenarios;
using Orvex;

namespace Common.Core.Pool8.Root;

/// <summary>Is loaded beside the other scenes before a live match starts.</summary>
public static class Pool8Scene
{
    public const string Name = "Pool8";

    public static void Define(Scenes scenes) => scenes.Define(Name, static () => [Nodes.New(out Root _).sceneObject]);
}

public sealed class Root : MatchRoot
{
    /// <summary>A stroke takes as long as in every other match.</summary>
    public HitAnimationTimingsConfig hitAnimationTimingsConfig { get; } = CoreConfigurationStaticContainer.instance.core.hitAnimationTimings;

    /// <summary>The match that is played here, once it has begun.</summary>
    public CoreScenarioContext? match { get; internal set; }

    public static Root? Find() => Find<Root>();
}
