using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Pool8.UI;

/// <summary>The last message of a match for its loser.</summary>
public sealed class DefeatMessageWidget() : SkippableMessageWidget(MessageLook.Turn)
{
    public IEnumerator Show(ICancellationToken cancellationToken, AsyncOperation asyncOperation)
        => Show(Announcements.defeat, cancellationToken, asyncOperation);
}
