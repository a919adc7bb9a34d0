/*
 * Fills a tool tip that explains a good. The context carries the good and, for a locked one, the
 * reason; Fill shows or hides the lock plate, drops the body of the previous good and adds one
 * that suits the type at hand. Cues, loot boxes, random cues and parameter boosters have bodies of
 * their own, while other goods get a title and a description from Describe. Build makes the lock
 * plate the first child, which Fill relies on when it clears the rest.
 */
using Art.Theme;
using Client.Ui.SlotLootBoxMenu;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.Goods.Reaction;
using Common.DataTypes;
using Common.Localization;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using TextFormatting;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.ToolTips.Content;

/// <summary>
/// Can't be created itself: a caller picks the usual or the locked form, and Fill tells them apart
/// by type.
/// </summary>
public abstract record GoodToolTipContext(BaseGoodView goodView);

/// <summary>
/// The base record already has a goodView of the same type, so the parameter is only passed on and
/// no second property arises.
/// </summary>
public sealed record UsualGoodToolTipContext(BaseGoodView goodView) : GoodToolTipContext(goodView);

/// <summary>Title and description say why the good can't be had yet.</summary>
public sealed record LockedGoodToolTipContext(BaseGoodView goodView, string titleText, string descriptionText) : GoodToolTipContext(goodView);

/// <summary>Tells what a good is and what it is for.</summary>
public sealed class GoodToolTipContent : BaseToolTipContent<GoodToolTipContext>
{
    private SceneObject _lockedGo;
    private Text _titleText;
    private Text _descriptionText;

    /// <summary>
    /// Can be called repeatedly on one instance, as each call sets the plate, its texts and the
    /// body anew. A good of unknown type throws from Describe, when the old body is already gone.
    /// </summary>
    public override void Fill(GoodToolTipContext context)
    {
        // Null for a usual context, which hides the plate and empties its texts, so no reason from
        // an earlier locked good is left behind.
        var locked = context as LockedGoodToolTipContext;
        _lockedGo.SetActive(locked != null);
        _titleText.text = locked?.titleText ?? "";
        _descriptionText.text = locked?.descriptionText ?? "";
        // Keeps one child, the lock plate from Build, and removes the body that an earlier call
        // added after it.
        rect.RemoveExcessChildren(1);
        switch (context.goodView)
        {
            case CueGoodView good:
                Add(() => new CueGoodToolTipContent()).Fill(good.cue, good.rankBonusesView);
                break;
            case LootBoxGoodView good:
                Add(() => new LootBoxInfoWidget(sumsBonus: true)).Refresh(good, null);
                break;
            case LootBoxPackGoodView good:
                // The body describes a single box; the count of the pack isn't passed on.
                Add(() => new LootBoxInfoWidget(sumsBonus: true)).Refresh(good.lootBoxGoodView, null);
                break;
            case RandomCueGoodView good:
                // The matching rarity gets the count and the other two get 0. Three rare cards
                // become Fill(0, 3, 0), which hides the total and shows the row for rare cards.
                Add(() => new RandomCuesGoodToolTipContent()).Fill(Count(CueRarity.Common), Count(CueRarity.Rare), Count(CueRarity.Epic));
                int Count(CueRarity rarity) => good.rarity == rarity ? good.count : 0;
                break;
            case CoreParametersBoosterGoodView good:
                Add(() => new CoreParametersBoosterGoodToolTipContent()).Fill(good.details);
                break;
            default:
                // Comes before Add so that an unknown good throws without leaving an empty body.
                var words = Describe(context.goodView);
                Add(() => new TitledToolTipContent()).Fill(words);
                break;
        }
    }

    /// <summary>
    /// Builds only the plate, since the bodies come from Fill. Another child placed before it would
    /// be the one that Fill keeps, and the plate would be destroyed.
    /// </summary>
    protected override Node Build() => Lines(
            Beside(Icon("lock", 64), Text("", Strong).As(out _titleText), Text("", Body).As(out _descriptionText)).Style(Well).Padding(Space.Row).As(out _lockedGo))
        .Spacing(Space.Row);

    /// <summary>
    /// The first arms use texts or numbers of the good itself, the rest go by type alone. Where
    /// with follows Kind, the title stays and the description is replaced, so a random amount from
    /// 200 to 1500 shows that range instead of the general text.
    /// </summary>
    private static TitledToolTipContext Describe(BaseGoodView goodView) => goodView switch
    {
        EventsTokenGoodView good => new(good.tooltipTitle, good.tooltipDescription),
        RandomSoftCurrencyGoodView good => Kind("GoodRandomChips") with { body = $"{Chips(good.minAmount)} - {Chips(good.maxAmount)}" },
        SpinWheelSeasonBonusActivationGoodView good => Kind("GoodBonusSpins") with { body = Texts.Get("GoodBonusSpinsValue", good.bonusSpins) },
        AssistantAdditionalEnergyGoodView good => Kind("GoodAdditionalEnergy") with { body = Texts.Get("GoodAdditionalEnergyValue", good.energyCount) },
        SoftCurrencyGoodView => Kind("GoodChips"),
        HardCurrencyGoodView => Kind("GoodGems"),
        AccountProgressGoodView => Kind("GoodExperience"),
        AvatarGoodView => Kind("GoodAvatar"),
        EmojiGoodView => Kind("GoodEmoji"),
        PhraseGoodView => Kind("GoodPhrase"),
        ReactionsPackGoodView => Kind("GoodReactionsPack"),
        PremiumNicknameGoodView => Kind("GoodPremiumNickname"),
        CuesCollectionRankGoodView => Kind("GoodCollectionRank"),
        AssistantGoodView => Kind("GoodAssistant"),
        AssistantsEnergyTokensGoodView => Kind("GoodEnergyTokens"),
        RandomCoreParametersBoosterGoodView => Kind("GoodRandomBooster"),
        EpisodeBallGoodView => Kind("GoodEpisodeBall"),
        EnergyTicketsGoodView => Kind("GoodEnergy"),
        EnergyFreePeriodGoodView => Kind("GoodFreeEnergy"),
        ExtraHitsTicketsBoosterGoodView => Kind("GoodExtraHits"),
        ExtraHitsFreePeriodBoosterGoodView => Kind("GoodFreeExtraHits"),
        BallRemovalTicketsBoosterGoodView => Kind("GoodBallRemoval"),
        BallRemovalFreePeriodBoosterGoodView => Kind("GoodFreeBallRemoval"),
        ExtraAccuracyTicketsBoosterGoodView => Kind("GoodExtraAccuracy"),
        ExtraAccuracyFreePeriodBoosterGoodView => Kind("GoodFreeExtraAccuracy"),
        BlastHitTicketsBoosterGoodView => Kind("GoodBlastHit"),
        RemoveClosedPocketTicketsBoosterGoodView => Kind("GoodRemoveClosedPocket"),
        DragCueBallTicketsBoosterGoodView => Kind("GoodDragCueBall"),
        ReverseStepTicketsBoosterGoodView => Kind("GoodReverseStep"),
        _ => throw new ArgumentOutOfRangeException(nameof(goodView)),
    };

    /// <summary>
    /// Each kind needs two texts, for instance "GoodGems" and "GoodGemsInfo". The second is looked
    /// up even where Describe then replaces it.
    /// </summary>
    private static TitledToolTipContext Kind(string kindKey) => new(Texts.Get(kindKey), Texts.Get(kindKey + "Info"));

    private static string Chips(long amount) => CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, amount);

    /// <summary>
    /// Puts the body under this content's own scene object, after the plate, and returns it with
    /// its own type so that each case can call the Fill or Refresh that belongs to it.
    /// </summary>
    private T Add<T>(Func<T> make) where T : KelvoBehavior
    {
        new Node(sceneObject).Add(New(make, out var content));
        return content;
    }
}
