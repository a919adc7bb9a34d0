/*
 * Covers the part of the onboarding that is played at the table. IntroTutorial gives the client
 * the data for its scene and ends on request. TutorialMatches tells whether the next match is
 * still a guided one, covers its fee, and then hears two events: ClubMatchReckoned, where it
 * rewrites the settlement, and ClubMatchSettled, where it ends steps. The rewriting depends on
 * which steps are still due, so a match must be reckoned before it is settled.
 */
using Common.Core.Configuration.Assets;
using Common.GameplayConfigs.Player.Goods;

namespace LocalServer.Features;

/// <summary>The film and the practice shot, which the client plays alone.</summary>
public sealed class IntroTutorial() : OnboardingStep(Step.Intro), IServes<Wire.IntroTutorial.IServer>
{
    public override void Fill(Snapshot snapshot)
    {
        var table = ClubTablesAsset.GetDifficulty(0);
        snapshot.introTutorial = new()
        {
            isFinished = !isDue,
            cueKey = Get<Cues>().startingCueKey,
            tableDifficulty = new()
            {
                targetCueForceValue = table.targetCueForceValue,
                targetCueAccuracyValue = table.targetCueAccuracyValue,
                targetCueBounceValue = table.targetCueBounceValue,
                targetCueSpinValue = table.targetCueSpinValue
            }
        };
    }

    public void FinishTutorial() => Finish();

    [Cheat]
    public void FinishIntroTutorial() => Finish();
}

/// <summary>The first three matches count whatever their result, and the very first pays whatever its result.</summary>
public sealed class TutorialMatches(Onboarding.Config config, Clubs.Config clubs) : Feature, IHears<ClubMatchReckoned>, IHears<ClubMatchSettled>
{
    /// <summary>The next match is against the house bot.</summary>
    public bool isDue => isFirst || onboarding.IsDue(Step.SecondMatch);
    public bool isFirst => onboarding.IsDue(Step.FirstMatch);
    public float botDifficulty => config.botDifficulty;

    private Onboarding onboarding => Get<Onboarding>();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.firstMatchTutorial = new() { isFinished = !isFirst };
        snapshot.secondMatchTutorial = new() { isFinished = !onboarding.IsDue(Step.SecondMatch) };
        snapshot.thirdMatchTutorial = new() { isFinished = !onboarding.IsDue(Step.ThirdMatch) };
    }

    /// <summary>There is no way around these matches, so the house makes up what the player lacks.</summary>
    public void CoverFee(long fee)
    {
        // Grants just the difference: a fee of 100 with 30 chips at hand brings 70. With enough
        // chips the difference is zero or less, the pattern fails and nothing is granted.
        if (fee - Get<Chips>().amount is > 0 and var lack)
            Get<Economy>().Grant(new SoftCurrencyGoodConfig(lack));
    }

    public void On(ClubMatchReckoned reckoned)
    {
        var settlement = reckoned.settlement;
        settlement.offersWinnerBonus = !isDue;
        // The first match takes the first box even when it is won; the welcome box can only come
        // from a later win, as it stands in the other branch.
        if (isFirst)
        {
            (settlement.reward.softCurrencyReward, settlement.reward.clubPointsDiff) = (clubs.clubs[settlement.clubIndex].prize, 0);
            (settlement.experience, settlement.boxPresetKey) = (0, config.firstBox);
        }
        else if (settlement.report.isWon && onboarding.IsDue(Step.WelcomeBoxToWin))
        {
            settlement.boxPresetKey = config.welcomeBox;
        }
    }

    public void On(ClubMatchSettled settled)
    {
        // Goes by the box in the settlement and not by the result, so the step stays due through
        // lost matches until one really carries the welcome box.
        if (settled.settlement.boxPresetKey == config.welcomeBox)
            onboarding.Finish(Step.WelcomeBoxToWin);
        // Ends one match step per match, in order: with all three due, the first match ends
        // FirstMatch, the next SecondMatch, the next ThirdMatch. Matches after that ask for
        // ThirdMatch again, which is no longer due and so has no effect.
        onboarding.Finish(isFirst ? Step.FirstMatch : isDue ? Step.SecondMatch : Step.ThirdMatch);
    }
}
