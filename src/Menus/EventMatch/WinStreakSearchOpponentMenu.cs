using Art.Events;
using Client.Ui.MatchShows;
using Client.Ui.SearchOpponent;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Ui.WinStreak;

using Participant = global::Client.Ui.MatchResult.MatchResultMenu.Participant;

/// <summary>Shown while a win streak or the brawl looks for an opponent. Nothing is at stake but the win.</summary>
[Original("Prefabs/Menus/Events/WinStreakSearchOpponentMenu")]
public sealed class WinStreakSearchOpponentMenu : BaseSearchMenu, IMenu<WinStreakSearchOpponentMenu.Context>
{
    public void Prepare(Context context)
    {
        Fill(playerParticipantCardWidget, context.player, context.boosterView);
        Rewind(context.look.room, context.look.logoSprite, canLeave: true);
    }

    public void SetOpponent(Participant opponent, BoosterView? boosterView) => Fill(opponentParticipantCardWidget, opponent, boosterView);

    public override void ShowExample()
    {
        Prepare(new(EventLook.frost, new(new("Marlowe", false), MatchShowExamples.Avatar("fox"), 128, 23), MatchShowExamples.booster));
        SetOpponent(new(new("Ottoline", true), MatchShowExamples.Avatar("cat"), 140, 20), null);
        searchAnimationWidget.ShowEnd();
        base.ShowExample();
    }

    protected override Node Build() => BuildSearch(stakes: null);

    private static void Fill(ParticipantCardWidget card, Participant participant, BoosterView? boosterView) => card.SetParameters(
        new(participant.nickname.value, participant.nickname.isPremium), participant.avatar, participant.initialRating, bet: 0,
        participant.accountProgressLevelIndex, participant.levelBackground, boosterView: boosterView);

    public sealed record Context(EventLook look, Participant player, BoosterView? boosterView);
}
