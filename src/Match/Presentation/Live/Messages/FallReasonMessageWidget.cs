using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using Common.DataTypes;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Pool8.UI;

public sealed class FallReasonMessageWidget() : SkippableMessageWidget(MessageLook.Foul)
{
    public IEnumerator Show(FallReason fallReason, ICancellationToken cancellationToken, AsyncOperation asyncOperation)
        => Show(Announcements.Foul(fallReason), cancellationToken, asyncOperation);
}
