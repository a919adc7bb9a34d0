/*
 * Builds the node tree of the match result menu and can fill it with sample data. Build puts
 * cards, pot, title and buttons on one stage, stores the widgets in the menu's fields and only
 * then hands them to the animation controllers, which make clips from them. ShowExample goes
 * through Prepare, Fill, ShowMatchResult and ShowFinalResult with a token cancelled in advance, so
 * it does not wait for the animations and comes to rest on the end state.
 */
using System.Collections;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.MatchShows;
using Common.CancellationToken;
using Common.Core.Ui.Tutorial.Character;
using Common.GameplayProtocols.Player.ClubMatch;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using QuarnMobile.AsyncOperation.Extensions;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchResult;

[Original("Prefabs/Menus/MatchResultMenu")]
partial class MatchResultMenu
{
    private const float CardsTop = -172;
    private const float StageHeight = 1080;

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new Context(MatchShowExamples.club));
        StartProcedure(ShowExampleProcess());
    }

    protected override Node Build()
    {
        // The tutorial character and the missions get the same spot as the opponent's card, so the
        // clips must show only one of the three at a time. Skip hint and continue button share one
        // box too, and SetFinished swaps them.
        var stage = Box(
                New(out _opponentCardWidget).At(Anchor.Top, CardOffset, CardsTop).As(out _opponentAnimationController),
                New(out _playerCardWidget).At(Anchor.Top, -CardOffset, CardsTop).As(out _playerAnimationController),
                PlayerCard(true, PictureField(Rarity.Epic, New(out _tutorialCharacterWidget)).Height(TutorialCharacterWidget.Size)).Padding(Space.Snug).Fit(false)
                    .Width(TutorialCharacterWidget.Size + 2 * Space.Snug).At(Anchor.Top, CardOffset, CardsTop).As(out var character),
                Text("", Triumph).At(Anchor.Top, 0, -Space.Cards).As(out _title).As(out var title),
                Pot(out _rewardCounterAnimationWidget).At(Anchor.Top, 0, -380).As(out var pot),
                New(out ChipsStream chips),
                New(out _missionsProgressWidget).At(Anchor.Top, CardOffset, CardsTop).As(out var missions),
                ClickArea().Style(Closes).Name("Skip").As(out _skipClickRegistrator).As(out var skip),
                Row(
                    New(out _adsWinnerBonusWidget).As(out var adBonus),
                    Box(
                        Text("ResultSkip", Strong).At(Anchor.Center).Style(ClickThrough).As(out var skipHint),
                        BigButton(Start, "ResultContinue").Fill().Style(LeadsBack).As(out _continueClickRegistrator).As(out var proceed)).Size(360, 100))
                .Spacing(Space.Cards).At(Anchor.Bottom, 0, Space.Margin))
            .Fill().As(out _resultAnimationController);
        // One fade for the whole stage: Prepare holds it at alpha 0 and Fill plays it to 1. Room,
        // logo and confetti lie outside it.
        var shown = Box(stage).Fill().As(out _showMenuContentAnimationController);
        _showMenuContentAnimationController.Clip(.2f).Track(value => shown.alpha = value, 0, 1, ease: Ease.Linear);
        _playerAnimationController.SetUp(_playerCardWidget);
        _opponentAnimationController.SetUp(_opponentCardWidget);
        // Needs the finished tree, because SetUp reads the rows and counters of both cards.
        _resultAnimationController.SetUp(new(
            _playerCardWidget, _opponentCardWidget, title, pot, _rewardCounterAnimationWidget, chips, character, skip, skipHint, proceed, adBonus, missions));
        var middle = Box(shown, Box().At(Anchor.Top, 0, -150).Size(200, 200).As(out _logo)).Anchor(0, .5f, 1, .5f);
        _logo.raycastTarget = false;
        // The anchors span the full width, so 0 means as wide as the parent, while the height
        // stays fixed.
        middle.rect.sizeDelta = new(0, StageHeight);
        return Screen(middle, Confetti(out _confetti)).As(out _room);
    }

    private IEnumerator ShowExampleProcess()
    {
        yield return null;
        var skipped = new CancellationToken();
        skipped.CancelRequest();
        Fill(new FullContext(
            new(new("Marlowe", false), MatchShowExamples.Avatar("fox"), 128, 23) { assistant = MatchShowExamples.assistant },
            new(new("Ottoline", true), MatchShowExamples.Avatar("cat"), 140, 20),
            new() { oldProgressView = new() { levelIndex = 23 } })
        {
            slotReward = new FullContext.InSlotLootBox(GoodExamples.lootBox.icon, GoodExamples.lootBox.name), adsWinnerSoftCurrencyBonus = new(250),
        });
        var experience = new AccountProgressAppliedGood { experience = 90, levelUpRewards = [], modifiers = [] };
        // With these numbers the player's rating goes from 128 to 138 and the opponent's from 140
        // to 136. The soft currency counts from 0 to 1000 and then, with the bonus, to 1100.
        var won = new MatchResultServerContext.ParticipantReward
        {
            softCurrencyReward = 1000, softCurrencyBonus = 100, clubPointsDiff = 10, accountProgressReward = new() { appliedGood = experience },
            seasonTokens = new() { count = 4, multiplier = new(1.5m, default) },
        };
        // Waited for, because StartStep throws if the next step comes while this one is
        // unfinished.
        yield return ShowMatchResult(true, won, new() { clubPointsDiff = -4 }, skipped, [], false).WaitFinishedProcess();
        ShowFinalResult(skipped);
    }
}
