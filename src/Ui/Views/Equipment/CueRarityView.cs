using Common.DataTypes;
using Orvex;

namespace Common.Ui.Views.Equipment;

public class CueRarityView
{
    public CueRarity rarity;
    public string localizationKey = null!;
    public Gradient headerBackgroundGradient = null!;
    public Gradient bodyBackgroundGradient = null!;
    public Gradient levelBackgroundGradient = null!;
    public Gradient rarityTitleTextGradient = null!;
    public Color comingSoonTextColor;
    public Color cardIconOverlayColor;

    public static string GetNameKey(CueRarity rarity) => rarity == CueRarity.Beginner ? "CuesRarityStarter" : $"CuesRarity{rarity}";
}
