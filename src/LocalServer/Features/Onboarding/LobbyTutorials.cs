/*
 * Serves the onboarding steps that take place in the lobby: choosing a name, taking the gift cue
 * and opening the first two boxes. Each class reads whether its step is due from the shared
 * Onboarding state and ends it there through Finish, which answers true only for the call that
 * removed the step. The name and the cue are ended by the player's request. The box steps listen
 * to events about boxes, so they end however the box came to be opened.
 */
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Features;

public sealed class NameTutorial(Onboarding.Config config) : OnboardingStep(Step.Name), IServes<Wire.SelectAvatarAndNicknameTutorial.IServer>
{
    /// <summary>The names come in any order, or else all who take the first one would meet under it.</summary>
    public override void Fill(Snapshot snapshot) => snapshot.selectAvatarAndNicknameTutorial = new()
    {
        randomNicknames = isDue ? [.. config.nicknames.OrderBy(_ => random.Next())] : null
    };

    public void ApplyAvatarAndNickname(string avatarKey, string nickname) => Apply(() => Get<Avatar>().SetKey(avatarKey), nickname);

    public void ApplyNickname(string nickname) => Apply(Get<Avatar>().SetFacebook, nickname);

    private void Apply(Action setAvatar, string nickname)
    {
        // A repeated request is ignored without an error, and avatar and name stay as they are.
        if (!isDue)
            return;
        // Both setters refuse bad input by throwing, so Finish has to come last: a refused name
        // leaves the step due and the client can try again.
        setAvatar();
        Get<Nickname>().SetNickname(nickname);
        Finish();
    }
}

public sealed class CueGiftTutorial(Onboarding.Config config) : OnboardingStep(Step.CueGift), IServes<Wire.CueGiftTutorial.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.сueGiftTutorial = new() { isFinished = !isDue };

    public IAppliedGood ConsumeCueGift()
    {
        // Finish is test and mark in one: it removes the step before anything is granted, so a
        // second request ends in the exception instead of a second gift.
        if (!Finish())
            throw new Wire.CueGiftTutorial.CueIsAlreadyUnlockedException();
        var applied = Get<Economy>().Grant(config.gift);
        Get<Deck>().SelectCue(config.gift.cueKey);
        return applied;
    }
}

/// <summary>The box of the first match holds what the gift cue lacks for its upgrade.</summary>
public sealed class FirstBoxTutorial(Onboarding.Config config) : OnboardingStep(Step.FirstBox), IServes<Wire.FirstLootBoxOpenTutorial.IServer>, IHears<WonBoxOpened>
{
    private SlotLootBoxes slots => Get<SlotLootBoxes>();

    public override void Fill(Snapshot snapshot) => snapshot.firstLootBoxOpenTutorial = new() { isFinished = !isDue, lootBoxKey = config.firstBox };

    public IAppliedGood ConsumeRewards(int index)
    {
        // Called for its exception alone, so that an empty slot is refused before the slots are
        // asked to pay out.
        Find(index);
        return slots.ConsumeRewards(index);
    }

    /// <summary>The countdown may have ended while the request was on its way.</summary>
    public IAppliedGood ConsumeRewardsForHard(int index) => Find(index).isUnlocked ? slots.ConsumeRewards(index) : slots.ConsumeRewardsForHard(index);

    public void On(WonBoxOpened opened)
    {
        // The key is compared first, so another box leaves the step alone, and the push goes out
        // only with the call that ends the step.
        if (opened.presetKey == config.firstBox && Finish())
            Push<Wire.UpgradeCueTutorial.IClient.IReceiver>().SetHardModeForced();
    }

    /// <summary>
    /// A negative or too large index gives null just as an empty slot does, so they share one
    /// exception.
    /// </summary>
    private SlotLootBoxes.Box Find(int index) =>
        slots.state.slots.ElementAtOrDefault(index) ?? throw new Wire.FirstLootBoxOpenTutorial.LootBoxIsAlreadyUnlockedException();
}

public sealed class WelcomeBoxTutorial(Onboarding.Config config)
    : OnboardingStep(Step.WelcomeBox), IServes<Wire.WelcomeLootBoxOpenTutorial.IServer>, IHears<WonBoxStarted>, IHears<WonBoxOpened>
{
    public override void Fill(Snapshot snapshot) => snapshot.secondLootBoxOpenTutorial = new() { isFinished = !isDue, lootBoxKey = config.welcomeBox };

    public void Watch() => Finish();

    /// <summary>
    /// Starting the box or opening it ends the step, whichever comes first; the later event finds
    /// nothing left to finish.
    /// </summary>
    public void On(WonBoxStarted started) => FinishFor(started.presetKey);

    public void On(WonBoxOpened opened) => FinishFor(opened.presetKey);

    private void FinishFor(string presetKey)
    {
        if (presetKey == config.welcomeBox)
            Finish();
    }
}
