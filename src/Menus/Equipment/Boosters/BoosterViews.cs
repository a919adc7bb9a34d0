using Common.DataTypes;
using Orvex;

namespace Client.Ui.Views.Equipment.CoreParametersBoosters;

public class BoosterDetailsView
{
    public string boosterName;
    public BuffView[] buffs;
}

public class BoosterView
{
    public string boosterKey;
    public string boosterName;
    public Sprite boosterIcon;
    public Gradient cardBackgroundGradient;
    public Gradient cardInfoMenuBackgroundGradient;
    public BoosterRarity boosterRarity;
    public int count;
    public bool isSelected;
    public BuffView[] buffs;
}

public class BoostersCollectionView
{
    public BoosterView[] boosters;
}

public class BuffView
{
    public string buffKey;
    public Sprite buffIcon;
    public Gradient backgroundGradient;
    public int level;
    public string buffName;
    public Color buffNameColor;
    public string buffDescription;
    public bool isExtra;
}
