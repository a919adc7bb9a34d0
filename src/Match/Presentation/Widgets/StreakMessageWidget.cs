using System.Collections;
using Common.CancellationToken;
using Common.Core.Hud;
using QuarnMobile.AsyncOperation;

namespace Common.Core.Common.Ui;

/// <summary>Praises a row of balls in the middle of the table.</summary>
public sealed class StreakMessageWidget() : SkippableMessageWidget(MessageLook.Success)
{
    public IEnumerator Show(int streakCount, ICancellationToken cancellationToken, AsyncOperation asyncOperation)
        => Show(Announcements.Streak(streakCount), cancellationToken, asyncOperation);
}
