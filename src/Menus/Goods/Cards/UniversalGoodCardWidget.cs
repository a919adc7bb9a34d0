/*
 * Turns a view of a good into the card widget that draws it. Fill has one overload for promised
 * goods and one for granted ones; each empties the root, picks a card class by the runtime type of
 * the view and hands it the amounts, icons or texts it needs. The Card helpers create that card,
 * pass scale and isBare on and add it under the widget. ToolTipItemContainer wraps the widget in a
 * clickable area and exposes its tool tip set-up. Build has to run before Fill or toolTip is used,
 * since it assigns the root they depend on.
 */
using Client.Ui.ToolTips;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.Goods.Reaction;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;

namespace Client.Ui.Goods.Cards;

/// <summary>The card of any good, promised or granted; 260 × 364 at a scale of 1.</summary>
public sealed class UniversalGoodCardWidget(float scale, bool isBare = false) : KelvoBehavior
{
    /// <summary>
    /// Assigned by Build and null until then. Fill clears the children of this transform, so the
    /// cards that Card adds under sceneObject have to be among them, or an old card would stay
    /// beneath the new one.
    /// </summary>
    private RectTransform _rootTransform;

    /// <summary>
    /// A full-size card that isn't bare. The primary constructor needs a scale, so this one is what
    /// satisfies a new() constraint.
    /// </summary>
    public UniversalGoodCardWidget() : this(1) { }

    /// <summary>
    /// Made in Build and not in Fill: it is tied to the root, which stays, and not to the card
    /// inside, which is replaced. Null before Build.
    /// </summary>
    public GoodToolTipSetup toolTip { get; private set; }

    /// <summary>
    /// Returns the new card so that the caller can adjust it further; the reference is good only
    /// until the next Fill, which destroys that card. The amounts come straight from the view. Null
    /// or a type without an arm ends in the exception, and by then the old card is already cleared.
    /// A new kind of good needs an arm here, and one in the other overload if it can be granted.
    /// </summary>
    public GoodCardWidget Fill(BaseGoodView goodView)
    {
        // Clearing comes first because the arms below add their card while they are evaluated;
        // done afterwards it would destroy the new card as well.
        _rootTransform.DestroyChildren();
        // Only the matching arm runs, so one card is made per call. Each chain of setters has to
        // end in a GoodCardWidget, which is why the setters return the card.
        return goodView switch
        {
            SoftCurrencyGoodView good => Card<SoftCurrencyGoodCardWidget>().Fill(good.delta),
            HardCurrencyGoodView good => Card<HardCurrencyGoodCardWidget>().Fill(good.delta),
            RandomSoftCurrencyGoodView => Card<RandomSoftCurrencyGoodCardWidget>(),
            AccountProgressGoodView good => Card<AccountProgressExperienceGoodCardWidget>().SetAmount(Shortening.Perform(good.experienceToAdd)),
            CueGoodView good => Card<CueGoodCardWidget>().Fill(good),
            LootBoxGoodView good => Card<LootBoxGoodCardWidget>().Fill(good),
            LootBoxPackGoodView good => Card<LootBoxPackGoodCardWidget>().Fill(good.lootBoxGoodView).SetCount(good.count),
            AvatarGoodView good => Card<AvatarGoodCardWidget>().Fill(good.avatarProvider),
            EmojiGoodView good => Card<EmojiGoodCardWidget>().SetIcon(good.emojiImage),
            PhraseGoodView good => Card<PhraseGoodCardWidget>().Fill(good.phrase),
            ReactionsPackGoodView good => Card<ReactionsPackCardWidget>().SetIcon(good.packIcon),
            PremiumNicknameGoodView => Card<PremiumNicknameGoodCardWidget>(),
            AssistantGoodView good => Card<AssistantGoodCardWidget>().SetIcon(good.icon).SetAmount(good.name),
            AssistantsEnergyTokensGoodView good => Card<AssistantsEnergyTokensGoodCardWidget>().SetCount(good.count),
            AssistantAdditionalEnergyGoodView good => Card<AssistantAdditionalEnergyGoodCardWidget>().SetBonus(good.energyCount),
            CoreParametersBoosterGoodView good => Card<CoreParametersBoosterGoodCardWidget>().Fill(good),
            RandomCoreParametersBoosterGoodView good => Card<RandomCoreParametersBoosterGoodCardWidget>().SetCount(good.count),
            EventsTokenGoodView good => Card<EventTokenGoodCardWidget>().SetIcon(good.goodIconSprite).SetTitle(good.tokenTitle).SetCount(good.count),
            SpinWheelSeasonBonusActivationGoodView good => Card<SpinWheelSeasonBonusActivationGoodCardWidget>().SetBonus(good.bonusSpins),
            EpisodeBallGoodView good => Card<PveEpisodeBallGoodCardWidget>().SetIcon(good.image),
            EnergyTicketsGoodView good => Card<PveEnergyTicketsGoodCardWidgetFace>().SetAmount($"{good.amount}"),
            EnergyFreePeriodGoodView good => Card<PveEnergyFreePeriodGoodCardWidgetFace>().SetDuration(good.duration),
            ExtraHitsTicketsBoosterGoodView good => Card<PveExtraHitsTicketsBoosterGoodCardWidget>().SetIcon(good.icon).SetCount(good.amount),
            ExtraHitsFreePeriodBoosterGoodView good => Card<PveExtraHitsFreePeriodBoosterGoodCardWidget>().SetIcon(good.icon).SetDuration(good.duration),
            BallRemovalTicketsBoosterGoodView good => Card<PveBallRemovalTicketsBoosterGoodCardWidget>().SetIcon(good.icon).SetCount(good.amount),
            BallRemovalFreePeriodBoosterGoodView good => Card<PveBallRemovalFreePeriodBoosterGoodCardWidget>().SetIcon(good.icon).SetDuration(good.duration),
            ExtraAccuracyTicketsBoosterGoodView good => Card<PveExtraAccuracyTicketsBoosterGoodCardWidget>().SetIcon(good.icon).SetCount(good.amount),
            ExtraAccuracyFreePeriodBoosterGoodView good => Card<PveExtraAccuracyFreePeriodBoosterGoodCardWidget>().SetIcon(good.icon).SetDuration(good.duration),
            BlastHitTicketsBoosterGoodView good => BuffCard("GoodBlastHit", good.icon, good.amount),
            RemoveClosedPocketTicketsBoosterGoodView good => BuffCard("GoodRemoveClosedPocket", good.icon, good.amount),
            DragCueBallTicketsBoosterGoodView good => BuffCard("GoodDragCueBall", good.icon, good.amount),
            ReverseStepTicketsBoosterGoodView good => BuffCard("GoodReverseStep", good.icon, good.amount),
            _ => throw new Exception("Unhandled BaseGoodView type"),
        };
    }

    /// <summary>
    /// Differs from the overload above in where the numbers come from: currencies, tokens and
    /// tickets show the gain, while durations, bonus spins and the like are still read from the
    /// view. Avatars, emojis and phrases are marked as new if isNew says so, an assistant each
    /// time. Loot boxes, reaction packs and the random goods have no arm here and end in the
    /// exception.
    /// </summary>
    public GoodCardWidget Fill(BaseAppliedGoodView goodView)
    {
        _rootTransform.DestroyChildren();
        // A good without a holding counts as a gain of 0, which matters only to the arms that read
        // it.
        var gain = goodView.Holding()?.gain ?? 0;
        // Experience doesn't use the gain: its card shows the difference between the new and the
        // old total, so going from 1000 to 1150 shows 150, shortened in the same way as a promised
        // amount.
        return goodView switch
        {
            SoftCurrencyAppliedGoodView => Card<SoftCurrencyGoodCardWidget>().Fill(gain),
            HardCurrencyAppliedGoodView => Card<HardCurrencyGoodCardWidget>().Fill(gain),
            AccountProgressAppliedGoodView { appliedGood: var good }
                => Card<AccountProgressExperienceGoodCardWidget>().SetAmount(Shortening.Perform(good.experience - good.oldExperience)),
            CueAppliedGoodView good => Card<CueGoodCardWidget>().Fill(good, false),
            AvatarAppliedGoodView good => Card<AvatarGoodCardWidget>().Fill(good.avatarProvider).SetNew(good.isNew),
            EmojiAppliedGoodView good => Card<EmojiGoodCardWidget>().SetIcon(good.emojiImage).SetNew(good.isNew),
            PhraseAppliedGoodView good => Card<PhraseGoodCardWidget>().Fill(good.phrase).SetNew(good.isNew),
            PremiumNicknameAppliedGoodView => Card<PremiumNicknameGoodCardWidget>(),
            AssistantAppliedGoodView good => Card<AssistantGoodCardWidget>().SetIcon(good.icon).SetAmount(good.name).SetNew(true),
            AssistantsEnergyTokensAppliedGoodView => Card<AssistantsEnergyTokensGoodCardWidget>().SetCount(gain),
            AssistantAdditionalEnergyAppliedGoodView good => Card<AssistantAdditionalEnergyGoodCardWidget>().SetBonus(good.energyCount),
            CoreParametersBoosterAppliedGoodView good => Card<CoreParametersBoosterGoodCardWidget>().Fill(good),
            EventsTokenAppliedGoodView good => Card<EventTokenGoodCardWidget>().SetIcon(good.goodIconSprite).SetTitle(good.tokenTitle).SetDescription(good.tokenDescription).SetCount(gain),
            SeasonTokenAppliedGoodView good => Card<SeasonTokenGoodCardWidget>().SetCount(good.amount),
            VipBrawlCrownAppliedGoodView good => Card<VipBrawlCrownGoodCardWidget>().Fill(good),
            SpinWheelSeasonBonusActivationAppliedGoodView good => Card<SpinWheelSeasonBonusActivationGoodCardWidget>().SetBonus(good.bonusSpins),
            EpisodeBallAppliedGoodView good => Card<PveEpisodeBallGoodCardWidget>().SetIcon(good.image),
            EnergyTicketsAppliedGoodView => Card<PveEnergyTicketsGoodCardWidgetFace>().SetAmount($"{gain}"),
            EnergyFreePeriodAppliedGoodView good => Card<PveEnergyFreePeriodGoodCardWidgetFace>().SetDuration(good.duration),
            ExtraHitsTicketsBoosterAppliedGoodView good => Card<PveExtraHitsTicketsBoosterGoodCardWidget>().SetIcon(good.icon).SetCount(gain),
            ExtraHitsFreePeriodBoosterAppliedGoodView good => Card<PveExtraHitsFreePeriodBoosterGoodCardWidget>().SetIcon(good.icon).SetDuration(good.duration),
            BallRemovalTicketsBoosterAppliedGoodView good => Card<PveBallRemovalTicketsBoosterGoodCardWidget>().SetIcon(good.icon).SetCount(gain),
            BallRemovalFreePeriodBoosterAppliedGoodView good => Card<PveBallRemovalFreePeriodBoosterGoodCardWidget>().SetIcon(good.icon).SetDuration(good.duration),
            ExtraAccuracyTicketsBoosterAppliedGoodView good => Card<PveExtraAccuracyTicketsBoosterGoodCardWidget>().SetIcon(good.icon).SetCount(gain),
            ExtraAccuracyFreePeriodBoosterAppliedGoodView good => Card<PveExtraAccuracyFreePeriodBoosterGoodCardWidget>().SetIcon(good.icon).SetDuration(good.duration),
            BlastHitTicketsBoosterAppliedGoodView good => BuffCard("GoodBlastHit", good.icon, gain),
            RemoveClosedPocketTicketsBoosterAppliedGoodView good => BuffCard("GoodRemoveClosedPocket", good.icon, gain),
            DragCueBallTicketsBoosterAppliedGoodView good => BuffCard("GoodDragCueBall", good.icon, gain),
            ReverseStepTicketsBoosterAppliedGoodView good => BuffCard("GoodReverseStep", good.icon, gain),
            _ => throw new Exception("Unhandled BaseAppliedGoodView type"),
        };
    }

    /// <summary>
    /// The box takes its size from the same scale that the cards get, so they fit it. A scale of
    /// 0.5 gives 130 × 182.
    /// </summary>
    protected override Node Build()
    {
        var root = Box().Size(GoodCardWidget.Width * scale, GoodCardWidget.Height * scale).As(out _rootTransform);
        // Needs the root transform, which the As call above assigns, so these two steps can't
        // change places.
        toolTip = new GoodToolTipSetup(_rootTransform, Direction.Up);
        return root;
    }

    /// <summary>
    /// The card of the four buff boosters takes its key through the constructor. The new()
    /// constraint of Card&lt;T&gt;() can't pass arguments, so the factory is written out here, and
    /// scale and isBare have to be set again by hand.
    /// </summary>
    private GoodCardWidget BuffCard(string buffKey, Sprite icon, long count)
        => Card(() => new PveBuffTicketsBoosterGoodCardWidget(buffKey) { scale = scale, isBare = isBare }).SetIcon(icon).SetCount(count);

    /// <summary>
    /// The initializer runs inside the factory, so the card has its scale and isBare before New
    /// gets hold of it and can build anything from them.
    /// </summary>
    private T Card<T>() where T : GoodCardWidget, new() => Card(() => new T { scale = scale, isBare = isBare });

    /// <summary>
    /// Adds the card, centred, under this widget's own scene object and returns it as T, which lets
    /// the arms call setters that only that card has. It clears nothing: two calls without
    /// DestroyChildren in between would stack two cards.
    /// </summary>
    private T Card<T>(Func<T> make) where T : GoodCardWidget
    {
        new Node(sceneObject).Add(New(make, out var card).At(Anchor.Center));
        return card;
    }
}

/// <summary>A card that can be clicked for its tool tip.</summary>
public sealed class ToolTipItemContainer(float scale) : KelvoBehavior
{
    /// <summary>
    /// Both fields are assigned by Build, so a container can't be filled, nor its tool tip read,
    /// before that.
    /// </summary>
    private UiInputClickRegistrator _toolTipClickRegistrator;
    private UniversalGoodCardWidget _universalGoodCardWidget;

    public ToolTipItemContainer() : this(1) { }

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;

    /// <summary>
    /// Passes on the set-up of the inner card, so it throws as long as there is no inner card. Fill
    /// doesn't replace it.
    /// </summary>
    public GoodToolTipSetup toolTip => _universalGoodCardWidget.toolTip;

    /// <summary>The last promised good that it showed.</summary>
    public BaseGoodView goodView { get; private set; }

    /// <summary>
    /// The assignment inside the argument stores the good before its card is made, so goodView is
    /// already the new one even if the card throws for an unknown type.
    /// </summary>
    public void Fill(BaseGoodView good) => _universalGoodCardWidget.Fill(goodView = good);

    /// <summary>
    /// Leaves goodView as it was: after a promised good A and then a granted good B, the card shows
    /// B while goodView still holds A.
    /// </summary>
    public void Fill(BaseAppliedGoodView good) => _universalGoodCardWidget.Fill(good);

    /// <summary>
    /// The inner widget is made by a factory because the scale has to reach its constructor.
    /// </summary>
    protected override Node Build()
        => Parts.Clickable(Stack(New(() => new UniversalGoodCardWidget(scale), out _universalGoodCardWidget))).Fit().As(out _toolTipClickRegistrator);
}
