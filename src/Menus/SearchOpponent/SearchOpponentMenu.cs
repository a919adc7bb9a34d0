/*
 * Fills the club match search screen from a Context: the player's card, the pot and the room. The
 * other half of the class builds the tree and sets the fields used here, so Prepare needs a built
 * menu. Prepare ends by rewinding the screen, which leaves it ready for the search to play.
 */
using Client.Ui.MatchShows;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Core.Common.Ui.Utilities;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Ui.SearchOpponent;

/// <summary>Shown while a club match looks for an opponent.</summary>
public sealed partial class SearchOpponentMenu : BaseSearchMenu, IMenu<SearchOpponentMenu.Context>
{
    private SceneObject[] _firstMatchHiddenContent;
    private SimpleCounterAnimationWidget _rewardCounter;

    public void Prepare(Context context)
    {
        var config = context.club.clubMatchConfig;
        // Switched both ways, so a menu that is used again after a first match shows the logo and
        // the ratings once more.
        foreach (var part in _firstMatchHiddenContent)
            part.SetActive(!context.isFirstMatch);
        playerParticipantCardWidget.SetParameters(context.nickname, context.playerAvatar, context.playerRating, config.softCurrencyPrice.amount,
            context.playerAccountProgressLevelIndex, context.levelBackground, context.assistantView, context.boosterView);
        // The pot counts up from 0 to the reward, while the player's own counter is prepared to go
        // from the price down to 0.
        _rewardCounter.PrepareAnimation(0, config.softCurrencyReward);
        Rewind(MatchShowParts.CreateRoom(context.club), context.club.logo, context.needBackButton);
    }

    public override void ShowExample()
    {
        Prepare(new Context
        {
            nickname = new("Marlowe", false), playerAvatar = MatchShowExamples.Avatar("fox"), playerRating = 128, club = MatchShowExamples.club,
            playerAccountProgressLevelIndex = 23, assistantView = MatchShowExamples.assistant, boosterView = MatchShowExamples.booster,
        });
        opponentParticipantCardWidget.SetParameters(new("Ottoline", true), MatchShowExamples.Avatar("cat"), 140, 500, 20, boosterView: MatchShowExamples.booster);
        // Has to come after Prepare, whose rewinding would undo the end pose.
        searchAnimationWidget.ShowEnd();
        base.ShowExample();
    }

    /// <summary>
    /// The required members must be given. Left out, the others mean no level background, no
    /// companions, no back button and not a first match.
    /// </summary>
    public sealed record Context
    {
        public required ParticipantCardWidget.Nickname nickname { get; init; }
        public required ProfileAvatarView playerAvatar { get; init; }
        public required int playerRating { get; init; }
        public required Club club { get; init; }
        public bool needBackButton { get; init; }
        public required int playerAccountProgressLevelIndex { get; init; }
        public SceneObject? levelBackground { get; init; }
        public AssistantView? assistantView { get; init; }
        public BoosterView? boosterView { get; init; }
        public bool isFirstMatch { get; init; }
    }
}
