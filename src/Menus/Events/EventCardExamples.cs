using Art.Theme;
using Client.Ui.Views;
using Client.Ui.Views.Events;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Events;

using Brawl = VipBrawlEventCardView;
using Streak = WinStreakEventCardView;

/// <summary>The states of the cards that the menu's own example leaves out, for the gallery.</summary>
[Original("Gallery/EventCards")]
public sealed class EventCardExamples : KelvoBehavior, IExample
{
    private Node _grid;

    public void ShowExample()
    {
        var time = new ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(83));
        BaseEventCardView[] views =
        [
            new PremiumAttemptSpinWheelCardView { ticketCount = 2 },
            new WaitForRotationSpinWheelCardView { nextRotationTimeProvider = time },
            new UnavailableSpinWheelCardView { unlockRating = 9 },
            new FreeAttemptCardView(),
            new PaidAttemptEyeCardView { tokensAmount = 3 },
            new WaitForRotationCardView { nextRotationTimeProvider = time },
            new Streak { state = new Streak.DisabledState() },
            new Streak { state = new Streak.UnavailableByClubPointsState { pointsToUnlock = 300 } },
            new Streak { state = new Streak.WaitToStartEventState { nextStartEventDataProvider = time } },
            new Brawl { state = new Brawl.EmptyScheduleState() },
            new Brawl { state = new Brawl.UnavailableByClubPointsState { pointsToUnlock = 600 } },
            new Brawl { state = new Brawl.AvaliableState { remainingEventDataProvider = time, isTimerAvailable = true, hasFreePass = true } },
            new Brawl { state = new Brawl.AvaliableState() },
            new Brawl { state = new Brawl.SummingUpState() },
        ];
        foreach (var view in views)
        {
            _grid.Add(New(out EventCardWidget card));
            card.Fill(EventCardLook.Of(view).poster);
        }
    }

    protected override Node Build() => Box(
        Grid(EventCardWidget.Width, EventCardWidget.Height, 7).Spacing(Space.Cards).At(Anchor.Center).Scale(.72f).As(out _grid)).Fill().On(new Room());
}
