using Client.Core;
using Client.Player;
using Common.DataTypes;
using Common.GameplayProtocols.Player.ClubMatch;
using Charges = Common.Core.Pool8Match.Participant.CueCharges.Context;
using Participant = Common.Core.Pool8Match.Context.Participant;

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
            cueCharges = new() { charge = GeneratePlayerCueCharge(cueKey, levelIndex) },
            isLocalPlayer = true,
            matchPlayer = new MatchPlayer
            {
                rating = player.clubsModel.GetTotalPoints(),
                accountProgressLevelIndex = player.accountProgressModel.levelIndex,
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
        cueCharges = new() { charge = GenerateOpponentCueCharge(bot.cue) },
        matchPlayer = new MatchPlayer
        {
            ai = true,
            aiDifficulty = bot.aiDifficulty,
            rating = bot.rating,
            accountProgressLevelIndex = bot.accountProgressLevelIndex,
            avatar = scenarios.GetOpponentAvatar(bot),
        },
    };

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
        var bonus = player.cuesCollectionProgressionModel.ranks[rankIndex];
        return new() { force = plain.force + bonus.force, accuracy = plain.accuracy + bonus.accuracy, bounce = plain.bounce + bonus.bounce, spin = plain.spin + bonus.spin };
    }

    private Charges.BaseCharge GeneratePlayerCueCharge(string cueKey, int levelIndex)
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

    private Charges.BaseCharge GenerateOpponentCueCharge(BaseOpponentParticipant.Cue cue) => cue.charge switch
    {
        BaseOpponentParticipant.UnlimitedCharge => new Charges.UnlimitedCharge(),
        BaseOpponentParticipant.ConsumableCharge charge => new Charges.ConsumableCharge
        {
            isAutoChargeUp = charge.isAutoChargeUp,
            currentChargesCount = charge.currentChargesCount,
            chargeUpSoftCurrencyPrice = charge.chargeUpSoftCurrencyPrice,
            maxChargesCount = player.cueChargesModel.GetChargeMaxValue(cue.cueKey),
        },
        _ => throw new Exception("Unhandled Cue Type Exception"),
    };
}
