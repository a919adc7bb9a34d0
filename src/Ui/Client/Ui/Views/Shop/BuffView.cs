/*
 * Carries a buff's look, its level and whether it is extra.
 */
using Orvex;

namespace Client.Ui.Views.Shop;

public class BuffView
{
    public Sprite icon;
    public Gradient backgroundGradient;
    public int level;
    public bool isExtra;
}
