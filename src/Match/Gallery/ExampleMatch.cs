/*
 * Builds the parameters of a whole match from the loaded configuration and a few invented values
 * such as names, bet and rating. Create takes table, rack and AI settings from the first entries
 * of the config's lists, and CreateParticipant fills both sides alike except for name, avatar and
 * whether a bot plays. Both sides get the same cue from CreateCue.
 * CoreConfigurationStaticContainer must hold a configuration before Create is called.
 */
using Art.Icons;
using Common.AvatarProvider;
using Common.AvatarSpriteLoader;
using Common.Core.Configuration;
using Common.Core.Pool8Match;
using Common.DataTypes;
using Common.Ui.Views;
using Common.View.Configs;
using Orvex;
using CueCharges = Common.Core.Pool8Match.Participant.CueCharges;

namespace Client.Core.Examples;

/// <summary>A match against a bot without a server, for the gallery and the tests.</summary>
public static class ExampleMatch
{
    private const float Difficulty = 0.35f;
    /// <summary>
    /// ExampleTables puts the same key on its cues. The cues config has to know it, since
    /// CreateDeckContext throws for an unknown one.
    /// </summary>
    internal const string CueKey = "HouseCue";
    /// <summary>
    /// What a side loses by forfeiting; the header shows twice as much as the reward, 2 * 100 =
    /// 200.
    /// </summary>
    private const long Bet = 100;
    private const int Rating = 1000;

    /// <summary>
    /// One loader serves the avatars of both participants, in each match created.
    /// </summary>
    private static readonly AvatarSpriteLoader _avatars = new(new AvatarsConfig());
    private static readonly string[] _emojis = ["smile", "cool", "sad", "angry"];
    private static readonly string[] _phrases = ["Good luck!", "Nice shot!", "Oops!", "Well played!"];

    /// <param name="engine">The one that will run the match.</param>
    /// <param name="seed">Decides how the balls are racked.</param>
    /// <param name="difficulty">The bot's, from 0 to 1.</param>
    /// <param name="playerDifficulty">That of a second bot, which plays the local player's side.</param>
    public static Pool8Parameters Create(Engine engine, int seed, float difficulty = Difficulty, float? playerDifficulty = null)
    {
        var config = CoreConfigurationStaticContainer.instance;
        // The positions are drawn with engine.random, not with the seed parameter. For a
        // repeatable match the engine's random numbers have to be seeded too, as MenuStage does
        // before each table.
        var rack = config.core.clubMatchBallPositionsByClub[0];
        return new Pool8Parameters
        {
            tableVisualizationTemplatePath = config.tablePresets.items[0].tablePreset.tableTemplatePath,
            tableConfig = config.tablesConfig.clubTable,
            ballPositions = rack.GetPositions(engine.random),
            ballRadius = rack.GetRadius(),
            aiPlayerConfig = config.core.playersAiConfigs[0],
            isAutoAimAvailable = config.core.autoAimAvailableByClub[0],
            autoAimAiConfig = config.core.autoAimAiConfig,
            context = new Context
            {
                playerParticipant = CreateParticipant(config, "You", true, playerDifficulty),
                opponentParticipant = CreateParticipant(config, "Marlo", false, difficulty),
                prepareTableRandomSeed = seed,
                headerWidgetContext = new ClubMatchHeaderWidgetContext { softCurrencyReward = 2 * Bet },
                forfeit = new ClubMatchForfeit { softCurrency = Bet, clubPoint = -10 },
            },
            matchControlPreferences = new LocalMatchControlPreferences(config.tableControlConfig),
            externalTimer = new LocalTimer(engine.frame),
            ballAimHintsConfig = config.ballAimHintsConfig.clubBallAimHints[0],
        };
    }

    /// <summary>
    /// A null botDifficulty means a person plays: ai is false and aiDifficulty 0. Any number makes
    /// a bot, 0 included. Create passes a number for the opponent in every case, and for the local
    /// player only if playerDifficulty is given.
    /// </summary>
    private static Context.Participant CreateParticipant(CoreConfiguration config, string nickname, bool isLocalPlayer, float? botDifficulty) => new()
    {
        nickname = new() { value = nickname },
        softCurrency = new(),
        hardCurrency = new(),
        reactionsDeck = new()
        {
            emojiSlots = [.. _emojis.Select(name => new Context.Participant.EmojiReaction { id = name, sprite = Icons.Sprite(name) })],
            phraseSlots = [.. _phrases.Select(text => new Context.Participant.PhraseReaction { id = text, localizedText = text })],
        },
        cueDeck = new()
        {
            cue = CreateCue(config),
            accuracyPredictCoefficient = config.cuesConfig.accuracyPredictCoef,
            bouncePredictCoefficient = config.cuesConfig.bouncePredictCoef,
        },
        cueCharges = new() { charge = new CueCharges.Context.UnlimitedCharge() },
        isLocalPlayer = isLocalPlayer,
        matchPlayer = new MatchPlayer
        {
            ai = botDifficulty != null,
            aiDifficulty = botDifficulty ?? 0,
            rating = Rating,
            avatar = new ProfileAvatarView { avatarProvider = new AvatarSpriteProvider(_avatars, isLocalPlayer ? "fox" : "bear") },
        },
    };

    /// <summary>Exactly what the table asks for.</summary>
    internal static CueLevelSpecification CreateCueSpecification(CoreConfiguration config)
    {
        // Copies the target values of the first table difficulty. ExampleTables uses the same
        // method, so its cues have the same strength.
        var target = config.tableDifficultiesConfig.difficulties[0];
        return new CueLevelSpecification
        {
            force = target.targetCueForceValue,
            accuracy = target.targetCueAccuracyValue,
            bounce = target.targetCueBounceValue,
            spin = target.targetCueSpinValue,
        };
    }

    private static Context.Participant.CueDeck.Cue CreateCue(CoreConfiguration config)
    {
        // Serves as both the beginner's and the current level's specification. The cue therefore
        // plays the same with and without a charge, even when MenuStage swaps in a consumable one.
        var specification = CreateCueSpecification(config);
        // The config must have a view for beginner cues; the gradients are read from it without a
        // null check.
        var rarity = config.cuesConfig.GetCueRarityView(CueRarity.Beginner)!;
        return new Context.Participant.CueDeck.Cue
        {
            cueKey = CueKey,
            progression = new() { beginnersSpecification = specification, currentLevelSpecification = specification },
            rarityView = new() { bodyBackgroundGradient = rarity.bodyBackgroundGradient, levelBackgroundGradient = rarity.levelBackgroundGradient },
            parametersView = new()
            {
                currentValue = specification,
                bonusValue = new CueLevelSpecification(),
                cueParametersViewMax = config.cuesConfig.cueParametersViewMax,
            },
        };
    }
}
