using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Pool8.UI;

/// <summary>The winner cleared the table before the opponent had a turn.</summary>
public sealed class DenialMessageWidget() : SkippableMessageWidget(MessageLook.Success)
{
    public IEnumerator ShowDenial(ICancellationToken cancellationToken, AsyncOperation asyncOperation)
        => Show(Announcements.tableCleared, cancellationToken, asyncOperation);
}
