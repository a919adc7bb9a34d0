/*
 * Names the tutorials that can be due in the lobby and shows the hint for the soft ones. A
 * record's type selects the hint and its target, and its values give the delay and the slot. Hints
 * builds four hidden hints, and SetSoftTutorialHint then keeps at most one of them active, so it
 * needs a built menu.
 */
using Orvex;
using static Orvex.Nodes;

namespace Client.Ui.MainMenu;

/// <summary>The tutorial that is due in the lobby.</summary>
public interface ITutorial;

/// <summary>Takes the screen over until it is done.</summary>
public interface IHardTutorial : ITutorial;

public sealed record Empty : ITutorial;

public sealed record SecondStageOnboarding : IHardTutorial;

public sealed record ThirdStageOnboarding : IHardTutorial;

public sealed record FirstLootBoxOpen(int slotIndex) : IHardTutorial;

public sealed record UpgradeCueHard : IHardTutorial;

public sealed record UpgradeCueSoft : ITutorial;

public sealed record SelectAssistant : ITutorial;

public sealed record PlayMatchMotivation(float hintShowDelaySeconds) : ITutorial;

public sealed record WelcomeChestMotivation(int slotIndex, float hintShowDelaySeconds) : ITutorial;

// the hints that can be ignored
partial class MainMenu
{
    private MetaTutorialHintWidgetWithDelay _playHint;
    private MetaTutorialHintWidgetWithDelay _welcomeChestHint;
    private MetaTutorialHintWidgetWithDelay _upgradeCueHint;
    private MetaTutorialHintWidgetWithDelay _selectAssistantHint;

    public RectTransform equipmentButtonTutorialHole => _equipmentClickRegistrator.rect;

    /// <summary>
    /// Null is not the same as Empty: it passes the early return and ends in the throw below, with
    /// the hints already hidden. A new soft tutorial without an arm in the switch ends there too.
    /// </summary>
    public void SetSoftTutorialHint(ITutorial tutorial)
    {
        foreach (var each in (MetaTutorialHintWidget[])[_playHint, _welcomeChestHint, _upgradeCueHint, _selectAssistantHint])
            each.SetActive(false);
        if (tutorial is Empty or IHardTutorial)
            return;
        // The index of a welcome chest has to exist in the widget's slots. UpgradeCueSoft and
        // SelectAssistant point at the same button, with different hints and no delay.
        var (hint, source, delay) = tutorial switch
        {
            PlayMatchMotivation play => (_playHint, _playButtonTutorialHole, play.hintShowDelaySeconds),
            WelcomeChestMotivation chest => (_welcomeChestHint, _slotLootBoxesWidget.slots[chest.slotIndex].rect, chest.hintShowDelaySeconds),
            UpgradeCueSoft => (_upgradeCueHint, equipmentButtonTutorialHole, 0),
            SelectAssistant => (_selectAssistantHint, equipmentButtonTutorialHole, 0f),
            _ => throw new ArgumentOutOfRangeException(nameof(tutorial)),
        };
        // Delay and source go in before the activation, so the hint doesn't start with those of an
        // earlier call.
        hint.SetActivationDelay(delay);
        hint.SetSource(source);
        hint.SetActive(true);
    }

    private Node Hints() => Box(
        Hint("LobbyHintPlay", 56, out _playHint),
        Hint("LobbyHintWelcomeBox", 58, out _welcomeChestHint),
        Hint("LobbyHintUpgrade", 70, out _upgradeCueHint),
        Hint("LobbyHintAssistant", 70, out _selectAssistantHint)).Fill();

    private static Node Hint(string textKey, float offset, out MetaTutorialHintWidgetWithDelay hint) => New(() => new(textKey, offset), out hint).Active(false);
}
