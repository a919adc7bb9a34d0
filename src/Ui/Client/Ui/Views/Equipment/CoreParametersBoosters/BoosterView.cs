/*
 * Combines a booster's key, name, artwork and buffs with its count and selection, so one object
 * serves card and info menu.
 */
using Common.DataTypes;
using Orvex;

namespace Client.Ui.Views.Equipment.CoreParametersBoosters;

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
