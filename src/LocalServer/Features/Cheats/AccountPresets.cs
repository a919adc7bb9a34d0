/*
 * Two cheats rewrite an account by calling the features that own its parts. SetGodMod builds on
 * what the player has, while SetAveragePlayer first erases all but the personal features and then
 * rebuilds modest progress. Both open clubs through OpenClubs and end in Finish, which raises
 * PresetApplied, sets the balances and drops the pushes gathered on the way.
 */
using CuesConfig = Common.GameplayConfigs.Player.Cues.ConfigModel;

namespace LocalServer.Features;

/// <summary>A cheat has made the account that of a player who has been here for long.</summary>
public sealed record PresetApplied;

/// <summary>Cheats that rewrite the account. The client hears nothing of it, as it restarts.</summary>
public sealed class AccountPresets(
    AccountProgress.Config levels, Clubs.Config clubs, CuesConfig cues, Assistants.Config assistants, Boosters.Config boosters, Reactions.Config reactions) : Feature
{
    /// <summary>
    /// Counted from zero, so this is the tenth entry of experienceToUnlock; the config needs at
    /// least ten.
    /// </summary>
    private const int AverageLevelIndex = 9;
    private const int AverageClubIndex = 2;
    private const int AverageCues = 6;
    private const int BoostersOfEachKind = 99;

    /// <summary>Who the player is, as opposed to how far they have come.</summary>
    private static readonly Type[] _personalFeatures =
    [
        typeof(Registration), typeof(Sessions), typeof(Access), typeof(Nickname), typeof(Avatar), typeof(AvatarsCollection), typeof(ClientPrefs),
        typeof(ClientIp), typeof(InstallReferrer), typeof(LastException), typeof(RateUs)
    ];

    [Cheat]
    public void SetGodMod()
    {
        Get<AccountProgress>().AddExperience(levels.experienceToUnlock[^1]);
        OpenClubs(clubs.clubs.Length - 1, totalPoints: short.MaxValue);
        foreach (var club in clubs.clubs)
            Get<AvatarsCollection>().TryAdd(club.avatarKey);
        foreach (var cueKey in cues.collection.cues.Keys)
            Get<Cues>().SetCueProgress(cueKey, cues.progression.GetMaxLevelIndex(cueKey));
        foreach (var assistantKey in assistants.assistants.Keys)
        {
            Get<Assistants>().UnlockAssistant(assistantKey);
            Get<Assistants>().AddAssistantPoints(assistantKey, assistants.stagePoints[^1]);
        }
        foreach (var boosterKey in boosters.boosters.Keys)
            Get<Boosters>().SetCoreParametersBoosterCount(boosterKey, BoostersOfEachKind);
        foreach (var reactionKey in reactions.emojis.Keys.Concat(reactions.phrases.Keys))
            Get<Reactions>().UnlockReaction(reactionKey);
        Finish(chips: 1_000_000, gems: 10_000);
    }

    [Cheat]
    public void SetAveragePlayer()
    {
        // Features are kept by the name they are stored under, so one that is absent from the list
        // above loses its saved state here.
        account.document.Erase(except: [.. _personalFeatures.Select(Json.GetStoredName)]);
        Get<AccountProgress>().AddExperience(levels.experienceToUnlock[AverageLevelIndex]);
        OpenClubs(AverageClubIndex, clubs.clubs[AverageClubIndex].pointsToUnlock);
        // The query is lazy and runs through the clubs in order, beyond the average one if need
        // be. With the starting cue in front, Take(6) leaves room for five others, and clubs after
        // the sixth cue are not asked.
        var droppable = Enumerable.Range(0, clubs.clubs.Length).SelectMany(Get<ClubUnlocking>().GetNewCues);
        foreach (var cueKey in droppable.Prepend(Get<Cues>().startingCueKey).Take(AverageCues))
            Get<Cues>().UnlockCue(cueKey);
        Finish(chips: 20_000, gems: 200);
    }

    private void OpenClubs(int lastClubIndex, int totalPoints)
    {
        Get<ClubUnlocking>().ForceUnlockClub(lastClubIndex);
        // The shortfall is read anew for each club, so points that one club took are not asked of
        // the next. With a target of 500, a first club that takes 300 leaves 200 for the second,
        // and once the target is met the rest get 0.
        for (var clubIndex = 0; clubIndex <= lastClubIndex; clubIndex++)
            Get<Clubs>().AddPoints(clubIndex, totalPoints - Get<Clubs>().totalPoints);
    }

    private void Finish(long chips, long gems)
    {
        Raise(new PresetApplied());
        Get<Chips>().Set(chips);
        Get<Gems>().Set(gems);
        // This has to stay last, because the steps before it push too, as TryAdd does for each new
        // avatar.
        account.DropPushes();
    }
}
