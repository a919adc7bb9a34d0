/*
 * Turns granted goods into view records, and can unpack or sort them beforehand. The switch over
 * IAppliedGood is the hub: it builds simple views in place, passes currencies, progress, cues and
 * reactions to other methods, and fills in icons, names and texts from context at the moment of
 * the call. A loot box has no arm and makes the switch throw, so UnpackGoods has to run before
 * GetViews wherever boxes may occur; a pack of reactions has an arm and may go either way. The
 * helpers for icons, tags, titles and ball images, and _order, also serve promised goods.
 */
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Pve;
using Client.Ui.Views.Goods.Pve.Boosters;
using Client.Ui.Views.Goods.Reaction;
using Client.ViewConfigs;
using Common.Core.Pve.Api;
using Common.GameplayProtocols.Player.Goods;

namespace Client.ViewModels.Goods;

partial class ViewModel
{
    /// <summary>
    /// Views come out in the same number and order as the goods, so index i of one belongs to index
    /// i of the other. A single good that GetView rejects, such as null or a box still packed,
    /// throws, and then no views are returned at all.
    /// </summary>
    public BaseAppliedGoodView[] GetViews(IAppliedGood[] appliedGoods) => Array.ConvertAll(appliedGoods, GetView);

    /// <summary>
    /// Puts the order into the caller's own array and returns nothing, so it has to run before
    /// GetViews if the views are to follow it. The same _order ranks promised goods, and a change
    /// to it shows in both.
    /// </summary>
    public void SortGoods(IAppliedGood[] appliedGoods) => _order.Sort(appliedGoods);

    /// <summary>Boxes have no view of their own: unpack them first.</summary>
    public BaseAppliedGoodView GetView(IAppliedGood appliedGood) => appliedGood switch
    {
        null => throw new NullReferenceException("Applied Good cannot be null"),
        SoftCurrencyAppliedGood chips =>
            new SoftCurrencyAppliedGoodView { previousAmount = chips.previousAmount, newAmount = chips.newAmount, modifiers = chips.modifiers },
        HardCurrencyAppliedGood gems => HardCurrencyViewModel.GetView(gems),
        AccountProgressAppliedGood experience => context.accountProgressViewModel.GetAppliedGoodView(experience),
        AvatarAppliedGood avatar => new AvatarAppliedGoodView
        {
            avatarProvider = context.playerAvatar.CreateAvatarFromKey(avatar.avatarKey), isNew = avatar.isNew, compensation = avatar.compensation
        },
        CueAppliedGood cards => GetView(cards),
        ReactionAppliedGood reaction => GetView(reaction),
        ReactionsPackAppliedGood pack => new ReactionsPackAppliedGoodView { reactionsAppliedGoodViews = Array.ConvertAll(pack.reactionsAppliedGoods, GetView) },
        AssistantAppliedGood { assistantKey: var key } => new AssistantAppliedGoodView
        {
            icon = assistants.GetAssistantIcon(key),
            name = assistants.GetAssistantShortName(key),
            abilityIcon = assistants.GetAbilityIcon(key),
            abilityDescription = assistants.GetAbilityDescription(key)
        },
        CoreParametersBoosterAppliedGood { boosterKey: var key } booster => new CoreParametersBoosterAppliedGoodView
        {
            boosterName = boosters.GetBoosterName(key),
            boosterIcon = boosters.GetBoosterIcon(key),
            boosterRarity = boosters.GetBoosterRarity(key),
            cardBackgroundGradient = boosters.GetBoosterBackgroundGradient(key),
            previousCount = booster.previousCount,
            newCount = booster.newCount
        },
        AssistantsEnergyTokensAppliedGood tokens => new AssistantsEnergyTokensAppliedGoodView { previousCount = tokens.previousCount, newCount = tokens.newCount },
        AssistantAdditionalEnergyAppliedGood energy => new AssistantAdditionalEnergyAppliedGoodView { energyCount = energy.energyCount },
        SpinWheelSeasonBonusActivationAppliedGood =>
            new SpinWheelSeasonBonusActivationAppliedGoodView { bonusSpins = context.player.spinWheelSeasonBonusModel.dailySpinCount },
        SeasonTokenAppliedGood tokens => new SeasonTokenAppliedGoodView { amount = tokens.count },
        PremiumNicknameAppliedGood => new PremiumNicknameAppliedGoodView(),
        VipBrawlCrownAppliedGood won when context.configuration.vipBrawl.GetCrown(won.crownKey) is var crown =>
            new VipBrawlCrownAppliedGoodView { iconPrefab = crown.fxIconPrefab, name = context.localizationModel.GetText(crown.nameLocalizationKey) },
        BullsEyeFreeTokensAppliedGood tokens => GetTokenView(TokenTag.BullsEyeFreeAttempt, tokens.previousAmount, tokens.newAmount),
        BullsEyePaidTokensAppliedGood tokens => GetTokenView(TokenTag.BullsEyePaidAttempt, tokens.previousAmount, tokens.newAmount),
        WheelTicketsAppliedGood tickets => GetTokenView(GetTag(tickets.type), tickets.previousCount, tickets.newCount),
        PveEpisodeBallAppliedGood ball => new EpisodeBallAppliedGoodView { ballKey = ball.ballKey, image = GetBallImage(ball.ballKey) },
        PveEnergyTicketsAppliedGood tickets => new EnergyTicketsAppliedGoodView { previousAmount = tickets.previousAmount, newAmount = tickets.newAmount },
        PveEnergyFreePeriodAppliedGood period => new EnergyFreePeriodAppliedGoodView
        {
            previousExpirationUtc = period.previousExpirationUtc, newExpirationUtc = period.newExpirationUtc, duration = period.duration
        },
        PveExtraHitsTicketsBoosterAppliedGood tickets => new ExtraHitsTicketsBoosterAppliedGoodView
        {
            icon = extraHitsIcon, itemIcon = extraHitsIcon, previousAmount = tickets.previousAmount, newAmount = tickets.newAmount
        },
        PveExtraHitsFreePeriodBoosterAppliedGood period => new ExtraHitsFreePeriodBoosterAppliedGoodView
        {
            icon = extraHitsIcon, itemIcon = extraHitsIcon, previousExpirationUtc = period.previousExpirationUtc,
            newExpirationUtc = period.newExpirationUtc, duration = period.duration
        },
        PveBallRemovalTicketsBoosterAppliedGood tickets => new BallRemovalTicketsBoosterAppliedGoodView
        {
            icon = ballRemovalIcon, itemIcon = ballRemovalIcon, previousAmount = tickets.previousAmount, newAmount = tickets.newAmount
        },
        PveBallRemovalFreePeriodBoosterAppliedGood period => new BallRemovalFreePeriodBoosterAppliedGoodView
        {
            icon = ballRemovalIcon, itemIcon = ballRemovalIcon, previousExpirationUtc = period.previousExpirationUtc,
            newExpirationUtc = period.newExpirationUtc, duration = period.duration
        },
        PveExtraAccuracyTicketsBoosterAppliedGood tickets => new ExtraAccuracyTicketsBoosterAppliedGoodView
        {
            icon = extraAccuracyIcon, itemIcon = extraAccuracyIcon, previousAmount = tickets.previousAmount, newAmount = tickets.newAmount
        },
        PveExtraAccuracyFreePeriodBoosterAppliedGood period => new ExtraAccuracyFreePeriodBoosterAppliedGoodView
        {
            icon = extraAccuracyIcon, itemIcon = extraAccuracyIcon, previousExpirationUtc = period.previousExpirationUtc,
            newExpirationUtc = period.newExpirationUtc, duration = period.duration
        },
        PveBlastHitTicketsBoosterAppliedGood tickets => new BlastHitTicketsBoosterAppliedGoodView
        {
            icon = GetIcon(BuffType.BlastHit), previousAmount = tickets.previousAmount, newAmount = tickets.newAmount
        },
        PveReverseStepTicketsBoosterAppliedGood tickets => new ReverseStepTicketsBoosterAppliedGoodView
        {
            icon = GetIcon(BuffType.ReverseStep), previousAmount = tickets.previousAmount, newAmount = tickets.newAmount
        },
        PveDragCueBallTicketsBoosterAppliedGood tickets => new DragCueBallTicketsBoosterAppliedGoodView
        {
            icon = GetIcon(BuffType.DragCueBall), previousAmount = tickets.previousAmount, newAmount = tickets.newAmount
        },
        PveRemoveClosedPocketTicketsBoosterAppliedGood tickets => new RemoveClosedPocketTicketsBoosterAppliedGoodView
        {
            icon = GetIcon(BuffType.RemoveClosedPocket), previousAmount = tickets.previousAmount, newAmount = tickets.newAmount
        },
        _ => throw new ArgumentOutOfRangeException(nameof(appliedGood), appliedGood, null)
    };

    /// <summary>
    /// The switch gets here only because cards is typed as CueAppliedGood. Without this overload
    /// that call would still compile, bind to the one for IAppliedGood and call itself without end.
    /// Counts, isNew, modifiers and compensation come from the grant, the rest from the cue view
    /// model.
    /// </summary>
    public CueAppliedGoodView GetView(CueAppliedGood cards)
    {
        // Looked up at the time of the call, so levelIndex and nextLevelPoints are what the cue
        // view model reports now; the good itself brings only the counts before and after.
        var cue = context.cueViewModel.GetCue(cards.cueKey);
        return new()
        {
            name = context.cueViewModel.GetCueLocalizedName(cards.cueKey),
            hasPremiumTitle = context.cueViewModel.HasPremiumTitle(cards.cueKey),
            icon = cue.icon,
            rarity = cue.cueRarityView.rarity,
            nextLevelPoints = cue.nextLevelPoints,
            levelIndex = cue.levelIndex,
            maxLevelReached = cue.maxLevelReached,
            isStarter = cue.isStarter,
            previousCount = cards.previousCount,
            newCount = cards.newCount,
            isNew = cards.isNew,
            modifiers = cards.modifiers,
            compensation = cards.compensation
        };
    }

    /// <summary>
    /// Serves a reaction granted alone and, through Array.ConvertAll in the switch, each reaction
    /// of a pack.
    /// </summary>
    public ReactionAppliedGoodView GetView(ReactionAppliedGood reaction)
    {
        // The variable needs its declared type: the arms make two different views, neither of
        // which can stand for the other, so the compiler has to take the common type from here.
        // Any other kind of reaction, and null as well, throws before the shared values are set.
        ReactionAppliedGoodView view = reaction switch
        {
            EmojiAppliedGood => new EmojiAppliedGoodView { emojiImage = context.reactionsCollectionViewModel.GetEmojiImage(reaction.reactionKey) },
            PhraseAppliedGood => new PhraseAppliedGoodView { phrase = context.reactionsCollectionViewModel.GetPhraseLocalized(reaction.reactionKey) },
            _ => throw new Exception("Unknown Reaction applied good type")
        };
        (view.reactionKey, view.isNew, view.compensation) = (reaction.reactionKey, reaction.isNew, reaction.compensation);
        // The key, isNew and compensation are set once for both kinds, so a further kind of
        // reaction needs only its own arm in the switch.
        return view;
    }

    /// <summary>Opens boxes and packs of reactions, one level deep; those inside them are dropped.</summary>
    public IAppliedGood[] UnpackGoods(IAppliedGood[] appliedGoods) =>
        [.. appliedGoods.SelectMany(UnpackGoods).Where(good => good is not (LootBoxAppliedGood or ReactionsPackAppliedGood))];

    /// <summary>
    /// Opens one good without filtering; the dropping is done by the overload for arrays. A box
    /// with gems and a pack of reactions gives both here, but only the gems there. Any other good
    /// comes back alone in a new array. So does null, which also passes the filter and is refused
    /// only by GetView. The content of a box is handed on as it is, so don't write to the result.
    /// </summary>
    public IAppliedGood[] UnpackGoods(IAppliedGood appliedGood) => appliedGood switch
    {
        LootBoxAppliedGood box => box.content,
        ReactionsPackAppliedGood pack => [.. pack.reactionsAppliedGoods],
        _ => [appliedGood]
    };

    /// <summary>
    /// The title goes by how many were added, not by how many there are now: from 3 to 4 the
    /// difference is 1 and GetTokenTitle takes "ToolTipTitle", from 3 to 5 it is 2 and it takes
    /// "GoodTitle". Icons are looked up by the tag itself, while GetTokenText gives free and paid
    /// BullsEye tokens the same words.
    /// </summary>
    private EventsTokenAppliedGoodView GetTokenView(TokenTag tag, int previousAmount, int newAmount) => new()
    {
        previousAmount = previousAmount,
        newAmount = newAmount,
        goodIconSprite = context.eventTokensViewModel.GetGoodIcon(tag),
        tokenIconSprite = context.eventTokensViewModel.GetTokenIcon(tag),
        tokenTitle = GetTokenTitle(tag, newAmount - previousAmount),
        tokenDescription = GetTokenText(tag, "ToolTipDescription")
    };
}
