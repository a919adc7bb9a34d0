/*
 * Carries the settings and prizes of a wheel to the menu and its widgets.
 */
using Client.Ui.Views.Goods;
using Common.DataTypes;
using Common.Ui.Widgets.Prices;
using Orvex;

namespace Client.Ui.Views.SpinWheel;

public class PremiumTicketItemView
{
    public IIapPriceTextProvider iapPriceTextProvider;
}

public class SectorView
{
    /// <summary>
    /// Has to match the place in rewardViews, since the wheel stops by that place.
    /// </summary>
    public float indexReward;
    public float centralAngleDegrees;
    public Color colorBackground;
    public BaseGoodView goodView;
    public Sprite goodSprite;
}

public class WheelInfoView
{
    public string infoTitleKey;
    public string infoGoodsTitleKey;
    public BaseGoodView[] goodViews;
}

public class WheelView
{
    public WheelType type;
    public SectorView[] rewardViews;
    public int ticketsCount;
    /// <summary>
    /// In turns per second; divided by decelerationDuration it gives the brake.
    /// </summary>
    public float maxSpeed;
    public float decelerationDuration;
    public float accelerationDuration;
    public float waitingReward;
    public float waitingJackpotReward;
    public float maxPointerDeviation;
    public float pointerSpringForce;
    /// <summary>
    /// In turns, like the forward one; the pointer multiplies both by the number of sectors.
    /// </summary>
    public float backwardPointerDeviationOffset;
    public float forwardPointerDeviationOffset;
    public float minSwipeForce;
    public float autoRotationSpeed;
    public float hintShowingDelay;
}
