/*
 * Builds the root for the pools and the list of prefabs, one for each widget type, from which
 * Prepare makes the pools. A type left out of the list would make StartWidget throw for it, and a
 * type listed twice would make ToDictionary throw in Prepare.
 */
using Common.Ui.Graphics.FlyingParticles;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.FlyingEffects;

[Original("Prefabs/Menus/FlyingEffectsMenu")]
partial class FlyingEffectsMenu
{
    protected override Node Build()
    {
        _typedFlyingWidgetPrefabs =
        [
            Widget(FlyingWidgetType.SoftChips, "coin"),
            Widget(FlyingWidgetType.Hard, "gem"),
            Widget(FlyingWidgetType.ClubPoints, "trophy"),
            Widget(FlyingWidgetType.CuesProgressionPoints, "cue"),
            Widget(FlyingWidgetType.Comet, null),
            Widget(FlyingWidgetType.AddAttempt, "attempt won"),
            Widget(FlyingWidgetType.RemoveAttempt, "attempt lost"),
            Widget(FlyingWidgetType.PveEventLikes, "heart"),
            Widget(FlyingWidgetType.PveEventShipWheel, "wheel"),
            Widget(FlyingWidgetType.Comet2, null),
        ];
        return Overlay(Box().Fill().As(out _poolRoot));
    }

    /// <summary>
    /// Pairs the prefab with its type, which becomes the key of its pool; the two comets pass no
    /// icon.
    /// </summary>
    private static TypedFlyingWidget Widget(FlyingWidgetType type, string? icon)
    {
        Original(() => new TargetParticlesFlyingWidget(icon), out var prefab);
        return new TypedFlyingWidget(type, prefab);
    }
}
