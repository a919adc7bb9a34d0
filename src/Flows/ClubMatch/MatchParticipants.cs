using Client.Core;
using Client.Player;
using Common.DataTypes;
using Common.GameplayProtocols.Player.ClubMatch;
using Common.GameplayProtocols.Player.CoreParametersBoosters;
using Charges = Common.Core.Pool8Match.Participant.CueCharges.Context;
using Participant = Common.Core.Pool8Match.Context.Participant;
using Table = Common.Core.Pool8Match;

namespace Client.Scenarios.ClubMatch.MatchScenario;

/// <summary>The two sides of a match on this device: the player from their own models, the bot from what the server has sent.</summary>
internal sealed class MatchParticipants(ScenariosContext scenarios)
{
    private IPlayer player => scenarios.player;

    public Participant GeneratePlayerParticipant(MatchStartServerContext.PlayerDeck deck)
    {
        var cueKey = player.deckModel.cueKey;
        var levelIndex = scenarios.cueDataModel.GetLevelIndex(cueKey);
        return new Participant
        {
            nickname = new() { value = player.nicknameModel.nickname, isPremium = player.premiumNicknameModel.isActive },
            softCurrency = new() { amount = player.softCurrencyModel.amount },
            hardCurrency = new() { amount = player.hardCurrencyModel.amount },
            reactionsDeck = GenerateReactionsDeck(player.reactionsDeckModel.emojiSlots, player.reactionsDeckModel.phraseSlots),
            cueDeck = GenerateCueDeck(cueKey, levelIndex, player.cuesCollectionProgressionModel.rankIndex, deck.cueLevelSpecification),
            softCurrencyBuyer = new()
            {
                softSales = Array.ConvertAll(player.softCurrencyBuyerHardSlotsModel.slots,
                    slot => new Participant.SoftCurrencyBuyer.SoftSale { hardCurrencyPrice = slot.price, rewardAmount = slot.softAmount }),
            },
            cueCharges = new() { charge = GeneratePlayerParticipantCueChargesContext(cueKey, levelIndex) },
            assistant = deck.playerAssistant is { } assistant ? GeneratePlayerMatchAssistant(assistant) : null,
            coreParametersBooster = CreateCoreParametersBoosterContext(deck.coreParametersBoosterKey),
            isLocalPlayer = true,
            matchPlayer = new MatchPlayer
            {
                rating = player.clubsModel.GetTotalPoints(),
                accountProgressLevelIndex = player.accountProgressModel.levelIndex,
                levelBackground = scenarios.newestLeaguesViewModel.GetPlayerLevelBackgroundPrefab(),
                avatar = scenarios.playerAvatar.CreateCurrentProfileAvatar(),
            },
        };
    }

    public Participant GenerateOpponentParticipant(ClubMatchPlayer bot) => new()
    {
        nickname = new() { value = bot.nickname.value, isPremium = bot.nickname.isPremium },
        softCurrency = new(),
        hardCurrency = new(),
        reactionsDeck = GenerateReactionsDeck(bot.reactions.emojiKeys, bot.reactions.phraseKeys),
        cueDeck = GenerateCueDeck(bot.cue.cueKey, bot.cue.levelIndex, bot.cuesCollectionRank, bot.cue.levelSpecification),
        cueCharges = new() { charge = GenerateOpponentParticipantCueChargesContext(bot.cue) },
        assistant = bot.assistant is { } assistant ? GenerateMatchAssistant(assistant) : null,
        coreParametersBooster = CreateCoreParametersBoosterContext(bot.coreParametersBoosterKey),
        matchPlayer = new MatchPlayer
        {
            ai = true,
            aiDifficulty = bot.aiDifficulty,
            rating = bot.rating,
            accountProgressLevelIndex = bot.accountProgressLevelIndex,
            levelBackground = scenarios.newestLeaguesViewModel.GetLevelBackgroundPrefab(bot.leagueIndex),
            avatar = scenarios.GetOpponentAvatar(bot),
        },
    };

    private Table.AssistantContext GeneratePlayerMatchAssistant(MatchStartServerContext.PlayerAssistant assistant)
    {
        var (key, energy) = (assistant.assistantKey, player.assistantsEnergyModel);
        return GenerateMatchAssistant(new(key, energy.GetEnergyValue(key), energy.GetMaxEnergy(key), energy.GetAdditionalEnergyCount(key),
            assistant.isEnoughCharge, scenarios.playerAssistantProgressionDataModel.GetLevel(key)));
    }

    private Table.AssistantContext GenerateMatchAssistant(Opponent.Assistant assistant) => new()
    {
        assistantKey = assistant.assistantKey,
        localizedName = scenarios.assistantBaseViewModel.GetAssistantShortName(assistant.assistantKey),
        assistantBigIcon = scenarios.assistantBaseViewModel.GetAssistantIcon(assistant.assistantKey),
        energy = assistant.energyValue,
        maxEnergy = assistant.maxEnergyValue,
        additionalEnergyCount = assistant.additionalEnergyCount,
        isEnoughCharge = assistant.isEnoughCharge,
        ability = new() { icon = scenarios.assistantBaseViewModel.GetAbilityIcon(assistant.assistantKey) },
        level = assistant.level,
    };

    /// <summary>The player's module lists every booster, so the bot's is found there too.</summary>
    private Table.CoreParametersBoosterContext? CreateCoreParametersBoosterContext(string? key)
    {
        if (string.IsNullOrEmpty(key))
            return null;
        var views = scenarios.coreParametersBoostersViewModel;
        var buffs = Array.ConvertAll(player.coreParametersBoostersModel.boosters[key].buffs, buff => new Table.Buff
        {
            buffIcon = views.GetBuffIcon(buff.buffKey),
            backgroundGradient = views.GetBuffBackgroundGradient(buff.levelIndex),
            levelIndex = buff.levelIndex,
            effects = Array.ConvertAll(buff.effects, effect => CreateEffect(effect, buff.levelIndex)),
            buffName = views.GetBuffName(buff.buffKey),
            buffNameColor = views.GetBuffNameColor(buff.levelIndex),
        });
        return new()
        {
            booster = new()
            {
                icon = views.GetBoosterIcon(key),
                backgroundGradient = views.GetBoosterBackgroundGradient(key),
                name = views.GetBoosterName(key),
                buffs = buffs,
            },
        };
    }

    private Table.BaseBuffEffect CreateEffect(BaseEffect effect, int levelIndex)
    {
        Table.BaseBuffEffect created = effect switch
        {
            FirstStrikeForceEffect => new Table.FirstStrikeForceBuffEffect(),
            SpinEffect => new Table.SpinBuffEffect(),
            BounceEffect => new Table.BounceBuffEffect(),
            AccuracyEffect => new Table.AccuracyBuffEffect(),
            AccuracyPredictEffect => new Table.AccuracyPredictBuffEffect(),
            BouncePredictEffect => new Table.BouncePredictBuffEffect(),
            FirstStrikeProbabilityEffect => new Table.FirstStrikeProbabilityBuffEffect(),
            _ => throw new ArgumentOutOfRangeException(nameof(effect), effect, null),
        };
        created.effectImpactType = scenarios.coreParametersBoostersViewModel.GetEffectImpactType(effect.effectKey);
        created.value = ((BaseCoreParameterEffect)effect).levelValues[levelIndex];
        return created;
    }

    private Participant.ReactionsDeck GenerateReactionsDeck(IEnumerable<string> emojiKeys, IEnumerable<string> phraseKeys)
    {
        var reactions = scenarios.reactionsCollectionViewModel;
        return new()
        {
            emojiSlots = [.. emojiKeys.Select(key => new Participant.EmojiReaction { id = key, sprite = reactions.GetEmojiImage(key) })],
            phraseSlots = [.. phraseKeys.Select(key => new Participant.PhraseReaction { id = key, localizedText = reactions.GetPhraseLocalized(key) })],
        };
    }

    private Participant.CueDeck GenerateCueDeck(string cueKey, int levelIndex, int rankIndex, CueLevelSpecification currentLevel)
    {
        var config = scenarios.coreConfiguration.cuesConfig;
        var rarity = scenarios.cueViewModel.GetCueRarityView(cueKey);
        var bonuses = scenarios.cuesCollectionRankBonusesViewModel.GenerateRankBonusesView(rankIndex);
        return new()
        {
            accuracyPredictCoefficient = config.accuracyPredictCoef,
            bouncePredictCoefficient = config.bouncePredictCoef,
            cue = new()
            {
                cueKey = cueKey,
                progression = new() { levelIndex = levelIndex, beginnersSpecification = GetBeginnersSpecification(rankIndex), currentLevelSpecification = currentLevel },
                rarityView = new() { bodyBackgroundGradient = rarity.bodyBackgroundGradient, levelBackgroundGradient = rarity.levelBackgroundGradient },
                parametersView = new()
                {
                    currentValue = scenarios.cueViewModel.GetLevelSpecificationsViewValue(cueKey, levelIndex),
                    bonusValue = new() { force = bonuses.force, accuracy = bonuses.accuracy, bounce = bonuses.bounce, spin = bonuses.spin },
                    cueParametersViewMax = config.cueParametersViewMax,
                },
                hasPremiumTitle = scenarios.cueViewModel.HasPremiumTitle(cueKey),
            },
        };
    }

    /// <summary>What an empty cue falls back to.</summary>
    private CueLevelSpecification GetBeginnersSpecification(int rankIndex)
    {
        var beginnersCue = player.cuesCollectionModel.allCues.First(cue => cue.Value.rarity == CueRarity.Beginner).Key;
        var plain = player.cuesProgressionModel.GetLevelSpecification(beginnersCue, 0);
        return player.cuesCollectionProgressionModel.ranks[rankIndex].AddTo(plain);
    }

    private Charges.BaseCharge GeneratePlayerParticipantCueChargesContext(string cueKey, int levelIndex)
    {
        var charges = player.cueChargesModel;
        return !charges.IsCueChargeConsumable(cueKey) ? new Charges.UnlimitedCharge() : new Charges.ConsumableCharge
        {
            isAutoChargeUp = charges.IsAutoChargeUp(cueKey),
            currentChargesCount = charges.GetChargeValue(cueKey),
            chargeUpSoftCurrencyPrice = charges.GetChargeUpPrice(cueKey, levelIndex),
            maxChargesCount = charges.GetChargeMaxValue(cueKey),
        };
    }

    private Charges.BaseCharge GenerateOpponentParticipantCueChargesContext(BaseOpponentParticipant.Cue cue) => cue.charge switch
    {
        BaseOpponentParticipant.UnlimitedCharge => new Charges.UnlimitedCharge(),
        BaseOpponentParticipant.ConsumableCharge charge => new Charges.ConsumableCharge
        {
            isAutoChargeUp = charge.isAutoChargeUp,
            currentChargesCount = charge.currentChargesCount,
            chargeUpSoftCurrencyPrice = charge.chargeUpSoftCurrencyPrice,
            maxChargesCount = player.cueChargesModel.GetChargeMaxValue(cue.cueKey),
        },
        _ => throw new Exception("Unhandled server context Cue Charge Type"),
    };
}
