/*
 * Carries one wheel sector: its good, sprite, background colour and central angle in degrees.
 */
using Client.Ui.Views.Goods;
using Orvex;

namespace Client.Ui.Views.SpinWheel;

public class SectorView
{
    public float indexReward;
    public float centralAngleDegrees;
    public Color colorBackground;
    public BaseGoodView goodView;
    public Sprite goodSprite;
}
