using Art.Theme;
using Client.Ui.Promotions;
using Client.Ui.Views;
using Client.Ui.Views.Events;
using Common.Localization;
using static Client.Ui.Promotions.PromotionLooks;

namespace Client.Ui.Events;

/// <summary>How an event's card looks in a state.</summary>
/// <param name="closedKey">The tool tip that a click gets in place of the event.</param>
internal sealed record EventCardLook(PosterLook poster, string? closedKey = null, int pointsToUnlock = 0)
{
    public static EventCardLook Of(BaseEventCardView view) => view switch
    {
        FreeAttemptCardView => new(Free(bullsEye)),
        PaidAttemptEyeCardView paid => new(paidBullsEye with { status = Texts.Get("EventTokenReady"), count = paid.tokensAmount }),
        WaitForRotationCardView waiting => new(Counting(paidBullsEye, "EventNextFree", waiting.nextRotationTimeProvider)),
        UnavailableCardView locked => Locked(paidBullsEye, locked.unlockRating),

        FreeAttemptSpinWheelCardView or BasicAttemptSpinWheelCardView => new(Free(wheel)),
        PremiumAttemptSpinWheelCardView paid => new(premiumWheel with { status = Texts.Get("EventTicketReady"), count = paid.ticketCount }),
        WaitForRotationSpinWheelCardView waiting => new(Counting(premiumWheel, "EventNextFree", waiting.nextRotationTimeProvider)),
        UnavailableSpinWheelCardView locked => Locked(wheel, locked.unlockRating),

        WinStreakEventCardView card => Of(card.state, winStreak with { background = card.cardBackground, icon = card.logo }),
        VipBrawlEventCardView card => Of(card.state, vipBrawl with { background = card.cardBackground }),
        FervoTournamentEventCardView => Disabled(new(Palette.lift, "trophy", "EventTournament"), "EventComingSoon"),
        _ => throw new ArgumentOutOfRangeException(nameof(view)),
    };

    private static EventCardLook Of(WinStreakEventCardView.IState state, PosterLook poster) => state switch
    {
        WinStreakEventCardView.DisabledState => Disabled(poster, "EventComingSoon"),
        WinStreakEventCardView.EmptyScheduleState => Disabled(poster, "EventNotScheduled"),
        WinStreakEventCardView.UnavailableByClubPointsState locked => Locked(poster, locked.pointsToUnlock),
        WinStreakEventCardView.WaitToStartEventState scheduled => Scheduled(poster, scheduled.nextStartEventDataProvider),
        WinStreakEventCardView.AvaliableState open => new(Counting(poster, "EventEndsIn", open.remainingEventDataProvider) with { count = open.remainingStreak }),
        _ => throw new Exception("Unhandled WinStreakEventCardView State"),
    };

    private static EventCardLook Of(VipBrawlEventCardView.IState state, PosterLook poster) => state switch
    {
        VipBrawlEventCardView.NoEventsState => Disabled(poster, "EventComingSoon"),
        VipBrawlEventCardView.EmptyScheduleState => Disabled(poster, "EventNotScheduled"),
        VipBrawlEventCardView.UnavailableByClubPointsState locked => Locked(poster, locked.pointsToUnlock),
        VipBrawlEventCardView.WaitToStartEventState scheduled => Scheduled(poster, scheduled.nextStartEventDataProvider),
        VipBrawlEventCardView.AvaliableState open
            => new((open.isTimerAvailable ? Counting(poster, "EventEndsIn", open.remainingEventDataProvider) : poster) with { isFree = open.hasFreePass }),
        VipBrawlEventCardView.WaitApplyResultState or VipBrawlEventCardView.SummingUpState => new(poster with { status = Texts.Get("EventOver") }),
        _ => throw new Exception("Unhandled VipBrawlEventCardView State"),
    };

    private static PosterLook Free(PosterLook poster) => poster with { status = Texts.Get("EventFreeReady"), isFree = true };

    private static PosterLook Counting(PosterLook poster, string statusKey, IDynamicDataProvider<TimeSpan> timeLeft)
        => poster with { status = Texts.Get(statusKey), timeLeft = timeLeft };

    private static EventCardLook Locked(PosterLook poster, int points)
        => new(poster with { status = Texts.Get("EventOpensAt", points), isLocked = true }, "EventLockedToolTip", points);

    private static EventCardLook Disabled(PosterLook poster, string statusKey)
        => new(poster with { status = Texts.Get(statusKey), isLocked = true }, "EventDisabledToolTip");

    private static EventCardLook Scheduled(PosterLook poster, IDynamicDataProvider<TimeSpan> timeLeft)
        => new(Counting(poster, "EventStartsIn", timeLeft), "EventScheduledToolTip");
}
