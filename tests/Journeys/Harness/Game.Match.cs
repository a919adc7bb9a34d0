using System.Numerics;
using Client.Core;
using Client.Ui.AppliedGoods;
using Client.Ui.Clubs;
using Client.Ui.MainMenu;
using Client.Ui.MatchEntry;
using Client.Ui.MatchResult;
using Client.Ui.SlotLootBoxMenu.Overflow;
using Common.GameplayProtocols.Player.InfoMessages;
using Orvex;
using ControlState = Common.Core.Components.ControlState.State;
using MatchTable = Client.Core.Billiard;

namespace Journeys;

// a club match, step by step or all at once
partial class Game
{
    /// <summary>The keys of the letters about matches that ended without the player.</summary>
    public string[] matchLetters =>
    [
        .. player.infoMessagesModel.GetAllMessagesIds().Select(player.infoMessagesModel.GetMessageContent).OfType<ServerContext.Message.LocalizationKey>()
            .Select(message => message.key).Where(key => key.StartsWith("Match"))
    ];

    /// <summary>From the lobby through a whole match against the bot, until its result screen has gone.</summary>
    public void PlayMatch(bool isWon, int clubIndex = 0)
    {
        EnterMatch(clubIndex);
        FinishMatch(isWon);
        PassResult();
    }

    /// <summary>From the lobby to the entry screen of a club that is in view when the list opens.</summary>
    public ClubMatchEntryWidget OpenEntry(int clubIndex = 0)
    {
        Click<MainMenu>(menu => menu.playClickRegistrator);
        Click<ClubWidget>(card => card.clubIndex == clubIndex ? card.playClickRegistrator : null);
        return Await<ClubMatchEntryWidget>();
    }

    /// <summary>From the lobby into the search, which ends with a bot unless another game searches too.</summary>
    public void EnterMatch(int clubIndex = 0) => Click(OpenEntry(clubIndex).startMatchClickRegistrator);

    /// <summary>Until the player may shoot, in a match on this device.</summary>
    public void AwaitTurn() => Until(
        () => Billiard8Pool.instance is { isLocalPlayerTurn: true, state: Pool8States.Control }
            && MatchTable.instance.controlStateModel.state == ControlState.Controlling,
        seconds: 600, "the player's turn");

    /// <summary>Waits for the turn, and pulls the slider: wherever the cue points.</summary>
    public void Shoot()
    {
        AwaitTurn();
        Wait(1);
        PullSlider();
        Until(() => Billiard8Pool.instance is not { state: Pool8States.Control }, seconds: 5, "the shot");
    }

    /// <summary>At any table on this device.</summary>
    public void PullSlider()
    {
        var edge = 88 * engine.density;
        var grip = new Vector2(player.clientPrefsModel.isLeftHanded ? engine.screenSize.X - edge : edge, engine.screenSize.Y * .7f);
        Drag(grip, grip - new Vector2(0, 360 * engine.density));
    }

    /// <summary>Waits for a match on this device to begin, ends it, and waits until its result may be read.</summary>
    public void FinishMatch(bool isWon) => Do(() =>
    {
        Until(() => Billiard8Pool.instance is { state: Pool8States.Control, matchResult: null }, what: "a match");
        var match = Billiard8Pool.instance!;
        match.FinishMatchByCheat(isWon);
        // a lost connection takes the table away before that
        Until(() => !match.isGameInProcess || Billiard8Pool.instance != match);
    });

    /// <summary>By a cheat, which the server must allow.</summary>
    public void FinishLiveMatch(bool isWon) => Do(() =>
        lobby.cheatMatchHolderContainer.matchHolder!.ForcedFinishMatch(
            new() { isWin = isWon, matchFinishReason = Common.DataTypes.MatchFinishReason.Default, history = new() }));

    /// <summary>Skips the counting, continues, and clicks away what is revealed after that.</summary>
    public void PassResult()
    {
        Await<MatchResultMenu>();
        Click<MatchResultMenu>(menu => ((Component)menu.continueClickRegistrator).sceneObject.activeSelf ? menu.continueClickRegistrator : menu.skipClickRegistrator);
        Until(() =>
        {
            if (Find<AppliedGoodsMenu>() != null || Find<OverflowSlotLootBoxMenu>() != null || Find<MatchResultMenu>() is { inTransition: false })
                PressBack();
            return Find<AppliedGoodsMenu>() == null && Find<MatchResultMenu>() == null;
        }, what: "the result to go");
    }

    /// <summary>Waits for goods to be revealed, and clicks them away.</summary>
    public void PassReveal()
    {
        Await<AppliedGoodsMenu>();
        Until(() =>
        {
            if (Find<AppliedGoodsMenu>() is { inTransition: false })
                PressBack();
            return Find<AppliedGoodsMenu>() == null;
        }, what: "the reveal to go");
    }
}
