using Common.GameplayConfigs.Player.Cues;
using Common.GameplayProtocols.Player.ClubMatch;
using LocalServer.Matches;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.ClubMatch.BaseOpponentParticipant;

namespace LocalServer.Features;

/// <summary>Makes up opponents who have come about as far as the player.</summary>
public sealed class Bots(
    Bots.Config config, Clubs.Config clubs, ConfigModel cues, Reactions.Config reactions, Assistants.Config assistants, Boosters.Config boosters)
    : Feature<Bots.State>
{
    /// <summary>How many opponents must have come and gone before one may return.</summary>
    private const int Remembered = 5;

    private const int LevelsAhead = 2;

    /// <summary>Its multiples lie evenly between two whole numbers, however many there are.</summary>
    private const double GoldenRatio = 1.618;

    public BotOpponentParticipant Choose(int clubIndex)
    {
        var deck = reactions.CreateStartingDeck();
        var points = Get<Clubs>().totalPoints;
        var isEquipped = clubIndex >= config.equippedFromClubIndex;
        var nickname = ChooseNickname();
        return new()
        {
            nickname = new() { value = nickname },
            avatar = new MetaAvatar { avatarKey = config.GetAvatarKey(nickname) },
            rating = Near(points, spread: 5 + points / 10),
            actualClubIndex = clubIndex,
            cue = ChooseCue(clubIndex),
            assistant = isEquipped ? ChooseAssistant() : null,
            coreParametersBoosterKey = isEquipped ? boosters.Draw(config.boosterPresetKey, random) : null,
            reactions = new() { emojiKeys = [.. deck.emojiSlots], phraseKeys = [.. deck.phraseSlots] },
            accountProgressLevelIndex = GetLevelIndex(nickname),
            leagueIndex = Get<Leagues>().index,
            cuesCollectionRank = Get<CuesCollectionProgression>().state.rankIndex,
            difficulty = clubs.clubs[clubIndex].botDifficulty
        };
    }

    /// <summary>The house bot, for a seat in a live match.</summary>
    public BotEntrant Enter(int clubIndex, float difficulty)
    {
        var bot = Choose(clubIndex);
        var profile = new Profile
        {
            nickname = new() { value = bot.nickname.value },
            avatar = new Profile.MetaAvatarInfo { avatarKey = ((MetaAvatar)bot.avatar).avatarKey },
            clubPoints = bot.rating,
            accountProgressLevelIndex = bot.accountProgressLevelIndex,
            leagueIndex = bot.leagueIndex,
            cuesCollectionRank = bot.cuesCollectionRank,
            cue = new() { key = bot.cue.cueKey, levelIndex = bot.cue.levelIndex },
            coreParametersBooster = bot.coreParametersBoosterKey is { } boosterKey ? boosters.ToProfile(boosterKey) : null,
            reactions = new() { emojiKeys = bot.reactions.emojiKeys, phraseKeys = bot.reactions.phraseKeys }
        };
        return new BotEntrant(profile, bot.cue.levelSpecification, difficulty);
    }

    /// <summary>
    /// At the table and on the boards alike, a few levels ahead of the player or behind.
    /// Each bot rises at a moment of its own between two of the player's levels, so they never rise all at once.
    /// </summary>
    public int GetLevelIndex(string nickname)
    {
        var progress = Get<AccountProgress>();
        var lead = LevelsAhead * (2 * (GoldenRatio * config.GetIndex(nickname) % 1) - 1);
        return Math.Clamp((int)Math.Floor(progress.exactLevelIndex + lead), 0, progress.maxLevelIndex);
    }

    private string ChooseNickname()
    {
        var ownName = Get<Nickname>().state.nickname;
        string?[] takenFaces = [Get<Avatar>().state.key, .. state.lastAvatarKeys];
        var nickname = random.Pick([.. config.nicknames.Where(name => name != ownName && !takenFaces.Contains(config.GetAvatarKey(name)))])!;
        state.lastAvatarKeys = [.. state.lastAvatarKeys.TakeLast(Remembered - 1), config.GetAvatarKey(nickname)];
        return nickname;
    }

    private Cue ChooseCue(int clubIndex)
    {
        var beginners = Get<Cues>().startingCueKey;
        var cueKey = Get<ClubUnlocking>().GetNewCues(clubIndex) is [_, ..] keys ? random.Pick(keys) : beginners;
        return new()
        {
            cueKey = cueKey,
            charge = new UnlimitedCharge(),
            levelSpecification = cues.parametersSpecifications.GetCueLevelSpecification(cueKey, 0),
            beginnersLevelSpecification = cues.parametersSpecifications.GetCueLevelSpecification(beginners, 0)
        };
    }

    private Assistant ChooseAssistant() => new()
    {
        key = random.Pick([.. assistants.assistants.Keys]),
        energyValue = random.Next(assistants.maxEnergy) + 1,
        maxEnergyValue = assistants.maxEnergy,
        isEnoughCharge = true,
        level = random.Next(assistants.stagePoints.Length / 2) + 1
    };

    private int Near(int value, int spread) => random.Next(Math.Max(0, value - spread), value + spread + 1);

    public sealed class State
    {
        public string[] lastAvatarKeys = [];
    }

    /// <param name="champions">Only the top league's board has them, so that nobody below it finds a neighbour among the world's best.</param>
    [ContentFile("Server/Bots")]
    public sealed record Config(string[] nicknames, string[] champions, string[] avatarKeys, int equippedFromClubIndex, string boosterPresetKey) : IChecked
    {
        /// <summary>Who meets a bot again knows its face.</summary>
        public string GetAvatarKey(string nickname) => avatarKeys[GetIndex(nickname) % avatarKeys.Length];

        public int GetIndex(string nickname) => Array.IndexOf([.. nicknames, .. champions], nickname);

        // besides the last opponents' faces, one name and one face may be the player's
        public void Check(Content content) =>
            Content.Require(avatarKeys.Length > Remembered + 2 && nicknames.Length >= avatarKeys.Length && content.Get<Boosters.Config>().presets.ContainsKey(boosterPresetKey));
    }
}
