using Common.Core.Pool8.UI;

namespace Client.Core.Players;

public sealed class CorePlayerTurnTimerWidget : ParticipantTurnTimerWidget
{
    public void Fill(TimeSpan totalTime) => Prepare(totalTime, totalTime, true, true);
}
