using Common.GameplayConfigs.Player.Goods;

namespace LocalServer.Features;

public enum Step
{
    Intro,
    FirstMatch,
    Name,
    CueGift,
    SecondMatch,
    FirstBox,
    Upgrade,
    ThirdMatch,

    /// <summary>Until a win has brought it.</summary>
    WelcomeBoxToWin,
    WelcomeBox,

    /// <summary>Until the second look at the beginners' league, which opens the whole lobby.</summary>
    League,
    SelectCue,
    Assistant,
    Booster,
}

/// <summary>The steps of a new player's first hour that are still due. The client repeats a step until it hears of its end.</summary>
public sealed class Onboarding : Feature<Onboarding.State>, IHoldsBack<IOffer>, IHears<PresetApplied>
{
    public bool isHoldingBack => IsDue(Step.League);

    public bool IsDue(Step step) => state.due.Contains(step);

    /// <summary>Tells the client only the first time, and answers whether this was it.</summary>
    public bool Finish(Step step)
    {
        if (!state.due.Remove(step))
            return false;
        Action? announce = step switch
        {
            Step.Intro => Push<Wire.IntroTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.FirstMatch => Push<Wire.FirstMatchTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.Name => Push<Wire.SelectAvatarAndNicknameTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.CueGift => Push<Wire.CueGiftTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.SecondMatch => Push<Wire.SecondMatchTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.FirstBox => Push<Wire.FirstLootBoxOpenTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.Upgrade => Push<Wire.UpgradeCueTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.ThirdMatch => Push<Wire.ThirdMatchTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.WelcomeBox => Push<Wire.WelcomeLootBoxOpenTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.SelectCue => Push<Wire.SelectCueTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.Assistant => Push<Wire.SelectAssistantTutorial.IClient.IReceiver>().SetTutorialFinished,
            Step.Booster => Push<Wire.CoreParametersBoosterSelectTutorial.IClient.IReceiver>().SetTutorialFinished,
            _ => null,
        };
        announce?.Invoke();
        return true;
    }

    /// <summary>Ends every step, without its gifts.</summary>
    public void Skip()
    {
        foreach (var step in Enum.GetValues<Step>())
            Finish(step);
    }

    public void On(PresetApplied preset) => Skip();

    /// <summary>An account that has played before there was an onboarding needs none.</summary>
    protected override State Create() => Get<Stats>().state.totalMatches > 0 || account.All<IHoldsBack<Onboarding>>().Any(other => other.isHoldingBack)
        ? new()
        : new() { due = [.. Enum.GetValues<Step>()] };

    public sealed class State
    {
        public List<Step> due = [];
    }

    /// <param name="firstBox">The key of its preset and of the box alike.</param>
    /// <param name="nicknames">Are suggested.</param>
    [ContentFile("Server/Onboarding")]
    public sealed record Config(float botDifficulty, CueGoodConfig gift, string firstBox, string welcomeBox, string[] nicknames) : IChecked
    {
        public void Check(Content content)
        {
            var presets = content.Get<SlotLootBoxes.Config>().presets;
            Content.Require(presets.GetValueOrDefault(firstBox)?.lootBoxKey == firstBox && presets.ContainsKey(welcomeBox), "both boxes have a preset");
            Content.Require(nicknames.Length > 0 && nicknames.All(name => content.Get<Nickname.Config>().FindError(name) == null), "all suggestions are valid names");
        }
    }
}

public abstract class OnboardingStep(Step step) : Feature
{
    public bool isDue => Get<Onboarding>().IsDue(step);

    protected bool Finish() => Get<Onboarding>().Finish(step);
}
