using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Orvex;

namespace Client.Ui.Views.Goods;

public class CueAppliedGoodView : BaseAppliedGoodView
{
    public string name;
    public bool hasPremiumTitle;
    public Sprite icon;
    public CueRarity rarity;
    public int previousCount;
    public int newCount;
    public int nextLevelPoints;
    public int levelIndex;
    public bool isNew;
    public bool maxLevelReached;
    public BaseCueModifier[] modifiers;
    public bool isStarter;

    /// <summary>What the player got instead of cards that the cue has no more use for.</summary>
    public AppliedCompensation? compensation;
}
