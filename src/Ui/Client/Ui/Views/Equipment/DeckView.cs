/*
 * Describes the deck's assistant, cue, booster and rank bonuses. The assistant's subclass tells
 * whether its slot is locked, empty or selected; just the selected case carries an AssistantView.
 */
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Rewards.CuesCollectionProgression;

namespace Client.Ui.Views.Equipment;

public class DeckView
{
    public BaseDeckAssistant assistant;
    public Cue cue;
    public RankBonusesView rankBonusesView;
    /// <summary>
    /// May be null; boosterSlotUnlocked is a separate value.
    /// </summary>
    public BoosterView? boosterView;
    public bool assistantSlotUnlocked;
    public bool boosterSlotUnlocked;

    public abstract class BaseDeckAssistant;

    public class LockedDeckAssistant : BaseDeckAssistant;

    public class EmptyDeckAssistant : BaseDeckAssistant;

    public class SelectedDeckAssistant : BaseDeckAssistant
    {
        public AssistantView assistantView;
    }
}
