/*
 * Picks the balls to highlight from the local player's current target group, read anew at each
 * call. While that group is None, the unpocketed solids come first and then the unpocketed
 * stripes, since either may still become the target.
 */
using Common.Core.Components.Balls;
using Common.DataTypes;
using PlayerBallsTarget = Common.Core.Components.PlayerBallsTarget;

namespace Common.Core.Processes.BallAimHintHighlighting;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>The balls that the player has to pot.</summary>
public sealed class BallsProvider(PlayerBallsTarget.IModel localPlayerBallsTargetModel, IModel ballsModel) : IBallsProvider
{
    public List<BilliardBall> GetBallsToHighlight() => localPlayerBallsTargetModel.targets == PlayerBallsTargets.None
        ? [.. Get(PlayerBallsTargets.Solids), .. Get(PlayerBallsTargets.Stripes)]
        : [.. Get(localPlayerBallsTargetModel.targets)];

    private BilliardBall[] Get(PlayerBallsTargets target) => ballsModel.GetUnPocketedBallsByTargetType(target);
}
