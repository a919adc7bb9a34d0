/*
 * Announces the player's ball group by translating the message's enum into the one that the
 * announcement text takes.
 */
using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Pool8.UI;

/// <summary>Tells the player which balls are theirs.</summary>
public sealed class BallsTargetsMessageWidget() : SkippableMessageWidget(MessageLook.Turn)
{
    /// <summary>
    /// Values other than Solids and Stripes become None. The inner call passes an announcement, so
    /// it binds to the base class's Show.
    /// </summary>
    public IEnumerator Show(MessageBallsTargets messageBallsTargets, ICancellationToken cancellationToken, AsyncOperation asyncOperation)
        => Show(Announcements.YourBalls(messageBallsTargets switch
        {
            MessageBallsTargets.Solids => PlayerBallsTargets.Solids,
            MessageBallsTargets.Stripes => PlayerBallsTargets.Stripes,
            _ => PlayerBallsTargets.None,
        }), cancellationToken, asyncOperation);
}
