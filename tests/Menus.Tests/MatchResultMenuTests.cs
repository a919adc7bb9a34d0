/*
 * Plays the match result menu through whole animations and compares the numbers left on the
 * player's and the opponent's cards. `Show` prepares, activates and fills the menu, `Tell` runs
 * the result animation to its end with an optional skip, and `GetNumbers` reads the counters that
 * can be seen. One menu instance serves a whole test, so a second `Show` also checks that nothing
 * of the previous result remains.
 */
using Client.Ui.MatchResult;
using Client.Ui.Views.Equipment;
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Common.GameplayProtocols.Player.Goods;
using Common.Ui.Views;
using Common.View.Configs;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using static Common.GameplayProtocols.Player.ClubMatch.MatchResultServerContext;

namespace Menus.Tests;

public sealed class MatchResultMenuTests : EnglishTest
{
    private readonly Engine _engine = new();
    private readonly MatchResultMenu _menu;

    public MatchResultMenuTests()
    {
        new Node(new SceneObject("canvas").AddComponent<Canvas>().sceneObject).Add(Nodes.New(out _menu));
        // Puts the menu's own animation at its end, so its progress plays no part in what the
        // tests see.
        _menu.GetComponent<SimpleAnimationController>()!.SetNormalizedTimeWithStop(1);
    }

    /// <summary>
    /// 0 cancels before the first engine step, 200 and 330 cancel midway, and `int.MaxValue` lies
    /// beyond the 1000 frames played, so nothing is skipped.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    [InlineData(330)]
    [InlineData(int.MaxValue)]
    public void AllBonusesEndWithTheSameNumbersWheneverTheyAreSkipped(int skippedAtFrame)
    {
        var modifier = new LeagueAccountProgressModifier { beforeModification = 50, afterModification = 60, multiplier = new(1.2m, default) };
        var won = new ParticipantReward
        {
            softCurrencyReward = 200, softCurrencyBonus = 50, clubPointsDiff = 12, clubPointsBonus = 5,
            assistantPointsReward = new() { assistantKey = "otto", pointsDiff = 3 },
            seasonTokens = new() { count = 40, multiplier = new(1.5m, default) },
            accountProgressReward = new() { appliedGood = new() { oldExperience = 10, experience = 70, levelUpRewards = [], modifiers = [modifier] } },
        };
        var box = Art.Icons.Icons.Sprite("chest");
        Show(new MatchResultMenu.FullContext.OutOfSlotLootBox(box));
        Tell(true, won, new() { clubPointsDiff = -12, clubPointsBonus = 5 }, skippedAtFrame);

        // Club points are 100 + 12 + 5 = 117, a gain of 17. Currency is 200 + 50 = 250, tokens are
        // 40 × 1.5 = 60, and experience from 10 to 70 is again 60.
        Assert.Equal(["117", "+17", "+250", "+60", "+60"], GetNumbers<PlayerCardWidget>());
        // The opponent also starts at 100, and −12 + 5 = −7 leaves 93.
        Assert.Equal(["93", "−7", "0"], GetNumbers<OpponentCardWidget>());
        Assert.Contains(GetShown<Text>(), text => text.text.Contains("all your slots are taken"));
        Assert.Contains(GetShown<Image>(), image => image.sprite == box);
    }

    [Fact]
    public void TheNextResultShowsNothingOfTheLast()
    {
        Show(new MatchResultMenu.FullContext.InSlotLootBox(Art.Icons.Icons.Sprite("chest"), "Oak box"));
        Tell(true, new() { clubPointsDiff = 5, softCurrencyBonus = 33, seasonTokens = new() { count = 4, multiplier = new(1m, default) } }, new(), int.MaxValue);
        _menu.sceneObject.SetActive(false);

        Show(null);
        Tell(false, new() { clubPointsDiff = -1 }, new() { clubPointsDiff = 5 }, int.MaxValue);

        // Counting starts again from 100 and not from the earlier 105, and the token counter of
        // the first result is gone.
        Assert.Equal(["99", "−1", "0"], GetNumbers<PlayerCardWidget>());
        Assert.DoesNotContain(GetShown<Text>(), text => text.text.Contains("Oak box") || text.text == "+33");
    }

    [Fact]
    public void AStepCannotBeginWhileAnotherRuns()
    {
        Show(null);
        // The engine is not stepped afterwards, so this animation is still running when the next
        // step is asked for.
        _menu.ShowMatchResult(true, new(), new(), new CancellationToken(), [], false);

        Assert.Equal("Animation is already running!", Assert.Throws<Exception>(() => _menu.ShowFinalResult(new CancellationToken())).Message);
    }

    /// <summary>
    /// Climbs to the root: a `CanvasGroup` with zero alpha on the object or on an ancestor hides
    /// it, and an object without a group leaves the decision to its parent. Running out of parents
    /// means seen.
    /// </summary>
    private static bool IsSeen(SceneObject? thing) => thing == null || thing.GetComponent<CanvasGroup>() is not { alpha: <= 0 } && IsSeen(thing.parent);

    /// <summary>
    /// Both cards get the same participant with 100 club points, so differences between them come
    /// only from the rewards given to `Tell`. Passing null means a result without a box.
    /// </summary>
    private void Show(MatchResultMenu.FullContext.ISlotReward? box)
    {
        var avatar = new ProfileAvatarView { avatarProvider = new AvatarSpriteProvider(new AvatarSpriteLoader(new AvatarsConfig()), "fox") };
        var assistant = new AssistantView { baseState = new AssistantView.AvailableState { assistantShortName = "Otto", abilityText = "More" } };
        var participant = new MatchResultMenu.Participant(new("Marlowe", false), avatar, 100, 0) { assistant = assistant };
        _menu.Prepare(new(new() { clubMatchConfig = new() { softCurrencyPrice = new() }, backgroundGradient = new(Color.White, Color.White) }));
        _menu.sceneObject.SetActive(true);
        _menu.Fill(new(participant, participant, new() { oldProgressView = new() }) { slotReward = box });
    }

    private void Tell(bool isWon, ParticipantReward own, ParticipantReward other, int skippedAtFrame)
    {
        var skip = new CancellationToken();
        var telling = _menu.ShowMatchResult(isWon, own, other, skip, [], false);
        for (var frame = 0; frame < 1000; frame++)
        {
            // Cancelling comes before the step, so the skip already counts in the frame named.
            if (frame == skippedAtFrame)
                skip.CancelRequest();
            _engine.Step();
        }
        Assert.True(telling.isFinished);
    }

    private IEnumerable<T> GetShown<T>() where T : Component => _menu.GetComponentsInChildren<T>().Where(part => IsSeen(part.sceneObject));

    /// <summary>
    /// Keeps the order of the hierarchy, which the expected lists depend on. The counter and its
    /// `Text` must sit on the same object.
    /// </summary>
    private IEnumerable<string> GetNumbers<TCard>() where TCard : BaseCard => GetShown<SimpleCounterAnimationWidget>()
        .Where(counter => counter.GetComponentInParent<TCard>() != null).Select(counter => counter.GetComponent<Text>()!.text);
}
