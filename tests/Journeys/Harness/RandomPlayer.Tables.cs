/*
 * Leads the random player to a table on errands and keeps the play there short. Roam consults
 * IsHeadingForTable when no earlier case has taken the move, and HeadForTable then presses towards
 * a match or level. Shoot and PullSlider are the moves at the table itself. Make runs
 * CutMatchShort after each move to count the moves at a table and end a long stay; the errand
 * logic reads the same counters, so arriving ends the errand.
 */
using Client.Core;
using Client.Ui.BullsEyeCore;
using Client.Ui.Clubs;
using Client.Ui.Events;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.Pve;
using Client.Ui.SearchOpponent;
using Client.Ui.WinStreak;
using Common.Core.Pve.Rules;
using Common.Core.Ui.ControlHandlers;
using Orvex;

namespace Journeys;

// the way to a table, which chance alone hardly ever finds, and the play there
partial class RandomPlayer
{
    private const int MovesBetweenErrands = 30;
    private const int MovesOfErrand = 40;
    private const int MovesInMatch = 12;
    private const int MovesInLevel = 70;

    private int _errandMovesLeft;
    private int _movesInMatch;
    private int _movesInLevel;

    private bool isAtBullsEye => _isRough && game.Find<BullsEyeAttemptMenu>() != null;
    private bool isAtMatch => _isRough && game.isLoggedIn && (_movesInMatch > 0 || game.live != null);

    private bool IsHeadingForTable()
    {
        // Being at a table drops what is left of the errand. A new one starts only when the old
        // one is used up, with a chance of 1 in 30 per call.
        if (_movesInLevel > 0 || isAtMatch || isAtBullsEye)
            _errandMovesLeft = 0;
        else if (_errandMovesLeft <= 0 && _random.Next(MovesBetweenErrands) == 0)
            _errandMovesLeft = MovesOfErrand;
        // The count drops on each call, even offline or during the onboarding, and runs below zero
        // between errands, hence the <= 0 above. One move in ten is left to chance.
        return _errandMovesLeft-- > 0 && game.isConnected && !isLedOn && _random.Next(10) > 0;
    }

    private string HeadForTable()
    {
        if (game.Find<BaseSearchMenu>() != null || game.Find<PveLoadingMenu>() != null)
            return "wait for the table";
        var ways = game.FindAll<KelvoBehavior>().SelectMany(GetWaysToTable).Select(way => ((Component)way).sceneObject).Where(IsInReach).ToList();
        // With no way in reach it picks a way out and makes that move at once.
        return ways.Count > 0 ? Press(ways[_random.Next(ways.Count)]) : ChooseWayOut()();
    }

    /// <summary>
    /// The lobby's play button is listed twice, so it gets two of the four chances when all are in
    /// reach.
    /// </summary>
    private static object[] GetWaysToTable(KelvoBehavior shown) => shown switch
    {
        MainMenu lobby => [lobby.playClickRegistrator, lobby.playClickRegistrator, lobby.eventsLobbyWidget.clickRegistrator, lobby.pveLobbyButtonWidget.clickRegistrator],
        ClubWidget club => [club.playClickRegistrator],
        ClubMatchEntryWidget entry => [entry.startMatchClickRegistrator],
        EventCardWidget card => [card.clickRegistrator],
        WinStreakMenu streak => [streak.playClickRegistrator],
        Client.Ui.VipBrawl.GeneralMenu brawl => [brawl.playButton],
        EventMatchEntryWidget entry => [entry.startMatchClickRegistrator],
        EpisodeMatchPlayButtonWidget episode => [episode.playClickRegistrator],
        PveEpisodeMatchLobbyMenu level => [level.playClickRegistrator],
        _ => []
    };

    private string Shoot()
    {
        game.Click(AnyPlace());
        // The drag starts at the slot's max.Y and covers a random share of its height: 200 high
        // and a draw of .25 make it 50 long.
        if (game.Find<ControlForceWidget>()?.referenceParentTransform.worldRect is { } slot)
            game.Drag(new(slot.center.X, slot.max.Y), new(slot.center.X, slot.max.Y - slot.height * _random.NextSingle()));
        return "shoot";
    }

    private string PullSlider()
    {
        game.PullSlider();
        return "pull the slider";
    }

    private void CutMatchShort()
    {
        _movesInMatch = Billiard8Pool.instance is { isActiveAndEnabled: true, matchResult: null } ? _movesInMatch + 1 : 0;
        // The count stays above the limit until the match ends, so a match that isn't in Control
        // now is tried again after the next move.
        if (_movesInMatch >= MovesInMatch && Billiard8Pool.instance is { state: Pool8States.Control } match)
            match.FinishMatchByCheat(_random.Next(2) == 0);
        if (_isRough && game.isConnected && game.live is { components.isAiming: true } && _random.Next(MovesInMatch / 2) == 0)
            game.FinishLiveMatch(_random.Next(2) == 0);
        // Falls back to 0 as soon as there is no level or its result is in.
        _movesInLevel = game.level is { components.sessionResult: null } ? _movesInLevel + 1 : 0;
        if (game.level is not { } level)
            return;
        // a stray click in the developer's panel makes the level wait for a pick on the table
        if (_movesInLevel >= MovesInLevel && (level.isControlling || level.components.callingInputRequest != CallingInputRequest.Empty))
            level.components.forfeit.Request();
        else if (_isRough && level.isControlling && _random.Next(MovesInMatch) == 0)
            level.states.TranslateTo<WinnerState>();
    }
}
