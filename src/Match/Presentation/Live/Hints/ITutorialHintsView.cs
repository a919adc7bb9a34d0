using System.Numerics;
using Common.DataTypes;

namespace Common.Core.Pool8.UI;

/// <summary>Hints for a player's first matches, one at a time.</summary>
public interface ITutorialHintsView
{
    /// <summary>How long a hint should stay that waits for nothing, in seconds.</summary>
    float hintShowTime { get; }

    void ShowHint(BaseHintContext context);
    void HideActiveHint();

    public abstract record BaseHintContext;

    public sealed record TimerHintContext : BaseHintContext;

    public sealed record HitBallHintContext(Vector2 targetScreenPosition) : BaseHintContext;

    public sealed record BallInHandHintContext(Vector2 targetScreenPosition) : BaseHintContext;

    /// <param name="targets">Solids or stripes.</param>
    public sealed record TargetBallsHintContext(PlayerBallsTargets targets) : BaseHintContext;

    public sealed record ProfileHintContext : BaseHintContext;

    public sealed record PrizeHintContext : BaseHintContext;

    public sealed record MenuButtonHintContext : BaseHintContext;
}
