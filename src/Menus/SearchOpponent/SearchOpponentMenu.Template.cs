/*
 * Adds the pot and two chip streams to the common search screen, then ties each player's stake
 * counter to its stream.
 */
using Client.Ui.MatchShows;
using Orvex;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;

namespace Client.Ui.SearchOpponent;

[Original("Prefabs/Menus/SearchOpponentMenu")]
partial class SearchOpponentMenu
{
    protected override Node Build()
    {
        var screen = BuildSearch(
            Group(Pot(out _rewardCounter).At(Anchor.Center, 0, -150).As(out var pot), New(out ChipsStream playerStake), New(out ChipsStream opponentStake)));
        // The array copies these references now, so it can only be filled after BuildSearch has
        // made the screen.
        _firstMatchHiddenContent = [logo, playerParticipantCardWidget.ratingRoot, opponentParticipantCardWidget.ratingRoot];
        searchAnimationWidget.AddStakes(
            pot, _rewardCounter, (playerParticipantCardWidget.betCounter, playerStake), (opponentParticipantCardWidget.betCounter, opponentStake));
        return screen;
    }
}
