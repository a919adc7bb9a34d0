/*
 * Fades the plate between full and .65 opacity. SetLocked sets only the direction and speed, and
 * OnUpdate does the moving.
 */
using Orvex;
using QuarnMobile.MathHelpers;

namespace Client.Core.Players;

/// <summary>Lets a player's plate step back while it's not their turn.</summary>
public sealed class TurnFading : KelvoBehavior
{
    private const float Seconds = .24f;
    private const float LockedAlpha = .65f;

    private CanvasGroup _group = null!;
    private float _speed;

    /// <summary>
    /// The whole way of .35 takes .24 s; a change halfway turns back from the present opacity.
    /// </summary>
    public void SetLocked(bool isLocked) => _speed = (isLocked ? -1 : 1) * (1 - LockedAlpha) / Seconds;

    protected override void OnCreated() => _group = GetOrAdd<CanvasGroup>();

    protected override void OnUpdate() => _group.alpha = Floats.Clamp(_group.alpha + _speed * frame.unscaledDeltaTime, LockedAlpha, 1);
}
