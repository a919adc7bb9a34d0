/*
 * Describes a buff for display, with its level as a number and its own name colour.
 */
using Orvex;

namespace Client.Ui.Views.Equipment.CoreParametersBoosters;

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
