using Orvex;

namespace Common.Core.Pool8.UI;

/// <summary>A player's assistant with its energy and what it can do.</summary>
public sealed partial class AssistantCardWidget : KelvoBehavior
{
    private Text _title;
    private Image _icon;
    private Image _abilityIcon;
    private AssistantEnergyWidget _assistantEnergyWidget;
    private Text _level;
    private SceneObject _outOfEnergyContent;

    public void Prepare(Context context)
    {
        _title.text = context.localizedName;
        _icon.sprite = context.assistantBigIcon;
        _abilityIcon.sprite = context.abilityIcon;
        _assistantEnergyWidget.Refresh(context.energy, context.maxEnergy, context.additionalEnergyCount);
        _level.text = $"{context.level}";
        _outOfEnergyContent.SetActive(!context.isEnoughCharge);
    }

    public class Context
    {
        public string localizedName = "";
        public Sprite assistantBigIcon = null!;
        public int energy;
        public int maxEnergy;

        /// <summary>Of the highest energy, how much is there for a while only.</summary>
        public int additionalEnergyCount;
        public bool isEnoughCharge;
        public Sprite abilityIcon = null!;
        public int level;
    }
}
