/*
 * Plays the fixed announcement for a full run in the success look, passing the token and the
 * operation on to the base class.
 */
using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Pool8.UI;

/// <summary>The winner potted all balls in one turn.</summary>
public sealed class PerfectRawMessageWidget() : SkippableMessageWidget(MessageLook.Success)
{
    public IEnumerator Show(ICancellationToken cancellationToken, AsyncOperation asyncOperation)
        => Show(Announcements.perfectRow, cancellationToken, asyncOperation);
}
