using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Pool8.UI;

public sealed class FallReasonMessageWidget() : SkippableMessageWidget(MessageLook.Foul)
{
    /// <param name="hasPlayerBallInHand">False when the opponent has it; none when the foul has ended the match.</param>
    public IEnumerator Show(FallReason fallReason, bool? hasPlayerBallInHand, ICancellationToken cancellationToken, AsyncOperation asyncOperation)
        => Show(Announcements.Foul(fallReason, hasPlayerBallInHand), cancellationToken, asyncOperation);
}
