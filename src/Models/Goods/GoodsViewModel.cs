/*
 * Maps promised goods to views through one type switch, gives some of them a compact form as well,
 * and holds the lookups that granted goods use too. The fields are filled from context when the
 * object is built; everything else is read from context at each call, so a view shows the state of
 * that moment and isn't updated afterwards. For a summary the goods are copied, sorted, merged and
 * then mapped, in that order. Loot boxes go on to LootBoxViewFactory, which works out their
 * ranges. Hard currency has a static mapper of its own, called by both big switches.
 */
using Client.Scenarios;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.Goods.Reaction;
using Client.ViewConfigs;
using Client.ViewModels.Goods.LootBox;
using Common.Core.Pve.Api;
using Common.DataTypes;
using Common.ExceptionOverrider;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using TextFormatting;
using BoosterType = Client.ViewConfigs.Pve.Boosters.BoostersConfig.BoosterType;

namespace Client.ViewModels.Goods;

/// <summary>The one place where goods become view records: here those that are promised, in the other file those that were granted.</summary>
/// <param name="context">Has the view models of the features that own the goods.</param>
public sealed partial class ViewModel(ScenariosContext context)
{
    /// <summary>
    /// Read once, at construction, so context must already have its configuration, loot box view
    /// model and cue data model by then. The other view models are needed only when a method asks
    /// for them.
    /// </summary>
    private readonly Configuration _configuration = context.configuration;
    /// <summary>
    /// Used for the compact form only; full views of boxes come from _lootBoxViewFactory.
    /// </summary>
    private readonly LootBox.ViewModel _lootBoxes = context.lootBoxViewModel;
    /// <summary>
    /// One order for both SortGoods methods, so promised and granted goods are ranked by the same
    /// object.
    /// </summary>
    private readonly GoodsOrder _order = new(context.cueDataModel.GetAllRarities(), context.lootBoxViewModel);
    /// <summary>
    /// Goes back to context because a field initializer can't read another instance field such as
    /// _configuration. The rarities let the factory find the kind of card behind a cue key.
    /// </summary>
    private readonly LootBoxViewFactory _lootBoxViewFactory =
        new(context.lootBoxViewModel, context.cueDataModel.GetAllRarities(), context.configuration.lootBoxViews.rewardInfoViewConfig);

    /// <summary>
    /// Keeps number and order. One good without an arm in GetView makes the whole call throw.
    /// </summary>
    public BaseGoodView[] GetViews(IClientGood[] goods) => Array.ConvertAll(goods, GetView);

    /// <summary>
    /// There may be fewer views than goods, so don't match them by index; use GetViews for that.
    /// </summary>
    public BaseGoodView[] SquashAndGetViews(IClientGood[] goods) => GetViews(SquashGoods(goods));

    /// <summary>
    /// The merged goods are in the returned array; go on with that one and not with the argument.
    /// </summary>
    public IClientGood[] SquashGoods(IClientGood[] goods) => ClientsGoodsMerger.Squash(goods);

    /// <summary>
    /// Works on the caller's array in place. GetSummaryViews therefore sorts a copy.
    /// </summary>
    public void SortGoods(IClientGood[] goods) => _order.Sort(goods);

    /// <summary>Sorted and merged, for what has piled up over a season or an event.</summary>
    public BaseGoodView[] GetSummaryViews(IEnumerable<IClientGood> goods)
    {
        // A new array, so that sorting leaves the caller's collection as it was, and so that a
        // lazy sequence is run through only once.
        IClientGood[] sorted = [.. goods];
        SortGoods(sorted);
        // Merging comes after sorting, so the merger receives the goods already in display order,
        // and the views follow the order that it returns.
        return SquashAndGetViews(sorted);
    }

    /// <summary>
    /// Each kind of good needs an arm; one without, and null too, ends in
    /// ArgumentOutOfRangeException. Arms such as the one for CueClientGood rely on a more specific
    /// overload: if that were removed, the call would bind to this method again and never end. A
    /// collection rank is compared with the player's rank at the time of the call, so once the
    /// player has that rank nothing is highlighted.
    /// </summary>
    public BaseGoodView GetView(IClientGood good) => good switch
    {
        SoftCurrencyClientGood chips => new SoftCurrencyGoodView { delta = chips.amount },
        RandomSoftCurrencyClientGood chips => new RandomSoftCurrencyGoodView { minAmount = chips.minAmount, maxAmount = chips.maxAmount },
        HardCurrencyClientGood gems => HardCurrencyViewModel.GetView(gems),
        AccountProgressClientGood experience => context.accountProgressViewModel.GetView(experience),
        LootBoxClientGood box => GetView(box),
        LootBoxPackClientGood pack => GetView(pack),
        AvatarClientGood avatar => new AvatarGoodView { avatarProvider = context.playerAvatar.CreateAvatarFromKey(avatar.avatarKey) },
        CueClientGood cards => GetView(cards),
        CuesCollectionRankClientGood rank => GetView(rank, context.player.cuesCollectionProgressionModel.rankIndex),
        ReactionClientGood reaction => GetView(reaction),
        ReactionsPackClientGood pack => new ReactionsPackGoodView { packIcon = _configuration.reactionsPacksViewConfig.GetReactionsPackIcon(pack.packKey) },
        RandomCuesClientGood cards => new RandomCueGoodView { rarity = cards.rarity, count = cards.count },
        AssistantClientGood { assistantKey: var key } =>
            new AssistantGoodView { key = key, icon = assistants.GetAssistantIcon(key), name = assistants.GetAssistantShortName(key) },
        CoreParametersBoosterClientGood booster => GetView(booster),
        RandomCoreParametersBoosterClientGood booster => new RandomCoreParametersBoosterGoodView
        {
            boosterPresetKey = booster.boosterPresetKey,
            count = booster.count,
            smallBoosterIcon = boosters.GetRandomCoreParametersBoosterSmallIcon(),
            bigBoosterIcon = boosters.GetRandomCoreParametersBoosterBigIcon(),
            rouletteBoosterIcon = boosters.GetRandomCoreParametersBoosterRouletteIcon()
        },
        AssistantsEnergyTokensClientGood tokens => new AssistantsEnergyTokensGoodView { count = tokens.count },
        AssistantAdditionalEnergyClientGood energy => new AssistantAdditionalEnergyGoodView { energyCount = energy.energyCount },
        SpinWheelSeasonBonusActivationClientGood => new SpinWheelSeasonBonusActivationGoodView { bonusSpins = context.player.spinWheelSeasonBonusModel.dailySpinCount },
        SeasonTokenClientGood tokens => new SeasonTokenGoodView { count = tokens.count },
        PremiumNicknameClientGood => new PremiumNicknameGoodView(),
        BullsEyeFreeTokensClientGood tokens => GetTokenView(TokenTag.BullsEyeFreeAttempt, tokens.count),
        BullsEyePaidTokensClientGood tokens => GetTokenView(TokenTag.BullsEyePaidAttempt, tokens.count),
        WheelTicketsClientGood tickets => GetTokenView(GetTag(tickets.type), tickets.count),
        PveEpisodeBallClientGood ball => new EpisodeBallGoodView { ballKey = ball.ballKey, image = GetBallImage(ball.ballKey) },
        PveEnergyTicketsClientGood tickets => new EnergyTicketsGoodView { amount = tickets.amount },
        PveEnergyFreePeriodClientGood period => new EnergyFreePeriodGoodView { duration = period.duration },
        PveExtraHitsTicketsBoosterClientGood tickets => new ExtraHitsTicketsBoosterGoodView { icon = extraHitsIcon, itemIcon = extraHitsIcon, amount = tickets.amount },
        PveExtraHitsFreePeriodBoosterClientGood period =>
            new ExtraHitsFreePeriodBoosterGoodView { icon = extraHitsIcon, itemIcon = extraHitsIcon, duration = period.duration },
        PveBallRemovalTicketsBoosterClientGood tickets =>
            new BallRemovalTicketsBoosterGoodView { icon = ballRemovalIcon, itemIcon = ballRemovalIcon, amount = tickets.amount },
        PveBallRemovalFreePeriodBoosterClientGood period =>
            new BallRemovalFreePeriodBoosterGoodView { icon = ballRemovalIcon, itemIcon = ballRemovalIcon, duration = period.duration },
        PveExtraAccuracyTicketsBoosterClientGood tickets =>
            new ExtraAccuracyTicketsBoosterGoodView { icon = extraAccuracyIcon, itemIcon = extraAccuracyIcon, amount = tickets.amount },
        PveExtraAccuracyFreePeriodBoosterClientGood period =>
            new ExtraAccuracyFreePeriodBoosterGoodView { icon = extraAccuracyIcon, itemIcon = extraAccuracyIcon, duration = period.duration },
        PveBlastHitTicketsBoosterClientGood tickets => new BlastHitTicketsBoosterGoodView { icon = GetIcon(BuffType.BlastHit), amount = tickets.amount },
        PveReverseStepTicketsBoosterClientGood tickets => new ReverseStepTicketsBoosterGoodView { icon = GetIcon(BuffType.ReverseStep), amount = tickets.amount },
        PveDragCueBallTicketsBoosterClientGood tickets => new DragCueBallTicketsBoosterGoodView { icon = GetIcon(BuffType.DragCueBall), amount = tickets.amount },
        PveRemoveClosedPocketTicketsBoosterClientGood tickets =>
            new RemoveClosedPocketTicketsBoosterGoodView { icon = GetIcon(BuffType.RemoveClosedPocket), amount = tickets.amount },
        _ => throw new ArgumentOutOfRangeException(nameof(good), good, null)
    };

    /// <summary>
    /// The league bonuses are fetched anew for each box, so a view made before a change of league
    /// keeps the old ones.
    /// </summary>
    public LootBoxGoodView GetView(LootBoxClientGood box) => _lootBoxViewFactory.Create(box, context.newestLeaguesViewModel.GetLootBoxBonuses());

    /// <summary>
    /// Describes one box and puts the number beside it; the ranges aren't multiplied. For 3 boxes
    /// with 10 gems each the count is 3 and the inner view says 10.
    /// </summary>
    public LootBoxPackGoodView GetView(LootBoxPackClientGood pack) => new() { count = pack.count, lootBoxGoodView = GetView(pack.lootBox) };

    /// <summary>
    /// Only the count comes from the good. The cue and the rank bonuses are those of the moment,
    /// before these cards are added.
    /// </summary>
    public CueGoodView GetView(CueClientGood cards) => new()
    {
        cue = context.cueViewModel.GetCue(cards.cueKey),
        name = context.cueViewModel.GetCueLocalizedName(cards.cueKey),
        count = cards.count,
        rankBonusesView = context.cuesCollectionRankBonusesViewModel.GenerateCurrentRankBonusesView()
    };

    /// <summary>
    /// Name and buffs go into details as well, so that part can be shown without the outer view.
    /// </summary>
    public CoreParametersBoosterGoodView GetView(CoreParametersBoosterClientGood good)
    {
        // One lookup gives name, icon, gradient and buffs; only the roulette icon has to be asked
        // for separately.
        var booster = boosters.GetBoosterView(good.boosterKey);
        return new()
        {
            boosterKey = good.boosterKey,
            boosterName = booster.boosterName,
            boosterIcon = booster.boosterIcon,
            rouletteBoosterIcon = boosters.GetBoosterRouletteIcon(good.boosterKey),
            cardBackgroundGradient = booster.cardBackgroundGradient,
            count = good.count,
            details = new() { boosterName = booster.boosterName, buffs = booster.buffs }
        };
    }

    /// <summary>
    /// A reaction of any other kind, or null, throws a plain Exception, not the
    /// ArgumentOutOfRangeException of the main switch, which matters to a caller that catches by
    /// type.
    /// </summary>
    public ReactionGoodView GetView(ReactionClientGood reaction) => reaction switch
    {
        EmojiClientGood { reactionKey: var key } => new EmojiGoodView { reactionKey = key, emojiImage = context.reactionsCollectionViewModel.GetEmojiImage(key) },
        PhraseClientGood { reactionKey: var key } => new PhraseGoodView { reactionKey = key, phrase = context.reactionsCollectionViewModel.GetPhraseLocalized(key) },
        _ => throw new Exception("Unknown Reaction client good type")
    };

    /// <param name="previousRankIndex">What has grown since this rank is highlighted.</param>
    public CuesCollectionRankGoodView GetView(CuesCollectionRankClientGood rank, int previousRankIndex)
    {
        // The full bonuses at the promised rank, not the gain over the previous one; these are the
        // values shown.
        var now = context.cuesCollectionRankBonusesViewModel.GenerateRankBonusesView(rank.rankIndex);
        // Needed only for comparison: none of these values reach the view.
        var before = context.cuesCollectionRankBonusesViewModel.GenerateRankBonusesView(previousRankIndex);
        // Frame and frame name belong to the promised rank, whatever the previous one was.
        return new()
        {
            avatarFrameIcon = _configuration.avatarFramesConfig.GetAvatarFrameSprite(rank.rankIndex),
            avatarFrameNameLocalizedText = context.localizationModel.GetText(_configuration.avatarFramesConfig.GetAvatarFrameNameLocalizationKey(rank.rankIndex)),
            bonuses = new()
            {
                power = Bonus(now.force, before.force),
                accuracy = Bonus(now.accuracy, before.accuracy),
                bounce = Bonus(now.bounce, before.bounce),
                spin = Bonus(now.spin, before.spin)
            }
        };

        // Both conditions must hold. From rank 2 to 3 with force going from 5 to 6, power is
        // highlighted; a spin that stays at 1 is not. If the previous rank is already 3, nothing
        // is highlighted.
        CuesCollectionRankGoodView.Bonuses.Parameter Bonus(float value, float previous) =>
            new() { value = value, highlighted = previousRankIndex < rank.rankIndex && value > previous };
    }

    /// <summary>The small form that stands beside the table.</summary>
    public BaseCoreGoodView GetCoreView(IClientGood good, IOverrider? exceptionOverrider = null)
    {
        // The compact form has its own set of icons, apart from those that GetIcon and the booster
        // properties find for the full views.
        var icons = _configuration.pveBuffCoreIconsViewConfig;
        // Covers fewer goods than GetView: cues, avatars and tokens, for example, have no compact
        // form and end in the last arm. The exception made there goes through exceptionOverrider,
        // which is null unless the caller gives one.
        return good switch
        {
            SoftCurrencyClientGood chips => new SoftCurrencyCoreGoodView(chips.amount),
            HardCurrencyClientGood gems => new HardCurrencyCoreGoodView(gems.amount),
            LootBoxClientGood box => new LootBoxCoreGoodView(_lootBoxes.GetSprite(box.lootBoxKey), _lootBoxes.GetTitle(box.lootBoxKey)),
            LootBoxPackClientGood pack => new LootBoxPackCoreGoodView(_lootBoxes.GetSprite(pack.lootBox.lootBoxKey), pack.count),
            PveBallRemovalTicketsBoosterClientGood tickets => Tickets(icons.ballRemoval, tickets.amount),
            PveBlastHitTicketsBoosterClientGood tickets => Tickets(icons.blastHit, tickets.amount),
            PveDragCueBallTicketsBoosterClientGood tickets => Tickets(icons.dragCueBall, tickets.amount),
            PveExtraAccuracyTicketsBoosterClientGood tickets => Tickets(icons.extraAccuracy, tickets.amount),
            PveExtraHitsTicketsBoosterClientGood tickets => Tickets(icons.extraHits, tickets.amount),
            PveRemoveClosedPocketTicketsBoosterClientGood tickets => Tickets(icons.removeClosedPocket, tickets.amount),
            PveReverseStepTicketsBoosterClientGood tickets => Tickets(icons.reverseStep, tickets.amount),
            PveEnergyTicketsClientGood tickets => Tickets(icons.energy, tickets.amount),
            PveBallRemovalFreePeriodBoosterClientGood period => Period(icons.ballRemoval, period.duration),
            PveExtraAccuracyFreePeriodBoosterClientGood period => Period(icons.extraAccuracy, period.duration),
            PveExtraHitsFreePeriodBoosterClientGood period => Period(icons.extraHits, period.duration),
            PveEnergyFreePeriodClientGood period => Period(icons.energy, period.duration),
            _ => throw exceptionOverrider.OverrideIfNotNullExtension(new ArgumentOutOfRangeException(nameof(good), good, null))
        };

        // Shortens the number first and then puts the x before it, so the x is never part of what
        // gets shortened.
        static PveBoosterCoreGoodView Tickets(Sprite icon, int amount) => new(icon, $"x{Shortening.Perform(amount)}");

        // Can't be static like Tickets, because it reads the time postfixes from context.
        PveBoosterCoreGoodView Period(Sprite icon, TimeSpan duration) => new(icon, TimeHelpers.FormatWithTwoNumbers(duration, context.localizationTimePostfixes, new()));
    }

    /// <summary>
    /// A property and not a field, so the view model is taken from context at each use and needn't
    /// exist when this object is built.
    /// </summary>
    private Equipment.Assistant.AssistantBaseViewModel assistants => context.assistantBaseViewModel;
    private Equipment.CoreParametersBoosters.ViewModel boosters => context.coreParametersBoostersViewModel;
    /// <summary>
    /// Looked up again at each access, so a view that sets both icon and itemIcon asks the config
    /// twice. Tickets and free periods of one booster share the icon.
    /// </summary>
    private Sprite extraHitsIcon => _configuration.pveBoostersConfig.GetIcon(BoosterType.ExtraHits);
    private Sprite ballRemovalIcon => _configuration.pveBoostersConfig.GetIcon(BoosterType.BallRemoval);
    private Sprite extraAccuracyIcon => _configuration.pveBoostersConfig.GetIcon(BoosterType.ExtraAccuracy);

    /// <summary>
    /// Only the basic wheel counts as free; any other type is treated as paid. ToGoodRangeConverter
    /// makes the same split for loot boxes, so change the two together.
    /// </summary>
    private static TokenTag GetTag(WheelType wheel) => wheel == WheelType.Basic ? TokenTag.SpinWheelFreeAttempt : TokenTag.SpinWheelPaidAttempt;

    /// <summary>
    /// The count is shown and also chooses the title. Only exactly 1 takes the singular text, so 0
    /// gets "GoodTitle" like 2 or more.
    /// </summary>
    private EventsTokenGoodView GetTokenView(TokenTag tag, int count) => new()
    {
        count = count,
        goodIconSprite = context.eventTokensViewModel.GetGoodIcon(tag),
        tokenTitle = GetTokenTitle(tag, count),
        tooltipTitle = GetTokenText(tag, "ToolTipTitle"),
        tooltipDescription = GetTokenText(tag, "ToolTipDescription")
    };

    // the tool tip is about a single one
    private string GetTokenTitle(TokenTag tag, int count) => GetTokenText(tag, count == 1 ? "ToolTipTitle" : "GoodTitle");

    /// <summary>
    /// Builds the localization key from a prefix for the tag and the given ending:
    /// SpinWheelPaidAttempt with "ToolTipTitle" gives "PremiumWheelTokenToolTipTitle". The last arm
    /// serves both BullsEye tags and would also take any new tag, so a new one needs its own arm to
    /// get its own words.
    /// </summary>
    private string GetTokenText(TokenTag tag, string text) => context.localizationModel.GetText(tag switch
    {
        TokenTag.SpinWheelFreeAttempt => "WheelToken",
        TokenTag.SpinWheelPaidAttempt => "PremiumWheelToken",
        _ => "BullsEyeToken"
    } + text);

    /// <summary>
    /// The config must have an entry for the buff: the mark after the call only quiets the
    /// compiler, and null would throw at icon.
    /// </summary>
    private Sprite GetIcon(BuffType buff) => _configuration.pveBuffsViewConfig.GetSpendableBuffViewConfig(buff)!.icon;

    /// <summary>
    /// Used for promised and granted balls alike, so both show the same image for a key.
    /// </summary>
    private Sprite GetBallImage(string ballKey) => _configuration.pveEpisodeBallsCollectionsConfig.GetBall(ballKey).image;
}

/// <summary>
/// Static because it needs nothing from context: amounts are copied from the good to the view.
/// </summary>
public static class HardCurrencyViewModel
{
    public static HardCurrencyGoodView GetView(HardCurrencyClientGood good) => new() { delta = good.amount };

    /// <summary>
    /// Carries the balance before and after, where the promised form has only the change.
    /// </summary>
    public static HardCurrencyAppliedGoodView GetView(HardCurrencyAppliedGood good) =>
        new() { previousAmount = good.previousAmount, newAmount = good.newAmount, modifiers = good.modifiers };
}
